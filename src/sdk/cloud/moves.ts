import type { Cloud } from "./cloud"
import { withFollowUp } from "./followUp"
import { claimName, type ItemType } from "./names"
import { checkIfItemParentIsShared } from "./propagation"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"

interface Move<Metadata> {
  uuid: string
  to: string
  metadata: Metadata
  overwriteIfExists?: boolean
}

export const moveFile = (cloud: Cloud, file: Move<CloudFileMetadata>): Promise<void> => move(cloud, "file", file)

export const moveDirectory = (cloud: Cloud, directory: Move<CloudFolderMetadata>): Promise<void> =>
  move(cloud, "directory", directory)

const move = (
  cloud: Cloud,
  type: ItemType,
  { uuid, to, metadata, overwriteIfExists = false }: Move<CloudFileMetadata | CloudFolderMetadata>
): Promise<void> =>
  withFollowUp(cloud, { uuid, type, change: "placed", parent: to }, async () => {
    const { sdk } = cloud
    await sdk._locks.driveWrite.hold(async () => {
      const name = await claimName(cloud, uuid, { type, name: metadata.name, parent: to }, overwriteIfExists)
      // If the name is taken, the platform rejects the move.
      if (name !== "own") await (type === "file" ? sdk.api(3).file() : sdk.api(3).dir()).move({ uuid, to })
    })
    // Update shares and links even if the item was already in the target folder, because an earlier attempt may have
    // failed at this step.
    await checkIfItemParentIsShared(cloud, { type, parent: to, uuid, itemMetadata: metadata })
  })
