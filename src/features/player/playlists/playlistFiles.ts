import { showError } from "@/core/prompts/alerts"
import { authService } from "@/core/services/authService"
import { download } from "@/core/services/download"
import { paths } from "@/core/storage/paths"
import { isUUID } from "@/core/utils/texts"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { random } from "@/device/random"
import { upload } from "@/features/drive/upload"
import type { DriveFile, DriveItem } from "@/worker/records"
import { type CachedPlaylist, parsePlaylist, type Playlist } from "./playlistSchema"

/**
 * Reads all playlists of the account. `cached` are those that are known: a file never changes, so only new ones are
 * downloaded. If that fails, the former version stays and a notice names the reason. Damaged files are left out.
 */
export async function readPlaylists(cached: CachedPlaylist[] = []): Promise<CachedPlaylist[]> {
  const playlistFiles = (await listFolder(await findPlaylistDirectoryUUID())).filter(isPlaylistFile)
  const failures: unknown[] = []
  const playlists = await Promise.all(
    playlistFiles.map(async file => {
      const known = cached.find(({ fileUUID }) => fileUUID === file.uuid)
      if (known) return [known]
      try {
        return [await readPlaylist(file)]
      } catch (error) {
        // Let the query retry connection errors.
        if (isConnectionError(error)) throw error
        if (error instanceof Error && error.name === "CannotOpenError") return []
        failures.push(error)
        return cached.filter(({ uuid }) => uuid === playlistUUID(file))
      }
    })
  )
  // An empty list would look as if there were no playlists.
  if (failures.length > 0 && playlists.flat().length === 0) throw failures[0]
  if (failures.length > 0) showError(failures[0])
  return playlists.flat()
}

export const readPlaylist = async (file: DriveFile): Promise<CachedPlaylist> => ({
  ...parsePlaylist(await downloadText(file)),
  fileUUID: file.uuid
})

/**
 * Uploads the whole playlist, which replaces its previous file in one step. Fails with a `NameTakenError` if that is not
 * the file `replaces`. Does not touch the query cache.
 */
export async function updatePlaylist(playlist: Playlist, replaces?: string): Promise<{ fileUuid: string }> {
  const parent = await findPlaylistDirectoryUUID()
  const localPath = `${paths.temporaryUploads()}/${random.uuid()}.json`
  try {
    await files.write(localPath, JSON.stringify(playlist))
    const size = await files.size(localPath)
    if (!size) throw new Error("Temporary upload file is empty.")
    const { uuid } = await upload.file.foreground({
      id: random.uuid(),
      parent,
      localPath,
      name: `${playlist.uuid}.json`,
      size,
      isShared: false,
      replaces,
      deleteAfterUpload: true,
      dontEmitProgress: true
    })
    return { fileUuid: uuid }
  } finally {
    await files.remove(localPath)
  }
}

/** Returns the current file of each playlist by the playlist's UUID, without downloading it. */
export async function listPlaylistFiles(): Promise<Map<string, DriveFile>> {
  const items = await listFolder(await findPlaylistDirectoryUUID())
  return new Map(items.filter(isPlaylistFile).map(file => [playlistUUID(file), file]))
}

/** Finds or creates ".orvex/playlists". The result is not cached, because the user can delete or rename both folders. */
export async function findPlaylistDirectoryUUID(): Promise<string> {
  const { baseFolderUUID } = authService.getSDKConfig()
  if (!baseFolderUUID) throw new Error("Base folder UUID is not set.")
  const appFolder = await ensureFolder(baseFolderUUID, ".orvex")
  if (!appFolder) throw new Error("Orvex directory not found.")
  const playlistsFolder = await ensureFolder(appFolder, "playlists")
  if (!playlistsFolder) throw new Error("Playlists directory not found.")
  return playlistsFolder
}

async function ensureFolder(parent: string, name: string): Promise<string | undefined> {
  const find = async () => (await listFolder(parent)).find(item => item.type === "directory" && item.name === name)
  const existing = await find()
  if (existing) return existing.uuid
  await nodeWorker.proxy("createDirectory", { parent, name })
  return (await find())?.uuid
}

const listFolder = (parent: string): Promise<DriveItem[]> =>
  nodeWorker.proxy("fetchCloudItems", { parent, of: "drive", receiverId: 0 })

/** Playlist files are named after their playlist. */
const playlistUUID = (file: DriveItem): string => file.name.split(".")[0] ?? ""

const isPlaylistFile = (item: DriveItem): item is DriveFile =>
  item.type === "file" && isUUID(playlistUUID(item)) && item.name.trim().toLowerCase().endsWith(".json")

async function downloadText(file: DriveFile): Promise<string> {
  const destination = `${paths.temporaryDownloads()}/${random.uuid()}`
  try {
    await download.file.foreground({ ...file, id: random.uuid(), destination, dontEmitProgress: true })
    return await files.text(destination)
  } finally {
    await files.remove(destination)
  }
}
