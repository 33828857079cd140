import { ANONYMOUS_SDK_CONFIG, SDK_CONFIG_STORAGE_KEY } from "@/core/constants"
import { useStoredRecord } from "@/core/storage/mmkvInstance"
import type { SDKConfig } from "@/worker/records"

/** Returns the SDK configuration of the signed-in user, or the anonymous one when nobody is signed in. */
export function useSDKConfig(): [config: SDKConfig, setConfig: (config: SDKConfig | undefined) => void] {
  const [config = ANONYMOUS_SDK_CONFIG, setConfig] = useStoredRecord<SDKConfig>(SDK_CONFIG_STORAGE_KEY)
  return [config, setConfig]
}
