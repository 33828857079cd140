import { ANONYMOUS_SDK_CONFIG, SDK_CONFIG_STORAGE_KEY } from "@/core/constants"
import { useStoredRecord } from "@/core/storage/mmkvInstance"
import type { SDKConfig } from "@/worker/records"

/** The signed-in user's account, or the placeholder's. */
export function useSDKConfig(): [config: SDKConfig, setConfig: (config: SDKConfig | undefined) => void] {
  const [config = ANONYMOUS_SDK_CONFIG, setConfig] = useStoredRecord<SDKConfig>(SDK_CONFIG_STORAGE_KEY)
  return [config, setConfig]
}
