import { TRACK_PLAYER_SUPPORTED_EXTENSIONS } from "@/core/constants"
import { askForText } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { translateMemoized } from "@/core/text/i18n"
import { isSelected } from "@/core/utils/selection"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { random } from "@/device/random"
import { driveService } from "@/features/drive/driveService"
import { Semaphore } from "@/sdk/semaphore"
import type { DriveFile } from "@/worker/records"
import { trackPlayerService } from "../picker/trackPlayerService"
import { playlistFileToTrack } from "../playback/playlistFileToTrack"
import { playlistsQueryGet, playlistsQueryRefetch, playlistsQueryUpdate } from "../queries/playlists"
import { trackPlayer } from "../trackPlayer"
import { listPlaylistFiles, readPlaylist, updatePlaylist } from "./playlistFiles"
import type { CachedPlaylist, Playlist, PlaylistFile } from "./playlistSchema"

const MAX_NAME_LENGTH = 255
const MAX_PICKED = 9999

/** What the user can do with playlists. Every edit writes the playlist's file first and then patches the cached list. */
class PlaylistsService {
  /** Serialises playlist edits, because each one rewrites the whole playlist. */
  private readonly editMutex = new Semaphore()

  /** Queues the whole playlist and plays it from the given track, or from its start. */
  play(playlist: Playlist, from?: PlaylistFile): Promise<void> {
    const index = playlist.files.findIndex(({ uuid }) => uuid === from?.uuid)
    return trackPlayer.playQueue(toTracks(playlist, playlist.files), Math.max(0, index))
  }

  addToQueue(playlist: Playlist, files = playlist.files): Promise<void> {
    return trackPlayer.addToQueue(toTracks(playlist, files))
  }

  /** Asks for a name. One that is empty, too long or already taken ends the action without a message. */
  async createPlaylist(screen: "trackPlayer" | "selectTrackPlayerPlaylists"): Promise<void> {
    const name = await askForText({
      title: `${screen}.prompts.createPlaylist.title`,
      placeholder: `${screen}.prompts.createPlaylist.placeholder`,
      icon: "folder-plus-outline"
    })
    const isTaken = playlistsQueryGet()?.some(playlist => playlist.name.trim().toLowerCase() === name.toLowerCase())
    if (name === "" || name.length > MAX_NAME_LENGTH || isTaken) return

    const now = Date.now()
    await withLoader(false, () => save({ name, uuid: random.uuid(), created: now, updated: now, files: [] }))
  }

  /** Deletes a playlist after a confirmation. The player's queue is not affected. */
  async deletePlaylist({ uuid }: Playlist): Promise<void> {
    const isConfirmed = await confirm({
      title: translateMemoized("trackPlayer.prompts.deletePlaylist.title"),
      message: translateMemoized("trackPlayer.prompts.deletePlaylist.message")
    })
    if (!isConfirmed) return

    await withLoader(false, async () => {
      // Look up the playlist's current file, because the cached `fileUUID` is outdated if another device has saved it
      // since.
      const current = (await listPlaylistFiles()).get(uuid)
      if (!current) return
      await nodeWorker.proxy("deleteFile", { uuid: current.uuid })
      playlistsQueryUpdate({ updater: playlists => without(playlists, uuid) })
    })
  }

  /** Lets the user pick audio files from the drive and appends them. */
  async addTracks(playlist: Playlist): Promise<void> {
    const answer = await driveService.selectDriveItems({
      type: "file",
      max: MAX_PICKED,
      extensions: [...TRACK_PLAYER_SUPPORTED_EXTENSIONS],
      toMove: playlist.files.map(({ uuid }) => uuid)
    })
    if (answer.cancelled || answer.items.length === 0) return
    const added = answer.items.flatMap(item => (item.type === "file" ? [toPlaylistFile(item, playlist)] : []))
    await this.edit([playlist], ({ files }) => [...files.filter(file => !isSelected(added, file)), ...added])
  }

  /** Lets the user pick playlists and appends the track to those that do not have it yet. */
  async addToPlaylists(file: PlaylistFile): Promise<void> {
    const answer = await trackPlayerService.selectTrackPlayerPlaylists({ max: MAX_PICKED })
    if (answer.cancelled || answer.playlists.length === 0) return
    await this.edit(answer.playlists, ({ uuid, files }) =>
      isSelected(files, file) ? files : [...files, { ...file, playlist: uuid }]
    )
  }

