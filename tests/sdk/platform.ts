import { randomUUID } from "node:crypto"
import { startLocalCloud } from "../../localcloud/start"
import { controlsOf } from "../control"
import { withMinimalAnswers } from "./minimalAnswers"
import type { AuthVersion } from "@/sdk/config"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

// Import this module before the SDK, which reads the host while it loads.
export const platform = await startLocalCloud()
const host = nodeHost({ address: platform.address })
setHost({ ...host, http: withMinimalAnswers(host.http) })

export interface Credentials {
  email: string
  password: string
}

/** Registers a new user. The keys are created at the first login. */
export async function newAccount(authVersion: AuthVersion = 2): Promise<Credentials> {
  const { OrvexSDK } = await import("@/sdk")
  const sdk = new OrvexSDK()
  const credentials = { email: `${randomUUID()}@example.test`, password: "Grüße, 你好 😀" }
  if (authVersion === 2) await sdk.register(credentials)
  else {
    const salt = await sdk.utils.crypto.generateRandomHexString(256)
    const { derivedPassword } = await sdk.utils.crypto.generatePasswordAndMasterKeyBasedOnAuthVersion({
      rawPassword: credentials.password,
      authVersion,
      salt
    })
    await sdk.api(3).register({ email: credentials.email, password: derivedPassword, authVersion, salt })
  }
  return credentials
}

export const control = controlsOf(platform.address)

/** Returns an account's database row, without the `lastActive` time that requests change. */
export async function storedAccount(email: string): Promise<Record<string, string>> {
  const accounts = await control<Record<string, string>[]>("GET", "data/accounts")
  const { lastActive: _, ...account } = accounts.find(account => account.email === email) ?? {}
  return account
}
