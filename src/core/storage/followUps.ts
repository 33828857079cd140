import * as v from "valibot"
import type { FollowUp, FollowUpReport } from "@/sdk/cloud/followUp"
import { clearOnSignOut } from "./accountData"
import { mmkvInstance } from "./mmkvInstance"

const PREFIX = "followUp:"

const StoredFollowUp = v.object({
  uuid: v.string(),
  type: v.picklist(["file", "directory"]),
  change: v.picklist(["renamed", "placed", "shared"]),
  parent: v.optional(v.string()),
  holder: v.optional(v.string())
})

/** The ids of the follow-ups that are under way. */
const running = new Set<string>()
clearOnSignOut(() => running.clear())

/**
 * Remembers the follow-ups of drive changes until they are complete, so that none is lost when the app is killed or the
 * connection fails. They are kept in the key-value store, which is encrypted and cleared at sign-out.
 */
export const followUps = {
  record({ id, state, followUp }: FollowUpReport): void {
    if (state === "running") running.add(id)
    else running.delete(id)
    if (state === "running") mmkvInstance.set(PREFIX + id, JSON.stringify(followUp))
    if (state === "done") followUps.remove(id)
  },

  /** Marks all running follow-ups as interrupted, because the worker has died. */
  interruptAll: (): void => running.clear(),

  remove: (id: string): void => mmkvInstance.delete(PREFIX + id),

  interrupted: (): [id: string, followUp: FollowUp][] =>
    mmkvInstance
      .getAllKeys()
      .filter(key => key.startsWith(PREFIX) && !running.has(key.slice(PREFIX.length)))
      .flatMap(key => {
        const json = v.pipe(v.string(), v.parseJson(), StoredFollowUp)
        const result = v.safeParse(json, mmkvInstance.getString(key))
        return result.success ? [[key.slice(PREFIX.length), result.output]] : []
      })
}
