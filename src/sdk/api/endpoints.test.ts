/*
 * Checks what the SDK's endpoints send and how they read answers, with a stub transport in place
 * of the network. Tables of cases pair a call with its expected path and body, or with a raw
 * payload and the result that callers get. Lists that are merely shown may lose unreadable
 * entries, whereas lists that must be complete are refused as a whole. A last sweep calls the
 * whole endpoint tree and compares the fields sent with the route table of `localcloud`.
 */
import { expect, test } from "vitest"
import { ROUTES } from "../../../localcloud/api/routes"
import { nodeHost } from "../../worker/host/node"
import { type HttpRequest, setHost } from "../host"

// The SDK is imported dynamically below because static imports are evaluated before any statement
// here. With a static import, its modules would load before the host is set.
setHost(nodeHost({ address: "http://api.test", chunks: "http://chunks.test" }))
const { OrvexSDK } = await import("../orvexSDK")
const { API } = await import("./api")

const uuid = "6b2f1c9e-5f0a-4a52-9d0c-3f6f4f0d7c11"
/**
 * The two keys have the same length and differ in their letter, so an Authorization header shows
 * which one was used.
 */
const CONFIGURED = "c".repeat(64)
const OWN = "o".repeat(64)

/** Creates an SDK whose requests go to a stub instead of the platform. */
function recordingSDK(answer: unknown = null) {
  // The same array is handed to the test and filled as calls are made, so read it only after
  // awaiting them.
  const requests: HttpRequest[] = []
  const sdk = new OrvexSDK({ apiKey: CONFIGURED }, undefined, async request => {
    requests.push(request)
    const body = new TextEncoder().encode(JSON.stringify({ data: answer }))
    return { status: 200, contentType: "application/json", body }
  })
  return { api: sdk.api(3), requests }
}

type Tree = ReturnType<typeof recordingSDK>["api"]

/**
 * Each body is the complete one: an additional field fails the case just like a missing one. The
 * folder rename adds a plaintext `name` through a spread, which gets past TypeScript's check for
 * excess properties. The expected `name` is "sealed", because `editedFolder` fills that field from
 * `metadataEncrypted`.
 */
const bodies: Record<string, [call: (api: Tree) => Promise<unknown>, path: string, body: object]> = {
  "a listing asks for files unless told otherwise": [
    api => api.dir().content({ uuid, dirsOnly: false }),
    "/v3/dir/content",
    { uuid }
  ],
  "a listing of folders alone": [
    api => api.dir().content({ uuid, dirsOnly: true }),
    "/v3/dir/content",
    { uuid, foldersOnly: true }
  ],
  "the size of an own folder": [
    api => api.dir().size({ uuid }),
    "/v3/dir/size",
    { uuid, sharerId: 0, receiverId: 0, trash: 0 }
  ],
  "a renamed folder, without whatever else the record holds": [
    api => api.dir().rename({ uuid, metadataEncrypted: "sealed", nameHashed: "hash", ...{ name: "Taxes" } }),
    "/v3/dir/rename",
    { uuid, name: "sealed", nameHashed: "hash" }
  ],
  "an item that is no favourite any more": [
    api => api.item().favorite({ uuid, type: "folder", favorite: false }),
    "/v3/item/favorite",
    { uuid, type: "folder", value: 0 }
  ],
  "a restored version": [
    api => api.file().version().restore({ uuid, currentUUID: "current" }),
    "/v3/file/version/restore",
    { uuid, current: "current" }
  ],
  "an emptied trash": [api => api.trash().empty(), "/v3/trash/empty", {}],
  "what others share": [api => api.shared().in(), "/v3/shared/in", { uuid: "shared-in" }],
  "what the user shares": [api => api.shared().out(), "/v3/shared/out", { uuid: "shared-out", receiverId: 0 }],
  "a folder link that hides its button": [
    api => api.dir().link().edit({ uuid, password: "empty", passwordHashed: "hash", salt: "salt", downloadBtn: false }),
    "/v3/dir/link/edit",
    { uuid, expiration: "never", password: "empty", passwordHashed: "hash", salt: "salt", downloadBtn: false }
  ],
  "a folder tree": [api => api.dir().download({ uuid }), "/v3/dir/download", { uuid }],
  "a shared tree, fresh": [
    api => api.dir().download({ uuid, type: "shared", skipCache: true }),
    "/v3/dir/download/shared",
    { uuid, skipCache: true }
  ],
  "a login without a code": [
    api => api.login({ email: "a@b.c", password: "derived", authVersion: 2 }),
    "/v3/login",
    { email: "a@b.c", password: "derived", twoFactorCode: "ZZZZZZ", authVersion: 2 }
  ],
  "a registration that nobody brought about": [
    api => api.register({ email: "a@b.c", password: "derived", salt: "salt", authVersion: 2 }),
    "/v3/register",
    { email: "a@b.c", password: "derived", salt: "salt", authVersion: 2 }
  ],
  "a deleted account": [api => api.user().delete({}), "/v3/user/delete", { twoFactorKey: "ZZZZZZ" }],
  "alerts switched off": [api => api.user().loginAlerts({ enable: false }), "/v3/user/loginAlerts", { enabled: 0 }]
}

