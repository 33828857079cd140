import { type IncomingMessage, type ServerResponse } from "node:http"
import { setTimeout as wait } from "node:timers/promises"
import { accountByEmail, holderOfKey } from "./accounts"
import { ROUTES } from "./api/routes"
import { type Strike } from "./faults"
import { isRecord } from "./fields"
import { type Answer, dataAnswer, readBody, refusalAnswer } from "./http"
import { failureAnswer, type Platform, timeOf } from "./platform"
import { refuse } from "./refusal"
import { type LoggedRequest } from "./requestLog"
import { type Received, type Route } from "./route"

/** An avatar, or 10,000 search entries. */
const MOST_BODY_BYTES = 8 * 1024 ** 2

/** Everything under /v3/: looks up the route, notes the request, and lets the faults that tests have ordered strike. */
export async function answerAPI(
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
  // Without a key it is whoever wants to sign in.
  const caller = route?.open ? accountByEmail(platform.db, String(input.email)) : holderOfKey(platform.db, key)
  const entry = platform.requests.add({
    time: timeOf(platform),
    method,
    path,
    account: caller?.email ?? null,
    status: 0,
    body: route?.chunk ? { size: body?.length ?? 0, hash: query.get("hash") } : (body ?? Buffer.alloc(0)),
    ignored: Object.keys(input).filter(name => route && !(name in route.fields))
  })
  const strike = platform.faults.take(path, entry.account)
  const answer = await carryOut(strike, () => perform(platform, received, route))
  if (strike) await delay(strike)
  entry.status = send(response, answer, strike)
  platform.print(line(entry, caller?.id, performance.now() - start, answer.code))
}

async function receive(request: IncomingMessage, query: URLSearchParams, route: Route | undefined): Promise<Received> {
  const [, key = ""] = /^Bearer (.+)$/.exec(request.headers.authorization ?? "") ?? []
  const body = await readBody(request, MOST_BODY_BYTES)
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

/** With the code of a refusal. */
type Outcome = Answer & { code?: string }

async function perform(platform: Platform, received: Received, route: Route | undefined): Promise<Outcome> {
  try {
    return await (route ?? refuse("not_found")).answer(platform, received)
  } catch (error) {
    return failureAnswer(platform, error)
  }
}

async function carryOut(strike: Strike | null, action: () => Promise<Outcome>): Promise<Outcome> {
  if (strike && "refuse" in strike.do) {
    return { ...refusalAnswer({ status: 400, ...strike.do.refuse }), code: strike.do.refuse.code }
  }
  if (strike && "drop" in strike.do) return dataAnswer(null)
  return action()
}

async function delay(strike: Strike): Promise<void> {
  if ("delay" in strike.do) await wait(strike.do.delay)
  if ("reverse" in strike.do) await strike.turn()
}

/** Answers the status that went out, 0 when the client got no whole answer. */
function send(response: ServerResponse, { status, type, body }: Answer, strike: Strike | null): number {
  const silent = strike !== null && ("drop" in strike.do || "lose" in strike.do)
  if (silent && strike.outage) {
    response.socket?.destroy()
    return 0
  }
  response.writeHead(status, { "Content-Type": type, "Content-Length": body.length, "Cache-Control": "no-store" })
  if (silent || (strike && "cut" in strike.do)) {
    // Browsers repeat a POST by themselves when a used connection closes without a byte. After a head they don't.
    response.flushHeaders()
    if (!silent) response.write(body.subarray(0, body.length / 2))
    response.socket?.destroySoon()
    return 0
  }
  response.end(body)
  return status
}

/** Never bodies, keys or query parameters. */
function line({ method, path, status, ignored }: LoggedRequest, user = 0, ms: number, code = ""): string {
  const unknown = ignored.length > 0 ? `unknown fields: ${ignored.join(", ")}` : ""
  return [method, `/v3/${path}`, user || "-", status || "no answer", `${ms.toFixed(1)} ms`, code, unknown]
    .filter(Boolean)
    .join("  ")
}
