/*
 * Lets tests inspect and change a running platform over HTTP: its settings, faults, sockets,
 * logged requests, table rows and chunk bytes. A request is matched by method and path to an entry
 * in one table, and its input comes from the JSON body for POST and from the query otherwise. The
 * wrapper around each entry checks that input before the handler touches the shared platform
 * object. Whatever a handler returns becomes the reply, and a refusal thrown at any step reaches a
 * single catch that turns it into an error reply.
 */
import { type IncomingMessage, type ServerResponse } from "node:http"
import { accountByEmail, revokeAPIKeys } from "./accounts"
import { chunkName } from "./chunkStore"
import { type Effect } from "./faults"
import {
  check,
  type Field,
  type Fields,
  flag,
  id,
  type Input,
  isRecord,
  listOf,
  number,
  optional,
  text,
  unsignedInt
} from "./fields"
import { findText } from "./findText"
import { dataReply, type HttpReply, readBody } from "./http"
import { defaultSettings, errorReply, type Platform } from "./platform"
import { refuse, refuseField } from "./refusal"
import { type LoggedRequest } from "./requestLog"
import { wipe } from "./store"

/** The tables that tests may read and change. */
const KINDS = [
  "accounts",
  "items",
  "copies",
  "links",
  "chats",
  "messages",
  "notes",
  "contacts",
  "events",
  "locks",
  "mails"
]

const kind: Field<string> = {
  expected: `one of ${KINDS.join(", ")}`,
  // Handlers put this value into SQL text as a table name, which a bound parameter cannot replace,
  // so this exact match decides which names get there.
  accepts: (value): value is string => KINDS.some(each => each === value)
}

const effect: Field<Effect> = {
  expected: "one of refuse {code, message}, delay, drop, lose, cut and reverse",
  accepts: (value): value is Effect => {
    // Exactly one key is allowed, so {delay: 50} passes but {delay: 50, drop: true} does not.
    if (!isRecord(value) || Object.keys(value).length !== 1) return false
    const { refuse: refusal, delay, drop, lose, cut, reverse } = value
    if (isRecord(refusal)) return text.accepts(refusal.code) && text.accepts(refusal.message)
    // The flags must be literally true: {lose: false} is rejected, because code that applies a
    // fault only tests whether the key is present.
    return unsignedInt.accepts(delay) || [drop, lose, cut, reverse].includes(true)
  }
}

type Columns = Record<string, string | number | null>

const columns: Field<Columns> = {
  expected: "a record of texts and numbers",
  // Booleans, lists and nested objects are rejected, since each value is bound to an SQL parameter
  // as it is.
  accepts: (value): value is Columns =>
    isRecord(value) && Object.values(value).every(each => each === null || ["string", "number"].includes(typeof each))
}

const anything: Field<unknown> = { expected: "any value", accepts: (_value): _value is unknown => true }

type Control = (platform: Platform, input: unknown) => unknown

