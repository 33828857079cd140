import { lookup } from "node:dns"
import { type IncomingMessage, type ServerResponse } from "node:http"
import { get } from "node:https"
import { BlockList, isIP, type LookupFunction } from "node:net"
import { type Page, sendPage, simulatedPage } from "./hosts"
import { readBody, refusalReply } from "./http"
import { type Platform } from "./platform"
import { Refusal, refuse } from "./refusal"

const MAX_REDIRECTS = 5
const MAX_BYTES = 64 * 1024 ** 2
const TIMEOUT_MS = 15_000

/** Fetches an https page on behalf of the web app, which the browser does not allow to read other origins. */
export async function handleProxy(
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams
): Promise<void> {
  if (path !== "" || !["GET", "HEAD"].includes(request.method ?? "")) return void response.writeHead(404).end()
  const page = await readPage(platform, query.get("url") ?? "", MAX_REDIRECTS).catch((error: unknown) =>
    refusalReply(
      error instanceof Refusal
        ? error
        : { status: 502, code: "page_not_reached", message: "This page could not be reached." }
    )
  )
  sendPage(request, response, page)
}

/** Fetches a page and follows redirects, checking each target like the original URL. */
async function readPage(platform: Platform, address: string, redirects: number): Promise<Page> {
  const url = URL.canParse(address) ? new URL(address) : null
  if (url?.protocol !== "https:") return refuse("forbidden", "Only https addresses can be read.")
  const page = simulatedPage(platform.db, url) ?? (await fetchExternalPage(platform, url))
  if (!page.location) return page
  if (redirects === 0) throw new Error("Too many redirects.")
  return readPage(platform, new URL(page.location, url).href, redirects - 1)
}

async function fetchExternalPage({ settings }: Platform, url: URL): Promise<Page> {
  // IP addresses are refused because they would skip the DNS lookup, where local addresses are filtered out.
  if (!settings.outsideHosts.includes(url.hostname) || isIP(url.hostname)) {
    refuse("forbidden", "No setting names this host.")
  }
  const answer = await new Promise<IncomingMessage>((resolve, reject) =>
    get(url, { lookup: lookUpPublicAddress, signal: AbortSignal.timeout(TIMEOUT_MS) }, resolve).once("error", reject)
  )
  const { statusCode: status = 502, headers } = answer
  const body = (await readBody(answer, MAX_BYTES)) ?? refuse("forbidden", "This page is too large.")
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
// The IPv6 addresses that the proxy may connect to: only the global unicast range.
const PUBLIC = new BlockList()
PUBLIC.addSubnet("2000::", 3, "ipv6")

/**
 * A DNS lookup that drops local addresses, because the owner of a domain can point it at this machine or its network.
 */
const lookUpPublicAddress: LookupFunction = (host, options, done) =>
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
