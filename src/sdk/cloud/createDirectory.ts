import { uuidv4 } from "../utils/uuid"
import type { Cloud } from "./cloud"
import { directoryExists, hashName } from "./lookups"
import { refuseInvalidName } from "./names"
import { checkIfItemParentIsShared } from "./propagation"
import { renameDirectory } from "./renames"
import { addToSearch } from "./search"

/** Answers the folder's uuid, also that of one that was there already. */
export async function createDirectory(
  cloud: Cloud,
  {
    uuid,
    name,
    parent,
    renameIfExists = false
  }: { uuid?: string; name: string; parent: string; renameIfExists?: boolean }
): Promise<string> {
  refuseInvalidName("directory", name)
  const { sdk, _semaphores, _unannounced } = cloud
  // One at a time: two that create the same folder get the same one.
  return _semaphores.createDirectory.hold(() =>
    sdk._locks.driveWrite.hold(async () => {
      const found = await directoryExists(cloud, { name, parent })
      const folder = found.exists ? found.uuid : uuid || (await uuidv4())
      if (!found.exists) {
        _unannounced.add(folder)
        const [metadataEncrypted, nameHashed] = await Promise.all([
          sdk.getWorker().crypto.encrypt.metadata({ metadata: JSON.stringify({ name }) }),
          hashName(sdk, name)
        ])
        await sdk.api(3).dir().create({ uuid: folder, metadataEncrypted, nameHashed, parent })
      } else if (renameIfExists) await renameDirectory(cloud, { uuid: folder, name })
      if (_unannounced.has(folder)) {
        await Promise.all([
          checkIfItemParentIsShared(cloud, { type: "directory", parent, uuid: folder, itemMetadata: { name } }),
          addToSearch(cloud, { type: "directory", uuid: folder, name })
        ])
        _unannounced.delete(folder)
      }
      return folder
    })
  )
}
