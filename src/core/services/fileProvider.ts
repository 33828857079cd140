import { files } from "@/device/files"
import type { SDKConfig } from "@/worker/records"
import { paths } from "../storage/paths"

export interface FileProviderAuth {
  providerEnabled: boolean
  sdkConfig: SDKConfig | null
  /** The cache limits, in bytes. */
  maxCacheFilesBudget?: number
  maxThumbnailFilesBudget?: number
}

const DEFAULT_BUDGET = 1024 ** 3

/**
 * Manages the file from which the system's documents provider, a separate process, reads whether it is enabled and for
 * which account.
 */
export const fileProvider = {
  /**
   * Reads the provider's file. Returns null if it is missing or unreadable, which means that the provider is disabled.
   */
  async read(): Promise<FileProviderAuth | null> {
    try {
      const auth: unknown = JSON.parse(await files.text(paths.fileProviderAuthFile()))
      return typeof auth === "object" ? (auth as FileProviderAuth | null) : null
    } catch {
      return null
    }
  },
  enabled: async (): Promise<boolean> => (await fileProvider.read())?.providerEnabled === true,
  async cacheBudget(): Promise<number> {
    const { maxCacheFilesBudget, maxThumbnailFilesBudget } = (await fileProvider.read()) ?? {}
    if (!maxCacheFilesBudget || !maxThumbnailFilesBudget) return DEFAULT_BUDGET
    return Math.floor(maxCacheFilesBudget + maxThumbnailFilesBudget)
  },
  enable: (sdkConfig: SDKConfig): Promise<void> => fileProvider.write({ providerEnabled: true, sdkConfig }),
  disable: (): Promise<void> => files.remove(paths.fileProviderAuthFile()),
  write: (auth: FileProviderAuth): Promise<void> => files.write(paths.fileProviderAuthFile(), JSON.stringify(auth))
}
export default fileProvider
