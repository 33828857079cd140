/*
 * Checks through a test platform how accounts sign in, keep their keys, change passwords and take
 * locks. All tests use one platform, and tests that need an account create their own. The date is
 * frozen, so time passes only where a test sets the platform's clock offset. Refusals are
 * recognized by their code or message.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest"
import { testPlatform } from "../testClient"
import { twoFactorCode } from "../twoFactor"

/**
 * Assigned in `beforeAll`, so it can be used inside tests and hooks but not while the module
 * loads.
 */
let platform: Awaited<ReturnType<typeof testPlatform>>
beforeAll(async () => {
  // Freeze the clock, because two-factor codes and locks expire.
  vi.useFakeTimers({ toFake: ["Date"] })
  platform = await testPlatform()
})
afterAll(() => platform.close())

/**
 * Counts the events of all accounts, so an exact number holds only if no earlier test has caused
 * the same type.
 */
const events = async (type: string) =>
  (await platform.control<{ type: string }[]>("GET", "data/events")).filter(event => event.type === type).length

test("Later sign-ins cannot overwrite the first key list, key pair and DEK", async () => {
  const { get, post } = await platform.user("keys")
  const lists = ["first list, sealed", "second list, sealed", "third list, sealed"]
  // Each call answers with the list that is in force, so the later two get the first one back and
  // no error.
  for (const masterKeys of lists) expect(await post("user/masterKeys", { masterKeys })).toEqual({ keys: lists[0] })

  // A new user already has a key pair, which is why even "set" is refused.
  const stored = await get("user/keyPair/info")
  const other = { publicKey: "another public key", privateKey: "another private key" }
  await expect(post("user/keyPair/set", other)).rejects.toMatchObject({ code: "forbidden" })
  await expect(post("user/keyPair/update", other)).rejects.toMatchObject({ code: "forbidden" })
  expect(await get("user/keyPair/info")).toEqual(stored)

  await post("user/dek", { dek: "the first DEK, sealed" })
  // Sending the same DEK again is accepted as a retry; only a different one is refused.
  await post("user/dek", { dek: "the first DEK, sealed" })
  await expect(post("user/dek", { dek: "another DEK, sealed" })).rejects.toMatchObject({ code: "forbidden" })
  expect(await get("user/dek")).toEqual({ dek: "the first DEK, sealed" })
})

test("Sign-in requires the second factor and distinguishes a wrong code from a missing one", async () => {
  const { email, get, post } = await platform.user("factor")
  const { twoFactorKey } = await get<{ twoFactorKey: string }>("user/settings")
  const { recoveryKeys } = await post<{ recoveryKeys: string }>("user/2fa/enable", {
    code: twoFactorCode(twoFactorKey, Date.now())
  })
  const login = (twoFactorCode: string) =>
    platform.open("login", { email, password: "password of factor, sealed", authVersion: 2, twoFactorCode })

  // The placeholder and an empty code both lead to the prompt and do not count as failures. That
  // is why one event is expected below after three refused attempts.
  for (const none of ["ZZZZZZ", ""]) {
    await expect(login(none)).rejects.toThrow("Please enter your two factor authentication code.")
  }
  await expect(login("123")).rejects.toThrow("Wrong two factor authentication code.")
  // The failed attempt is logged even though the request was rolled back.
  expect(await events("failedLogin")).toBe(1)
  // Codes change every 30 seconds, so this is the code of the previous step, which is still
  // accepted.
  expect(await login(twoFactorCode(twoFactorKey, Date.now() - 30_000))).toHaveProperty("apiKey")
  // The recovery key is sent in the same field as a code.
  expect(await login(recoveryKeys)).toHaveProperty("apiKey")
})

test("Two-factor codes match those of authenticator apps", () => {
  // The published test vectors of the algorithm: "12345678901234567890" as key.
  const key = "GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ"
  // The times are in seconds, while the function takes milliseconds. The second result also shows
  // that a leading zero is kept.
  expect([59, 1111111109, 20000000000].map(seconds => twoFactorCode(key, seconds * 1000))).toEqual([
    "287082",
    "081804",
    "353130"
  ])
})

test("Changing the password replaces the salt and keys, and revokes all earlier API keys", async () => {
  const { email, key, get, post } = await platform.user("changer")
  const change = { password: "new", salt: "new salt", masterKeys: "new list, sealed for it", authVersion: 2 }
  // The refused change must leave the account as it was: the next request still succeeds with the
  // old password.
  await expect(post("user/settings/password/change", { ...change, currentPassword: "?" })).rejects.toMatchObject({
    code: "wrong_password"
  })
  const { newAPIKey } = await post<{ newAPIKey: string }>("user/settings/password/change", {
    ...change,
    currentPassword: "password of changer, sealed"
  })
  expect(newAPIKey).not.toBe(key)
  // `get` still sends the key from before the change.
  await expect(get("user/info")).rejects.toMatchObject({ code: "invalid_api_key" })
  // The added space and the capitals check that the address is normalized before the lookup.
  expect(await platform.open("auth/info", { email: ` ${email.toUpperCase()}` })).toEqual({
    authVersion: 2,
    salt: "new salt"
  })
  expect(await platform.open("login", { email, password: "new", authVersion: 2, twoFactorCode: "" })).toHaveProperty(
    "apiKey"
  )
})

test("The salt does not reveal whether an email address is registered", async () => {
  const ask = () => platform.open<{ authVersion: number; salt: string }>("auth/info", { email: "nobody@orvex.test" })
  const { authVersion, salt } = await ask()
  expect(authVersion).toBe(2)
  expect(salt).toMatch(/^[0-9a-f]{256}$/)
  // A salt that differed between two requests would show that the address is unknown.
  expect(await ask()).toEqual({ authVersion, salt })
})

test("A lock has one holder, expires 15 seconds after its last refresh, and can be released only by its holder", async () => {
  const { post } = await platform.user("locker")
  const [mine, theirs] = ["11111111-1111-4111-8111-111111111111", "22222222-2222-4222-8222-222222222222"]
  const lock = (uuid: string, type: string) => post("user/lock", { uuid, type, resource: "drive-write" })
  // Sets the offset from the frozen time; it does not add to the previous offset.
  const later = (clockOffset: number) => platform.control("POST", "settings", { clockOffset })

  expect(await lock(mine, "acquire")).toEqual({ acquired: true })
  expect(await lock(mine, "acquire")).toEqual({ acquired: true })
  expect(await lock(theirs, "acquire")).toEqual({ acquired: false })
  // A release by someone else is answered like a successful one, but the status shows that the
  // lock is still held.
  expect(await lock(theirs, "release")).toEqual({ released: true })
  expect(await lock(theirs, "status")).toEqual({ status: "held" })
  await later(14_999)
  expect(await lock(mine, "refresh")).toEqual({ refreshed: true })
  // The refresh at 14,999 ms lasts until 29,999 ms, so one millisecond before that the other
  // client still fails.
  await later(29_998)
  expect(await lock(theirs, "acquire")).toEqual({ acquired: false })
  // 29,001 ms have passed since the last refresh, but nobody has taken the lock in the meantime,
  // so its holder can still renew it.
  await later(44_000)
  expect(await lock(mine, "refresh")).toEqual({ refreshed: true })
  // Exactly 15,000 ms after that refresh the lock is free. Once the other client has it, the
  // former holder can no longer refresh.
  await later(59_000)
  expect(await lock(theirs, "acquire")).toEqual({ acquired: true })
  expect(await lock(mine, "refresh")).toEqual({ refreshed: false })
  await later(0)
})