for (const [name, [call, path, body]] of Object.entries(bodies)) {
  test(`body: ${name}`, async () => {
    const { api, requests } = recordingSDK()
    // Only the request matters here: most endpoints refuse this empty answer.
    await call(api).catch(() => {})
    // Comparing the whole list also proves that the call made exactly one request.
    expect(requests.map(({ method, url }) => `${method} ${url}`)).toEqual([`POST http://api.test${path}`])
    // Parsing the body first makes the comparison independent of the order of its keys.
    expect(JSON.parse(String(requests[0]?.body))).toEqual(body)
  })
}

// The salt decides the form of the password: 32 characters lead to a derived key and 64 to a plain
// hash. With an empty salt, or for a link without a password, the hash of the word "empty" is
// sent.
test("a visitor's link password is sent hashed according to the link's salt", async () => {
  const { api, requests } = recordingSDK({ folders: [], files: [] })
  const link = { uuid, type: "linked", linkUUID: "link", linkHasPassword: true, linkPassword: "secret" } as const
  // The downloads are awaited one by one, so the requests are recorded in the order of the salts.
  // The destructuring of `sent` below relies on that order.
  for (const linkSalt of ["", "ab".repeat(16), "ab".repeat(32)]) await api.dir().download({ ...link, linkSalt })
  await api.dir().download({ ...link, linkHasPassword: false, linkSalt: "ab".repeat(16) })

  const sent = requests.map(
    ({ body }) => JSON.parse(String(body)) as { uuid: string; parent: string; password: string }
  )
  // The expected values come from the SDK's own crypto functions, so this test covers the choice
  // of function and its parameters, not the algorithms.
  const { hashFn, deriveKeyFromPassword } = new OrvexSDK().getWorker().crypto.utils
  const [none, derived, hashed, unset] = sent.map(({ password }) => password)
  // For a link, `uuid` carries the link's uuid and the folder moves to `parent`.
  expect(sent[0]).toMatchObject({ uuid: "link", parent: uuid })
  expect(none).toBe(await hashFn({ input: "empty" }))
  expect(unset).toBe(none)
  expect(hashed).toBe(await hashFn({ input: "secret" }))
  // These parameters must match those of the download exactly, since a change to any of them
  // yields a different key.
  const rule = { iterations: 200000, hash: "sha512", bitLength: 512, returnHex: true } as const
  expect(derived).toBe(await deriveKeyFromPassword({ password: "secret", salt: "ab".repeat(16), ...rule }))
})

test("a caller's own API key authorises the request and never enters a body", async () => {
  const { api, requests } = recordingSDK({ dek: "" })
  await api.user().getDEK()
  await api.user().getDEK({ apiKey: OWN })
  await api.user().setDEK({ apiKey: OWN, encryptedDEK: "sealed" })
  // The order follows the three calls: without a key of its own the first falls back to the
  // configured one, and the others override it.
  expect(requests.map(({ headers }) => headers.Authorization)).toEqual([
    `Bearer ${CONFIGURED}`,
    `Bearer ${OWN}`,
    `Bearer ${OWN}`
  ])
  // The two GET requests have no body. `setDEK` sends `encryptedDEK` as `dek`, and comparing the
  // raw string proves that `apiKey` is not next to it.
  expect(requests.map(({ body }) => body)).toEqual([undefined, undefined, '{"dek":"sealed"}'])
})

