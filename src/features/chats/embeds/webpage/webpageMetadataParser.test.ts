/*
 * Runs WebpageMetadataParser against a real HTTP server on the local machine and checks both its
 * outcome and the request methods that arrived. A stubbed fetch maps the public name that the
 * parser is given to the server's local port. The methods show whether a page was only asked about
 * with HEAD or also downloaded with GET.
 */
import { createServer, type RequestListener } from "node:http"
import type { AddressInfo } from "node:net"
import { expect, onTestFinished, test, vi } from "vitest"
import { WebpageMetadataParser } from "./webpageMetadataParser"

/** The name under which the app reaches the test's server, since it refuses hosts without a public name. */
const SITE = "https://site.test"

/** Asks a server that responds with `respond`, and returns the outcome with the methods that the server saw. */
async function ask(respond: RequestListener) {
  const methods: string[] = []
  const server = createServer((request, response) => {
    methods.push(request.method ?? "")
    respond(request, response)
  })
  // Port 0 lets the system choose a free port, which is read back below.
  await new Promise<void>(resolve => server.listen(0, "127.0.0.1", resolve))
  // Responses left open, such as that of the endless page, would otherwise keep the server from
  // closing.
  onTestFinished(() => void server.close().closeAllConnections())
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  // Taken before the stub replaces it, because the stub would otherwise call itself.
  const { fetch } = globalThis
  // Addresses that do not contain SITE pass through unchanged, so a redirect to the local address
  // would reach the server if it were followed.
  vi.stubGlobal("fetch", (url: string, options: RequestInit) => fetch(url.replace(SITE, address), options))
  onTestFinished(() => void vi.unstubAllGlobals())
  return { outcome: await new WebpageMetadataParser(`${SITE}/`).parseWebpageMetadata(), methods }
}

test.each([
  ["a document", 200, { "content-type": "application/pdf" }, "pdf"],
  ["a sound", 200, { "content-type": "audio/mpeg" }, "audio"],
  ["an archive", 200, { "content-type": "application/zip" }, "error"],
  ["an answer without a type", 200, {}, "error"],
  ["a host that refuses HEAD", 405, { "content-type": "text/html" }, "error"]
])("%s is classified without being downloaded", async (_what, status, headers, type) => {
  const { outcome, methods } = await ask((_request, response) => response.writeHead(status, headers).end())
  // A single HEAD proves that no body was requested.
  expect([outcome.type, methods]).toEqual([type, ["HEAD"]])
})

test("a redirect loop ends in an error", async () => {
  const { outcome } = await ask((_request, response) => response.writeHead(302, { location: "/" }).end())
  expect(outcome.type).toBe("error")
})

test("a redirect to a host without a public name is not followed", async () => {
  let address = ""
  const { outcome, methods } = await ask((request, response) => {
    // The host header carries the server's real local address, so following this redirect would
    // add a second entry to `methods`.
    address = `http://${request.headers.host}/inside`
    response.writeHead(302, { location: address }).end()
  })
  expect([outcome.type, methods]).toEqual(["error", ["HEAD"]])
})

test("only the first MiB of an endless page is read before the request is aborted", async () => {
  let isClosed = false
  const { outcome, methods } = await ask((request, response) => {
    // The capitals check that the type is compared without regard to case. The length promises 1
    // GiB, of which little more than 1 MiB is sent, so the response stays open until the client
    // ends it.
    response.writeHead(200, { "content-type": "TEXT/HTML; charset=utf-8", "content-length": 1024 ** 3 })
    if (request.method === "HEAD") return void response.end()
    response.on("close", () => (isClosed = true))
    // The spaces alone fill 1 MiB, so the description begins beyond the limit while the title lies
    // within it.
    response.write(`<title>Endless</title>${" ".repeat(1024 ** 2)}<meta name="description" content="Too late">`)
  })
  expect(outcome).toMatchObject({ type: "html", metadata: { title: "Endless", description: "" } })
  expect(methods).toEqual(["HEAD", "GET"])
  // Polled, because the server may notice the closed connection only after the outcome has been
  // returned.
  await expect.poll(() => isClosed).toBe(true)
})
