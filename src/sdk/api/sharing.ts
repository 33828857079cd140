import { hashLinkPassword } from "../crypto/passwords"
import { host } from "../host"
import { endpoint, fields, type Item, item, payload, post } from "./endpoint"

export interface SharedBy {
  sharerEmail?: string
  sharerId?: number
  receiverEmail?: string
  receiverId?: number
}

export interface SharedFolderRecord extends Item, SharedBy {
  /** Encrypted with the user's public key in incoming shares, and with the master key in outgoing shares. */
  metadata: string
  parent?: string
  color: string | null
  timestamp: number
}

export interface SharedFileRecord extends Item, SharedBy {
  metadata: string
  size: number
  parent: string
  timestamp: number
  version: number
  chunks: number
  bucket: string
  region: string
}

export interface SharedListing {
  folders: SharedFolderRecord[]
  uploads: SharedFileRecord[]
}

interface TreeFolderRecord extends Item {
  /** The folder's encrypted metadata. */
  name: string
  /** The parent's uuid, or "base" for the requested folder itself. */
  parent: string
  timestamp?: number
  favorited?: number
  color?: string | null
}

interface TreeFileRecord extends Item {
  metadata: string
  parent: string
  chunksSize: number
  version: number
  chunks: number
  bucket: string
  region: string
  timestamp?: number
  favorited?: number
}

/** All folders and files of a tree. Parents are listed before their contents. */
interface TreeRecords {
  folders: TreeFolderRecord[]
  files: TreeFileRecord[]
}

interface ShareReceiver {
  id: number
  email: string
  publicKey: string
}

export interface LinkMembership {
  linkUUID: string
  /** The link's key, encrypted with the owner's master key. */
  linkKey: string
}

/**
 * Receivers or links that include an ancestor but are missing `folder`, which is the requested folder or one of its
 * ancestors.
 */
interface MissingCopies<Holder> {
  lacking?: (Holder & { folder: string })[]
}

export type LinkExpiration = "never" | "1h" | "6h" | "1d" | "3d" | "7d" | "14d" | "30d"

interface LinkStatus extends Item {
  password: string | null
  expiration: number
  expirationText: LinkExpiration
  /** 1 if the link's visitors may download. */
  downloadBtn: number
}

export interface FileLinkStatusRecord extends LinkStatus {
  enabled: boolean
}

export interface DirLinkStatusRecord extends LinkStatus {
  exists: boolean
  /** The link's key, encrypted with the master key. */
  key: string
}

interface LinkEdit extends Item {
  expiration?: LinkExpiration
  password: "empty" | "notempty"
  /** The hash of the link's password. It always replaces the previous one. */
  passwordHashed: string
  salt: string
  downloadBtn?: boolean
}

type ItemType = { type: "file" | "folder" }
type Receiver = { receiverId: number }
type Metadata = { metadata: string }

const shares = payload<{ sharing: boolean; users: ShareReceiver[] } & MissingCopies<ShareReceiver>>
const links = payload<{ link: boolean; links: LinkMembership[] } & MissingCopies<LinkMembership>>

export const SharedIn = post(
  "/v3/shared/in",
  ({ uuid }: Item = { uuid: "shared-in" }) => ({ uuid }),
  payload<SharedListing>
)
/** Lists the items that the user shares with a receiver, or with anyone if `receiverId` is 0. */
export const SharedOut = post(
  "/v3/shared/out",
  ({ uuid, receiverId }: Item & Receiver = { uuid: "shared-out", receiverId: 0 }) => ({ uuid, receiverId }),
  payload<SharedListing>
)
export const ItemSharedInRemove = post("/v3/item/shared/in/remove", item)
export const ItemSharedOutRemove = post("/v3/item/shared/out/remove", fields<Item & Receiver>("uuid", "receiverId"))

/** `parent` is "none" for the item that the user chose to share. */
export const ItemShare = post(
  "/v3/item/share",
  fields<Item & ItemType & Metadata & { parent: string; email: string }>("uuid", "parent", "email", "type", "metadata")
)
export const ItemSharedRename = post(
  "/v3/item/shared/rename",
  fields<Item & Receiver & Metadata>("uuid", "receiverId", "metadata")
)
export const ItemShared = post("/v3/item/shared", item, shares)
export const DirShared = post("/v3/dir/shared", item, shares)

