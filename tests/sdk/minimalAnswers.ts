/*
 * Reduces the platform's JSON answers to a declared minimum before the client sees them, so that
 * code relying on an undeclared field fails in tests. `withMinimalAnswers` wraps an `Http`
 * function and looks up the request's path in `PROMISED`. Parsing already applies `terse` to every
 * value, and `reduced` then walks the payload along the declared fields. A field that the client
 * starts to need must therefore be declared here first.
 */
import type { Http } from "@/sdk/host"

/** The fields of a record. `true` stands for any value. */
interface Fields {
  /**
   * A nested record describes a single object as well as each entry of a list. A name that is not
   * declared reads as undefined, which is how `reduced` recognizes what to drop.
   */
  [name: string]: Fields | true
}

/**
 * `fields("id name", { tags: tag })` gives `{ id: true, name: true, tags: tag }`. Nested records
 * are spread last, so they win over a plain name.
 */
const fields = (names: string, nested: Fields = {}): Fields => ({
  ...Object.fromEntries(names.split(" ").map(name => [name, true])),
  ...nested
})

/**
 * This string and the similar ones below are joined in templates and split at single spaces, so
 * they must not begin or end with a space.
 */
const person = "email avatar nickName"
const place = "version chunks bucket region"
const sharedItem = "uuid metadata parent timestamp sharerEmail sharerId receiverEmail receiverId"
const sharedListing = {
  folders: fields(`${sharedItem} color`),
  uploads: fields(`${sharedItem} ${place} size`)
}
const tree = {
  folders: fields("uuid name parent timestamp favorited color"),
  files: fields(`${place} uuid metadata parent chunksSize timestamp favorited`)
}
// `lacking` is optional: without it, the client cannot find copies that an earlier interruption left out.
const lacking = fields("id email publicKey linkUUID linkKey folder")
/**
 * `lacking` is declared as a record and not as `true`, so its entries are reduced too.
 */
const receivers = fields("sharing", { users: fields("id email publicKey"), lacking })
const links = fields("link", { links: fields("linkUUID linkKey"), lacking })
const linkStatus = "uuid password expiration expirationText downloadBtn"
const message = "uuid senderId senderEmail senderAvatar senderNickName message"
const participant = `${person} userId metadata addedTimestamp`
const tag = fields("uuid name favorite editedTimestamp createdTimestamp")
const contactRequest = fields(`${person} uuid`)

/** What the client may rely on in an endpoint's payload or, if that is a list, in each of its entries. */
const PROMISED: Record<string, Fields> = {
  "auth/info": fields("authVersion salt"),
  login: fields("apiKey"),
  "user/info": fields("id"),
  "user/baseFolder": fields("uuid"),
  "user/publicKey": fields("publicKey"),
  "user/keyPair/info": fields("publicKey privateKey"),
  "user/masterKeys": fields("keys"),
  "user/dek": fields("dek"),
  "user/settings/password/change": fields("newAPIKey"),
  "user/2fa/enable": fields("recoveryKeys"),
  "user/lock": fields("acquired released refreshed status"),

  dir: fields("uuid parent nameEncrypted"),
  file: fields("parent metadata size"),
  "dir/content": {
    folders: fields("uuid name parent color timestamp favorited"),
    uploads: fields(`${place} uuid metadata size parent timestamp favorited rm`)
  },
  "dir/exists": fields("exists uuid"),
  "file/exists": fields("exists uuid"),
  "dir/present": fields("present"),
  "file/present": fields("present"),
  "dir/size": fields("size folders files"),
  "dir/download": tree,
  "dir/download/shared": tree,
  "dir/download/link": tree,
  "upload/done": fields("chunks"),
  "upload/empty": fields("chunks"),
  "file/versions": { versions: fields("uuid timestamp") },
  "search/find": {
    items: fields(`${place} uuid type metadata metadataPath parent timestamp favorited color versioned trash`)
  },

  "shared/in": sharedListing,
  "shared/out": sharedListing,
  "dir/shared": receivers,
  "item/shared": receivers,
  "dir/linked": links,
  "item/linked": links,
  "file/link/status": fields(`${linkStatus} enabled`),
  "dir/link/status": fields(`${linkStatus} exists key`),
  "file/link/password": fields("hasPassword salt"),
  "file/link/info": fields(`${place} uuid name mime size`),
  "dir/link/info": fields("metadata parent hasPassword salt"),
  "dir/link/content": { folders: fields("uuid metadata"), files: fields("uuid metadata size timestamp") },
  "dir/size/link": fields("size"),

  notes: fields(
    "uuid type title preview metadata ownerId isOwner favorite pinned archive trash createdTimestamp editedTimestamp",
    { tags: tag, participants: fields(`${participant} isOwner permissionsWrite`) }
  ),
  "notes/content": fields("content type editedTimestamp editorId preview"),
  "notes/history": fields("id content type editedTimestamp editorId preview"),
  "notes/tags": tag,
  "notes/tags/create": fields("uuid"),

  "chat/conversations": fields(
    "uuid name ownerId ownerMetadata muted lastMessage lastMessageSender lastMessageTimestamp lastMessageUUID",
    { participants: fields(`${participant} permissionsAdd`) }
  ),
  "chat/messages": fields(`${message} conversation embedDisabled edited editedTimestamp sentTimestamp`, {
    replyTo: fields(message)
  }),
  "chat/unread": fields("unread"),
  "chat/conversations/unread": fields("unread"),
  "chat/lastFocus": fields("uuid lastFocus"),

  contacts: fields(`${person} uuid userId lastActive`),
  "contacts/requests/in": contactRequest,
  "contacts/requests/out": contactRequest,
  "contacts/blocked": contactRequest
}

