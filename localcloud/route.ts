import { type Account, authenticateKey } from "./accounts"
import { type ChunkStore } from "./chunkStore"
import { type Database } from "./database"
import { type Fields, type Input, readInput } from "./fields"
import { dataReply, type HttpReply } from "./http"
import { type Call, currentTime, type Platform, transact } from "./platform"
import { refuse } from "./refusal"

/** One endpoint of the API. */
export interface Route {
  method: "GET" | "POST"
  path: string
  fields: Fields
  /** Whether the route is public. It then ignores the API key, for which signed-out clients send a placeholder. */
  open: boolean
  /** Whether the body is a binary chunk, in which case the fields are query parameters. */
  chunk: boolean
  answer(platform: Platform, request: Received): HttpReply | Promise<HttpReply>
}

export interface Received {
  key: string
  /** The unvalidated input, or undefined if the body is not a JSON object. */
  input: Record<string, unknown> | undefined
  /** The raw body, or null if it is too large. */
  body: Buffer | null
}

/** The handler context of an authenticated request. */
export interface AccountCall extends Call {
  me: Account
}

/** The context of a chunk handler. These handlers await disk I/O, so they open their own transactions. */
interface ChunkCall {
  me: Account
  db: Database
  chunks: ChunkStore
  transact: <Result>(work: (call: Call) => Result) => Result
}

/** The tables and routes that one file under api/ contributes. */
export interface Area {
  schema?: string
  routes: Route[]
}

type Handler<C, F extends Fields> = (call: C, input: Input<F>) => unknown

const row = (method: "GET" | "POST", path: string, fields: Fields, answer: Route["answer"]): Route => ({
  method,
  path,
  fields,
  open: false,
  chunk: false,
  answer
})

export const post = <F extends Fields>(path: string, fields: F, handler: Handler<AccountCall, F>): Route =>
  row("POST", path, fields, (platform, { key, input }) => {
    const me = signedIn(platform, key)
    const checked = readInput(fields, input)
    return dataReply(transact(platform, call => handler({ ...call, me }, checked)))
  })

export const get = (path: string, handler: Handler<AccountCall, Fields>): Route => ({
  ...post(path, {}, handler),
  method: "GET"
})

export const publicPost = <F extends Fields>(path: string, fields: F, handler: Handler<Call, F>): Route => ({
  ...row("POST", path, fields, (platform, { input }) => {
    const checked = readInput(fields, input)
    return dataReply(transact(platform, call => handler(call, checked)))
  }),
  open: true
})

export const publicGet = (path: string, handler: Handler<Call, Fields>): Route => ({
  ...publicPost(path, {}, handler),
  method: "GET"
})

export const upload = <F extends Fields>(
  path: string,
  fields: F,
  handler: (call: ChunkCall, input: Input<F>, bytes: Buffer) => Promise<unknown>
): Route => ({
  ...row("POST", path, fields, async (platform, { key, input, body }) => {
    const call = chunkCall(platform, key)
    const checked = readInput(fields, input)
    return dataReply(
      await handler(call, checked, body ?? refuse("invalid_request", "Invalid request: it is too large."))
    )
  }),
  chunk: true
})

export const download = <F extends Fields>(
  path: string,
  fields: F,
  handler: (call: ChunkCall, input: Input<F>) => Promise<Buffer>
): Route =>
  row("GET", path, fields, async (platform, { key, input }) => {
    const call = chunkCall(platform, key)
    return { status: 200, type: "application/octet-stream", body: await handler(call, readInput(fields, input)) }
  })

const chunkCall = (platform: Platform, key: string): ChunkCall => ({
  me: signedIn(platform, key),
  db: platform.db,
  chunks: platform.chunks,
  transact: work => transact(platform, work)
})

function signedIn(platform: Platform, key: string): Account {
  const me = authenticateKey(platform.db, key)
  const now = currentTime(platform)
  // Update the last-active time at most once a second, so that not every read causes a write.
  if (Math.abs(now - me.lastActive) >= 1000) {
    platform.db.run("UPDATE accounts SET lastActive = ? WHERE id = ?", now, me.id)
  }
  return me
}
