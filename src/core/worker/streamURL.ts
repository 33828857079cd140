import { toBase64 } from "@/sdk/crypto/base64"
import { utf8 } from "@/sdk/crypto/bytes"
import type { DriveFile } from "@/worker/records"

/** The file's fields that are encoded in a stream URL. */
export type StreamFileParams = Pick<
  DriveFile,
  "mime" | "size" | "uuid" | "bucket" | "key" | "version" | "chunks" | "region"
>

/** The worker's loopback server, as the app currently knows it. */
export interface HTTPServerState {
  port: number | null
  authToken: string | null
  ready: boolean
}

const STREAM_URL = /^http:\/\/127\.0\.0\.1:\d+\/stream\?auth=[^&]*&file=([^&]+)$/

/** Returns the origin of the worker's stream server, or null if it is not ready. */
export const serverOrigin = ({ port, authToken, ready }: HTTPServerState): string | null =>
  ready && port && authToken ? `http://127.0.0.1:${port}` : null

/** The address that serves a drive file decrypted, or null while the server would not respond. */
export const buildStreamURL = (server: HTTPServerState, file: StreamFileParams): string | null =>
  streamURL(server, encodeStreamFile(file))

export const isStreamURL = (url: string): boolean => STREAM_URL.test(url)

/** Puts the current port and token into a stream address built earlier. Any other address is returned unchanged. */
export function renewStreamURL(server: HTTPServerState, url: string): string | null {
  const encodedFile = STREAM_URL.exec(url)?.[1]
  return encodedFile === undefined ? url : streamURL(server, encodedFile)
}

export function encodeStreamFile({ mime, size, uuid, bucket, key, version, chunks, region }: StreamFileParams): string {
  const file: StreamFileParams = { mime, size, uuid, bucket, key, version, chunks, region }
  return encodeURIComponent(toBase64(utf8(JSON.stringify(file))))
}

function streamURL(server: HTTPServerState, encodedFile: string): string | null {
  const origin = serverOrigin(server)
  return origin === null ? null : `${origin}/stream?auth=${server.authToken}&file=${encodedFile}`
}