/** These endpoints may send times in seconds instead of milliseconds. */
const MAY_SEND_SECONDS = /^(dir|file|shared|search|contacts)(\/|$)/
/**
 * Separates the two units by size. A time from 2024 is about 1.7e12 in milliseconds and 1.7e9 in
 * seconds, so it falls clearly on one side.
 */
const MILLISECONDS_FROM = 1e11

/**
 * Makes the local platform answer like the most frugal platform that the client must work with: without any field that
 * is not promised, with flags as 1 and 0, and with times in seconds where both units are allowed. Endpoints without an
 * entry keep all their fields.
 */
export const withMinimalAnswers =
  (http: Http): Http =>
  async request => {
    const response = await http(request)
    // `pathname` excludes the query, so a request for `/v3/dir/content?a=1` is looked up as
    // `dir/content`.
    const path = new URL(request.url).pathname.replace("/v3/", "")
    // Errors and binary bodies, such as file chunks, pass through unchanged. Parsing the latter as
    // JSON would throw.
    if (response.status !== 200 || !response.contentType.includes("json")) return response
    // As a reviver, `terse` also reaches the fields beside `data` and the answers of endpoints
    // without an entry.
    const answer = JSON.parse(new TextDecoder().decode(response.body), terse) as { data?: unknown }
    const promised = PROMISED[path]
    const data = promised ? reduced(answer.data, promised, MAY_SEND_SECONDS.test(path)) : answer.data
    // The surrounding fields are kept and only `data` is replaced. Serializing also removes every
    // property that was set to undefined.
    return { ...response, body: new TextEncoder().encode(JSON.stringify({ ...answer, data })) }
  }

/** Turns flags into numbers, and leaves out where an empty file's chunks are, because it has none. */
function terse(_: string, value: unknown): unknown {
  // True becomes 1 and false becomes 0. The reviver visits inner values before the object that
  // holds them, so the check for `chunks` below sees finished values.
  if (typeof value === "boolean") return Number(value)
  if (typeof value !== "object" || value === null || !("chunks" in value) || value.chunks !== 0) return value
  // Undefined stands for absence here, because `JSON.stringify` leaves such properties out.
  return { ...value, bucket: undefined, region: undefined }
}

function reduced(value: unknown, promised: Fields, inSeconds: boolean): unknown {
  // A list has no declaration of its own: every entry is reduced by the same `promised`.
  if (Array.isArray(value)) return value.map(entry => reduced(entry, promised, inSeconds))
  // Null and plain values stay as they are, even where a record is declared.
  if (typeof value !== "object" || value === null) return value
  // Each field yields no pair or one pair. `flatMap` removes only the outer array, so `[[name,
  // field]]` remains a pair for `Object.fromEntries`.
  const kept = Object.entries(value).flatMap(([name, field]: [string, unknown]) => {
    const nested = promised[name]
    if (!nested) return []
    if (nested !== true) return [[name, reduced(field, nested, inSeconds)]]
    const isTime = name === "timestamp" || name === "lastActive"
    // For `dir/content`, a `timestamp` of 1,715,500,000,123 becomes 1,715,500,000. A value already
    // in seconds is below the threshold and is not divided again. Other time fields, such as
    // `editedTimestamp`, keep their unit.
    return [[name, inSeconds && isTime && Number(field) > MILLISECONDS_FROM ? Math.floor(Number(field) / 1000) : field]]
  })
  return Object.fromEntries(kept)
}
