import * as v from "valibot"
import { mmkvInstance } from "@/core/storage/mmkvInstance"

const PREFIX = "noteDraft:"

const TextSchema = v.object({ content: v.string(), type: v.picklist(["text", "md", "code", "rich", "checklist"]) })

const StoredDraftSchema = v.object({
  text: TextSchema,
  /** The fingerprints of the version that editing started from and of every text that this device has sent since. */
  ancestors: v.array(v.string()),
  /** A newer version from another device, which must be made current again after this draft has been saved. */
  newerVersion: v.optional(TextSchema),
  /** The message with which the text was refused. */
  refusal: v.optional(v.string())
})

export type StoredDraft = v.InferOutput<typeof StoredDraftSchema>

/** Unsaved note texts in the key-value store, which is encrypted, writes synchronously and is cleared at sign-out. */
export const storedDrafts = {
  write: (uuid: string, draft: StoredDraft): void => mmkvInstance.set(PREFIX + uuid, JSON.stringify(draft)),

  remove: (uuid: string): void => mmkvInstance.delete(PREFIX + uuid),

  /** Returns all stored drafts, skipping corrupt ones. */
  readAll: (): [uuid: string, draft: StoredDraft][] =>
    mmkvInstance
      .getAllKeys()
      .filter(key => key.startsWith(PREFIX))
      .flatMap(key => {
        const json = v.pipe(v.string(), v.parseJson(), StoredDraftSchema)
        const result = v.safeParse(json, mmkvInstance.getString(key))
        return result.success ? [[key.slice(PREFIX.length), result.output]] : []
      })
}