// Endpoints for the owner of a public link. A folder link is identified by the folder's uuid, a file link by the file's
// uuid or its own.

export const FileLinkStatus = post("/v3/file/link/status", item, payload<FileLinkStatusRecord>)
export const DirLinkStatus = post("/v3/dir/link/status", item, payload<DirLinkStatusRecord>)
export const FileLinkEdit = post(
  "/v3/file/link/edit",
  ({
    uuid,
    fileUUID,
    expiration = "never",
    password,
    passwordHashed,
    salt,
    downloadBtn = true,
    type
  }: LinkEdit & { fileUUID: string; type: "enable" | "disable" }) => ({
    uuid,
    fileUUID,
    expiration,
    password,
    passwordHashed,
    salt,
    downloadBtn,
    type
  })
)
export const DirLinkEdit = post(
  "/v3/dir/link/edit",
  ({ uuid, expiration = "never", password, passwordHashed, salt, downloadBtn = true }: LinkEdit) => ({
    uuid,
    expiration,
    password,
    passwordHashed,
    salt,
    downloadBtn
  })
)
export const DirLinkRemove = post("/v3/dir/link/remove", item)
/** `parent` is "base" for the linked folder itself. */
export const DirLinkAdd = post(
  "/v3/dir/link/add",
  fields<Item & ItemType & Metadata & { parent: string; linkUUID: string; key: string; expiration: LinkExpiration }>(
    "uuid",
    "parent",
    "linkUUID",
    "type",
    "metadata",
    "key",
    "expiration"
  )
)
export const ItemLinkedRename = post(
  "/v3/item/linked/rename",
  fields<Item & Metadata & { linkUUID: string }>("uuid", "linkUUID", "metadata")
)
export const DirLinked = post("/v3/dir/linked", item, links)
export const ItemLinked = post("/v3/item/linked", item, links)

// Endpoints for visitors of a public link. Here `uuid` identifies the link.

export const FileLinkPassword = post("/v3/file/link/password", item, payload<{ hasPassword: boolean; salt: string }>)
/** Name, MIME type and size are encrypted with the file's key, which is part of the link's URL. */
export const FileLinkInfo = post(
  "/v3/file/link/info",
  fields<Item & { password: string }>("uuid", "password"),
  payload<
    Item & {
      name: string
      mime: string
      size: string
      bucket: string
      region: string
      version: number
      chunks: number
    }
  >
)
export const DirLinkInfo = post(
  "/v3/dir/link/info",
  item,
  payload<Metadata & { parent: string; hasPassword: boolean; salt: string }>
)
export const DirLinkContent = post(
  "/v3/dir/link/content",
  fields<Item & { password: string; parent: string }>("uuid", "password", "parent"),
  payload<{ folders: (Item & Metadata)[]; files: (Item & Metadata & { size: number; timestamp: number })[] }>
)
export const DirSizeLink = post(
  "/v3/dir/size/link",
  fields<Item & { linkUUID: string }>("uuid", "linkUUID"),
  payload<{ size: number; folders: number; files: number }>
)

export interface DirDownloadParams extends Item {
  type?: "normal" | "shared" | "linked"
  linkUUID?: string
  linkHasPassword?: boolean
  linkPassword?: string
  linkSalt?: string
  skipCache?: boolean
}

const TREE_PATHS = {
  normal: "/v3/dir/download",
  shared: "/v3/dir/download/shared",
  linked: "/v3/dir/download/link"
} satisfies Record<NonNullable<DirDownloadParams["type"]>, string>

export const DirDownload = endpoint(async (client, params: DirDownloadParams) => {
  const { uuid, type = "normal", linkUUID, skipCache } = params
  const folder =
    type === "linked" ? { uuid: linkUUID, parent: uuid, password: await visitorsPassword(params) } : { uuid }
  const data = { ...folder, ...(skipCache && { skipCache: true }) }
  return payload<TreeRecords>(await client.request({ method: "POST", endpoint: TREE_PATHS[type], data }))
})

function visitorsPassword({ linkHasPassword, linkPassword = "", linkSalt = "" }: DirDownloadParams): Promise<string> {
  return hashLinkPassword(host().crypto, linkHasPassword && linkSalt ? linkPassword : "", linkSalt)
}
