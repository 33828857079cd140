/*
 * Creates, changes, disables and queries public links to files and folders. A file link is enabled
 * with one settings request, while a folder link gets a copy of the metadata of the folder and its
 * content, encrypted with the link's own key. That key is passed around encrypted with the master
 * key, and `sealForLink` unwraps it for each copy. `targetOf` turns a link into the ids that the
 * requests expect.
 */
import type { DirLinkStatusRecord, FileLinkStatusRecord } from "../api/sharing"
import type { OrvexSDK } from "../orvexSDK"
import { uuidv4 } from "../utils/uuid"
import type { Cloud } from "./cloud"
import { copyItems, isReadable, type ItemCopy, type OnCopied } from "./copies"
import { withFollowUp } from "./followUp"
import { getDirectory } from "./lookups"
import { retryWhileOffline } from "./retryWhileOffline"

type LinkType = "file" | "directory"

interface Link {
  type: LinkType
  itemUUID: string
  /** Required for file links only. A folder link is identified by its folder. */
  linkUUID?: string
}

/** Identifies a public link to a folder. */
export interface FolderLink {
  linkUUID: string
  /** The link's key, encrypted with the master key. */
  linkKeyEncrypted: string
}

/** Returns the new link's uuid. */
export async function enablePublicLink(
  cloud: Cloud,
  { type, uuid, onProgress }: { type: LinkType; uuid: string; onProgress?: OnCopied }
): Promise<string> {
  // The uuid is chosen here, not by the platform, because each copied item has to name the same
  // link.
  const linkUUID = await uuidv4()
  if (type === "file") {
    await editPublicLink(cloud, { type, itemUUID: uuid, linkUUID })
    return linkUUID
  }
  const { metadataDecrypted: metadata } = await getDirectory(cloud, { uuid })
  // Checked before anything is added, so a folder with an unreadable name does not leave a partial
  // link.
  if (!isReadable({ uuid, metadata })) throw new Error("Cannot link item with malformed metadata.")
  const { encrypt, utils } = cloud.sdk.getWorker().crypto
  const linkKeyEncrypted = await encrypt.metadata({ metadata: await utils.generateEncryptionKey("metadata") })
  // The folder is passed both as an item and as a folder to walk, so that it and its content are
  // copied. `holder` is the link's uuid, the id by which `completeContent` finds a link.
  await withFollowUp(cloud, { uuid, type, change: "shared", holder: linkUUID }, () =>
    copyItems(
      cloud,
      { items: [{ uuid, parent: "base", type: "folder", metadata }], folders: [uuid] },
      item => addItemToDirectoryPublicLink(cloud, { ...item, linkUUID, linkKeyEncrypted, expiration: "never" }),
      onProgress
    )
  )
  return linkUUID
}

/** Adds an item to a folder link. The linked folder itself is added first, with "base" as its `parent`. */
export const addItemToDirectoryPublicLink = (
  { sdk, _semaphores }: Cloud,
  { metadata, linkKeyEncrypted, ...item }: ItemCopy & FolderLink & { expiration: string }
): Promise<void> =>
  _semaphores.share.hold(async () => {
    // Sealed once, outside the retry, so an outage repeats only the request. The semaphore stays
    // held meanwhile.
    const sealed = await sealForLink(sdk, metadata, linkKeyEncrypted)
    const link = sdk.api(3).dir().link()
    await retryWhileOffline(() => link.add({ ...item, metadata: sealed, key: linkKeyEncrypted }))
  })

/** Replaces every setting: what is absent falls back to its default, and a password is removed. */
export async function editPublicLink(
  { sdk }: Cloud,
  {
    password = "",
    enableDownload = true,
    expiration = "never",
    ...link
  }: Link & { password?: string; enableDownload?: boolean; expiration?: string }
): Promise<void> {
  const target = targetOf(link)
  // An empty password is hashed too, because the request carries a hash and salt either way. The
  // `password` field tells whether one is set.
  const { hash, salt } = await sdk.getWorker().crypto.utils.hashPublicLinkPassword({ password })
  const settings = {
    expiration,
    password: password === "" ? ("empty" as const) : ("notempty" as const),
    passwordHashed: hash,
    salt,
    downloadBtn: enableDownload
  }
  if ("fileUUID" in target)
    await sdk
      .api(3)
      .file()
      .link()
      .edit({ ...target, ...settings, type: "enable" })
  else
    await sdk
      .api(3)
      .dir()
      .link()
      .edit({ ...target, ...settings })
}

export async function disablePublicLink({ sdk }: Cloud, link: Link): Promise<void> {
  const target = targetOf(link)
  // A folder link is removed by its folder's uuid alone, whereas a file link is edited to
  // "disable".
  if (!("fileUUID" in target)) return sdk.api(3).dir().link().remove(target)
  const { utils } = sdk.getWorker().crypto
  await sdk
    .api(3)
    .file()
    .link()
    .edit({
      ...target,
      password: "empty",
      passwordHashed: await utils.hashPassword({ password: "empty" }),
      salt: await utils.generateRandomHexString(256),
      type: "disable"
    })
}

interface Status {
  file: FileLinkStatusRecord
  directory: DirLinkStatusRecord
}

export function publicLinkStatus<Type extends LinkType>(
  { sdk }: Cloud,
  { type, uuid }: { type: Type; uuid: string }
): Promise<Status[Type]> {
  // Indexing this table by `type` gives the compiler the matching record without a cast. The
  // entries are functions, so only the chosen request is sent.
  const ask: { [Type in LinkType]: () => Promise<Status[Type]> } = {
    file: () => sdk.api(3).file().link().status({ uuid }),
    directory: () => sdk.api(3).dir().link().status({ uuid })
  }
  return ask[type]()
}

export async function sealForLink(sdk: OrvexSDK, metadata: object, linkKeyEncrypted: string): Promise<string> {
  const { encrypt, decrypt } = sdk.getWorker().crypto
  const key = await decrypt.folderLinkKey({ metadata: linkKeyEncrypted }).catch(() => {
    throw new Error("Invalid key.")
  })
  return encrypt.metadata({ metadata: JSON.stringify(metadata), key })
}

/**
 * For file F with link L this gives `uuid` L and `fileUUID` F, and for folder D just `uuid` D.
 * Callers tell the two apart by the presence of `fileUUID`.
 */
function targetOf({ type, itemUUID, linkUUID }: Link): { uuid: string } | { uuid: string; fileUUID: string } {
  if (type === "directory") return { uuid: itemUUID }
  if (!linkUUID) throw new Error("[cloud.disablePublicLink] linkUUID undefined, expected: UUIDv4 string")
  return { uuid: linkUUID, fileUUID: itemUUID }
}
