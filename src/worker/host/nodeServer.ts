/// <reference types="node" />
import * as http from "http"
import type { AddressInfo } from "net"
import type { StreamResponse } from "@/device/worker/http"
import { Semaphore } from "@/sdk/semaphore"
import type { EngineHost, HTTPServer } from "../engine"
import { suspension } from "./suspension"

/** A server that does not answer a ping within this time is restarted. */
const PING_TIMEOUT_MS = 2000

/**
 * Returns the function that starts the loopback server. It pings a running server first, because systems silently close
 * the sockets of a suspended app.
 */
export function nodeServer(): EngineHost["listen"] {
  const starts = new Semaphore(1)
  let server: http.Server | undefined
  let port = 0

  const close = () => {
    server?.close()
    server?.closeAllConnections()
    server = undefined
  }
  // Close the server on suspension, but only after any start in progress, which would otherwise leave its server open.
  suspension.onSuspend(() => void starts.hold(async () => close()))

  return async options => {
    while (suspension.isSuspended) await suspension.resumed()
    return starts.hold(async () => {
      if (server && (await respondsToPing(port, options.token))) return port
      close()
      const created = (server = createServer(options))
      // Prefer the previous port, because open players still use it.
      port = await listen(created, port).catch(() => listen(created, 0))
      return port
    })
  }
}

const createServer = ({ answer }: HTTPServer): http.Server =>
  http.createServer((request, response) => {
    if (request.method !== "GET") return void response.writeHead(405).end()
    const { range = null, authorization = null } = request.headers
    void send(response, answer({ type: "http", url: `http://127.0.0.1${request.url}`, range, authorization }))
  })

function listen(server: http.Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.on("error", reject)
    server.listen(port, "127.0.0.1", () => resolve((server.address() as AddressInfo).port))
  })
}

function respondsToPing(port: number, token: string): Promise<boolean> {
  return new Promise(resolve => {
    const headers = { Authorization: `Bearer ${token}` }
    const request = http.get({ host: "127.0.0.1", port, path: "/ping", headers }, response => {
      response.resume()
      resolve(response.statusCode === 200)
    })
    request.on("error", () => resolve(false))
    request.setTimeout(PING_TIMEOUT_MS, () => request.destroy())
  })
}

/**
 * Streams a response with backpressure. An error destroys the connection, so that a partial body does not look
 * complete.
 */
async function send(response: http.ServerResponse, { status, headers, body }: StreamResponse): Promise<void> {
  response.writeHead(status, headers)
  if (!body) return void response.end()
  const reader = body.getReader()
  let resumeWriting = () => {}
  response.on("drain", () => resumeWriting())
  response.on("close", () => {
    resumeWriting()
    reader.cancel().catch(() => {})
  })
  try {
    for (;;) {
      const { done, value } = await reader.read()
      if (done) break
      if (!response.write(value)) await new Promise<void>(resolve => (resumeWriting = resolve))
    }
    response.end()
  } catch {
    response.destroy()
  }
}
