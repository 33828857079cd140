import { download } from "@/core/services/download"
import { isKeyRejection } from "@/core/services/rejectedKey"
import { paths, uuidPath } from "@/core/storage/paths"
import { extensionOf } from "@/core/utils/fileNames"
import { files } from "@/device/files"
import { random } from "@/device/random"
import type { PlaylistFile } from "../playlists/playlistSchema"
import { indexInQueue, type TrackPlayerTrack } from "./storedState"

/** Retries are one second apart. All controls wait for a load, so it must not use the SDK's default of two minutes. */
const MAX_CHUNK_RETRIES = 15

/** How many queue entries on each side of the playing track keep their local copies. */
const KEPT_NEIGHBOURS = 10

/** Returns the path of a track's local copy, downloading it when needed. Downloads only ever leave complete files. */
export async function ensureLocalCopy(
  file: PlaylistFile,
  abortSignal: AbortSignal,
  { maxRetries = MAX_CHUNK_RETRIES } = {}
): Promise<string> {
  const destination = uuidPath(paths.trackPlayer(), file.uuid, extensionOf(file.name))
  if (await files.exists(destination)) return destination

  await download.file.background({
    ...file,
    id: random.uuid(),
    destination,
    abortSignal,
    maxRetries
  })
  // Delete the file if the abort came while it was being moved into place.
  if (abortSignal.aborted) await files.remove(destination)
  return destination
}

/**
 * Returns whether a track can never be loaded: the platform refuses its file, usually because it was deleted, or it
 * cannot be decrypted. A rejected API key says nothing about the track and would skip the whole queue.
 */
export const isUnavailable = (error: unknown): error is Error =>
  error instanceof Error && (error.name === "APIError" || error.name === "CannotOpenError") && !isKeyRejection(error)

/** Deletes the local copies of tracks that are neither being loaded nor near the playing track in the queue. */
export async function clearActiveStorage(
  queue: TrackPlayerTrack[],
  playing: TrackPlayerTrack | null,
  loading: TrackPlayerTrack
): Promise<void> {
  const position = indexInQueue(queue, playing)
  if (position < 0) return
  const nearby = queue.slice(Math.max(0, position - KEPT_NEIGHBOURS), position + KEPT_NEIGHBOURS + 1)
  const kept = new Set([...nearby, loading].map(({ file }) => file.uuid))

  const folder = paths.trackPlayer()
  for (const { name, kind } of await files.list(folder)) {
    const [uuid = ""] = name.split(".")
    if (kind === "file" && !kept.has(uuid)) await files.remove(`${folder}/${name}`)
  }
}
