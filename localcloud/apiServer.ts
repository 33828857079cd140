import { type IncomingMessage, type ServerResponse } from "node:http"
import { setTimeout as wait } from "node:timers/promises"
import { accountByEmail, findAccountByKey } from "./accounts"
import { ROUTES } from "./api/routes"
import { type AppliedFault } from "./faults"
import { isRecord } from "./fields"
import { dataReply, type HttpReply, readBody, refusalReply } from "./http"
import { currentTime, errorReply, type Platform } from "./platform"
import { refuse } from "./refusal"
import { type LoggedRequest } from "./requestLog"
import { type Received, type Route } from "./route"

/** The size limit of a request body, which has room for an avatar or a batch of 10,000 search entries. */
const MAX_BODY_BYTES = 8 * 1024 ** 2

/** Handles a request under /v3/: finds the route, logs the request and applies any fault that a test has injected. */
export async function handleAPI(
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams
): Promise<void> {
  const start = performance.now()
  const method = request.method ?? ""
  const route = ROUTES.get(`${method} ${path}`)
  const received = await receive(request, query, route)
  const { key, body, input = {} } = received
  // Public routes have no API key, so the caller is identified by the email address in the request.
  const caller = route?.open ? accountByEmail(platform.db, String(input.email)) : findAccountByKey(platform.db, key)
  const entry = platform.requests.add({
    time: currentTime(platform),
    method,
    path,
    account: caller?.email ?? null,
    status: 0,
    body: route?.chunk ? { size: body?.length ?? 0, hash: query.get("hash") } : (body ?? Buffer.alloc(0)),
    ignored: Object.keys(input).filter(name => route && !(name in route.fields))
  })
  const fault = platform.faults.take(path, entry.account)
  const answer = await runWithFault(fault, () => perform(platform, received, route))
  if (fault) await delay(fault)
  entry.status = send(response, answer, fault)
  platform.print(logLine(entry, caller?.id, performance.now() - start, answer.code))
}

async function receive(request: IncomingMessage, query: URLSearchParams, route: Route | undefined): Promise<Received> {
  const [, key = ""] = /^Bearer (.+)$/.exec(request.headers.authorization ?? "") ?? []
  const body = await readBody(request, MAX_BODY_BYTES)
  const inQuery = request.method === "GET" || route?.chunk
  return { key, body, input: inQuery ? Object.fromEntries(query) : parseRecord(body) }
}

function parseRecord(body: Buffer | null): Record<string, unknown> | undefined {
  try {
    const value: unknown = JSON.parse(body?.toString() ?? "")
    return isRecord(value) ? value : undefined
  } catch {
    return undefined
  }
}

/** A response, with its error code if the request was refused. */
type Outcome = HttpReply & { code?: string }

async function perform(platform: Platform, received: Received, route: Route | undefined): Promise<Outcome> {
  try {
    return await (route ?? refuse("not_found")).answer(platform, received)
  } catch (error) {
    return errorReply(platform, error)
  }
}

async function runWithFault(fault: AppliedFault | null, action: () => Promise<Outcome>): Promise<Outcome> {
  if (fault && "refuse" in fault.do) {
    return { ...refusalReply({ status: 400, ...fault.do.refuse }), code: fault.do.refuse.code }
  }
  if (fault && "drop" in fault.do) return dataReply(null)
  return action()
}

async function delay(fault: AppliedFault): Promise<void> {
  if ("delay" in fault.do) await wait(fault.do.delay)
  if ("reverse" in fault.do) await fault.waitForTurn()
}

/** Sends the response and returns its status, or 0 if an injected fault dropped or truncated it. */
function send(response: ServerResponse, { status, type, body }: HttpReply, fault: AppliedFault | null): number {
  const silent = fault !== null && ("drop" in fault.do || "lose" in fault.do)
  if (silent && fault.outage) {
    response.socket?.destroy()
    return 0
  }
  response.writeHead(status, { "Content-Type": type, "Content-Length": body.length, "Cache-Control": "no-store" })
  if (silent || (fault && "cut" in fault.do)) {
    // Send the headers first: browsers silently retry a POST when a reused connection closes before the first byte.
    response.flushHeaders()
    if (!silent) response.write(body.subarray(0, body.length / 2))
    response.socket?.destroySoon()
    return 0
  }
  response.end(body)
  return status
}

/** Formats the log line of a request. It never contains bodies, keys or query parameters. */
function logLine({ method, path, status, ignored }: LoggedRequest, user = 0, ms: number, code = ""): string {
  const unknown = ignored.length > 0 ? `unknown fields: ${ignored.join(", ")}` : ""
  return [method, `/v3/${path}`, user || "-", status || "no answer", `${ms.toFixed(1)} ms`, code, unknown]
    .filter(Boolean)
    .join("  ")
}