// One payload serves all three calls. `events` unwraps the list, `event` returns the whole record
// including the field it does not know, and `trash` discards the payload because its `post` has no
// reader.
test("an endpoint returns the payload, one field of it or nothing", async () => {
  const event = { uuid, type: "login", timestamp: 1, info: {} }
  const { api } = recordingSDK({ ...event, events: [event] })
  expect(await api.user().events({ filter: "all", lastTimestamp: 1 })).toEqual([event])
  expect(await api.user().event({ uuid })).toEqual({ ...event, events: [event] })
  expect(await api.dir().trash({ uuid })).toBeUndefined()
})

/**
 * These records are readable as they stand. The cases below spread them and spoil single fields,
 * so that a different result can be traced to the spoiled field.
 */
const place = { version: 2, chunks: 1, bucket: "b", region: "r" }
const file = { ...place, uuid, metadata: "sealed", size: 1, parent: uuid, rm: "", favorited: 0, timestamp: 1 }
const folder = { uuid, name: "sealed", parent: uuid, color: null, favorited: 0, timestamp: 1 }
const hit = { ...file, type: "file", metadataPath: [], color: null }
/**
 * The uuid "4711" is deliberate: contacts are read with `identifier`, which does not insist on the
 * form of a UUID, unlike the `uuid` of files and folders.
 */
const contact = { uuid: "4711", userId: 7, email: "a@b.c", avatar: "", nickName: "", lastActive: 0 }
const participant = { ...contact, metadata: "", addedTimestamp: 0, isOwner: false, permissionsWrite: false }
const note = {
  uuid,
  type: "text",
  ownerId: 7,
  isOwner: true,
  metadata: "",
  title: "",
  preview: "",
  tags: [],
  participants: [participant],
  favorite: false,
  pinned: false,
  archive: false,
  trash: false,
  createdTimestamp: 1,
  editedTimestamp: 1
}
/**
 * It also supplies the expected defaults for links of which the platform tells little, so changing
 * a value here changes what those cases demand.
 */
const link = { uuid, key: "", password: null, expiration: 0, expirationText: "never", downloadBtn: 1 }
/**
 * Marks a case in which the call must reject. It is compared with the expected result and never
 * sent.
 */
const REFUSED = "refused"

/**
 * Each case holds a call, the raw payload and the result. In the listing, the folder with the time
 * 1e300 stays and loses only its time, while the one with an empty uuid is dropped. Of the four
 * uploads two remain: "../auth" and a uuid inside an array are dropped, and metadata of null
 * becomes an empty text. A missing bucket is accepted at 0 chunks but costs a file with 1 chunk
 * its place in the list. `toEqual` treats a field that is undefined like an absent one.
 */
