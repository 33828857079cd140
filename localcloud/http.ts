import { type IncomingMessage, type ServerResponse } from "node:http"
import { type Refusal } from "./refusal"

export interface HttpReply {
  status: number
  type: string
  body: Buffer
}

export const dataReply = (data: unknown): HttpReply => json(200, { data: data ?? null })

export const refusalReply = ({
  status,
  code,
  message
}: Pick<Refusal, "status" | "message"> & { code: string }): HttpReply => json(status, { error: { code, message } })

const json = (status: number, value: unknown): HttpReply => ({
  status,
  type: "application/json",
  body: Buffer.from(JSON.stringify(value))
})

/**
 * Reads a request body, or returns null if it is too large. Even then it reads to the end: a client that is
 * disconnected while sending never sees the error and retries.
 */
export async function readBody(request: IncomingMessage, maxBytes: number): Promise<Buffer | null> {
  const pieces: Buffer[] = []
  let size = 0
  for await (const piece of request as AsyncIterable<Buffer>) {
    size += piece.length
    if (size <= maxBytes) pieces.push(piece)
    else pieces.length = 0
  }
  return size > maxBytes ? null : Buffer.concat(pieces, size)
}

/** Sends the content or the requested byte range of it. Media elements need range requests to seek. */
export function sendContent(request: IncomingMessage, response: ServerResponse, content: Buffer, type: string): void {
  const range = parseRange(request.headers.range, content.length)
  response.setHeader("Content-Type", type)
  response.setHeader("Accept-Ranges", "bytes")
  if (range === "outside") {
    response.writeHead(416, { "Content-Range": `bytes */${content.length}`, "Content-Length": 0 }).end()
    return
  }
  const [start, end] = range ?? [0, content.length]
  response.setHeader("Content-Length", end - start)
  if (range) response.setHeader("Content-Range", `bytes ${start}-${end - 1}/${content.length}`)
  response.writeHead(range ? 206 : 200)
  response.end(request.method === "HEAD" ? undefined : content.subarray(start, end))
}

/**
 * Parses a Range header into start and exclusive end. Returns null if the header is missing or malformed, and "outside"
 * if the range cannot be satisfied.
 */
function parseRange(header: string | undefined, size: number): [number, number] | "outside" | null {
  const [, first = "", last = ""] = /^bytes=(\d*)-(\d*)$/.exec(header ?? "") ?? []
  if (first === "" && last === "") return null
  const start = first === "" ? Math.max(0, size - Number(last)) : Number(first)
  const end = first === "" || last === "" ? size : Math.min(size, Number(last) + 1)
  if (first !== "" && last !== "" && Number(last) < start) return null
  return start < end ? [start, end] : "outside"
}
