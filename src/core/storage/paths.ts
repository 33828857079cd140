import { files } from "@/device/files"
import { isUUID } from "../utils/texts"
import { cache } from "./cache"

const PREFIX = "orvexv3_"
/** The version of the thumbnail folder. Increasing it makes the app ignore existing thumbnails. */
const THUMBNAILS_VERSION = 3

export const BASE_DIR = files.documents

const FOLDERS = {
  temporaryDownloads: "temporaryDownloads",
  temporaryUploads: "temporaryUploads",
  thumbnails: `thumbnails_v${THUMBNAILS_VERSION}`,
  db: "databases",
  exports: "exportedFiles",
  cameraShots: "cameraShots",
  offlineFiles: "offlineAvailableFiles",
  assets: "assets",
  trackPlayer: "trackPlayer",
  trackPlayerPictures: "trackPlayerPictures"
} as const

type Folder = keyof typeof FOLDERS

const TEMPORARY = ["temporaryDownloads", "temporaryUploads", "exports"] as const

/** The app's folders, one for each purpose. A folder is created on first use. */
export class Paths {
  private readonly created = new Set<Folder>()

  temporaryDownloads = () => this.folder("temporaryDownloads")
  temporaryUploads = () => this.folder("temporaryUploads")
  thumbnails = () => this.folder("thumbnails")
  db = () => this.folder("db")
  exports = () => this.folder("exports")
  /** Photos and videos from the camera that have not been uploaded yet. Often there is no other copy. */
  cameraShots = () => this.folder("cameraShots")
  offlineFiles = () => this.folder("offlineFiles")
  assets = () => this.folder("assets")
  trackPlayer = () => this.folder("trackPlayer")
  trackPlayerPictures = () => this.folder("trackPlayerPictures")

  /** The file from which the system's documents provider reads the account. */
  fileProviderAuthFile = () => `${BASE_DIR}/auth.json`

  clearTempDirectories = () => this.clear(...TEMPORARY)
  clearTrackPlayer = () => this.clear("trackPlayer", "trackPlayerPictures")
  clearCameraShots = () => this.clear("cameraShots")
  clearOfflineFiles = () => this.clear("offlineFiles")

  /** Deletes temporary files left by a killed app, except those in `kept`. Call it before writing new ones. */
  async removeLeftovers(kept: string[] = []): Promise<void> {
    for (const folder of [...TEMPORARY.map(pathOf), ...files.copies]) {
      // Delete the entries one by one, so that files added in the meantime are kept.
      for (const { name } of await files.list(folder)) {
        const path = `${folder}/${name}`
        if (!kept.includes(path)) await files.remove(path)
      }
    }
  }

  async clearThumbnails(): Promise<void> {
    await this.clear("thumbnails")
    cache.availableThumbnails.clear()
  }

  private folder(folder: Folder): string {
    const path = pathOf(folder)
    if (!this.created.has(folder)) {
      files.ensureFolder(path)
      this.created.add(folder)
    }
    return path
  }

  private async clear(...folders: Folder[]): Promise<void> {
    for (const folder of folders) {
      try {
        await files.remove(pathOf(folder))
      } finally {
        this.created.delete(folder)
      }
    }
  }
}

export const paths = new Paths()
export default paths

/** The path of a local file that is named after an item. The UUID comes from outside and must not lead to another folder. */
export function uuidPath(folder: string, uuid: string, extension = ""): string {
  if (!isUUID(uuid)) throw new Error("This item has an invalid UUID.")
  return `${folder}/${uuid}${extension}`
}

const pathOf = (folder: Folder): string => `${BASE_DIR}/${PREFIX}${FOLDERS[folder]}`