/** The control endpoints for tests, by method and path. In data/<kind>, the kind is passed as an input field. */
const CONTROLS: Record<string, Control> = {
  "POST reset": control({}, platform => {
    // The order matters for clients still connected: sockets close first, then clearing the faults
    // releases held responses, and the data is wiped last.
    platform.sockets.close()
    platform.faults.clear()
    platform.requests.clear()
    Object.assign(platform.settings, defaultSettings())
    wipe(platform)
  }),
  "POST settings": control(
    {
      clockOffset: optional(number),
      pageSize: optional(unsignedInt),
      maxStorage: optional(unsignedInt),
      confirmEmails: optional(flag),
      pingInterval: optional(unsignedInt),
      outsideHosts: optional(listOf(text))
    },
    ({ settings }, changes) => Object.assign(settings, changes)
  ),
  "POST faults": control(
    { path: text, email: optional(text), times: unsignedInt, do: effect },
    ({ faults, sockets }, fault) => {
      faults.add(fault)
      // `outage` is computed from the list of faults, so the new one must be added first. A drop
      // with path "*", times 0 and no email closes the sockets, while the same fault with times 3
      // leaves them open.
      if (faults.outage) sockets.close()
    }
  ),
  "DELETE faults": control({}, ({ faults }) => faults.clear()),
  "POST keys/revoke": control({ email: text }, ({ db }, { email }) => {
    revokeAPIKeys(db, (accountByEmail(db, email) ?? refuse("user_not_found")).id)
  }),
  "GET requests": control({ path: optional(text) }, ({ requests }, { path }) => ({
    requests: requests.list(path).map(readable),
    dropped: requests.dropped
  })),
  "GET data": control({ kind }, ({ db }, { kind: table }) => db.all(`SELECT * FROM ${table}`)),
  "POST data": control({ kind, uuid: text, set: columns }, ({ db }, { kind: table, uuid, set }) => {
    const known = db.all<{ name: string }>("SELECT name FROM pragma_table_info(?)", table).map(({ name }) => name)
    const unknown = Object.keys(set).find(name => !known.includes(name))
    if (unknown) refuseField(`set.${unknown}`, `one of ${known.join(", ")}`)
    const changes = Object.keys(set).map(name => `${name} = @${name}`)
    // Accounts are identified by their email address instead of a UUID.
    const key = table === "accounts" ? "email" : "uuid"
    // SQLite counts matched rows even if their values stay the same, so 0 means that no row has
    // this key.
    if (db.run(`UPDATE ${table} SET ${changes.join(", ")} WHERE ${key} = @key`, { ...set, key: uuid }) === 0) {
      refuse("not_found")
    }
  }),
  "POST chunks": control(
    { uuid: id, index: unsignedInt, flip: unsignedInt },
    async ({ chunks }, { uuid, index, flip }) => {
      const name = chunkName({ uuid, number: index })
      // Works on a copy, because the in-memory store hands out the very buffer it keeps.
      const bytes = Buffer.from(await chunks.read(name).catch(() => refuse("not_found")))
      // Inverts all eight bits of one byte, so 15 becomes 240. An index at or past the end reads
      // undefined and is refused, whereas a byte of 0 passes `??` and becomes 255.
      bytes[flip] = ~(bytes[flip] ?? refuseField("flip", `less than ${bytes.length}`))
      const written = await chunks.write(name, bytes)
      written.moveIntoPlace()
    }
  ),
  "GET find": control({ text }, findText),
  "GET sockets": control({ email: optional(text) }, ({ sockets }, { email }) =>
    sockets.list().filter(each => email === undefined || each === email)
  ),
  "DELETE sockets": control({ email: optional(text) }, ({ sockets }, { email }) => sockets.close(email)),
  "POST emit": control({ email: text, name: text, data: anything }, ({ db, sockets }, { email, name, data }) => {
    sockets.send([(accountByEmail(db, email) ?? refuse("user_not_found")).id], name, data)
  })
}

/** Handles /control/ requests. Web pages cannot use them: responses have no CORS headers, and bodies must be JSON. */
export async function handleControl(
  platform: Platform,
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  query: URLSearchParams
): Promise<void> {
  const { status, type, body } = await perform(platform, request, path, query).catch((error: unknown) =>
    errorReply(platform, error)
  )
  response.writeHead(status, { "Content-Type": type, "Content-Length": body.length }).end(body)
}

async function perform(
  platform: Platform,
  request: IncomingMessage,
  path: string,
  query: URLSearchParams
): Promise<HttpReply> {
  const body = await readBody(request, 8 * 1024 ** 2)
  // "data/items" gives the name "data" and the kind "items". Any other path, such as
  // "keys/revoke", does not match and is used whole as the name.
  const [, name = path, kindOfData] = /^(data)\/(\w+)$/.exec(path) ?? []
  const action = CONTROLS[`${request.method} ${name}`] ?? refuse("not_found")
  // Query values are always strings, so fields of GET and DELETE endpoints must accept text.
  const input = request.method === "POST" ? jsonOf(request, body) : Object.fromEntries(query)
  // The kind from the path is spread last and overrides one in the body. Input that is not a
  // record passes unchanged, so that the endpoint's own check refuses it.
  return dataReply(await action(platform, kindOfData && isRecord(input) ? { ...input, kind: kindOfData } : input))
}

/** Defines a control endpoint. It rejects unknown fields, because a typo would silently change what a test checks. */
function control<F extends Fields>(fields: F, handler: (platform: Platform, input: Input<F>) => unknown): Control {
  return (platform, input) => {
    // Narrows `input` to the declared types, which the lines below and the handler rely on.
    check(fields, input)
    const unknown = Object.keys(input).find(name => !(name in fields))
    if (unknown) refuseField(unknown, `left out: there are only ${Object.keys(fields).join(", ")}`)
    return handler(platform, input)
  }
}

function jsonOf(request: IncomingMessage, body: Buffer | null): unknown {
  // A prefix test, so that "application/json; charset=utf-8" is accepted too.
  if (!request.headers["content-type"]?.startsWith("application/json")) {
    refuse("invalid_request", "Invalid request: it must be application/json.")
  }
  // An empty body counts as {}, so endpoints without required fields can be called without one.
  // Malformed JSON comes back as a string, which the field check then refuses.
  return parsed(body?.toString() || "{}")
}

/** Decodes the body of a logged request as JSON, or as plain text if it is not JSON. */
const readable = ({ body, ...request }: LoggedRequest) => ({
  ...request,
  body: Buffer.isBuffer(body) ? parsed(body.toString()) : body
})

function parsed(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    return json
  }
}
