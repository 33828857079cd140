/*
 * Both exported creators work through one person's SDK: they upload, enable a public link and read
 * back the key that the link must carry. A file's link carries the key from its decrypted
 * metadata, while a folder's link has a key of its own, which the link status holds in encrypted
 * form. linkText joins the parts in both cases.
 */
import { uploadFile } from "../gallery/helpers"
import type { Person } from "./openChats"

/** Uploads a file and returns its public link as a message would carry it. */
export async function linkedFile(
  { sdk }: Person,
  name: string,
  content: Uint8Array | Iterable<Uint8Array>,
  password?: string
): Promise<string> {
  const cloud = sdk.cloud()
  const uuid = await uploadFile(sdk, name, content)
  const linkUUID = await cloud.enablePublicLink({ type: "file", uuid })
  if (password) await cloud.editPublicLink({ type: "file", itemUUID: uuid, linkUUID, password })
  const { metadataDecrypted } = await cloud.getFile({ uuid })
  return linkText("d", linkUUID, metadataDecrypted.key)
}

/** Creates a folder with one file of 1.5 KiB and returns its public link. */
export async function linkedFolder({ sdk }: Person, name: string): Promise<string> {
  const cloud = sdk.cloud()
  const uuid = await cloud.createDirectory({ name, parent: sdk.config.baseFolderUUID })
  await uploadFile(sdk, "inside.bin", Buffer.alloc(1536), uuid)
  const linkUUID = await cloud.enablePublicLink({ type: "directory", uuid })
  const status = await cloud.publicLinkStatus({ type: "directory", uuid })
  if (!("key" in status) || !status.key) throw new Error("The folder has no link.")
  return linkText("f", linkUUID, await sdk.crypto().decrypt().folderLinkKey({ metadata: status.key }))
}

/**
 * The match starts at the encoded "#", so the UUID stays intact. The 32 letters replacing the key
 * are not hex digits.
 */
export const withWrongKey = (link: string): string => link.replace(/%23.*/, `%23${"x".repeat(32)}`)

const linkText = (kind: "d" | "f", uuid: string, key: string): string =>
  `https://app.orvex.test/#/${kind}/${uuid}%23${Buffer.from(key).toString("hex")}`
