/*
 * Runs the single-note actions of `notesService` on a list of notes. The work goes through
 * `mapNotes`, which shows one loader and starts the action for all notes side by side, with the
 * loader and the prompt of the single action switched off. Actions that take notes away from the
 * user first pass through `confirmed`, which asks one question for the whole list.
 */
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t } from "@/core/text/i18n"
import type { NoteRecord, NoteTag, NoteType } from "@/worker/records"
import { exportFileNames } from "./exportNote"
import { notesService } from "./notesService"

interface BulkAction {
  notes: NoteRecord[]
  disableLoader?: boolean
}

/**
 * The literal types ensure that no single action shows its own loader or prompt within a bulk
 * action.
 */
interface SingleAction {
  note: NoteRecord
  disableLoader: true
  disableAlertPrompt: true
}

/** Applies an action to many notes, with one confirmation and one loader for all of them. */
export const notesBulkService = {
  changeNoteTypes: ({ type, ...bulk }: BulkAction & { type: NoteType }): Promise<void> =>
    forEach(bulk, action => notesService.changeNoteType({ ...action, newType: type })),

  // All notes get the same value, so a mixed selection ends up uniform instead of having each note
  // flipped.
  toggleNotesPinned: ({ pinned, ...bulk }: BulkAction & { pinned: boolean }): Promise<void> =>
    forEach(bulk, action => notesService.toggleNotePinned({ ...action, pinned })),

  toggleNotesFavorite: ({ favorite, ...bulk }: BulkAction & { favorite: boolean }): Promise<void> =>
    forEach(bulk, action => notesService.toggleNoteFavorite({ ...action, favorite })),

  duplicateNotes: (bulk: BulkAction): Promise<void> => forEach(bulk, notesService.duplicateNote),

  /** Returns the paths of the written files, in the order of the notes. */
  async exportNotes(bulk: BulkAction): Promise<string[]> {
    // Chosen for the whole list in advance, because the exports run side by side and notes with
    // the same title must not share a file.
    const names = exportFileNames(bulk.notes)
    const paths = await mapNotes(bulk, (action, index) =>
      notesService.exportNote({ ...action, returnFilePath: true, fileName: names[index] })
    )
    // An export without a path yields `null` and is left out, so the result can be shorter than
    // the list of notes.
    return paths.filter(path => path !== null)
  },

  archiveNotes: (bulk: BulkAction): Promise<void> => forEach(bulk, notesService.archiveNote),
  trashNotes: confirmed("trashNotes", notesService.trashNote),
  restoreNotes: (bulk: BulkAction): Promise<void> => forEach(bulk, notesService.restoreNote),
  deleteNotes: confirmed("deleteNotes", notesService.deleteNote),
  leaveNotes: confirmed("leaveNotes", notesService.leaveNote),

  tagNotes: ({ tag, ...bulk }: BulkAction & { tag: NoteTag }): Promise<void> =>
    forEach(bulk, action => notesService.tagNote({ ...action, tag })),

  untagNotes: ({ tag, ...bulk }: BulkAction & { tag: NoteTag }): Promise<void> =>
    forEach(bulk, action => notesService.untagNote({ ...action, tag }))
}
export default notesBulkService

/** Starts all notes at once. The first failure ends the action for the user, while the other notes carry on. */
async function mapNotes<Result>(
  { notes, disableLoader }: BulkAction,
  work: (action: SingleAction, index: number) => Promise<Result>
): Promise<Result[]> {
  // Keeps the loader from appearing when there is nothing to do.
  if (notes.length === 0) return []
  // `Promise.all` returns the results in the order of the notes, whichever finishes first, and
  // `exportNotes` relies on that.
  return withLoader(disableLoader, () =>
    Promise.all(notes.map((note, index) => work({ note, disableLoader: true, disableAlertPrompt: true }, index)))
  )
}

async function forEach(bulk: BulkAction, work: (action: SingleAction) => Promise<unknown>): Promise<void> {
  await mapNotes(bulk, work)
}

function confirmed(prompt: "trashNotes" | "deleteNotes" | "leaveNotes", work: (action: SingleAction) => Promise<void>) {
  return async (bulk: BulkAction & { disableAlertPrompt?: boolean }): Promise<void> => {
    const count = bulk.notes.length
    const question = {
      title: t(`notes.prompts.${prompt}.title`),
      message: t(`notes.prompts.${prompt}.message`, { count })
    }
    // The count is tested first, so an empty list asks nothing. `bulk` doubles as the options of
    // the prompt, which is how `disableAlertPrompt` gets there.
    if (count > 0 && (await confirm(question, bulk))) await forEach(bulk, work)
  }
}
