import type { Bytes, CryptoPrimitives } from "./crypto/primitives"

/**
 * The runtime-specific services that the SDK needs. Call `setHost` once, in a module imported before the SDK, because
 * the SDK's constants read the host on import.
 */
export interface SDKHost {
  /** "node" means that local files are available, as in Node and in the app's worker on every platform. */
  environment: "node" | "browser" | "mobile"
  crypto: CryptoPrimitives
  /** The runtime's native SHA-512. Without it, chunks are uploaded without a checksum. */
  sha512?: (data: Bytes) => Promise<Bytes>
  http: Http
  /** Opens a WebSocket. Runtimes that never need one omit it. */
  openSocket?: OpenSocket
  /** The local file system. Runtimes without file access omit it. */
  files?: Files
  /** The system's folder for temporary files. */
  tmpPath: string
  variables: Readonly<Record<string, string | undefined>>
  addresses: { api: string; chunks: string; socket: string }
}

/** Resolves with any complete response, whatever its status, and rejects if none arrives. */
export type Http = (request: HttpRequest) => Promise<HttpResponse>

export interface HttpRequest {
  method: "GET" | "POST"
  url: string
  headers: Record<string, string>
  body?: string | Bytes
  signal: AbortSignal
  /** The request is not idempotent, so the host must never resend it automatically. */
  once?: boolean
  /**
   * Reports the bytes sent and received since the last call. The host must call this, or slow requests will hit the
   * idle timeout.
   */
  onMoved?: (sent: number, received: number) => void
}

export interface HttpResponse {
  status: number
  contentType: string
  body: Bytes
}

/** Opens a WebSocket for text frames. Connection failures are reported through `on.error` instead of being thrown. */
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

/** A local file system that is addressed by plain absolute paths. */
export interface Files {
  /** Returns null if nothing exists at the path. */
  stat(path: string): Promise<FileStat | null>
  /** Returns the names in a folder, or an empty list if the folder is missing. */
  list(path: string): Promise<string[]>
  /** Opens a file for concurrent reads at any offset. The caller must close it. */
  open(path: string): Promise<OpenFile>
  /** Starts a new file, which appears at the path and replaces any existing file only on `finish`. */
  create(path: string): Promise<NewFile>
  /** Makes the folder and its parents. */
  ensureFolder(path: string): Promise<void>
  /** Moves a file or a folder, replacing the target. */
  move(from: string, to: string): Promise<void>
  /** Removes a file or folder recursively. A missing path is not an error. */
  remove(path: string): Promise<void>
}

export interface FileStat {
  kind: "file" | "folder"
  size: number
  /** Modification time in milliseconds. */
  modified: number
  /** Creation time, if the file system records it. */
  created?: number
}

export interface OpenFile {
  /** Returns fewer than `length` bytes only at the end of the file. */
  read(offset: number, length: number): Promise<Bytes>
  close(): Promise<void>
}

export interface NewFile {
  write(bytes: Uint8Array, offset: number): Promise<void>
  /** Moves the completed file to its final path. */
  finish(): Promise<void>
  /** Deletes the unfinished file. */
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
