/// <reference types="node" />
import * as crypto from "crypto"
import { promises as fs } from "fs"
import * as http from "http"
import * as https from "https"
import { tmpdir } from "os"
import { dirname, join } from "path"
import { nodePrimitives } from "../../sdk/crypto/primitives-node"
import type { Files, Http, HttpResponse, NewFile, OpenSocket, SDKHost } from "../../sdk/host"

interface NodeHostOptions {
  /** The platform's base URL, such as "http://127.0.0.1:8080". */
  address: string
  chunks?: string
  socket?: string
  /** The folder for temporary and unfinished files. It must be on the same disk as the files being written. */
  folder?: string
  openSocket?: OpenSocket
  variables?: Record<string, string | undefined>
}

/** Creates the SDK host for Node and for the phone's worker runtime, which provides only the modules imported here. */
export function nodeHost({
  address,
  chunks = address,
  socket = address,
  folder = tmpdir(),
  openSocket,
  variables = {}
}: NodeHostOptions): SDKHost {
  return {
    environment: "node",
    crypto: nodePrimitives(crypto),
    sha512: async data => new Uint8Array(crypto.createHash("sha512").update(data).digest()),
    http: nodeHttp(),
    openSocket,
    files: nodeFiles(join(folder, ".unfinished")),
    tmpPath: folder,
    variables,
    addresses: { api: address, chunks, socket }
  }
}

/** Drop idle connections before the server does, after 5 s. A request that reused one at that moment would fail. */
const IDLE_TIMEOUT_MS = 4000
/** Bodies are written in small pieces, so that progress is visible on a slow connection. */
const WRITE_BLOCK_BYTES = 64 * 1024

function nodeHttp(): Http {
  const kept = { keepAlive: true, timeout: IDLE_TIMEOUT_MS }
  const plain = { request: http.request, agent: new http.Agent(kept) }
  const secure = { request: https.request, agent: new https.Agent(kept) }

  return ({ method, url, headers, body, signal, onMoved }) =>
    new Promise((resolve, reject) => {
      const { request, agent } = url.startsWith("https:") ? secure : plain
      const bytes = typeof body === "string" ? new TextEncoder().encode(body) : body
      const length = bytes && { "Content-Length": String(bytes.length) }
      const call = request(url, { method, headers: { ...headers, ...length }, agent }, answer => {
        readResponse(answer, received => onMoved?.(0, received)).then(resolve, reject)
      })
      const stop = () => void call.destroy(new Error("The request was stopped."))
      signal.addEventListener("abort", stop)
      call.on("close", () => signal.removeEventListener("abort", stop))
      call.on("error", reject)
      if (signal.aborted) stop()
      else if (bytes) send(call, bytes, sent => onMoved?.(sent, 0))
      else call.end()
    })
}

function send(call: http.ClientRequest, bytes: Uint8Array, onSent: (length: number) => void): void {
  const piece = bytes.subarray(0, WRITE_BLOCK_BYTES)
  call.write(piece, error => {
    // A write error is ignored here, because the request's own error event reports it.
    if (error) return
    onSent(piece.length)
    if (piece.length === bytes.length) call.end()
    else send(call, bytes.subarray(WRITE_BLOCK_BYTES), onSent)
  })
}

function readResponse(answer: http.IncomingMessage, onReceived: (length: number) => void): Promise<HttpResponse> {
  return new Promise((resolve, reject) => {
    const pieces: Uint8Array[] = []
    let length = 0
    answer.on("data", (piece: Uint8Array) => {
      pieces.push(piece)
      length += piece.length
      onReceived(piece.length)
    })
    answer.on("error", reject)
    answer.on("end", () => {
      const body = new Uint8Array(length)
      let at = 0
      for (const piece of pieces) {
        body.set(piece, at)
        at += piece.length
      }
      resolve({ status: answer.statusCode ?? 0, contentType: answer.headers["content-type"] ?? "", body })
    })
  })
}

/** `unfinished` is the folder of files that are being written. */
const nodeFiles = (unfinished: string): Files => ({
  async stat(path) {
    const found = await fs.stat(path).catch(missing(null))
    if (!found?.isFile() && !found?.isDirectory()) return null
    return {
      kind: found.isFile() ? "file" : "folder",
      size: found.size,
      modified: Math.round(found.mtimeMs),
      ...(found.birthtimeMs > 0 && { created: Math.round(found.birthtimeMs) })
    }
  },
  list: path => fs.readdir(path).catch(missing<string[]>([])),
  async open(path) {
    const file = await fs.open(path, "r")
    return {
      async read(offset, length) {
        const bytes = new Uint8Array(length)
        let filled = 0
        while (filled < length) {
          const { bytesRead } = await file.read(bytes, filled, length - filled, offset + filled)
          if (bytesRead === 0) return bytes.slice(0, filled)
          filled += bytesRead
        }
        return bytes
      },
      close: () => file.close()
    }
  },
  create: path => createFile(path, unfinished),
  async ensureFolder(path) {
    await fs.mkdir(path, { recursive: true })
  },
  async move(from, to) {
    if (from === to) return
    await fs.mkdir(dirname(to), { recursive: true })
    if ((await fs.stat(from)).isDirectory()) await moveFolder(from, to, unfinished)
    else await fs.rename(from, to)
  },
  remove: path => fs.rm(path, { recursive: true, force: true })
})

/** Renaming cannot replace a folder that has content, so the target is moved aside first and restored on failure. */
async function moveFolder(from: string, to: string, unfinished: string): Promise<void> {
  const former = await newName(unfinished)
  await fs.rename(to, former).catch(missing(undefined))
  try {
    await fs.rename(from, to)
  } catch (error) {
    await fs.rename(former, to).catch(missing(undefined))
    throw error
  }
  await fs.rm(former, { recursive: true, force: true })
}

/** Returns a temporary path in a separate folder, because a name next to the target could collide with another file. */
async function newName(unfinished: string): Promise<string> {
  await fs.mkdir(unfinished, { recursive: true })
  return join(unfinished, crypto.randomBytes(16).toString("hex"))
}

async function createFile(path: string, unfinished: string): Promise<NewFile> {
  const name = await newName(unfinished)
  const file = await fs.open(name, "wx")
  return {
    async write(bytes, offset) {
      let written = 0
      while (written < bytes.length) {
        written += (await file.write(bytes, written, bytes.length - written, offset + written)).bytesWritten
      }
    },
    async finish() {
      await file.sync()
      await file.close()
      await fs.mkdir(dirname(path), { recursive: true })
      await fs.rename(name, path)
    },
    async discard() {
      await file.close()
      await fs.rm(name, { force: true })
    }
  }
}

const missing =
  <Value>(value: Value) =>
  (error: NodeJS.ErrnoException): Value => {
    if (error.code === "ENOENT" || error.code === "ENOTDIR") return value
    throw error
  }
