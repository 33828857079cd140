/// <reference lib="webworker" />
import { fileResponse } from "../worker/fileResponse"
import { type HttpRequest, isOwnAddress, type StreamResponse } from "../worker/http"
import { appFile, appPage, cacheApp, deleteOldCaches, isAppFile } from "./appCache"
import { fileAt, LOCAL } from "./opfs"

declare const self: ServiceWorkerGlobalScope
/** Where the local platform serves its made-up hosts. Set by the build, and null in a build for a real platform. */
declare const SIMULATED_HOSTS_URL: string | null

const SIMULATED_HOST = /(^|\.)orvex\.test$/

/** Matches the paths that have the app's origin but serve content written by other people. */
const FOREIGN_CONTENT = /^\/(stream|local|proxy|hosts|v3)\b/
const SCRIPTS: RequestDestination[] = ["script", "worker", "sharedworker"]

/**
 * How long to wait for the worker's response. It responds before loading any content, so only a long computation can
 * delay it this much.
 */
const RESPONSE_TIMEOUT_MS = 15_000

// The browser stops this script when it is idle, so it keeps no state. On the first visit the app waits for it, so it
// installs at once and caches the app later, on the "keep" message. An update activates only after it has cached the
// whole app; otherwise its installation fails and is retried.
self.addEventListener("install", event =>
  event.waitUntil((self.registration.active ? cacheApp() : Promise.resolve()).then(() => self.skipWaiting()))
)
self.addEventListener("activate", event => event.waitUntil(self.clients.claim()))
self.addEventListener("message", event => {
  if (event.data === "claim") event.waitUntil(self.clients.claim())
  if (event.data === "keep") event.waitUntil(Promise.allSettled([cacheApp(), deleteOldCaches()]))
})

self.addEventListener("fetch", event => {
  const { request } = event
  const url = new URL(request.url)
  if (SIMULATED_HOSTS_URL && SIMULATED_HOST.test(url.hostname))
    return event.respondWith(fetchFromSimulatedHost(request, url))
  if (!isOwnAddress(url)) return
  // The Content Security Policy allows same-origin scripts and cannot exclude paths, so block these here.
  if (SCRIPTS.includes(request.destination) && FOREIGN_CONTENT.test(url.pathname)) {
    return event.respondWith(Response.error())
  }
  if (url.pathname === "/stream" || url.pathname === "/ping") event.respondWith(askWorker(request))
  else if (url.pathname.startsWith(LOCAL)) event.respondWith(localFile(request, url))
  else if (request.mode === "navigate") event.respondWith(appPage())
  else if (isAppFile(url)) event.respondWith(appFile(request))
})

/**
 * Sends a request to the app's page, which forwards it to its worker. A tab that is waiting for another one to close
 * does not respond.
 */
async function askWorker({ url, headers }: Request): Promise<Response> {
  const pages = await self.clients.matchAll({ type: "window" })
  const request: HttpRequest = {
    type: "http",
    url,
    range: headers.get("range"),
    authorization: headers.get("authorization")
  }
  const answer = await new Promise<StreamResponse>(resolve => {
    const timeout = setTimeout(() => resolve({ status: 504 }), RESPONSE_TIMEOUT_MS)
    for (const page of pages) {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = ({ data }: MessageEvent<StreamResponse>) => {
        clearTimeout(timeout)
        resolve(data)
      }
      page.postMessage(request, [port2])
    }
  })
  return new Response(answer.body ?? null, answer)
}

/** Avatars, emojis and sample pages have addresses under orvex.test, which only the local platform can answer. */
function fetchFromSimulatedHost({ method, headers }: Request, { hostname, pathname, search }: URL): Promise<Response> {
  const range = headers.get("range")
  return fetch(`${SIMULATED_HOSTS_URL}/${hostname}${pathname}${search}`, { method, headers: range ? { range } : {} })
}

async function localFile(request: Request, url: URL): Promise<Response> {
  try {
    const file = await fileAt(decodeURIComponent(url.pathname.slice(LOCAL.length)))
    const mime = url.searchParams.get("type") ?? "application/octet-stream"
    const answer = fileResponse(request.headers.get("range"), file.size, mime)
    return new Response(file.slice(answer.start, answer.end), answer)
  } catch {
    return new Response(null, { status: 404 })
  }
}
