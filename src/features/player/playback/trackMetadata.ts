import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { paths } from "@/core/storage/paths"
import { extensionOf } from "@/core/utils/fileNames"
import { isUUID } from "@/core/utils/texts"
import { files } from "@/device/files"
import type { Tags } from "@/device/tags"
import { TRACK_PLAYER_MMKV_PREFIX } from "./storedState"

/** The cached tags of one drive file. */
export interface TrackPlayerFileMetadata {
  artist?: string
  album?: string
  title?: string
  year?: number
  /** The URL that the cover had when it was saved. Pass it through `findCover` before use. */
  picture?: string
}

/**
 * The image types accepted as covers, by how their files begin. The type named in a tag is untrusted: SVG or HTML could
 * contain scripts, and an iPhone does not play a track whose cover it cannot decode.
 */
const COVER_TYPES = {
  jpeg: /^\xff\xd8\xff/,
  png: /^\x89PNG/,
  gif: /^GIF8/,
  webp: /^RIFF.{4}WEBP/s,
  bmp: /^BM/
}

export const getTrackMetadataKeyFromUUID = (uuid: string): string =>
  `${TRACK_PLAYER_MMKV_PREFIX}trackPlayerFileMetadata:${uuid}`

/** Returns a file's cached tags. A corrupt record counts as missing. */
export const getCachedMetadata = (uuid: string): TrackPlayerFileMetadata | undefined =>
  mmkvInstance.getRecord(getTrackMetadataKeyFromUUID(uuid))

/**
 * Returns the cached tags of a drive file, or reads and caches them from its local copy. Returns null when they cannot
 * be read, in which case the next call tries again. Once `signal` is aborted, nothing is left on the device.
 */
export async function parseAudioMetadata(
  { path, uuid }: { path: string; uuid: string },
  signal: AbortSignal
): Promise<TrackPlayerFileMetadata | null> {
  const cached = getCachedMetadata(uuid)
  if (cached) return cached
  try {
    if (!(await files.size(path))) return null
    // The tag parsers are large, so they are loaded with the first track instead of with the app.
    const { readTags } = await import("@/device/tags")
    const { artist, album, title, year, artwork } = await readTags(path)
    const picture = await saveCover(uuid, artwork, signal)
    if (signal.aborted) return null
    const metadata = { artist: nonBlank(artist), album: nonBlank(album), title: nonBlank(title), year, picture }
    mmkvInstance.set(getTrackMetadataKeyFromUUID(uuid), JSON.stringify(metadata))
    return metadata
  } catch {
    return null
  }
}

/**
 * Locates a saved cover by the file name in its stored URL, because iOS moves the app's folder with every update.
 * Returns undefined for any other picture, such as the built-in fallback.
 */
export function findCover(storedUrl: string | undefined): { path: string; uri: string } | undefined {
  const name = storedUrl?.split("?")[0]?.split("/").pop() ?? ""
  const extension = extensionOf(name)
  return isUUID(name.slice(0, -extension.length)) ? coverNamed(name) : undefined
}

function coverNamed(name: string): { path: string; uri: string } {
  const path = `${paths.trackPlayerPictures()}/${name}`
  return { path, uri: files.url(path, `image/${extensionOf(name).slice(1)}`) }
}

async function saveCover(uuid: string, artwork: Tags["artwork"], signal: AbortSignal): Promise<string | undefined> {
  if (!artwork || signal.aborted) return undefined
  const start = String.fromCharCode(...artwork.subarray(0, 12))
  const extension = Object.entries(COVER_TYPES).find(([, signature]) => signature.test(start))?.[0]
  if (!extension) return undefined
  const { path, uri } = coverNamed(`${uuid}.${extension}`)
  await files.write(path, artwork)
  if (signal.aborted) await files.remove(path)
  return uri
}

/** Returns the trimmed text, or undefined if it is blank. The audio engine refuses a track with a blank title. */
const nonBlank = (text: string | undefined): string | undefined => text?.trim() || undefined
