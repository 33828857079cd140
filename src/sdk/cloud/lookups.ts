import type { FileDetails } from "../api/drive"
import { UPLOAD_CHUNK_SIZE } from "../constants"
import type { OrvexSDK } from "../orvexSDK"
import type { Cloud } from "./cloud"
import { type CloudFileMetadata, type CloudFolderMetadata, pathSegment } from "./records"

interface Size {
  size: number
  files: number
  folders: number
}

interface Name {
  name: string
  parent: string
}

/** The result of looking up a name. `uuid` is empty if no item has it. */
interface Found {
  exists: boolean
  uuid: string
}

export const fileExists = ({ sdk }: Cloud, { name, parent }: Name): Promise<Found> =>
  sdk._locks.driveWrite.hold(async () =>
    sdk
      .api(3)
      .file()
      .exists({ parent, nameHashed: await hashName(sdk, name) })
  )

export const directoryExists = ({ sdk }: Cloud, { name, parent }: Name): Promise<Found> =>
  sdk._locks.driveWrite.hold(async () =>
    sdk
      .api(3)
      .dir()
      .exists({ parent, nameHashed: await hashName(sdk, name) })
  )

/**
 * Returns whether a file is in the drive, as opposed to an old version or a trashed file. Some platforms also call those
 * present, so this checks which file its name belongs to.
 */
export async function isCurrentFile({ sdk }: Cloud, { uuid }: { uuid: string }): Promise<boolean> {
  const api = sdk.api(3).file()
  if (!(await api.present({ uuid })).present) return false
  const { parent, metadata } = await api.get({ uuid })
  const { name } = await sdk.getWorker().crypto.decrypt.fileMetadata({ metadata })
  return name === "" || (await api.exists({ parent, nameHashed: await hashName(sdk, name) })).uuid === uuid
}

/** Returns the hash of a name, which is all that the platform can use to compare names. */
export async function hashName(sdk: OrvexSDK, name: string): Promise<string> {
  const { authVersion } = sdk.config
  const hmacKey = await sdk.generateHMACKey()
  return sdk.getWorker().crypto.utils.hashFileName({ name, authVersion, hmacKey })
}

/** Also finds old versions and trashed files. The name is empty if the metadata cannot be decrypted. */
export const getFile = (
  { sdk }: Cloud,
  { uuid }: { uuid: string }
): Promise<FileDetails & { chunks: number; metadataDecrypted: CloudFileMetadata }> =>
  sdk._locks.driveWrite.hold(async () => {
    const file = await sdk.api(3).file().get({ uuid })
    const metadataDecrypted = await sdk.getWorker().crypto.decrypt.fileMetadata({ metadata: file.metadata })
    return { ...file, metadataDecrypted, chunks: Math.ceil(file.size / UPLOAD_CHUNK_SIZE) }
  })

export const getDirectory = (
  { sdk }: Cloud,
  { uuid }: { uuid: string }
): Promise<{ uuid: string; parent: string; nameEncrypted: string; metadataDecrypted: CloudFolderMetadata }> =>
  sdk._locks.driveWrite.hold(async () => {
    const folder = await sdk.api(3).dir().get({ uuid })
    const metadataDecrypted = await sdk.getWorker().crypto.decrypt.folderMetadata({ metadata: folder.nameEncrypted })
    return { ...folder, metadataDecrypted }
  })

export const fileUUIDToPath = (cloud: Cloud, { uuid }: { uuid: string }): Promise<string> =>
  cloud.sdk._locks.driveWrite.hold(async () => {
    const { parent, metadataDecrypted } = await getFile(cloud, { uuid })
    return `${await pathOf(cloud, parent)}/${pathSegment({ uuid, name: metadataDecrypted.name })}`
  })

export const directoryUUIDToPath = (cloud: Cloud, { uuid }: { uuid: string }): Promise<string> =>
  cloud.sdk._locks.driveWrite.hold(async () => (await pathOf(cloud, uuid)) || "/")

/** Returns a folder's path. It is empty for the base folder, so that "/name" can be appended. */
async function pathOf(cloud: Cloud, uuid: string): Promise<string> {
  const { baseFolderUUID } = cloud.sdk.config
  const passed = new Set<string>()
  let path = ""
  for (let at = uuid; at !== baseFolderUUID;) {
    if (!at || passed.has(at)) throw new Error("This folder does not lie in your drive.")
    passed.add(at)
    const { parent, metadataDecrypted } = await getDirectory(cloud, { uuid: at })
    path = `/${pathSegment({ uuid: at, name: metadataDecrypted.name })}${path}`
    at = parent
  }
  return path
}

/** Returns the total size of a folder's content. For a shared folder, the ids identify the share. */
export const directorySize = (
  { sdk }: Cloud,
  folder: { uuid: string; sharerId?: number; receiverId?: number; trash?: boolean }
): Promise<Size> => sdk.api(3).dir().size(folder)

export const directorySizePublicLink = ({ sdk }: Cloud, folder: { uuid: string; linkUUID: string }): Promise<Size> =>
  sdk.api(3).dir().sizeLink(folder)
