/*
 * Asks for confirmation, has the worker restore the stored version, and then brings the note's
 * record, content and history in line with it, all behind a loader.
 */
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { NoteHistoryEntry } from "@/worker/records"
import { patchNote } from "../notePatches"
import { noteContentQueryUpdate } from "../queries/noteContent"
import { noteHistoryQueryRefetch } from "../queries/noteHistory"
import { noteSaver } from "../saver/noteSaver"

/** After a confirmation, makes an earlier version the note's current one. */
export async function restoreVersion(uuid: string, { id, ...version }: NoteHistoryEntry): Promise<void> {
  const question = {
    title: t("notes.history.prompts.restore.title"),
    message: t("notes.history.prompts.restore.message")
  }
  if (!(await confirm(question))) return
  await withLoader(false, async () => {
    await noteSaver.overwrite(uuid, async () => {
      // The worker goes first: if this call fails, the two local updates below are not made.
      await nodeWorker.proxy("restoreNoteHistory", { uuid, id })
      // Only these three fields of the note change; its title, tags and other fields stay as they
      // are.
      const { type, editedTimestamp, preview } = version
      patchNote(uuid, () => ({ type, editedTimestamp, preview }))
      noteContentQueryUpdate({ params: { uuid }, updater: version })
    })
    await noteHistoryQueryRefetch({ uuid })
  })
}
