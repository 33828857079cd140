import type { Bytes, CryptoPrimitives } from "./crypto/primitives"

/**
 * What differs between the runtimes that run the SDK. The program that contains the SDK sets it once, in a module of its
 * own that it imports before the SDK: constants are fixed while they load.
 */
export interface SDKHost {
  /** "node" has files of its own: Node, and the app's worker in every browser and phone. */
  environment: "node" | "browser" | "mobile"
  crypto: CryptoPrimitives
  /** The runtime's own SHA-512. Absent where there is none: chunks then travel without a checksum. */
  sha512?: (data: Bytes) => Promise<Bytes>
  http: Http
  /** Absent where nobody opens a socket. */
  openSocket?: OpenSocket
  /** Absent where the SDK has no files. */
  files?: Files
  /** The system's folder for temporary files. */
  tmpPath: string
  variables: Readonly<Record<string, string | undefined>>
  addresses: { api: string; chunks: string; socket: string }
}

/** Resolves with every whole answer, whatever its status, and rejects without one. */
export type Http = (request: HttpRequest) => Promise<HttpResponse>

export interface HttpRequest {
  method: "GET" | "POST"
  url: string
  headers: Record<string, string>
  body?: string | Bytes
  signal: AbortSignal
  /** Sending the request a second time would do something else, so the host must never do that by itself. */
  once?: boolean
  /**
   * Bytes that went out or came in since the last call: a slow line is not a dead one. Without these calls every request
   * that takes longer than the client's patience fails.
   */
  onMoved?: (sent: number, received: number) => void
}

export interface HttpResponse {
  status: number
  contentType: string
  body: Bytes
}

/** Opens a WebSocket for text frames. Throws nothing that `on.error` could report. */
export type OpenSocket = (url: string, on: SocketEvents) => SocketConnection

export interface SocketConnection {
  send(text: string): void
  close(): void
}

export interface SocketEvents {
  open(): void
  message(text: string): void
  error(error: Error): void
  close(): void
}

/** Files by plain absolute paths. */
export interface Files {
  /** null when there is neither a file nor a folder. */
  stat(path: string): Promise<FileStat | null>
  /** The names in a folder; a missing one is empty. */
  list(path: string): Promise<string[]>
  /** Reads from many places at once. Close it in every case. */
  open(path: string): Promise<OpenFile>
  /** A file that appears at its path only when it is whole; until then a former one stays as it was. */
  create(path: string): Promise<NewFile>
  /** Makes the folder and its parents. */
  ensureFolder(path: string): Promise<void>
  /** Moves a file or a folder, replacing the target. */
  move(from: string, to: string): Promise<void>
  /** Removes a file, or a folder with all that is in it. A missing one is no error. */
  remove(path: string): Promise<void>
}

export interface FileStat {
  kind: "file" | "folder"
  size: number
  /** Milliseconds. */
  modified: number
  /** Absent where the disk does not keep it. */
  created?: number
}

export interface OpenFile {
  /** Fewer bytes only at the file's end. */
  read(offset: number, length: number): Promise<Bytes>
  close(): Promise<void>
}

export interface NewFile {
  write(bytes: Uint8Array, offset: number): Promise<void>
  /** Puts the file in its place. */
  finish(): Promise<void>
  /** Leaves nothing behind. */
  discard(): Promise<void>
}

let current: SDKHost | undefined

export function setHost(host: SDKHost): void {
  current = host
}

export function host(): SDKHost {
  if (!current) throw new Error("The SDK's host is not set.")
  return current
}
