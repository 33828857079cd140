import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { fileProvider } from "@/core/services/fileProvider"
import { fileProviderQueryRefetch } from "../queries/fileProvider"

/** The cache sizes in bytes that the user can grant the documents provider. */
export const CACHE_BUDGETS = [1, 2, 4, 6, 8, 12, 16, 24, 32].map(gibibytes => gibibytes * 1024 ** 3)

/** Gives three quarters of the budget to files and the rest to thumbnails. The provider stays on or off as it was. */
export const setCacheBudget = (bytes: number): Promise<void> =>
  withLoader(false, async () => {
    await fileProvider.write({
      ...((await fileProvider.read()) ?? { providerEnabled: false, sdkConfig: null }),
      maxCacheFilesBudget: Math.floor(bytes * 0.75),
      maxThumbnailFilesBudget: Math.floor(bytes * 0.25)
    })
    await fileProviderQueryRefetch()
  })
