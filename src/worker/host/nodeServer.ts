/// <reference types="node" />
import * as http from "http"
import type { AddressInfo } from "net"
import type { HttpAnswer } from "@/device/worker/http"
import type { Surroundings } from "../engine"

/** A server that does not answer itself within this time is dead. */
const PATIENCE = 2000

/** Serves this device alone. Systems close the sockets of an app that sleeps, and tell nobody. */
export function nodeServer(): Surroundings["listen"] {
  let server: http.Server | undefined
  let port = 0

  return async ({ token, answer }) => {
    if (server && (await answersPing(port, token))) return port
    server?.close()
    server = http.createServer((request, response) => {
      if (request.method !== "GET") return void response.writeHead(405).end()
      const { range = null, authorization = null } = request.headers
      void send(response, answer({ type: "http", url: `http://127.0.0.1${request.url}`, range, authorization }))
    })
    // Players that are open know the former port.
    port = await listen(server, port).catch(() => listen(server!, 0))
    return port
  }
}

function listen(server: http.Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.on("error", reject)
    server.listen(port, "127.0.0.1", () => resolve((server.address() as AddressInfo).port))
  })
}

function answersPing(port: number, token: string): Promise<boolean> {
  return new Promise(resolve => {
    const headers = { Authorization: `Bearer ${token}` }
    const request = http.get({ host: "127.0.0.1", port, path: "/ping", headers }, response => {
      response.resume()
      resolve(response.statusCode === 200)
    })
    request.on("error", () => resolve(false))
    request.setTimeout(PATIENCE, () => request.destroy())
  })
}

/** As fast as it is read. What fails halfway is cut, so that nobody takes it for the whole. */
async function send(response: http.ServerResponse, { status, headers, body }: HttpAnswer): Promise<void> {
  response.writeHead(status, headers)
  if (!body) return void response.end()
  const reader = body.getReader()
  let goOn = () => {}
  response.on("drain", () => goOn())
  response.on("close", () => {
    goOn()
    reader.cancel().catch(() => {})
  })
  try {
    for (;;) {
      const { done, value } = await reader.read()
      if (done) break
      if (!response.write(value)) await new Promise<void>(resolve => (goOn = resolve))
    }
    response.end()
  } catch {
    response.destroy()
  }
}
