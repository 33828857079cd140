import { files } from "@/device/files"
import { type Asset, type AssetFile, media } from "@/device/media"
import type { CameraUploadItem } from "./localItems"
import { untilAborted } from "./untilAborted"

/**
 * The time limit for opening an asset. A stalled download from a network library would otherwise block this pass and
 * all later ones.
 */
const OPEN_TIMEOUT_MS = 10 * 60_000
/** With less free space than this, the disk is too full for photos in general and not just for one large video. */
const FULL_DISK_BYTES = 32 * 1024 ** 2

/** Copies the asset's original to `target`. Returns false, without a copy, if the original is empty. */
export async function copyAsset(asset: Asset, target: string, maxSize: number, signal: AbortSignal): Promise<boolean> {
  const source = await openAsset(asset, signal)
  if (!source) throw new Error(`Could not get local URI for asset with ID "${asset.id}" (${asset.filename}).`)
  try {
    const size = await files.size(source.path)
    if (size === 0) return false
    if (size === null || size > maxSize) throw new Error(`File at "${source.path}" is too large or does not exist.`)
    if (source.isCopy) await files.move(source.path, target)
    else {
      if ((await files.freeSpace()) <= size) throw new Error("There is no space left on this device.")
      await files.copy(source.path, target)
    }
    if (!(await files.size(target))) throw new Error(`Could not get size of file at "${target}".`)
    return true
  } finally {
    await discard(source)
  }
}

/**
 * Removes the assets that are no longer empty from `emptyAssets`. Only opening an asset shows this, because an app that
 * fills a file later may keep its time.
 */
export async function removeFilledAssets(
  emptyAssets: Set<string>,
  items: CameraUploadItem[],
  signal: AbortSignal
): Promise<void> {
  for (const { asset } of emptyAssets.size > 0 ? items : []) {
    if (!emptyAssets.has(asset.id)) continue
    // An asset that cannot be opened is left to the upload, which counts it as failed.
    const source = await openAsset(asset, signal).catch(() => null)
    if (!source || (await files.size(source.path)) !== 0) emptyAssets.delete(asset.id)
    await discard(source)
  }
}

export const isDiskFull = async (): Promise<boolean> => (await files.freeSpace()) < FULL_DISK_BYTES

async function openAsset({ id }: Asset, signal: AbortSignal): Promise<AssetFile | null> {
  const opening = media.file(id)
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("The media library did not deliver the file in time.")), OPEN_TIMEOUT_MS)
  })
  try {
    return await untilAborted(Promise.race([opening, timeout]), signal)
  } catch (error) {
    // The media library's request cannot be cancelled, so delete its file if it still arrives.
    opening.then(discard).catch(() => {})
    throw error
  } finally {
    clearTimeout(timer)
  }
}

async function discard(source: AssetFile | null): Promise<void> {
  if (source?.isCopy) await files.remove(source.path)
}
