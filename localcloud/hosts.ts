import { existsSync, readFileSync } from "node:fs"
import { type IncomingMessage, type ServerResponse } from "node:http"
import { typeOf } from "./appFiles"
import { type Database } from "./database"
import { type HttpReply, sendContent } from "./http"
import { type Platform } from "./platform"
import { samples } from "./samples"

export const CONTENT_HOST = "content.orvex.test"
const VIDEO_HOST = "video.orvex.test"

export interface Page extends HttpReply {
  /** The URL to redirect to, if the response is a redirect. */
  location?: string
  /** Set if the page's content never changes, so that clients may cache it and show it offline. */
  immutable?: boolean
}

/** Returns a page of a simulated host, or undefined if the host has no such page. */
type Host = (db: Database, path: string, query: URLSearchParams) => Page | undefined

/**
 * Simulated external hosts. The app loads pictures, pages and media only from https URLs whose host contains a dot. In
 * the browser, requests to these hosts are served from /hosts/<host>/<path>.
 */
const HOSTS: Record<string, Host> = {
  [CONTENT_HOST]: (db, path) => {
    const [, avatar] = /^\/avatars\/(\w+)$/.exec(path) ?? []
    const found = avatar && db.one<{ image: Buffer }>("SELECT image FROM avatars WHERE name = ?", avatar)
    if (found) return { status: 200, type: pictureType(found.image), body: found.image }
    return emojiFile(path)
  },

  "pages.orvex.test": (_db, path) => {
    const location = REDIRECTS[path]
    if (location) return { status: 302, type: typeOf("x.txt"), body: Buffer.alloc(0), location }
    if (path === "/untyped") return { status: 200, type: "", body: page(pageWithTitle("A page without a type")) }
    if (path === "/huge.html") return file(path, hugePage())
    const content = FILES[path]
    return content && file(path, content)
  },

  [VIDEO_HOST]: (_db, path, query) => {
    const thumbnail = "/thumbnail.jpg"
    if (path === thumbnail) return file(path, samples["picture.jpg"])
    const [, id = ""] = /[?&]v=([\w-]{11})$/.exec(query.get("url") ?? "") ?? []
    const video = VIDEOS[id]
    if (path !== "/oembed" || !video) return undefined
    const answer = { ...video, thumbnail_url: `https://${VIDEO_HOST}${thumbnail}` }
    return { status: 200, type: "application/json", body: Buffer.from(JSON.stringify(answer)) }
  }
}

const page = (head: string): Buffer =>
  Buffer.from(`<!doctype html>\n<html lang="en">\n<head>\n${head}\n</head>\n<body><p>Hello.</p></body>\n</html>\n`)

const pageWithTitle = (title: string): string =>
  `<title>${title}</title>\n<meta content="What this page is about." name="description">`

/** Returns a page of about 20 MiB with its title and description at the top. */
const hugePage = (): Buffer =>
  Buffer.concat([page(pageWithTitle("A very long page")), Buffer.alloc(20 * 1024 ** 2, "<p>And so on.</p>\n")])

const FILES: Record<string, Buffer> = {
  "/article.html": page(`<title>A walk along the river</title>
<meta name="description" content="Three hours, two bridges and a ferry.">
<meta property="og:site_name" content="Walks">
<meta property="og:image" content="/picture.jpg">
<meta name="theme-color" content="#2b6cb0">`),
  "/plain.html": page("<title>A page without a description</title>"),
  "/script.html": page("<title><script>document.title = 'The script of a title ran'</script></title>"),
  "/quotes.html": page(`${pageWithTitle("Not this title")}
<meta property="og:title" content="It's here &amp; now">
<meta property="og:image" content="picture.jpg">`),
  "/hostile.html": page(`${pageWithTitle("<script>document.title = 'It ran'</script>")}
<meta name="theme-color" content="red; background: url(/picture.jpg)">
<meta property="og:image" content="javascript:alert(1)">`),
  "/broken.jpg": Buffer.from("This is no picture."),
  "/broken.webm": Buffer.from("This is no video."),
  "/broken.mp3": Buffer.from("This is no sound."),
  "/empty.jpg": Buffer.alloc(0),
  "/picture.jpg": samples["picture.jpg"],
  "/clip.webm": samples["clip.webm"],
  "/tone.mp3": samples["tone.mp3"],
  "/paper.pdf": samples["paper.pdf"],
  "/letter.docx": samples["letter.docx"],
  "/program.js": Buffer.from('const greet = name => "Hello, " + name\n'),
  "/list.txt": Buffer.from("Bread\nMilk\nApples\n")
}

const REDIRECTS: Record<string, string> = {
  "/moved": "/article.html",
  "/circle": "/circle",
  "/inside": "https://127.0.0.1/"
}

const VIDEOS: Record<string, { title: string; author_name: string }> = {
  RiverWalk01: { title: "The river from above", author_name: "Walks" }
}

/** Returns the response of a simulated host, or null if the URL names any other host. */
export function simulatedPage(db: Database, { host, pathname, searchParams }: URL): Page | null {
  const pageOf = HOSTS[host]
  const missing = { status: 404, type: typeOf("x.txt"), body: Buffer.from("Not found.\n") }
  return pageOf ? (pageOf(db, pathname, searchParams) ?? missing) : null
}

export async function handleHosts(
  { db }: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams
): Promise<void> {
  const url = `https://${path}?${query.toString()}`
  const found = URL.canParse(url) ? simulatedPage(db, new URL(url)) : null
  if (!found) return void response.writeHead(404).end()
  if (found.location) {
    const { host, pathname } = new URL(found.location, url)
    response.setHeader("Location", `/hosts/${host}${pathname}`)
  }
  if (found.immutable) response.setHeader("Cache-Control", "public, max-age=31536000, immutable")
  sendPage(request, response, found)
}

export function sendPage(request: IncomingMessage, response: ServerResponse, { status, type, body }: HttpReply): void {
  // These pages are served from the app's origin, so without a sandbox their scripts could read its storage.
  response.setHeader("Content-Security-Policy", "sandbox")
  response.setHeader("X-Content-Type-Options", "nosniff")
  if (status === 200) return sendContent(request, response, body, type)
  response.writeHead(status, { "Content-Type": type, "Content-Length": body.length })
  response.end(request.method === "HEAD" ? undefined : body)
}

const file = (name: string, body: Buffer): Page => ({ status: 200, type: typeOf(name), body })

/** Returns a picture, or the licence notices, from the folder into which the build draws the emojis. */
function emojiFile(path: string): Page | undefined {
  if (!/^\/emojis\/\w+\.(webp|txt)$/.test(path)) return undefined
  // The relative path to .cache works both from this source folder and from the bundle, as both are directly below the
  // root.
  const url = new URL(`../.cache${path}`, import.meta.url)
  return existsSync(url) ? { ...file(path, readFileSync(url)), immutable: path.endsWith(".webp") } : undefined
}

/** Detects the MIME type of an avatar from its first byte, because clients do not send it. */
const pictureType = (image: Buffer): string =>
  typeOf(`x.${{ ff: "jpg", "89": "png", "47": "gif", "52": "webp" }[image.toString("hex", 0, 1)]}`)