const oddAnswers: Record<string, [call: (api: Tree) => Promise<unknown>, answer: unknown, result: unknown]> = {
  "an account without a picture": [
    api => api.user().account(),
    { email: "a@b.c", avatarURL: null, personal: { city: null } },
    expect.objectContaining({ avatarURL: "", nickName: "", storage: 0, personal: { city: "" } })
  ],
  "an object in place of the contacts": [api => api.contacts().all(), { contacts: [] }, REFUSED],
  "contacts without a usable entry": [
    api => api.contacts().all(),
    [null, { ...contact, uuid: "" }, { uuid: "1", nickName: "Bob" }, { ...contact, avatar: {}, is: "new" }],
    [
      { uuid: "1", nickName: "Bob", email: "", avatar: "", lastActive: 0 },
      { ...contact, is: "new" }
    ]
  ],
  "a listing with odd entries": [
    api => api.dir().content({ uuid }),
    {
      folders: [
        { ...folder, color: {}, timestamp: 1e300 },
        { ...folder, uuid: "" }
      ],
      uploads: [file, { ...file, uuid: "../auth" }, { ...file, uuid: [uuid] }, { ...file, metadata: null }]
    },
    { folders: [{ ...folder, timestamp: undefined }], uploads: [file, { ...file, metadata: "" }] }
  ],
  "an empty file without a place, and another file without one": [
    api => api.dir().content({ uuid }),
    {
      folders: [],
      uploads: [
        { ...file, chunks: 0, bucket: false, region: null },
        { ...file, bucket: null }
      ]
    },
    { folders: [], uploads: [{ ...file, chunks: 0, bucket: "", region: "" }] }
  ],
  "flags in the other form": [
    api => api.search().find({ hashes: [] }),
    { items: [{ ...hit, trash: 1, versioned: 0, favorited: true }] },
    { items: [{ ...hit, trash: true, versioned: false, favorited: 1 }] }
  ],
  "a free name": [
    api => api.file().exists({ parent: uuid, nameHashed: "" }),
    { exists: false, uuid: "" },
    { exists: false, uuid: "" }
  ],
  "a name check without an answer": [api => api.file().exists({ parent: uuid, nameHashed: "" }), {}, REFUSED],
  "no key pair": [api => api.user().keyPair().info({}), false, { publicKey: "", privateKey: "" }],
  "a key pair without keys": [
    api => api.user().keyPair().info({}),
    { publicKey: false },
    { publicKey: "", privateKey: "" }
  ],
  "an odd key": [api => api.user().keyPair().info({}), { publicKey: {}, privateKey: "" }, REFUSED],
  "an item that is not shared": [api => api.item().shared({ uuid }), { sharing: false }, { sharing: false, users: [] }],
  "a link that ends at an unknown time": [
    api => api.dir().link().status({ uuid }),
    { ...link, exists: true, expirationText: "2h" },
    { ...link, exists: true, expirationText: "2h" }
  ],
  "a link of which little is told": [
    api => api.file().link().status({ uuid }),
    { uuid, enabled: 1, expirationText: null, downloadBtn: true },
    { uuid, enabled: true, password: null, expiration: 0, expirationText: "never", downloadBtn: 1 }
  ],
  "a folder without a link": [
    api => api.dir().link().status({ uuid }),
    { exists: false, uuid: null },
    { ...link, exists: false, uuid: "", downloadBtn: 0 }
  ],
  "a note of a newer type": [
    api => api.notes().all(),
    [
      { ...note, type: "drawing", tags: null },
      { ...note, uuid: "" }
    ],
    [{ ...note, hasUnknownType: true }]
  ],
  "notes without owner and participants": [
    api => api.notes().all(),
    [
      note,
      { ...note, ownerId: null, participants: [{ ...participant, userId: null }] },
      { ...note, participants: null }
    ],
    [
      note,
      { ...note, ownerId: undefined, participants: [{ ...participant, userId: undefined }] },
      { ...note, participants: [expect.objectContaining({ email: "", metadata: "" })] }
    ]
  ]
}

test.each(Object.entries(oddAnswers))("answer: %s", async (_, [call, answer, result]) => {
  // The anchors demand the whole message, so a refusal that added details of the payload would
  // fail.
  const message = /^The server sent an answer that this app cannot read\.$/
  const { api } = recordingSDK(answer)
  if (result === REFUSED) await expect(call(api)).rejects.toThrow(message)
  else expect(await call(api)).toEqual(result)
})

// A falsy password or the word "empty" means that the link has none, and any other value is
// reduced to "notempty". The row with undefined stands for an absent field, because
// `JSON.stringify` leaves it out of the answer.
test.each([
  ...[undefined, null, false, 0, "", "empty"].map(password => ({ password, expected: null })),
  ...[true, 1, "notempty", {}].map(password => ({ password, expected: "notempty" }))
])("a link whose password is $password", async ({ password, expected }) => {
  const { api } = recordingSDK({ ...link, exists: true, password })
  expect((await api.dir().link().status({ uuid })).password).toBe(expected)
})

/**
 * Entries that the strict lists below accept: someone who receives a share, and a link that
 * contains the item.
 */
const receiver = { id: 7, email: "a@b.c", publicKey: "key", folder: uuid }
const holder = { linkUUID: uuid, linkKey: "key", folder: uuid }

