// The SDK reads the host while it loads.
import "./host"
import type { OrvexSDK, SDKConfig } from "@/sdk"
import { ANONYMOUS_SDK_CONFIG } from "../constants"
import { followUps } from "../storage/followUps"

let account: { config: SDKConfig; sdk?: OrvexSDK } = { config: ANONYMOUS_SDK_CONFIG }

/**
 * Returns the app's own SDK, for work that runs without the worker, such as the background upload. Most starts never
 * need it, so its code is loaded on first use. Do not keep the result: the instance is replaced when the account changes.
 */
export async function getSDK(): Promise<OrvexSDK> {
  const current = account
  const sdkModule = await import("@/sdk")
  if (current.sdk) return current.sdk
  const sdk = new sdkModule.OrvexSDK(current.config)
  sdk.onFollowUp = report => {
    // Requests of an account that has been signed out must leave nothing behind.
    if (account === current) followUps.record(report)
  }
  return (current.sdk = sdk)
}

export function reinitSDK(config: SDKConfig = ANONYMOUS_SDK_CONFIG): void {
  account = { config }
}

/** Updates the account's email address without replacing the instance, which may be in the middle of an upload. */
export function setSDKEmail(email: string): void {
  account.config = { ...account.config, email }
  if (account.sdk) account.sdk.config.email = email
}

/** Returns whether a real account is configured. The SDK's own check also accepts the placeholder API key. */
export function isAuthed(): boolean {
  const { apiKey } = account.config
  return Boolean(apiKey) && apiKey !== ANONYMOUS_SDK_CONFIG.apiKey
}
