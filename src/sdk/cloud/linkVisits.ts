/*
 * Fetches what public links show and decrypts it with the link's key. The functions that decrypt
 * run their parameters through `checked` before any request, and `passwordOf` makes the hash that
 * protected requests send in place of the password. Entries that cannot be read get substitute
 * values, so one of them does not spoil a whole listing. `visitPublicLink` takes no key, because
 * it only matters there whether the requests succeed.
 */
import { hashLinkPassword } from "../crypto/passwords"
import { host } from "../host"
import { convertTimestampToMs } from "../utils/time"
import type { Cloud } from "./cloud"
import { linkedItems } from "./opener"
import { type CloudFileMetadata, nameOf } from "./records"
import { unlessLinkGone } from "./unlessGone"

// Reads public links as a visitor. The key comes from the link's URL, and `uuid` identifies the link.

interface LinkAccess {
  uuid: string
  key: string
  password?: string
  /** The password's salt, as returned by the platform. */
  salt?: string
}

interface Visit {
  type: "file" | "directory"
  /**
   * Used only for a directory, as the folder whose content is requested.
   */
  itemUUID: string
  linkUUID: string
  password?: string
}

export const filePublicLinkHasPassword = ({ sdk }: Cloud, { uuid }: { uuid: string }) =>
  sdk.api(3).file().link().password({ uuid })

export async function filePublicLinkInfo({ sdk }: Cloud, visit: LinkAccess) {
  const { uuid, key } = checked(visit)
  const info = await sdk
    .api(3)
    .file()
    .link()
    .info({ uuid, password: await passwordOf(visit) })
  const open = (metadata: string) => sdk.getWorker().crypto.decrypt.metadata({ metadata, key })
  // Opened together, so if one of the three fails, the file counts as unreadable and none of the
  // others is kept.
  const opened = Promise.all([open(info.name), open(info.mime), open(info.size)])
  const [name, mime, size] = await opened.catch(() => ["", "", ""] as const)
  return name === ""
    ? { ...info, name: nameOf({ uuid, name }), mime: "application/octet-stream", size: 0 }
    : { ...info, name, mime, size: Number.parseInt(size, 10) }
}

export async function directoryPublicLinkInfo({ sdk }: Cloud, visit: LinkAccess) {
  const { uuid, key } = checked(visit)
  // This request takes no password, unlike the one for a folder's content.
  const info = await sdk.api(3).dir().link().info({ uuid })
  const { name } = await linkedItems(sdk, key).directory(info.metadata)
  return { ...info, metadata: { name: nameOf({ uuid, name }) } }
}

/** `parent` is a folder in the link. */
export async function directoryPublicLinkContent({ sdk }: Cloud, visit: LinkAccess & { parent: string }) {
  const { uuid, key, parent } = checked(visit)
  const { folders, files } = await sdk
    .api(3)
    .dir()
    .link()
    .content({ uuid, password: await passwordOf(visit), parent })
  const open = linkedItems(sdk, key)
  return {
    folders: await Promise.all(
      folders.map(async folder => {
        const { name } = await open.directory(folder.metadata)
        return { ...folder, metadata: { name: nameOf({ uuid: folder.uuid, name }) } }
      })
    ),
    files: await Promise.all(
      files.map(async file => {
        const metadata = await open.file(file.metadata)
        return { ...file, metadata: metadata.name === "" ? unreadable(file) : metadata }
      })
    )
  }
}

/**
 * Opens a link of the user's own item. Returns false if it has expired, and fails if the given password is wrong. A
 * password cannot be checked without its salt, which some links lack.
 */
export function visitPublicLink({ sdk }: Cloud, { type, itemUUID, linkUUID: uuid, password }: Visit): Promise<boolean> {
  const file = sdk.api(3).file().link()
  const folder = sdk.api(3).dir().link()
  const visit = async () => {
    // Requested for the salt, but it also shows whether the link still exists.
    const { salt } = await (type === "file" ? file.password({ uuid }) : folder.info({ uuid }))
    // Nothing is left to check here, so the visit counts as successful.
    if (password === undefined || !salt) return
    const hash = await passwordOf({ password, salt })
    // The response is not used. A wrong password shows in the request being refused, and that
    // error is passed on, since it does not mean that the link is gone.
    if (type === "file") await file.info({ uuid, password: hash })
    else await folder.content({ uuid, password: hash, parent: itemUUID })
  }
  return unlessLinkGone(visit())
}

/**
 * Built from the unencrypted size and time of the listing. A size that is not positive becomes 0,
 * so -1 gives 0 and 120 stays 120.
 */
const unreadable = ({
  uuid,
  size,
  timestamp
}: {
  uuid: string
  size: number
  timestamp: number
}): CloudFileMetadata => ({
  name: nameOf({ uuid, name: "" }),
  size: size > 0 ? size : 0,
  mime: "application/octet-stream",
  key: "",
  lastModified: convertTimestampToMs(timestamp)
})

/**
 * Generic, so that the result keeps further parameters such as `parent` in its type.
 */
function checked<Params extends LinkAccess>(visit: Params): Params {
  if (visit.key === "") throw new Error("Invalid key.")
  return visit
}

/**
 * A missing password or salt is replaced by its default, so callers need no separate case for
 * links without a password.
 */
const passwordOf = ({ password = "", salt = "" }: Pick<LinkAccess, "password" | "salt">): Promise<string> =>
  hashLinkPassword(host().crypto, password, salt)
