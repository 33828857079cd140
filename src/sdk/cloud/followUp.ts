import { ConnectionError } from "../api/connectionError"
import { randomHex } from "../crypto/keys"
import { host } from "../host"
import type { Cloud } from "./cloud"
import { getDirectory, getFile } from "./lookups"
import type { ItemType } from "./names"
import { checkIfItemIsSharedForRename, checkIfItemParentIsShared } from "./propagation"
import { isUnreadable } from "./records"
import { addToSearch } from "./search"
import { unlessGone } from "./unlessGone"

/**
 * A changed item whose new state must also reach the search index, shares and links. The requests for that come after
 * the change itself, so they are missing if the app is killed in between.
 */
export interface FollowUp {
  uuid: string
  type: ItemType
  /** "placed" stands for a new, moved or restored item, which the receivers of its folder do not have yet. */
  change: "renamed" | "placed"
  /** The folder that the item was put into. A restored item goes to a folder that only the platform knows. */
  parent?: string
}

/** Reports the follow-up of a change, so that the caller of the SDK can remember it until it is done. */
export interface FollowUpReport {
  id: string
  followUp: FollowUp
  state: "running" | "done" | "interrupted"
}

/** Runs a change together with its follow-up. */
export async function withFollowUp<Result>(
  { sdk }: Cloud,
  followUp: FollowUp,
  work: () => Promise<Result>
): Promise<Result> {
  const id = randomHex(host().crypto, 16)
  const report = (state: FollowUpReport["state"]) => sdk.onFollowUp?.({ id, followUp, state })
  report("running")
  try {
    const result = await work()
    report("done")
    return result
  } catch (error) {
    // A refused request would be refused again.
    report(error instanceof ConnectionError ? "interrupted" : "done")
    throw error
  }
}

/**
 * Repeats the follow-up of an interrupted change with the item's current name. Does nothing if the item has since been
 * trashed, deleted, moved or replaced by a newer version, or if the change never took effect: sharing an item again that
 * stayed where it was could undo a "Stop sharing".
 */
export async function completeFollowUp(cloud: Cloud, { uuid, type, change, parent }: FollowUp): Promise<void> {
  const complete = async () => {
    // Check again afterwards, because a change made meanwhile could have been overwritten in the shares and links.
    for (let done = ""; ;) {
      const item = await currentItem(cloud, uuid, type)
      const state = JSON.stringify(item)
      if (!item || state === done) return
      if (parent !== undefined && item.parent !== parent) return
      const { metadata } = item
      await Promise.all([
        change === "placed"
          ? checkIfItemParentIsShared(cloud, { type, parent: item.parent, uuid, itemMetadata: metadata })
          : checkIfItemIsSharedForRename(cloud, { uuid, itemMetadata: metadata }),
        addToSearch(cloud, { type, uuid, name: metadata.name })
      ])
      done = state
    }
  }
  await unlessGone(complete())
}

async function currentItem(cloud: Cloud, uuid: string, type: ItemType) {
  const api = cloud.sdk.api(3)
  const { present } = await (type === "file" ? api.file() : api.dir()).present({ uuid })
  if (!present) return null
  const { parent, metadataDecrypted: metadata } = await (type === "file" ? getFile : getDirectory)(cloud, { uuid })
  return isUnreadable({ uuid, name: metadata.name }) ? null : { parent, metadata }
}
