// This import must come first, because the SDK reads the host while it loads.
import "./host"
import { OrvexSDK, type SDKConfig } from "@/sdk"
import { ANONYMOUS_SDK_CONFIG } from "../constants"

let sdk = new OrvexSDK(ANONYMOUS_SDK_CONFIG)

/**
 * Returns the app's own SDK, for work that runs without the worker, such as the background upload. Do not keep the
 * result: the instance is replaced when the account changes.
 */
export const getSDK = (): OrvexSDK => sdk

export function reinitSDK(config: SDKConfig = ANONYMOUS_SDK_CONFIG): void {
  sdk = new OrvexSDK(config)
}

/** Returns whether a real account is configured. The SDK's own check also accepts the placeholder API key. */
export function isAuthed(): boolean {
  const { apiKey } = sdk.config
  return apiKey !== "" && apiKey !== ANONYMOUS_SDK_CONFIG.apiKey
}
