// First: the SDK reads it while it loads.
import "./host"
import { OrvexSDK, type SDKConfig } from "@/sdk"
import { ANONYMOUS_SDK_CONFIG } from "../constants"

let sdk = new OrvexSDK(ANONYMOUS_SDK_CONFIG)

/**
 * The app's own client, for what runs without the worker: the background upload and the player's files. Ask for it at
 * the moment of use: another account is another instance.
 */
export const getSDK = (): OrvexSDK => sdk

export function reinitSDK(config: SDKConfig = ANONYMOUS_SDK_CONFIG): void {
  sdk = new OrvexSDK(config)
}

/** The SDK itself counts as logged in with the placeholder too. */
export function isAuthed(): boolean {
  const { apiKey } = sdk.config
  return apiKey !== "" && apiKey !== ANONYMOUS_SDK_CONFIG.apiKey
}
