import { createQueryModule } from "@/core/query/createQueryModule"
import { paths } from "@/core/storage/paths"
import { files } from "@/device/files"

/** The bytes that each of the app's clearable folders takes on the device. */
export const {
  fetchData,
  useData: useSettingsAdvancedCacheQuery,
  refetch: settingsAdvancedCacheQueryRefetch
} = createQueryModule({
  name: "useSettingsAdvancedCacheQuery",
  fetch: async () => ({
    thumbnailsSize: await sizeOf(paths.thumbnails()),
    exportsSize: await sizeOf(paths.exports()),
    offlineFilesSize: await sizeOf(paths.offlineFiles()),
    temporaryDownloadsSize: await sizeOf(paths.temporaryDownloads()),
    temporaryUploadsSize: await sizeOf(paths.temporaryUploads()),
    trackPlayerSize: await sizeOf(paths.trackPlayer()),
    trackPlayerPicturesSize: await sizeOf(paths.trackPlayerPictures())
  }),
  local: true,
  persist: false
})

export type CacheSizes = Awaited<ReturnType<typeof fetchData>>

/** Counts only the files directly in the folder, so one listing is enough. */
const sizeOf = async (folder: string): Promise<number> =>
  (await files.list(folder)).reduce((sum, { size }) => sum + size, 0)
