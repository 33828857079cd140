/*
 * Carries out the user's changes to note tags. Each action has the worker make the change first
 * and edits the cached tag list only afterwards, so a rejected call leaves the cache as it was.
 * Creating and renaming ask for a name, and an empty answer ends them before the worker is called.
 */
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { NoteTag } from "@/worker/records"
import { askForName } from "../askForName"
import { deselectTag } from "../listFilter"
import { notesTagsQueryPatch, notesTagsQueryUpdate } from "../queries/notesTags"

export async function createTag(): Promise<void> {
  const name = await askForName("createTag")
  if (name === "") return
  const uuid = await withLoader(false, () => nodeWorker.proxy("createNoteTag", { name }))
  // Both timestamps come from this device's clock, because the worker call yields only the uuid.
  const tag = { uuid, name, favorite: false, createdTimestamp: Date.now(), editedTimestamp: Date.now() }
  // Add the tag only if it is new, because the worker returns the existing tag when the name is in use.
  notesTagsQueryUpdate({ updater: tags => (tags.some(each => each.uuid === uuid) ? tags : [...tags, tag]) })
}

export async function favoriteTag({ uuid }: NoteTag, favorite: boolean): Promise<void> {
  await withLoader(false, () => nodeWorker.proxy("favoriteNoteTag", { uuid, favorite }))
  patchTag(uuid, { favorite })
}

export async function renameTag(tag: NoteTag): Promise<void> {
  const name = await askForName("renameTag", tag.name)
  // An unchanged name ends the action here too, which saves a pointless request.
  if (name === "" || name === tag.name) return
  await withLoader(false, () => nodeWorker.proxy("renameNoteTag", { uuid: tag.uuid, name }))
  patchTag(tag.uuid, { name })
}

export async function deleteTag({ uuid }: NoteTag): Promise<void> {
  const question = { title: t("notes.prompts.deleteTag.title"), message: t("notes.prompts.deleteTag.message") }
  if (!(await confirm(question))) return
  await withLoader(false, () => nodeWorker.proxy("deleteNoteTag", { uuid }))
  notesTagsQueryPatch({ updater: tags => tags.filter(tag => tag.uuid !== uuid) })
  // Deselect only after the deletion has succeeded, so that a declined prompt or a failed call
  // keeps the filter.
  deselectTag(uuid)
}

/**
 * Copies the matching tag with the new fields laid over it. A uuid that is not in the list changes
 * no tag.
 */
const patchTag = (uuid: string, fields: Partial<NoteTag>): void =>
  notesTagsQueryPatch({ updater: tags => tags.map(tag => (tag.uuid === uuid ? { ...tag, ...fields } : tag)) })
