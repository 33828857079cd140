/*
 * Changes items that already exist in the drive: trashing, restoring, deleting for good, colouring
 * and marking as favourite. Trashing, restoring and permanent deletion send their requests under
 * the `driveWrite` lock, while emptying the trash, colours and favourites go straight to the API.
 * A restore does more than its request: it runs inside `withFollowUp`, looks the item up again to
 * learn its folder, and hands both to the sharing check.
 */
import type { APITree } from "../api/api"
import type { OrvexSDK } from "../orvexSDK"
import type { Cloud } from "./cloud"
import { withFollowUp } from "./followUp"
import { getDirectory, getFile } from "./lookups"
import { checkIfItemParentIsShared } from "./propagation"
import { retryWhileOffline } from "./retryWhileOffline"

interface Item {
  uuid: string
}

/**
 * Holds the lock for the one request only, so the lookup and the sharing check after a restore run
 * once it is released.
 */
const write =
  (request: (api: APITree, item: Item) => Promise<void>) =>
  ({ sdk }: Cloud, item: Item): Promise<void> =>
    sdk._locks.driveWrite.hold(() => request(sdk.api(3), item))

export const trashFile = write((api, item) => api.file().trash(item))
export const trashDirectory = write((api, item) => api.dir().trash(item))

interface Deletion extends Item {
  /** Fails if the trashed item has been restored, which another device may have done unnoticed. */
  unlessRestored?: boolean
}

/**
 * The check for a restored item and the deletion share one hold of the lock, so that no other
 * holder can restore the item between the two.
 */
const deletePermanently =
  (type: "file" | "dir") =>
  ({ sdk }: Cloud, { uuid, unlessRestored }: Deletion): Promise<void> =>
    sdk._locks.driveWrite.hold(async () => {
      const item = sdk.api(3)[type]()
      // Some platforms also call a trashed item present.
      if (unlessRestored && (await item.present({ uuid })).present && !(await isInTrash(sdk, uuid))) {
        // Reached only by an item that is present and not in the trash. One that is no longer
        // present skips the trash listing and goes on to the delete request.
        throw new Error("This item has been restored in the meantime.")
      }
      await item.delete().permanent({ uuid })
    })

async function isInTrash(sdk: OrvexSDK, uuid: string): Promise<boolean> {
  const { folders, uploads } = await sdk.api(3).dir().content({ uuid: "trash" })
  return [...folders, ...uploads].some(item => item.uuid === uuid)
}

export const deleteFile = deletePermanently("file")
export const deleteDirectory = deletePermanently("dir")

// A restored item must be added to any shares and links that its folder gained while it was in the trash.

export const restoreFile = (cloud: Cloud, { uuid }: Item): Promise<void> =>
  withFollowUp(cloud, { uuid, type: "file", change: "placed" }, async () => {
    await write((api, item) => api.file().restore(item))(cloud, { uuid })
    // The restore request returns nothing, so the parent has to be looked up. The restore has
    // already taken effect here, which is why a lost connection leads to another try.
    const { parent, metadataDecrypted } = await retryWhileOffline(() => getFile(cloud, { uuid }))
    await checkIfItemParentIsShared(cloud, { type: "file", parent, uuid, itemMetadata: metadataDecrypted })
  })

export const restoreDirectory = (cloud: Cloud, { uuid }: Item): Promise<void> =>
  withFollowUp(cloud, { uuid, type: "directory", change: "placed" }, async () => {
    await write((api, item) => api.dir().restore(item))(cloud, { uuid })
    const { parent, metadataDecrypted } = await retryWhileOffline(() => getDirectory(cloud, { uuid }))
    await checkIfItemParentIsShared(cloud, { type: "directory", parent, uuid, itemMetadata: metadataDecrypted })
  })

export const emptyTrash = ({ sdk }: Cloud): Promise<void> => sdk.api(3).trash().empty()

export const changeDirectoryColor = ({ sdk }: Cloud, { uuid, color }: Item & { color: string }): Promise<void> =>
  sdk.api(3).dir().color({ uuid, color })

export const favoriteFile = ({ sdk }: Cloud, { uuid, favorite }: Item & { favorite: boolean }): Promise<void> =>
  sdk.api(3).item().favorite({ uuid, type: "file", favorite })

/**
 * The favourite request calls a directory "folder", unlike the "directory" that the follow-ups
 * above use.
 */
export const favoriteDirectory = ({ sdk }: Cloud, { uuid, favorite }: Item & { favorite: boolean }): Promise<void> =>
  sdk.api(3).item().favorite({ uuid, type: "folder", favorite })
