import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http"
import { answerAPI } from "./apiServer"
import { sendAppFile } from "./appFiles"
import { answerControl } from "./control"
import { answerHosts } from "./hosts"
import { type Platform } from "./platform"
import { answerProxy } from "./proxy"

type Answering = (
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  /** Without the place's own. */
  path: string,
  query: URLSearchParams
) => Promise<void>

/** Everything else is a file of the web app. */
const PLACES: { at: string; answer: Answering; ownHostOnly?: true }[] = [
  { at: "/v3/", answer: answerAPI },
  { at: "/control/", answer: answerControl, ownHostOnly: true },
  { at: "/hosts/", answer: answerHosts },
  { at: "/proxy", answer: answerProxy, ownHostOnly: true }
]

/** A foreign page can point a name of its own at this machine. */
const OWN_HOSTS = /^(127\.0\.0\.1|localhost)(:\d+)?$/

interface Served {
  appFolder: string | undefined
  control: boolean
}

export function createPlatformServer(platform: Platform, served: Served): Server {
  const server = createServer((request, response) => {
    answer(platform, request, response, served).catch((error: unknown) => {
      // A client that went away while it was sending is none of our faults.
      if (!request.destroyed || request.complete) platform.report(error)
      response.destroy()
    })
  })
  // An idle connection that closes just when the next request is on its way looks like a lost one.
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
  { appFolder, control }: Served
): Promise<void> {
  const [, path = "", query] = /^([^?]*)\??(.*)$/.exec(request.url ?? "") ?? []
  const place = PLACES.find(({ at }) => path.startsWith(at))
  if (place?.answer !== answerControl) {
    response.setHeader("Access-Control-Allow-Origin", "*")
    if (request.method === "OPTIONS") return allowOtherOrigins(response)
  }
  if (!place) {
    if (path === "/" && platform.faults.outage) return void request.socket.destroy()
    return sendAppFile(request, response, path, appFolder)
  }
  if (place.answer === answerControl && !control) return void response.writeHead(404).end()
  if (place.ownHostOnly && !OWN_HOSTS.test(request.headers.host ?? "")) return void response.writeHead(404).end()
  await place.answer(platform, request, response, path.slice(place.at.length), new URLSearchParams(query))
}

/** Under the chunks' host name a browser asks before every single chunk, so nothing else looks at this. */
function allowOtherOrigins(response: ServerResponse): void {
  response
    .writeHead(204, {
      "Access-Control-Allow-Methods": "GET, HEAD, POST",
      "Access-Control-Allow-Headers": "Authorization, Content-Type, Range",
      "Access-Control-Max-Age": "7200"
    })
    .end()
}
