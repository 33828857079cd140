import { randomUUID } from "node:crypto"
import type { Flow } from "./flow"
import type { OrvexSDK } from "@/sdk"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

export interface Credentials {
  email: string
  password: string
}

/** Registers somebody and signs them in, as users do it. Then the app shows its tabs. */
export async function registerAndSignIn(flow: Flow): Promise<Credentials> {
  const credentials = await register(flow)
  // Or the reminder to export the keys comes up in the middle of a test.
  const exported = { kind: "accounts", uuid: credentials.email, set: { didExportMasterKeys: 1 } }
  await flow.control("POST", "data", exported)
  await signIn(flow, credentials)
  return credentials
}

/** Somebody who has an account. */
export async function register({ address }: Flow): Promise<Credentials> {
  const credentials = { email: `${randomUUID()}@example.test`, password: "Grüße, 你好 😀" }
  await (await newSDK(address)).register(credentials)
  return credentials
}

export async function signIn(flow: Flow, credentials: Credentials): Promise<void> {
  await sendLogin(flow, credentials)
  await flow.page.getByTestId("screen.tabs").waitFor()
}

/** From the welcome screen, in any language. */
export async function sendLogin({ page }: Flow, { email, password }: Credentials): Promise<void> {
  await page.getByTestId("login_button").tap()
  await page.locator("input[type=email]").fill(email)
  await page.locator("input[type=password]").fill(password)
  await page.getByTestId("login").tap()
}

/** The same user on another device, or another user: the SDK in this process, signed in. */
export async function elsewhere(flow: Flow, credentials?: Credentials): Promise<OrvexSDK> {
  const person = credentials ?? (await register(flow))
  const sdk = await newSDK(flow.address)
  await sdk.login(person)
  return sdk
}

async function newSDK(address: string): Promise<OrvexSDK> {
  setHost(nodeHost({ address }))
  // Its constants are fixed while it loads.
  const { OrvexSDK } = await import("@/sdk")
  return new OrvexSDK()
}
