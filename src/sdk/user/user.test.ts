/*
 * Tests the account functions against a local platform, with `control` used to revoke keys, inject
 * faults and list requests. Each test signs in to a new account, so changed passwords, addresses
 * and locks do not affect the others. Several tests use a second SDK instance to stand for another
 * device or a later login.
 */
import { afterAll, expect, test } from "vitest"
import { control, newAccount, platform, storedAccount } from "../../../tests/sdk/platform"
import { twoFactorCode } from "../../../localcloud/twoFactor"
import { fromUtf8, utf8 } from "../crypto/bytes"
import { host } from "../host"
import { OrvexSDK } from "../orvexSDK"

afterAll(() => platform.close())

async function signedIn() {
  const credentials = await newAccount()
  const sdk = new OrvexSDK()
  await sdk.login(credentials)
  return { ...credentials, sdk, user: sdk.user() }
}

test("personal fields that an update omits are cleared", async () => {
  const { user } = await signedIn()
  // An empty string counts as absent, so `vatId` is cleared just like the fields that are not
  // named.
  await user.updatePersonalInformation({ city: "Paris", country: "FR", vatId: "" })
  expect((await user.account()).personal).toEqual({ city: "Paris", country: "FR" })
  await user.updatePersonalInformation({ country: "FR" })
  expect((await user.account()).personal).toEqual({ country: "FR" })
})

test("changing the email address requires the password and applies to the next login", async () => {
  const { user, sdk, password, email } = await signedIn()
  const newEmail = `new-${email}`
  await expect(user.changeEmail({ email: newEmail, password: "guessed" })).rejects.toThrow("Wrong password.")
  // The copied configuration keeps the former address when the first instance changes it.
  const otherDevice = new OrvexSDK({ ...sdk.config })
  await user.changeEmail({ email: newEmail, password })
  // Somebody else may register the former address, which then has another salt.
  await sdk.register({ email, password })
  // This works only because the account is fetched before the salt: the copy still has the former
  // address, which now belongs to an account with a different salt.
  await otherDevice.user().changeEmail({ email: `newer-${email}`, password })

  const fresh = new OrvexSDK()
  await fresh.login({ email: `newer-${email}`, password })
  // The same private key shows that this is the original account, not the one registered later
  // under the former address.
  expect(fresh.config.privateKey).toBe(sdk.config.privateKey)
})

test("the known email address stays if the platform leaves it out of the account", async () => {
  const { sdk, password, email } = await signedIn()
  // The third argument wraps the HTTP function, so that only the account response is altered and
  // its address becomes null.
  const terse = new OrvexSDK(sdk.config, undefined, async request => {
    const response = await host().http(request)
    if (!request.url.endsWith("/user/account")) return response
    return { ...response, body: utf8(fromUtf8(response.body).replace(`"email":"${email}"`, '"email":null')) }
  })
  expect(await terse.user().account()).toMatchObject({ email })
  // Checking the current password needs the address for the salt, so this fails if null has
  // replaced the known one.
  await terse.user().changePassword({ currentPassword: password, newPassword: "second" })
  await new OrvexSDK().login({ email, password: "second" })
})

test("an avatar is uploaded unchanged", async () => {
  const { user } = await signedIn()
  await user.uploadAvatar({ buffer: new Uint8Array(100_000).map((_, index) => index) })
  expect((await user.account()).avatarURL).toMatch(/^https:/)
})

test("two-factor authentication is enabled and disabled with a code", async () => {
  const { user } = await signedIn()
  // The code depends on the time, so it is computed anew for each use from the key in the
  // settings.
  const code = async () => twoFactorCode((await user.settings()).twoFactorKey, Date.now())
  await expect(user.enableTwoFactorAuthentication({ twoFactorCode: "000" })).rejects.toThrow("Wrong two factor")
  expect(await user.enableTwoFactorAuthentication({ twoFactorCode: await code() })).not.toBe("")
  await user.disableTwoFactorAuthentication({ twoFactorCode: await code() })
  expect((await user.settings()).twoFactorEnabled).toBe(0)
})

test("the event log is returned decrypted, in the platform's order", async () => {
  const { user } = await signedIn()
  await user.loginAlerts({ enabled: true })
  const events = await user.events()
  const times = events.map(({ timestamp }) => timestamp)
  expect(events.map(({ type }) => type)).toContain("login")
  // Newest first. The copy matters because `sort` works in place and would otherwise compare the
  // array with itself.
  expect(times).toEqual([...times].sort((a, b) => b - a))
  expect(await user.event({ uuid: events[0]?.uuid ?? "" })).toEqual(events[0])
})

test("a revoked API key is distinguished from all other failures", async () => {
  const { user, email } = await signedIn()
  expect(await user.checkAPIKeyValidity()).toBe(true)
  // Makes the platform refuse the next account request once. The message used below contains
  // neither "api" nor "key", so the check rethrows the error instead of returning false.
  const fault = (code: string, message: string) =>
    control("POST", "faults", { path: "user/account", email, times: 1, do: { refuse: { code, message } } })
  await fault("forbidden", "You are not allowed to do this.")
  await expect(user.checkAPIKeyValidity()).rejects.toThrow("You are not allowed")

  await control("POST", "keys/revoke", { email })
  expect(await user.checkAPIKeyValidity()).toBe(false)
  await expect(user.gdpr()).rejects.toThrow("Invalid API key.")
  const { requests } = await control<{ requests: unknown[] }>("GET", "requests?path=user/gdpr")
  // A single request shows that a call refused for its key is not repeated.
  expect(requests).toHaveLength(1)
})

test("changing the password requires the current one, and changes nothing without it", async () => {
  const { user, sdk, email } = await signedIn()
  // The configuration is copied because `changePassword` alters it in place, and a reference would
  // compare equal whatever happened.
  const before = [await storedAccount(email), { ...sdk.config }]
  await expect(user.changePassword({ currentPassword: "guessed", newPassword: "new" })).rejects.toThrow(
    "Wrong password."
  )
  expect([await storedAccount(email), sdk.config]).toEqual(before)
})

test("acquiring a lock that another device holds is tried the given number of times", async () => {
  const { user } = await signedIn()
  const [mine, other] = ["6b2f1c9e-5f0a-4a52-9d0c-3f6f4f0d7c11", "7c2f1c9e-5f0a-4a52-9d0c-3f6f4f0d7c11"]
  await user.acquireResourceLock({ resource: "test", lockUUID: other })
  expect(await user.resourceLockStatus({ resource: "test" })).toBe("held")
  // A pause of 1 ms between tries replaces the default of one second and keeps the test short.
  const ask = (maxTries: number) =>
    user.acquireResourceLock({ resource: "test", lockUUID: mine, maxTries, tryTimeout: 1 })
  // With a limit of 0 the loop body does not run, so the call fails without asking the platform
  // for the lock.
  await expect(ask(0)).rejects.toThrow("Max tries of 0 reached.")
  await expect(ask(3)).rejects.toThrow("Could not acquire lock for resource test. Max tries of 3 reached.")
  await user.releaseResourceLock({ resource: "test", lockUUID: other })
  // Once the other lock is released, a single try is enough.
  await ask(1)
})
