import { uuidv4 } from "../utils/uuid"
import type { Cloud } from "./cloud"
import { withFollowUp } from "./followUp"
import { directoryExists, hashName } from "./lookups"
import { assertValidName } from "./names"
import { checkIfItemParentIsShared, completeFolderCopies } from "./propagation"
import { renameDirectory } from "./renames"
import { retryWhileOffline } from "./retryWhileOffline"
import { addToSearch } from "./search"
import { unlessCreated } from "./unlessCreated"

interface NewDirectory {
  uuid?: string
  name: string
  parent: string
  renameIfExists?: boolean
}

/** Returns the uuid of the new folder, or of an existing folder with the same name. */
export async function createDirectory(cloud: Cloud, directory: NewDirectory): Promise<string> {
  assertValidName("directory", directory.name)
  const uuid = directory.uuid || (await uuidv4())
  const { parent } = directory
  return withFollowUp(cloud, { uuid, type: "directory", change: "placed", parent }, () =>
    create(cloud, { ...directory, uuid })
  )
}

async function create(
  cloud: Cloud,
  { uuid, name, parent, renameIfExists = false }: NewDirectory & { uuid: string }
): Promise<string> {
  const { sdk, _semaphores } = cloud
  // Calls are serialised so that two concurrent calls with the same name return the same folder.
  const { folder, isNew } = await _semaphores.createDirectory.hold(() =>
    sdk._locks.driveWrite.hold(async () => {
      const found = await directoryExists(cloud, { name, parent })
      if (found.exists) {
        if (renameIfExists) await renameDirectory(cloud, { uuid: found.uuid, name })
        return { folder: found.uuid, isNew: false }
      }
      const [metadataEncrypted, nameHashed] = await Promise.all([
        sdk.getWorker().crypto.encrypt.metadata({ metadata: JSON.stringify({ name }) }),
        hashName(sdk, name)
      ])
      const dir = sdk.api(3).dir()
      await unlessCreated(dir.create({ uuid, metadataEncrypted, nameHashed, parent }), () => dir.get({ uuid }))
      return { folder: uuid, isNew: true }
    })
  )
  // Update shares, links and the search index for an existing folder too, because an earlier attempt may have stopped
  // before that.
  await Promise.all([
    isNew
      ? checkIfItemParentIsShared(cloud, { type: "directory", parent, uuid: folder, itemMetadata: { name } })
      : completeFolderCopies(cloud, folder),
    retryWhileOffline(() => addToSearch(cloud, { type: "directory", uuid: folder, name }))
  ])
  return folder
}
