import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http"
import { handleAPI } from "./apiServer"
import { sendAppFile } from "./appFiles"
import { handleControl } from "./control"
import { handleHosts } from "./hosts"
import { type Platform } from "./platform"
import { handleProxy } from "./proxy"

type RequestHandler = (
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  /** The request path without the mount prefix. */
  path: string,
  query: URLSearchParams
) => Promise<void>

/** The request handlers by path prefix. Any other path is served from the web app's files. */
const MOUNTS: { at: string; answer: RequestHandler; ownHostOnly?: true }[] = [
  { at: "/v3/", answer: handleAPI },
  { at: "/control/", answer: handleControl, ownHostOnly: true },
  { at: "/hosts/", answer: handleHosts },
  { at: "/proxy", answer: handleProxy, ownHostOnly: true }
]

/** Checking the Host header prevents DNS rebinding, where a foreign page points its own domain at this machine. */
const OWN_HOSTS = /^(127\.0\.0\.1|localhost)(:\d+)?$/

interface ServerOptions {
  appFolder: string | undefined
  control: boolean
}

export function createPlatformServer(platform: Platform, options: ServerOptions): Server {
  const server = createServer((request, response) => {
    answer(platform, request, response, options).catch((error: unknown) => {
      // A client that disconnects while sending is not a server error.
      if (!request.destroyed || request.complete) platform.report(error)
      response.destroy()
    })
  })
  // Never close idle connections: a request that races with the close would look like a network failure.
  server.keepAliveTimeout = 0
  server.on("upgrade", (request, socket, head) => {
    if (request.url?.startsWith("/socket.io/") && !platform.faults.outage)
      platform.sockets.accept(request, socket, head)
    else socket.destroy()
  })
  return server
}

async function answer(
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  { appFolder, control }: ServerOptions
): Promise<void> {
  const [, path = "", query] = /^([^?]*)\??(.*)$/.exec(request.url ?? "") ?? []
  const mount = MOUNTS.find(({ at }) => path.startsWith(at))
  if (mount?.answer !== handleControl) {
    response.setHeader("Access-Control-Allow-Origin", "*")
    if (request.method === "OPTIONS") return sendPreflightResponse(response)
  }
  if (!mount) {
    if (path === "/" && platform.faults.outage) return void request.socket.destroy()
    return sendAppFile(request, response, path, appFolder)
  }
  if (mount.answer === handleControl && !control) return void response.writeHead(404).end()
  if (mount.ownHostOnly && !OWN_HOSTS.test(request.headers.host ?? "")) return void response.writeHead(404).end()
  await mount.answer(platform, request, response, path.slice(mount.at.length), new URLSearchParams(query))
}

/** Responds to a CORS preflight. Browsers send one before every chunk request, so it is neither logged nor faulted. */
function sendPreflightResponse(response: ServerResponse): void {
  response
    .writeHead(204, {
      "Access-Control-Allow-Methods": "GET, HEAD, POST",
      "Access-Control-Allow-Headers": "Authorization, Content-Type, Range",
      "Access-Control-Max-Age": "7200"
    })
    .end()
}
