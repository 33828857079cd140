import type { FileVersionRecord } from "../api/drive"
import type { Cloud } from "./cloud"
import { withFollowUp } from "./followUp"
import { getFile } from "./lookups"
import { checkIfItemParentIsShared } from "./propagation"
import { editFileMetadata } from "./renames"
import { retryWhileOffline } from "./retryWhileOffline"

export const fileVersions = ({ sdk }: Cloud, { uuid }: { uuid: string }): Promise<{ versions: FileVersionRecord[] }> =>
  sdk.api(3).file().versions({ uuid })

/** Makes the version `uuid` the current file and sets its modification time to now. */
export const restoreFileVersion = (
  cloud: Cloud,
  { uuid, currentUUID }: { uuid: string; currentUUID: string }
): Promise<void> =>
  withFollowUp(cloud, { uuid, type: "file", change: "placed" }, () =>
    cloud.sdk._locks.driveWrite.hold(async () => {
      await cloud.sdk.api(3).file().version().restore({ uuid, currentUUID })
      const { parent, metadataDecrypted } = await retryWhileOffline(() => getFile(cloud, { uuid }))
      // Leave metadata that cannot be decrypted alone, because writing it back would destroy the file's only key.
      if (metadataDecrypted.key === "") return
      const metadata = { ...metadataDecrypted, lastModified: Date.now() }
      await retryWhileOffline(() => editFileMetadata(cloud, { uuid, metadata }))
      // Add the restored version to its folder's shares and links, which may have been created after it.
      await checkIfItemParentIsShared(cloud, { type: "file", parent, uuid, itemMetadata: metadata })
    })
  )
