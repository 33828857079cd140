/*
 * Defines the groups of local files that can be cleared, each with a way to add up its size and a
 * way to delete it, and the one function that runs any of them. That function asks first, then
 * clears and measures again under the loader, so an entry's clear neither prompts nor refreshes
 * the sizes itself.
 */
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { paths } from "@/core/storage/paths"
import { sqlite } from "@/core/storage/sqlite"
import { translateMemoized } from "@/core/text/i18n"
import { HOME_LISTS } from "@/features/drive/home/homeLists"
import { driveItemsQueryRefetch } from "@/features/drive/queries/driveItems"
import { fileOfflineStatusQueryRefetch } from "@/features/drive/queries/fileOfflineStatus"
import { trackPlayer } from "@/features/player/trackPlayer"
import { CachedImage } from "@/ui/cachedImage"
import type { IconName } from "@/ui/icon"
import { type CacheSizes, settingsAdvancedCacheQueryRefetch } from "../queries/settingsAdvancedCache"

/** A group of local files that the user can delete. */
interface ClearableCache {
  /** The catalogue key of the cache's row title and of its confirmation prompt. */
  id: "clearCache" | "clearThumbnails" | "clearTrackPlayer" | "clearOfflineFiles"
  icon: IconName
  /**
   * Picks this group's share in bytes out of one measurement that covers all groups.
   */
  sizeOf: (sizes: CacheSizes) => number
  clear: () => Promise<void>
}

export const CLEARABLE_CACHES: ClearableCache[] = [
  {
    id: "clearCache",
    icon: "cog-outline",
    sizeOf: sizes => sizes.exportsSize + sizes.temporaryDownloadsSize + sizes.temporaryUploadsSize,
    async clear() {
      await paths.clearTempDirectories()
      // Browsers do not let a page empty their image cache. Both calls then resolve to false, which is not an error.
      await Promise.all([CachedImage.clearDiskCache(), CachedImage.clearMemoryCache()])
    }
  },
  {
    id: "clearThumbnails",
    icon: "image-outline",
    sizeOf: sizes => sizes.thumbnailsSize,
    clear: () => paths.clearThumbnails()
  },
  {
    id: "clearTrackPlayer",
    icon: "music-note",
    sizeOf: sizes => sizes.trackPlayerSize + sizes.trackPlayerPicturesSize,
    clear: () => trackPlayer.clearStateAndFiles()
  },
  {
    id: "clearOfflineFiles",
    icon: "folder-open",
    sizeOf: sizes => sizes.offlineFilesSize,
    async clear() {
      // The order matters: the files go first, then their records, and the queries refetch last so
      // that they see the result of both. If removing the files fails, the records are kept.
      await paths.clearOfflineFiles()
      await sqlite.offlineFiles.clear()
      await Promise.all([fileOfflineStatusQueryRefetch(), driveItemsQueryRefetch(HOME_LISTS.offline)])
    }
  }
]

export async function confirmAndClear({ id, clear }: ClearableCache): Promise<void> {
  const confirmed = await confirm({
    title: translateMemoized(`settings.advanced.prompts.${id}.title`),
    message: translateMemoized(`settings.advanced.prompts.${id}.message`)
  })
  if (!confirmed) return
  // If clear throws, the sizes are not measured again and the error reaches the caller, which has
  // to show it.
  await withLoader(false, async () => {
    await clear()
    await settingsAdvancedCacheQueryRefetch()
  })
}
