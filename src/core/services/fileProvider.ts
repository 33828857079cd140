import { files } from "@/device/files"
import type { SDKConfig } from "@/worker/records"
import { paths } from "../storage/paths"

export interface FileProviderAuth {
  providerEnabled: boolean
  sdkConfig: SDKConfig | null
  /** Bytes. */
  maxCacheFilesBudget?: number
  maxThumbnailFilesBudget?: number
}

const DEFAULT_BUDGET = 1024 ** 3

/** Tells the system's documents provider, a program of its own, whether and for which account it may show files. */
export const fileProvider = {
  /** null when there is no readable record: the provider is off. */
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
