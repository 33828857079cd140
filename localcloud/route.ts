import { type Account, accountOfKey } from "./accounts"
import { type ChunkStore } from "./chunkStore"
import { type Database } from "./database"
import { check, type Fields, type Input } from "./fields"
import { type Answer, dataAnswer } from "./http"
import { type Call, type Platform, timeOf, transact } from "./platform"
import { refuse } from "./refusal"

/** One row of the API's table. */
export interface Route {
  method: "GET" | "POST"
  path: string
  fields: Fields
  /** For everybody: the key is not looked at. A client that is signed out sends a word in its place. */
  open: boolean
  /** The body is a chunk, and the fields are query parameters. */
  chunk: boolean
  answer(platform: Platform, request: Received): Answer | Promise<Answer>
}

export interface Received {
  key: string
  /** Not checked yet; undefined when the body is no JSON object. */
  input: Record<string, unknown> | undefined
  /** Null when it is too large. */
  body: Buffer | null
}

/** A call by somebody who is signed in. */
export interface AccountCall extends Call {
  me: Account
}

/** A handler of chunks waits for the disk in between, so it opens its transactions itself. */
export interface ChunkCall {
  me: Account
  db: Database
  chunks: ChunkStore
  transact: <Result>(work: (call: Call) => Result) => Result
}

/** What one file under api/ offers: its tables and its rows. */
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
    check(fields, input)
    return dataAnswer(transact(platform, call => handler({ ...call, me }, input)))
  })

export const get = (path: string, handler: Handler<AccountCall, Fields>): Route => ({
  ...post(path, {}, handler),
  method: "GET"
})

export const openPost = <F extends Fields>(path: string, fields: F, handler: Handler<Call, F>): Route => ({
  ...row("POST", path, fields, (platform, { input }) => {
    check(fields, input)
    return dataAnswer(transact(platform, call => handler(call, input)))
  }),
  open: true
})

export const openGet = (path: string, handler: Handler<Call, Fields>): Route => ({
  ...openPost(path, {}, handler),
  method: "GET"
})

export const upload = <F extends Fields>(
  path: string,
  fields: F,
  handler: (call: ChunkCall, input: Input<F>, bytes: Buffer) => Promise<unknown>
): Route => ({
  ...row("POST", path, fields, async (platform, { key, input, body }) => {
    const call = chunkCall(platform, key)
    check(fields, input)
    return dataAnswer(
      await handler(call, input, body ?? refuse("invalid_request", "Invalid request: it is too large."))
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
    check(fields, input)
    return { status: 200, type: "application/octet-stream", body: await handler(call, input) }
  })

const chunkCall = (platform: Platform, key: string): ChunkCall => ({
  me: signedIn(platform, key),
  db: platform.db,
  chunks: platform.chunks,
  transact: work => transact(platform, work)
})

function signedIn(platform: Platform, key: string): Account {
  const me = accountOfKey(platform.db, key)
  const now = timeOf(platform)
  // Others see when somebody was last here. To the second is enough: reading should not always write.
  if (Math.abs(now - me.lastActive) >= 1000) {
    platform.db.run("UPDATE accounts SET lastActive = ? WHERE id = ?", now, me.id)
  }
  return me
}