  removeTrack(playlist: Playlist, file: PlaylistFile): Promise<void> {
    return this.edit([playlist], ({ files }) => without(files, file.uuid))
  }

  moveTrack(playlist: Playlist, dragged: PlaylistFile, target: PlaylistFile): Promise<void> {
    return this.edit([playlist], ({ files }) => withTrackMoved(files, dragged, target))
  }

  /** Applies `change` to each playlist as it is stored now. Returning the same array skips the write. */
  private edit(playlists: Playlist[], change: (playlist: Playlist) => PlaylistFile[]): Promise<void> {
    const editOne = async (uuid: string, storedFile: DriveFile | undefined): Promise<void> => {
      const playlist = await currentPlaylist(uuid, storedFile)
      const files = change(playlist)
      if (files === playlist.files) return
      try {
        await save({ ...playlist, files, updated: Date.now() }, storedFile?.uuid)
      } catch (error) {
        if (!(error instanceof Error) || error.name !== "NameTakenError") throw error
        // Another device has saved the playlist during the upload, which can last for minutes in an outage.
        const latest = (await listPlaylistFiles()).get(uuid)
        if (latest?.uuid === storedFile?.uuid) throw error
        await editOne(uuid, latest)
      }
    }
    return withLoader(false, () =>
      this.editMutex.hold(async () => {
        const storedFiles = await listPlaylistFiles()
        const results = await Promise.allSettled(playlists.map(({ uuid }) => editOne(uuid, storedFiles.get(uuid))))
        for (const result of results) if (result.status === "rejected") throw result.reason
      })
    )
  }
}

export const playlistsService = new PlaylistsService()

/** Moves a track to the position of another one. All other tracks keep their order, also those hidden by a search. */
export function withTrackMoved(files: PlaylistFile[], dragged: PlaylistFile, target: PlaylistFile): PlaylistFile[] {
  const from = files.findIndex(({ uuid }) => uuid === dragged.uuid)
  const to = files.findIndex(({ uuid }) => uuid === target.uuid)
  if (from < 0 || to < 0) return files
  const moved = [...files]
  moved.splice(to, 0, ...moved.splice(from, 1))
  return moved
}

/** Brings the cached playlist up to date with its file and returns it. Fails if the playlist has been deleted. */
async function currentPlaylist(uuid: string, storedFile: DriveFile | undefined): Promise<Playlist> {
  // Saving a playlist that was deleted on another device would create it again.
  if (!storedFile) {
    playlistsQueryUpdate({ updater: playlists => without(playlists, uuid) })
    throw new Error(translateMemoized("errors.playlistNoLongerExists"))
  }
  const cached = playlistsQueryGet()?.find(playlist => playlist.fileUUID === storedFile.uuid)
  if (cached) return cached
  // The file was saved by another device, or by this one just before the app was killed.
  const stored = await readPlaylist(storedFile)
  cachePlaylist(stored)
  return stored
}

async function save(playlist: Playlist, replaces?: string): Promise<void> {
  const { fileUuid } = await updatePlaylist(playlist, replaces)
  if (playlistsQueryGet()) cachePlaylist({ ...playlist, fileUUID: fileUuid })
  // If the list could not be fetched before, caching this playlist alone would make the others look deleted.
  else await playlistsQueryRefetch()
}

const cachePlaylist = (playlist: CachedPlaylist): void =>
  playlistsQueryUpdate({ updater: playlists => [...without(playlists, playlist.uuid), playlist] })

const without = <Item extends { uuid: string }>(items: Item[], uuid: string): Item[] =>
  items.filter(item => item.uuid !== uuid)

const toTracks = ({ uuid }: Playlist, files: PlaylistFile[]) => files.map(file => playlistFileToTrack(file, uuid))

function toPlaylistFile(item: DriveFile, playlist: Playlist): PlaylistFile {
  const { uuid, name, mime, size, bucket, key, version, chunks, region } = item
  return { uuid, name, mime, size, bucket, key, version, chunks, region, playlist: playlist.uuid }
}