// Nobody may be left out here: a receiver would miss a new file or its key, and a download or a deletion a file.
test.each<[list: string, entry: object, call: (api: Tree) => Promise<unknown>]>([
  ["users", receiver, api => api.item().shared({ uuid })],
  ["users", receiver, api => api.dir().shared({ uuid })],
  ["lacking", receiver, api => api.dir().shared({ uuid })],
  ["links", holder, api => api.item().linked({ uuid })],
  ["links", holder, api => api.dir().linked({ uuid })],
  ["lacking", holder, api => api.dir().linked({ uuid })],
  ["folders", folder, api => api.dir().download({ uuid })],
  ["files", file, api => api.dir().download({ uuid })],
  ["versions", file, api => api.file().versions({ uuid })]
])("complete or refused: %s of %j", async (list, entry, call) => {
  // The answer has the fields that the various calls read, and the computed key comes last so that
  // it replaces the empty list of the same name. "lacking" and "versions" are present only in
  // their own rows.
  const complete = { sharing: true, link: true, users: [], links: [], folders: [], files: [], [list]: [entry, entry] }
  // This call must succeed first. Otherwise the refusal below could stem from another part of the
  // answer and would prove nothing about the damaged entry.
  await call(recordingSDK(complete).api)
  // A single unreadable entry next to a good one is enough for a refusal. A list read with
  // `shownList` would return the good one alone.
  await expect(call(recordingSDK({ ...complete, [list]: [entry, {}] }).api)).rejects.toThrow("cannot read")
})

// Checks both directions: each request must fit a known route, and each route must be requested
// except for the two named at the end.
test("the client and the platform agree on every endpoint and its fields", async () => {
  const asked = new Set<string>()
  const mistakes: string[] = []
  const sdk = new OrvexSDK(undefined, undefined, async ({ method, url, body = "{}" }) => {
    const { pathname, searchParams } = new URL(url)
    const path = `${method} ${pathname.replace("/v3/", "")}`
    // Names come from the query if there is one, and otherwise from the body. A GET without a
    // query falls back to "{}" and counts as sending no fields.
    const sent = searchParams.size > 0 ? [...searchParams.keys()] : Object.keys(JSON.parse(String(body)) as object)
    const fields = ROUTES.get(path)?.fields
    // A field is required if its check does not accept undefined.
    const needed = Object.keys(fields ?? {}).filter(name => !fields?.[name]?.accepts(undefined))
    // Joins required fields that were not sent with sent fields that the route does not know. If a
    // route requires `uuid` and the request holds only `parent`, the result is "uuid,parent".
    const wrong = [...needed.filter(name => !sent.includes(name)), ...sent.filter(name => !fields || !(name in fields))]
    // Mistakes are collected instead of thrown, because `callAll` swallows every rejection and an
    // assertion failing in here would go unnoticed.
    if (!fields || wrong.length > 0) mistakes.push(`${path}: ${wrong.join()}`)
    asked.add(path)
    // Answering with a refusal avoids inventing a readable payload for each endpoint, as only the
    // request counts here.
    return { status: 400, contentType: "", body: new TextEncoder().encode('{"error":{"code":"","message":""}}') }
  })
  // Stands in for the parameters of any endpoint by answering every property read. It has no keys
  // of its own, so a body made by spreading the parameters would come out empty and its required
  // fields would be reported.
  const anything = new Proxy({}, { get: (_, name) => (name === "type" ? "normal" : "x") })
  // Walks the tree of endpoints: an object with a `fetch` method is called, and anything else is
  // taken for a group and searched further.
  const callAll = async (endpoints: object): Promise<void> => {
    for (const endpoint of Object.values(endpoints) as ({ fetch?: (params: object) => Promise<unknown> } & object)[]) {
      if (typeof endpoint.fetch === "function") await endpoint.fetch(anything).catch(() => {})
      else await callAll(endpoint)
    }
  }
  await callAll(new API(sdk)._v3)
  expect(mistakes).toEqual([])
  // The `type` of a folder download selects its route. The proxy always supplies "normal", so the
  // routes for shared and linked folders are not reached. The comparison includes the order in
  // which `ROUTES` lists them.
  expect([...ROUTES.keys()].filter(path => !asked.has(path))).toEqual([
    "POST dir/download/shared",
    "POST dir/download/link"
  ])
})

// An empty key is refused at construction, before any request. Leaving out the options altogether
// is allowed, as the tests above do.
test("a client cannot be created without an API key", () => {
  expect(() => new OrvexSDK({ apiKey: "" })).toThrow("Invalid apiKey")
})
