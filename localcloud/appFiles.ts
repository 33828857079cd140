import { readFile } from "node:fs/promises"
import { type IncomingMessage, type ServerResponse } from "node:http"
import { join, normalize, sep } from "node:path"
import mime from "mime"
import { sendContent } from "./http"

/**
 * Paths that the Service Worker handles. If one reaches the server it must fail, or a media player would receive
 * index.html.
 */
const SERVICE_WORKER_PATHS = /^\/(stream|ping|local)(\/|$)/

/** These two files refer to the newest build, so browsers must revalidate them. All others may be cached. */
const ALWAYS_REVALIDATED = /^\/(index\.html|sw\.js)$/

/** Serves the built web app. Paths without a file extension are app routes and get index.html. */
export async function sendAppFile(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  folder: string | undefined
): Promise<void> {
  if (request.method !== "GET" && request.method !== "HEAD") return void response.writeHead(405).end()
  const name = fileName(path)
  const content = name && folder ? await readFile(join(folder, name)).catch(() => null) : null
  if (name && content) {
    if (ALWAYS_REVALIDATED.test(name)) response.setHeader("Cache-Control", "no-cache")
    return sendContent(request, response, content, typeOf(name))
  }
  // The app requests "/" to check connectivity, which must work without a built app too.
  if (path === "/") return sendContent(request, response, Buffer.from("The platform runs.\n"), typeOf("x.txt"))
  response.writeHead(404, { "Content-Type": typeOf("x.txt") }).end("Not found.\n")
}

function fileName(path: string): string | null {
  const name = decoded(path)
  if (name === null || name.includes("\0") || SERVICE_WORKER_PATHS.test(name)) return null
  if (normalize(name) !== name.replaceAll("/", sep)) return null
  return name.slice(name.lastIndexOf("/")).includes(".") ? name : "/index.html"
}

function decoded(path: string): string | null {
  try {
    return decodeURIComponent(path)
  } catch {
    return null
  }
}

export function typeOf(name: string): string {
  const type = mime.getType(name) ?? "application/octet-stream"
  return type.startsWith("text/") ? `${type}; charset=utf-8` : type
}
