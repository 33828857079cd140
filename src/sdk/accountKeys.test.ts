/*
 * Runs the SDK against the test platform and compares which names a given set of keys can still
 * read. The tests sign in, create items under one-letter names at each stage of an account's life,
 * and change the password in between. A name that does not come out as plain letters is filtered
 * away instead of raising an error, so a lost key shows up as a missing letter. The last test
 * swaps single answers of the platform and checks that the stored account stays as it was.
 */
import { afterAll, expect, test, vi } from "vitest"
import { storedFile } from "../../tests/sdk/accounts"
import { control, newAccount, platform, storedAccount } from "../../tests/sdk/platform"
import { OrvexSDK } from "."
import { host, type Http } from "./host"

// Version 3 accounts use Argon2id, which takes very long on a busy machine.
vi.setConfig({ testTimeout: 240_000 })
afterAll(() => platform.close())

async function signedIn(email: string, password: string): Promise<OrvexSDK> {
  const sdk = new OrvexSDK()
  await sdk.login({ email, password })
  return sdk
}

/** Creates a file, a note and a chat with this name. */
async function createAll(sdk: OrvexSDK, name: string): Promise<void> {
  await storedFile(sdk, name, "")
  await sdk.notes().create({ title: name })
  await sdk.chats().editConversationName({ conversation: await sdk.chats().create(), name })
}

/** Returns the names that the SDK's keys decrypt. */
async function readableNames(sdk: OrvexSDK) {
  const [files, notes, chats] = await Promise.all([
    sdk.cloud().listDirectory({ uuid: sdk.config.baseFolderUUID }),
    sdk.notes().all(),
    sdk.chats().conversations()
  ])
  // Sorting makes the result independent of the order in which the platform lists items, so ["b",
  // "a"] becomes ["a", "b"].
  const readable = (names: string[]) => names.filter(name => /^[a-z]+$/.test(name)).sort()
  return {
    files: readable(files.map(({ name }) => name)),
    notes: readable(notes.map(({ title }) => title)),
    chats: readable(chats.map(({ name }) => name))
  }
}

/** Reads the account as somebody who knows former passwords and sees what the platform stores. */
async function intruder({ config }: OrvexSDK, formerKeys: string[]): Promise<OrvexSDK> {
  // The spread keeps the other settings of the signed-in session, while both key fields are
  // replaced so that the current keys do not come along.
  const sdk = new OrvexSDK({ ...config, masterKeys: formerKeys, privateKey: "0".repeat(64) })
  const { privateKey } = await sdk.api(3).user().keyPair().info()
  for (const key of formerKeys) {
    const opened = sdk.crypto().decrypt().metadata({ metadata: privateKey, key })
    // A key that does not fit leaves the value from an earlier round in place, so the order of the
    // former keys does not matter.
    sdk.config.privateKey = await opened.catch(() => sdk.config.privateKey)
  }
  return sdk
}

test.each([1, 2] as const)(
  "a former password opens nothing new, and nothing old is lost (version %i)",
  async version => {
    const { email, password } = await newAccount(version)
    const first = await signedIn(email, password)
    const [firstKey = ""] = first.config.masterKeys
    await createAll(first, "a")
    await first.user().changePassword({ currentPassword: password, newPassword: "second" })
    // This session has not signed in again since the change, so "b" checks that it switches to the
    // new password's key by itself.
    await createAll(first, "b")
    const second = await signedIn(email, "second")
    const [secondKey = ""] = second.config.masterKeys
    await createAll(second, "c")
    expect(await readableNames(await intruder(second, [firstKey]))).toEqual(everywhere("a"))

    // The private key stays encrypted with the former password's key until the next sign-in.
    const refuse = { code: "forbidden", message: "No." }
    // With `times: 1` only one update is refused. The next sign-in can then encrypt the private
    // key again in openKeyPair.
    await control("POST", "faults", { path: "user/keyPair/update", email, times: 1, do: { refuse } })
    await second.user().changePassword({ currentPassword: "second", newPassword: "third" })
    const third = await signedIn(email, "third")
    await createAll(third, "d")
    expect(await readableNames(await intruder(third, [firstKey, secondKey]))).toEqual(everywhere("a", "b", "c"))
    expect(await readableNames(third)).toEqual(everywhere("a", "b", "c", "d"))
  }
)

/**
 * List the names in alphabetical order, because readableNames returns them sorted.
 */
const everywhere = (...names: string[]) => ({ files: names, notes: names, chats: names })

test("a password change keeps the keys that only the platform has", async () => {
  const { email, password } = await newAccount()
  const sdk = await signedIn(email, password)
  const [firstKey] = sdk.config.masterKeys
  await createAll(sdk, "a")
  await sdk.user().changePassword({ currentPassword: password, newPassword: "second" })
  // Now only the platform's list holds the first key. The next change must fetch it before storing
  // the list again, or "a" would become unreadable.
  sdk.config.masterKeys = sdk.config.masterKeys.filter(key => key !== firstKey)
  await sdk.user().changePassword({ currentPassword: "second", newPassword: "third" })
  expect(await readableNames(await signedIn(email, "third"))).toEqual(everywhere("a"))
})

test.each([
  [2, "user/masterKeys", { keys: "" }],
  [2, "user/masterKeys", { keys: "t1.AAECAwQFBgcICQoLzC+d7x3UYlrCxHIzhUBi3g==" }],
  [3, "user/dek", { dek: "" }]
] as const)(
  "without the account's earlier keys, neither sign-in nor a password change goes on (version %i, %s: %j)",
  async (version, path, data) => {
    const { email, password } = await newAccount(version)
    const { config } = await signedIn(email, password)
    // Taken after a sign-in, because the first one itself stores keys and would make the
    // comparison fail.
    const before = await storedAccount(email)
    const http: Http = async request => {
      const response = await host().http(request)
      const isKeys = request.url.endsWith(path)
      return isKeys ? { ...response, body: new TextEncoder().encode(JSON.stringify({ data })) } : response
    }
    await expect(new OrvexSDK({}, [], http).login({ email, password })).rejects.toThrow(/key/)
    // Starts from the configuration of the undisturbed sign-in, so the failure comes from the
    // password change and not from a login.
    const change = new OrvexSDK(config, [], http)
      .user()
      .changePassword({ currentPassword: password, newPassword: "new" })
    await expect(change).rejects.toThrow(/key|DEK/)
    expect(await storedAccount(email)).toEqual(before)
  }
)
