/*
 * Answers the app's requests about files and folders. Most of them go straight to the cloud part
 * of the current SDK. Listings take a longer path: the kind of listing selects a loader, recent
 * files are also cleared of playlist files, and the result is marked with the fields that the
 * app's lists need.
 */
import { APIError } from "@/sdk"
import type { Cloud } from "@/sdk/cloud/cloud"
import { ownItems } from "@/sdk/cloud/opener"
import type { CloudItem, CloudItemShared } from "@/sdk/cloud/records"
import { convertTimestampToMs } from "@/sdk/utils/time"
import type { Drive, Handlers, WorkerParams } from "./functions"

export const drive: Handlers<Drive> = {
  async fetchCloudItems({ sdk }, listing) {
    const isShared = listing.of === "sharedIn" || listing.of === "sharedOut"
    const items = await LISTINGS[listing.of](sdk.cloud(), listing)
    // The flags are written onto the fetched items themselves, not onto copies. Each fetch starts
    // with nothing selected.
    return items.map(item => Object.assign(item, { isShared, selected: false }))
  },
  fetchDirectorySize: ({ sdk }, folder) => sdk.cloud().directorySize(folder),
  directoryUUIDToPath: ({ sdk }, folder) => sdk.cloud().directoryUUIDToPath(folder).catch(emptyIfNotFound),
  fileUUIDToPath: ({ sdk }, file) => sdk.cloud().fileUUIDToPath(file).catch(emptyIfNotFound),
  getDirectory: ({ sdk }, folder) => sdk.cloud().getDirectory(folder),
  getDirectoryTree: ({ sdk }, folder) => sdk.cloud().getDirectoryTree(folder),
  queryGlobalSearch: ({ sdk }, text) => sdk.cloud().queryGlobalSearch(text),
  createDirectory: ({ sdk }, folder) => sdk.cloud().createDirectory(folder),
  renameFile: ({ sdk }, file) => sdk.cloud().renameFile(file),
  renameDirectory: ({ sdk }, folder) => sdk.cloud().renameDirectory(folder),
  editFileMetadata: ({ sdk }, file) => sdk.cloud().editFileMetadata(file),
  changeDirectoryColor: ({ sdk }, folder) => sdk.cloud().changeDirectoryColor(folder),
  favoriteFile: ({ sdk }, file) => sdk.cloud().favoriteFile(file),
  favoriteDirectory: ({ sdk }, folder) => sdk.cloud().favoriteDirectory(folder),
  moveFile: ({ sdk }, file) => sdk.cloud().moveFile(file),
  moveDirectory: ({ sdk }, folder) => sdk.cloud().moveDirectory(folder),
  trashFile: ({ sdk }, file) => sdk.cloud().trashFile(file),
  trashDirectory: ({ sdk }, folder) => sdk.cloud().trashDirectory(folder),
  restoreFile: ({ sdk }, file) => sdk.cloud().restoreFile(file),
  restoreDirectory: ({ sdk }, folder) => sdk.cloud().restoreDirectory(folder),
  deleteFile: ({ sdk }, file) => sdk.cloud().deleteFile(file),
  deleteDirectory: ({ sdk }, folder) => sdk.cloud().deleteDirectory(folder),
  async fetchFileLocation({ sdk }, file) {
    const { parent, metadataDecrypted } = await sdk.cloud().getFile(file)
    return { parent, name: metadataDecrypted.name }
  },
  isCurrentFileVersion: ({ sdk }, file) => sdk.cloud().isCurrentFile(file),
  async fetchFileVersions({ sdk }, file) {
    const { versions } = await sdk.cloud().fileVersions(file)
    // Only these two fields are passed on, with the timestamp converted to milliseconds.
    return { versions: versions.map(({ uuid, timestamp }) => ({ uuid, timestamp: convertTimestampToMs(timestamp) })) }
  },
  restoreFileVersion: ({ sdk }, version) => sdk.cloud().restoreFileVersion(version),
  completeFollowUp: ({ sdk }, followUp) => sdk.cloud().completeFollowUp(followUp)
}

type Listing = WorkerParams<"fetchCloudItems">

/**
 * The record type demands a loader for every kind of listing, so adding a kind without one does
 * not compile.
 */
const LISTINGS: Record<Listing["of"], (cloud: Cloud, listing: Listing) => Promise<(CloudItem | CloudItemShared)[]>> = {
  // Besides a folder's UUID, `parent` can be "favorites" or "links".
  drive: (cloud, { parent }) => cloud.listDirectory({ uuid: parent }),
  favorites: cloud => cloud.listFavorites(),
  recents: async cloud => withoutPlaylists(cloud, await cloud.listRecents()),
  sharedIn: (cloud, { parent }) => cloud.listDirectorySharedIn({ uuid: parent }),
  sharedOut: (cloud, { parent, receiverId }) => cloud.listDirectorySharedOut({ uuid: parent, receiverId }),
  trash: cloud => cloud.listTrash(),
  links: cloud => cloud.listPublicLinks(),
  // Photos are stored in one subfolder per album, so list the whole tree.
  photos: async (cloud, { parent }) =>
    Object.values(await cloud.getDirectoryTree({ uuid: parent })).filter(({ type }) => type === "file")
}

const PLAYLIST_NAME = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}\.json$/i

/** Leaves out the files in which the music player stores its playlists. They would head the list after each change. */
async function withoutPlaylists(cloud: Cloud, items: CloudItem[]): Promise<CloudItem[]> {
  // The file name alone is no proof, so collect the parent folders of the matches and check their
  // names next. The set makes three playlists in one folder cost one lookup, and without matches
  // there is none.
  const folders = new Set(items.filter(({ name }) => PLAYLIST_NAME.test(name)).map(({ parent }) => parent))
  for (const uuid of folders) {
    // If a lookup fails, the folder is treated as an ordinary one and its files stay listed, so
    // the recents still load. Removing entries from a set during its own loop is allowed in
    // JavaScript.
    if ((await nameOfFolder(cloud, uuid).catch(() => "")) !== "playlists") folders.delete(uuid)
  }
  // Both conditions must hold. A file named by a UUID with ".json" is hidden in a folder called
  // "playlists" but kept in one called "Backup", and other files in "playlists" are kept as well.
  return items.filter(({ name, parent }) => !(PLAYLIST_NAME.test(name) && folders.has(parent)))
}

/** Unlike `getDirectory`, this does not wait for the lock of a device that is writing. */
async function nameOfFolder({ sdk }: Cloud, uuid: string): Promise<string> {
  const { nameEncrypted } = await sdk.api(3).dir().get({ uuid })
  // The API returns the name encrypted, so it has to be opened with the account's own keys before
  // it can be compared.
  return (await ownItems(sdk).directory(nameEncrypted)).name
}

/**
 * Turns the API's two not-found codes into a normal result for the path lookups. Any other error,
 * such as a lost connection, is thrown again so that it is not mistaken for a missing item.
 */
function emptyIfNotFound(error: unknown): string {
  if (error instanceof APIError && ["file_not_found", "folder_not_found"].includes(error.code)) return ""
  throw error
}
