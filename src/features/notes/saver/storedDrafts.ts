import * as v from "valibot"
import { mmkvInstance } from "@/core/storage/mmkvInstance"

const PREFIX = "noteDraft:"

const TextSchema = v.object({ content: v.string(), type: v.picklist(["text", "md", "code", "rich", "checklist"]) })

const SaveSchema = v.object({
  text: TextSchema,
  /** The note's text that this save was to replace. */
  base: TextSchema,
  startedAt: v.number(),
  /** Missing if no response arrived, so that nobody knows whether the save succeeded. */
  answeredAt: v.optional(v.number()),
  /** The response was lost, but the text was found in the note or its history. */
  wasFound: v.optional(v.boolean())
})

const StoredDraftSchema = v.object({
  text: TextSchema,
  /** The text from which editing started, or that was last merged in. Drafts from older versions of the app have none. */
  base: v.optional(TextSchema),
  /** The base with changes that it lacks, but that others are going to bring back. */
  expected: v.optional(TextSchema),
  /** Saves that still have to be checked. */
  saves: v.optional(v.array(SaveSchema), []),
  /** The message with which the text was refused. */
  refusal: v.optional(v.string()),
  /** The note's title. It is needed if the note is deleted elsewhere, because the text then becomes a new note. */
  title: v.optional(v.string()),
  /** The draft's note does not exist yet, or did not when the draft was made. */
  isNew: v.optional(v.boolean())
})

export type Save = v.InferOutput<typeof SaveSchema>
export type StoredDraft = v.InferOutput<typeof StoredDraftSchema>

/** Tells whether the save has certainly reached the platform. */
export const isConfirmed = ({ answeredAt, wasFound }: Save): boolean => answeredAt !== undefined || wasFound === true

/** A save whose response was lost counts from its start, because others may have read it long before it was found. */
export const savedAt = ({ startedAt, answeredAt = startedAt }: Save): number => answeredAt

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
