import * as v from "valibot"
import { hashLinkPassword } from "../crypto/passwords"
import { host } from "../host"
import {
  flag,
  identifiedList,
  maybe,
  optionalFlag,
  optionalNumber,
  optionalNumericFlag,
  optionalText,
  optionalTime,
  read,
  record,
  shownList,
  time,
  uuid
} from "./answer"
import { color, folderSize, storedFile, unlessEmpty } from "./drive"
import { endpoint, fields, type Item, item, post } from "./endpoint"

type SharedFolderRecord = v.InferOutput<typeof sharedFolder>
type SharedFileRecord = v.InferOutput<typeof sharedFile>
export type SharedBy = Pick<SharedFolderRecord, keyof typeof sharedBy>

export interface SharedListing {
  folders: SharedFolderRecord[]
  uploads: SharedFileRecord[]
}

export type LinkMembership = v.InferOutput<typeof membership>
export type FileLinkStatusRecord = v.InferOutput<typeof fileLinkStatus>
export type DirLinkStatusRecord = v.InferOutput<typeof folderLinkStatus>

interface LinkEdit extends Item {
  expiration?: string
  password: "empty" | "notempty"
  /** The hash of the link's password. It always replaces the previous one. */
  passwordHashed: string
  salt: string
  downloadBtn?: boolean
}

type ItemType = { type: "file" | "folder" }
type Receiver = { receiverId: number }
type Metadata = { metadata: string }

const sharedBy = {
  sharerEmail: maybe(v.string()),
  sharerId: maybe(v.number()),
  receiverEmail: maybe(v.string()),
  receiverId: v.nullish(v.number(), 0)
}
const sharedFolder = record({
  ...sharedBy,
  uuid,
  /** Encrypted with the user's public key in incoming shares, and with the master key in outgoing shares. */
  metadata: optionalText,
  parent: maybe(v.string()),
  color,
  timestamp: maybe(time)
})
const sharedFile = unlessEmpty(
  record({
    ...sharedBy,
    ...storedFile,
    uuid,
    metadata: optionalText,
    size: optionalNumber,
    parent: optionalText,
    timestamp: maybe(time)
  })
)
const sharedListing = (list: typeof identifiedList) =>
  read(record({ folders: list(sharedFolder), uploads: list(sharedFile) }))

/** Replaces the fields of `none` if the flag says that there are none, because the platform may then leave them out. */
const ifAny = <T>(name: string, none: object, schema: v.GenericSchema<unknown, T>): v.GenericSchema<unknown, T> =>
  v.pipe(
    v.looseObject({ [name]: flag }),
    v.transform((answer): unknown => (answer[name] ? answer : { ...answer, ...none })),
    schema
  )

/** A receiver of an item or a folder. The platform names the former by id and the latter by email address. */
const itemReceiver = record({ id: v.number(), publicKey: v.string() })
const folderReceiver = { email: v.string(), publicKey: v.string() }
const linkMembership = {
  linkUUID: v.string(),
  /** The link's key, encrypted with the owner's master key. */
  linkKey: v.string()
}
const membership = record(linkMembership)

/**
 * Receivers or links that include an ancestor but are missing `folder`, which is the requested folder or one of its
 * ancestors.
 */
const missingCopies = <Holder extends v.ObjectEntries>(holder: Holder) =>
  v.optional(v.array(record({ ...holder, folder: uuid })))

const links = read(
  ifAny("link", { links: [] }, record({ links: v.array(membership), lacking: missingCopies(linkMembership) }))
)

const NO_LINK = { uuid: "", key: "", password: null, expiration: 0, expirationText: "never", downloadBtn: 0 }

/** The ways to say that a link has no password. "empty" is the word that `LinkEdit` sends. */
const NO_PASSWORD: unknown[] = [null, false, 0, "", "empty"]

const linkStatus = {
  uuid: v.string(),
  /**
   * Null if the link has no password. Anything unknown counts as a password, because the next change of another setting
   * would remove an unnoticed one.
   */
  password: v.pipe(
    v.nullish(v.unknown(), null),
    v.transform(password =>
      NO_PASSWORD.includes(password) ? null : typeof password === "string" ? password : "notempty"
    )
  ),
  expiration: optionalNumber,
  /** "never", or how long the link stays open, such as "7d". Another app may have chosen a word that this one lacks. */
  expirationText: v.fallback(v.pipe(v.string(), v.nonEmpty()), "never"),
  /** 1 if the link's visitors may download. */
  downloadBtn: optionalNumericFlag
}
const fileLinkStatus = record({ ...linkStatus, enabled: flag })
const folderLinkStatus = record({
  ...linkStatus,
  exists: flag,
  /** The link's key, encrypted with the master key. */
  key: optionalText
})

