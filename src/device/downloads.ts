import { Directory, File } from "expo-file-system"
import mime from "mime"
import { Platform } from "react-native"
import BlobUtil from "react-native-blob-util"
import { freeName } from "@/sdk/utils/freeName"
import { comparableName } from "@/sdk/utils/localName"
import { files } from "./files"

/** Puts downloads where the user finds them. */
export interface Downloads {
  /** Asks for a folder on iPhones, and returns null if the user chooses none. Other devices have a fixed place. */
  choosePlace(): Promise<DownloadPlace | null>
}

/**
 * Takes temporary files, which may be gone afterwards. Names must be valid on the device. An existing file or folder is
 * never replaced: the new one gets another name.
 */
export interface DownloadPlace {
  saveFile(path: string, name: string, type: string): Promise<void>
  /** Saves a folder with its content. In a browser, it becomes one archive. */
  saveFolder(path: string, name: string): Promise<void>
}

export const downloads: Downloads = {
  choosePlace: async () => (Platform.OS === "ios" ? chooseFolder() : publicDownloads)
}

/** A folder of Android's public downloads, whose files the system numbers if their names are taken. */
const publicDownloads: DownloadPlace = {
  saveFile: (path, name) => addToMediaStore(path, name, ANDROID_FOLDER),
  saveFolder: (path, name) => addFolderToMediaStore(path, `${ANDROID_FOLDER}/${name}`)
}

const ANDROID_FOLDER = "Orvex"
const UNKNOWN_TYPE = "application/octet-stream"

async function addFolderToMediaStore(path: string, parentFolder: string): Promise<void> {
  for (const { name, kind } of await files.list(path)) {
    if (kind === "folder") await addFolderToMediaStore(`${path}/${name}`, `${parentFolder}/${name}`)
    else await addToMediaStore(`${path}/${name}`, name, parentFolder)
  }
}

async function addToMediaStore(path: string, name: string, parentFolder: string): Promise<void> {
  // On a full device, the package would leave an incomplete file behind.
  if (((await files.size(path)) ?? 0) >= (await files.freeSpace())) throw new Error("ENOSPC: no space left on device")
  // The type follows from the name, not from the drive: the system adds an extension to a name that does not fit it.
  const entry = { name, parentFolder, mimeType: mime.getType(name) ?? UNKNOWN_TYPE }
  await BlobUtil.MediaCollection.copyToMediaStore(entry, "Download", path)
}

async function chooseFolder(): Promise<DownloadPlace | null> {
  // The system's folder picker rejects when the user cancels it.
  const folder = await Directory.pickDirectoryAsync().catch(() => null)
  if (!folder) return null
  // Several downloads can be saved at once, so a name is taken before its file is there.
  const taken = new Set<string>()
  const urlOf = (name: string) => `${folder.uri.replace(/\/$/, "")}/${encodeURIComponent(name)}`
  const exists = (url: string) => new File(url).exists || new Directory(url).exists
  const freeURL = (name: string) => {
    const free = freeName(name, { has: name => taken.has(comparableName(name)) || exists(urlOf(name)) })
    taken.add(comparableName(free))
    return urlOf(free)
  }
  return {
    saveFile: (path, name) => new File(files.url(path, "")).copy(new File(freeURL(name))),
    saveFolder: (path, name) => new Directory(files.url(path, "")).copy(new Directory(freeURL(name)))
  }
}
