import { lookup } from "node:dns"
import { type IncomingMessage, type ServerResponse } from "node:http"
import { get } from "node:https"
import { BlockList, isIP, type LookupFunction } from "node:net"
import { madeUpPage, type Page, sendPage } from "./hosts"
import { readBody, refusalAnswer } from "./http"
import { type Platform } from "./platform"
import { Refusal, refuse } from "./refusal"

const MOST_REDIRECTS = 5
const MOST_BYTES = 64 * 1024 ** 2
const TIMEOUT = 15_000

/** Reads an https page for the web app, since browsers let no page read another site's. */
export async function answerProxy(
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams
): Promise<void> {
  if (path !== "" || !["GET", "HEAD"].includes(request.method ?? "")) return void response.writeHead(404).end()
  const page = await readPage(platform, query.get("url") ?? "", MOST_REDIRECTS).catch((error: unknown) =>
    refusalAnswer(
      error instanceof Refusal
        ? error
        : { status: 502, code: "page_not_reached", message: "This page could not be reached." }
    )
  )
  sendPage(request, response, page)
}

/** Each redirect is checked like the first address. */
async function readPage(platform: Platform, address: string, redirects: number): Promise<Page> {
  const url = URL.canParse(address) ? new URL(address) : null
  if (url?.protocol !== "https:") return refuse("forbidden", "Only https addresses can be read.")
  const page = madeUpPage(platform.db, url) ?? (await readOutside(platform, url))
  if (!page.location) return page
  if (redirects === 0) throw new Error("Too many redirects.")
  return readPage(platform, new URL(page.location, url).href, redirects - 1)
}

async function readOutside({ settings }: Platform, url: URL): Promise<Page> {
  // An address in numbers would never be looked up, and so escape the check below.
  if (!settings.outsideHosts.includes(url.hostname) || isIP(url.hostname)) {
    refuse("forbidden", "No setting names this host.")
  }
  const answer = await new Promise<IncomingMessage>((resolve, reject) =>
    get(url, { lookup: lookUpOutside, signal: AbortSignal.timeout(TIMEOUT) }, resolve).once("error", reject)
  )
  const { statusCode: status = 502, headers } = answer
  const body = (await readBody(answer, MOST_BYTES)) ?? refuse("forbidden", "This page is too large.")
  const isRedirect = status >= 300 && status < 400
  return {
    status,
    type: headers["content-type"] ?? "application/octet-stream",
    body,
    location: isRedirect ? headers.location : undefined
  }
}

const LOCAL = new BlockList()
for (const [network, bits] of [
  ["0.0.0.0", 8],
  ["10.0.0.0", 8],
  ["100.64.0.0", 10],
  ["127.0.0.0", 8],
  ["169.254.0.0", 16],
  ["172.16.0.0", 12],
  ["192.168.0.0", 16],
  ["224.0.0.0", 3]
] as const) {
  LOCAL.addSubnet(network, bits)
}
// Only the public part of the newer addresses, which all begin with 2 or 3.
const PUBLIC = new BlockList()
PUBLIC.addSubnet("2000::", 3, "ipv6")

/** Whoever owns a name can point it at this machine or its network. */
const lookUpOutside: LookupFunction = (host, options, done) =>
  lookup(host, { ...options, all: true }, (error, addresses) => {
    if (error) return done(error, "")
    const outside = addresses.filter(({ address, family }) =>
      family === 6 ? PUBLIC.check(address, "ipv6") : !LOCAL.check(address)
    )
    const [first] = outside
    if (!first) return done(new Error("This name leads into the local network."), "")
    if (options.all) done(null, outside)
    else done(null, first.address, first.family)
  })
