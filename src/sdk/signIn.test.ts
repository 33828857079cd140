/*
 * Runs registration, login and password changes against a test platform whose stored accounts and
 * network faults can be controlled. The tests compare what a client can decrypt, what the platform
 * has stored and which requests it received. Together they check that keys survive a password
 * change, that damaged keys stop a login and that secrets stay on the device.
 */
import { afterAll, expect, test, vi } from "vitest"
import { control, type Credentials, newAccount, platform, storedAccount } from "../../tests/sdk/platform"
import { twoFactorCode } from "../../localcloud/twoFactor"
import { CannotOpenError, OrvexSDK } from "."

// Version 3 accounts use Argon2id, which takes very long on a busy machine.
vi.setConfig({ testTimeout: 240_000 })
afterAll(() => platform.close())

async function signedIn(credentials: Credentials): Promise<OrvexSDK> {
  const sdk = new OrvexSDK()
  await sdk.login(credentials)
  return sdk
}

const keysOf = ({ masterKeys, dek, publicKey, privateKey }: Record<string, string>) => ({
  masterKeys,
  dek,
  publicKey,
  privateKey
})

test.each([2, 3] as const)(
  "data encrypted before a password change can be decrypted after it (version %i)",
  async version => {
    const credentials = await newAccount(version)
    const former = await signedIn(credentials)
    // Sealed before the password change, so opening it later proves that the new login still has
    // the key it needs.
    const sealed = await former
      .crypto()
      .encrypt()
      .metadata({ metadata: JSON.stringify({ name: "Trips" }) })

    const newPassword = "another one"
    await former.user().changePassword({ currentPassword: credentials.password, newPassword })
    const sdk = await signedIn({ ...credentials, password: newPassword })
    expect(await sdk.crypto().decrypt().folderMetadata({ metadata: sealed })).toEqual({ name: "Trips" })
    // The HMAC key is derived from the private key, so equal values mean that existing name hashes
    // still match.
    expect(await sdk.generateHMACKey()).toBe(await former.generateHMACKey())
    // Every login stores the private key again, and it must still be decryptable at the next login.
    expect((await signedIn({ ...credentials, password: newPassword })).config.privateKey).toBe(sdk.config.privateKey)
  }
)

const stranger = "8f40c5adb68f25624ae5b214ea767a6ec94d829d3d7b5e1ad1ba6f3e2138285f"
// Each row names the damage, the account version and the stored fields to overwrite.
test.each([
  ["a data key that does not open", 3, { dek: "t1.AAECAwQFBgcICQoLzC+d7x3UYlrCxHIzhUBi3g==" }],
  ["a private key that does not open", 2, { privateKey: "t1.AAECAwQFBgcICQoLzC+d7x3UYlrCxHIzhUBi3g==" }],
  ["a stranger's public key", 2, { publicKey: stranger }],
  ["a stranger's public key", 3, { publicKey: stranger }]
] as const)("with %s on the platform, sign-in fails and nothing is stored (version %i)", async (_, version, set) => {
  const credentials = await newAccount(version)
  // The first login creates the account's keys, so it has to come before they are overwritten.
  await signedIn(credentials)
  await control("POST", "data/accounts", { uuid: credentials.email, set })
  // Taken after the damage, so the later comparison shows that the failed login did not replace
  // the damaged keys with new ones.
  const before = keysOf(await storedAccount(credentials.email))

  await expect(signedIn(credentials)).rejects.toThrow(/key/)
  expect(keysOf(await storedAccount(credentials.email))).toEqual(before)
})

test("with two-factor on, sign-in distinguishes a missing code from a wrong one", async () => {
  const credentials = await newAccount()
  const { twoFactorKey = "" } = await storedAccount(credentials.email)
  await control("POST", "data/accounts", { uuid: credentials.email, set: { twoFactorEnabled: 1 } })
  // Without a code, the spread adds nothing and the property is left out of the credentials.
  const login = (code?: string) => new OrvexSDK().login({ ...credentials, ...(code && { twoFactorCode: code }) })

  await expect(login()).rejects.toThrow("Please enter your two factor authentication code.")
  await expect(login("12")).rejects.toThrow("Wrong two factor authentication code.")
  await login(twoFactorCode(twoFactorKey, Date.now()))
})

test("a registration is sent only once, and succeeds even if its response is lost", async () => {
  const credentials = { email: "lost@example.test", password: "correct horse" }
  const register = () => new OrvexSDK().register(credentials)
  // The request fails before an account exists, so the salt lookup in `register` finds no match
  // and the connection error is thrown again.
  await control("POST", "faults", { path: "register", times: 1, do: { drop: true } })
  await expect(register()).rejects.toThrow(expect.objectContaining({ name: "ConnectionError" }))
  // Here the account is stored but the response is lost. `register` looks up the salt, recognises
  // the one it generated and resolves.
  await control("POST", "faults", { path: "register", times: 1, do: { lose: true } })
  await register()
  const { requests } = await control<{ requests: { body: { email?: string } }[] }>("GET", "requests?path=register")
  // Two calls to `register` account for two requests; an automatic resend in either would raise
  // the number.
  expect(requests.filter(({ body }) => body.email === credentials.email)).toHaveLength(2)
  expect((await signedIn(credentials)).config.email).toBe(credentials.email)
})

test("an instance that switches users keeps no data of the previous one", async () => {
  const [first, second] = [await newAccount(), await newAccount()]
  const sdk = await signedIn(first)
  // The hash depends on the HMAC key, and so reveals which user's private key the instance is
  // using.
  const hashOf = async (sdk: OrvexSDK) =>
    sdk.utils.crypto.hashFileName({ name: "a.txt", authVersion: 2, hmacKey: await sdk.generateHMACKey() })
  const [hash, sealed] = [await hashOf(sdk), await sdk.crypto().encrypt().noteTagName({ name: "Trips" })]

  await sdk.login(second)
  // The instance has already cached the first user's HMAC key. A match with a fresh client of the
  // second user shows that the cached key was replaced.
  expect(await hashOf(sdk)).toBe(await hashOf(await signedIn(second)))
  expect(await hashOf(sdk)).not.toBe(hash)
  // This tag name was sealed with the first user's keys, which the instance must no longer hold.
  await expect(sdk.crypto().decrypt().noteTagName({ name: sealed })).rejects.toThrow(CannotOpenError)
})

test("the platform sees neither password nor keys", async () => {
  const credentials = await newAccount()
  const { config } = await signedIn(credentials)
  // The password comes from the credentials because login replaces the one in the configuration
  // with a fixed word. Encoding keeps characters such as `+` or `&` intact in the query; otherwise
  // the search could miss a stored secret.
  for (const secret of [credentials.password, config.privateKey, ...config.masterKeys]) {
    expect(await control("GET", `find?text=${encodeURIComponent(secret)}`)).toMatchObject({ found: [] })
  }
})
