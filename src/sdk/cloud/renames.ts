/*
 * Changes the stored name or metadata of files and directories. The exported functions refuse
 * unreadable items, then pass a complete metadata record through `storeFile` or `storeDirectory`,
 * which supply the request for their type, to `store`. Under the drive write lock, `store` claims
 * the name, encrypts the metadata, hashes the name and sends the result. Shares, links and the
 * search index are updated after that, outside the lock, because they must not show a name that
 * was not stored.
 */
import { assertValidFileMetadata } from "../crypto/records"
import { InputError } from "../inputError"
import type { Cloud } from "./cloud"
import { withFollowUp } from "./followUp"
import { hashName } from "./lookups"
import { assertValidName, claimName, type ItemType } from "./names"
import { checkIfItemIsSharedForRename } from "./propagation"
import { type CloudFileMetadata, type CloudFolderMetadata, isUnreadable } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"
import { addToSearch } from "./search"
import { unlessGone } from "./unlessGone"

interface Item {
  uuid: string
}

interface Overwrite {
  overwriteIfExists?: boolean
}

interface NewRecord<Metadata> extends Item, Overwrite {
  metadata: Metadata
}

export async function editFileMetadata(cloud: Cloud, { uuid, metadata }: NewRecord<CloudFileMetadata>): Promise<void> {
  assertReadable({ uuid, name: metadata.name }, "edit")
  // No `overwriteIfExists` is passed, so `store` falls back to false and a name that is taken ends
  // in an `InputError`.
  await storeFile(cloud, "metadata", { uuid, metadata })
}

export async function editDirectoryMetadata(cloud: Cloud, { uuid, name }: Item & { name: string }): Promise<void> {
  assertReadable({ uuid, name }, "rename")
  await storeDirectory(cloud, "metadata", { uuid, metadata: { name } })
}

/** `metadata` is the file's current metadata, with the old name. */
export async function renameFile(
  cloud: Cloud,
  { uuid, metadata, name, overwriteIfExists }: NewRecord<CloudFileMetadata> & { name: string }
): Promise<void> {
  // The old name is checked because the new one says nothing about whether the rest of `metadata`,
  // such as the key, could be read.
  assertReadable({ uuid, name: metadata.name }, "rename")
  // The record is stored as a whole, so the other fields have to be carried over. For example, `{
  // name: "a.txt", key }` with the name "b.txt" becomes `{ name: "b.txt", key }`.
  await storeFile(cloud, "rename", { uuid, metadata: { ...metadata, name }, overwriteIfExists })
}

export async function renameDirectory(
  cloud: Cloud,
  { uuid, name, overwriteIfExists }: Item & Overwrite & { name: string }
): Promise<void> {
  // A directory's metadata consists of its name here, so the new name is the one thing to check.
  assertReadable({ uuid, name }, "rename")
  await storeDirectory(cloud, "rename", { uuid, metadata: { name }, overwriteIfExists })
}

/**
 * The values double as method names of the API's file and directory objects. They also decide how
 * `store` treats a vanished item.
 */
type Request = "metadata" | "rename"

async function storeFile(cloud: Cloud, request: Request, record: NewRecord<CloudFileMetadata>): Promise<void> {
  const { name, key } = record.metadata
  // Runs before `store`, so that invalid metadata fails without a lock or a request.
  assertValidFileMetadata(record.metadata)
  await store(cloud, "file", request, record, async sealed => {
    // The name is also encrypted on its own with the file's key. `store` encrypts the full record
    // without passing that key.
    const nameEncrypted = await cloud.sdk.getWorker().crypto.encrypt.metadata({ metadata: name, key })
    const file = cloud.sdk.api(3).file()
    await file[request]({ ...sealed, nameEncrypted })
  })
}

const storeDirectory = (cloud: Cloud, request: Request, directory: NewRecord<CloudFolderMetadata>): Promise<void> =>
  store(cloud, "directory", request, directory, sealed => cloud.sdk.api(3).dir()[request](sealed))

interface SealedRecord extends Item {
  metadataEncrypted: string
  nameHashed: string
}

/**
 * Stores an item's new metadata. If the item has vanished, a metadata edit is ignored but a rename fails, or the user
 * would see a name that was never stored.
 */
const store = (
  cloud: Cloud,
  type: ItemType,
  request: Request,
  { uuid, metadata, overwriteIfExists = false }: NewRecord<CloudFileMetadata | CloudFolderMetadata>,
  send: (sealed: SealedRecord) => Promise<void>
): Promise<void> =>
  withFollowUp(cloud, { uuid, type, change: "renamed" }, async () => {
    const { sdk } = cloud
    const { name } = metadata
    assertValidName(type, name)
    // The lock spans the name check and the request, so that no other holder can take the name
    // between the two.
    const isStored = await sdk._locks.driveWrite.hold(async () => {
      const item = type === "file" ? sdk.api(3).file() : sdk.api(3).dir()
      // The platform refuses to rename an old version or a trashed item, so no other item has to make room for it.
      if (request === "metadata" || (await item.present({ uuid })).present) {
        // The parent is looked up because a name has to be unique within its directory, and
        // callers do not supply it.
        const { parent } = await item.get({ uuid })
        if ((await claimName(cloud, uuid, { type, name, parent }, overwriteIfExists)) === "taken") {
          throw new InputError("name_taken", `A ${type} with the same name already exists in this directory.`)
        }
      }
      const [metadataEncrypted, nameHashed] = await Promise.all([
        sdk.getWorker().crypto.encrypt.metadata({ metadata: JSON.stringify(metadata) }),
        hashName(sdk, name)
      ])
      const sent = send({ uuid, metadataEncrypted, nameHashed })
      // A failed rename rejects here and skips the follow-up below. A metadata edit of a vanished
      // item resolves to false instead.
      return request === "rename" ? sent.then(() => true) : unlessGone(sent)
    })
    if (!isStored) return
    // The name is already stored at this point, so a lost connection is waited out instead of
    // failing the rename. Each call has its own retry loop, so one that has succeeded is not
    // repeated for the other.
    await Promise.all([
      retryWhileOffline(() => checkIfItemIsSharedForRename(cloud, { uuid, itemMetadata: metadata })),
      retryWhileOffline(() => addToSearch(cloud, { type, uuid, name }))
    ])
  })

function assertReadable(item: { uuid: string; name: string }, what: "edit" | "rename"): void {
  if (isUnreadable(item)) throw new Error(`Cannot ${what} item with malformed metadata.`)
}