export const SharedIn = post(
  "/v3/shared/in",
  ({ uuid }: Item = { uuid: "shared-in" }) => ({ uuid }),
  sharedListing(shownList)
)
/** Lists the items that the user shares with a receiver, or with anyone if `receiverId` is 0. */
export const SharedOut = post(
  "/v3/shared/out",
  ({ uuid, receiverId }: Item & Receiver = { uuid: "shared-out", receiverId: 0 }) => ({ uuid, receiverId }),
  // The list tells with whom a share can be stopped, so it must be complete.
  sharedListing(identifiedList)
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
export const ItemShared = post(
  "/v3/item/shared",
  item,
  read(ifAny("sharing", { users: [] }, record({ users: v.array(itemReceiver) })))
)
export const DirShared = post(
  "/v3/dir/shared",
  item,
  read(
    ifAny(
      "sharing",
      { users: [] },
      record({ users: v.array(record(folderReceiver)), lacking: missingCopies(folderReceiver) })
    )
  )
)

// Endpoints for the owner of a public link. A folder link is identified by the folder's uuid, a file link by the file's
// uuid or its own.

export const FileLinkStatus = post("/v3/file/link/status", item, read(ifAny("enabled", NO_LINK, fileLinkStatus)))
export const DirLinkStatus = post("/v3/dir/link/status", item, read(ifAny("exists", NO_LINK, folderLinkStatus)))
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
  fields<Item & ItemType & Metadata & { parent: string; linkUUID: string; key: string; expiration: string }>(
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

export const FileLinkPassword = post(
  "/v3/file/link/password",
  item,
  read(record({ hasPassword: optionalFlag, salt: optionalText }))
)
export const FileLinkInfo = post(
  "/v3/file/link/info",
  fields<Item & { password: string }>("uuid", "password"),
  read(unlessEmpty(record({ ...storedFile, uuid, name: v.string(), mime: v.string(), size: v.string() })))
)
export const DirLinkInfo = post(
  "/v3/dir/link/info",
  item,
  read(
    record({
      metadata: optionalText,
      parent: uuid,
      hasPassword: optionalFlag,
      salt: optionalText
    })
  )
)
export const DirLinkContent = post(
  "/v3/dir/link/content",
  fields<Item & { password: string; parent: string }>("uuid", "password", "parent"),
  read(
    record({
      folders: v.array(record({ uuid, metadata: v.string() })),
      files: v.array(
        record({
          uuid,
          metadata: v.string(),
          size: optionalNumber,
          timestamp: optionalTime
        })
      )
    })
  )
)
export const DirSizeLink = post(
  "/v3/dir/size/link",
  fields<Item & { linkUUID: string }>("uuid", "linkUUID"),
  folderSize
)

export interface DirDownloadParams extends Item {
  type?: "normal" | "shared" | "linked"
  linkUUID?: string
  linkHasPassword?: boolean
  linkPassword?: string
  linkSalt?: string
  skipCache?: boolean
}

/** All folders and files of a tree. Parents are listed before their contents. */
const tree = read(
  record({
    folders: v.array(
      record({
        uuid,
        /** The folder's encrypted metadata. */
        name: v.string(),
        /** The parent's uuid, or "base" for the requested folder itself. */
        parent: v.string(),
        timestamp: maybe(time),
        favorited: optionalNumericFlag,
        color: maybe(color)
      })
    ),
    files: v.array(
      unlessEmpty(
        record({
          ...storedFile,
          uuid,
          metadata: v.string(),
          parent: v.string(),
          chunksSize: optionalNumber,
          timestamp: maybe(time),
          favorited: optionalNumericFlag
        })
      )
    )
  })
)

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
  return tree(await client.request({ method: "POST", endpoint: TREE_PATHS[type], data }))
})

function visitorsPassword({ linkHasPassword, linkPassword = "", linkSalt = "" }: DirDownloadParams): Promise<string> {
  return hashLinkPassword(host().crypto, linkHasPassword && linkSalt ? linkPassword : "", linkSalt)
}
