import { randomUUID } from "node:crypto"
import type { Flow } from "./flow"
import type { OrvexSDK } from "@/sdk"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

/** The password of every test user. */
export const PASSWORD = "Grüße, 你好 😀"

export interface Credentials {
  email: string
  password: string
}

/** Registers a new user, signs in through the login screen and waits for the tabs. */
export async function registerAndSignIn(flow: Flow): Promise<Credentials> {
  const credentials = await register(flow)
  // Mark the keys as exported, so that the export reminder does not interrupt the test.
  const exported = { kind: "accounts", uuid: credentials.email, set: { didExportMasterKeys: 1 } }
  await flow.control("POST", "data", exported)
  await signIn(flow, credentials)
  return credentials
}

/** Registers a new user through the SDK and returns the credentials. */
export async function register({ address }: Flow, email = `${randomUUID()}@example.test`): Promise<Credentials> {
  const credentials = { email, password: PASSWORD }
  await (await newSDK(address)).register(credentials)
  return credentials
}

export async function signIn(flow: Flow, credentials: Credentials): Promise<void> {
  await sendLogin(flow, credentials)
  await flow.page.getByTestId("screen.tabs").waitFor()
}

/** Opens the account screen, in any language. The app is reloaded unless the settings index is already showing. */
async function openAccountSettings({ address, page }: Flow): Promise<void> {
  if (page.url() !== `${address}/settings`) await page.goto(`${address}/settings`)
  await page.getByTestId("settings.account").tap()
}

/** Signs out through the account screen and waits until the device has been wiped. */
export async function signOut(flow: Flow): Promise<void> {
  const { page } = flow
  await openAccountSettings(flow)
  await page.getByTestId("settings.account.logout").tap()
  await page.getByRole("alertdialog").getByRole("button").last().tap()
  await page.getByTestId("login_button").waitFor()
  await page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })
}

/** Fills in and submits the login form, starting from the welcome screen. Works in any language. */
export async function sendLogin({ page }: Flow, { email, password }: Credentials): Promise<void> {
  await page.getByTestId("login_button").tap()
  await page.locator("input[type=email]").fill(email)
  await page.locator("input[type=password]").fill(password)
  await page.getByTestId("login").tap()
}

/** Returns a signed-in SDK in this process, acting as the given user's second device or as a new user. */
export async function elsewhere(flow: Flow, credentials?: Credentials): Promise<OrvexSDK> {
  const person = credentials ?? (await register(flow))
  const sdk = await newSDK(flow.address)
  await sdk.login(person)
  return sdk
}

async function newSDK(address: string): Promise<OrvexSDK> {
  setHost(nodeHost({ address }))
  // Import the SDK after setting the host, because it reads the host while it loads.
  const { OrvexSDK } = await import("@/sdk")
  return new OrvexSDK()
}
