import { ConnectionError } from "../api/connectionError"
import { randomHex } from "../crypto/keys"
import { host } from "../host"
import type { Cloud } from "./cloud"
import type { ItemType } from "./names"

/**
 * A changed item whose new state must also reach the search index, shares and links. The requests for that come after
 * the change itself, so they are missing if the app is killed in between.
 */
export interface FollowUp {
  uuid: string
  type: ItemType
  /**
   * "placed" stands for a new, moved or restored item, which the receivers of its folder do not have yet. A "shared"
   * folder may lack some of its content at its new receiver or in its new link.
   */
  change: "renamed" | "placed" | "shared"
  /** The folder that the item was put into. A restored item goes to a folder that only the platform knows. */
  parent?: string
  /** The email address of a shared folder's receiver, or the uuid of its link. */
  holder?: string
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
