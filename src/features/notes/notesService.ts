/*
 * Carries out the user's actions on a single note. A typical action asks for what it needs, sends
 * its request through the worker while a loader is shown, and patches the cached list once the
 * request has succeeded. A failed request therefore skips the patch, and its error reaches the
 * caller. Actions that depend on the note's text first let the saver settle it, and removals run
 * through the saver as a whole.
 */
import { router } from "expo-router"
import { alerts } from "@/core/prompts/alerts"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { authService } from "@/core/services/authService"
import { t } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { clipboard } from "@/device/clipboard"
import { random } from "@/device/random"
import type { NoteRecord, NoteTag, NoteType } from "@/worker/records"
import { askForName } from "./askForName"
import { exportNote } from "./exportNote"
import { patchNote } from "./notePatches"
import { noteContentQueryRefetch } from "./queries/noteContent"
import { notesQueryPatch, notesQueryUpdate } from "./queries/notes"
import { noteSaver } from "./saver/noteSaver"

interface NoteAction {
  note: NoteRecord
  disableLoader?: boolean
}

interface ConfirmedAction extends NoteAction {
  disableAlertPrompt?: boolean
}

interface Removal extends ConfirmedAction {
  /** The action was started on the note's own screen, which is closed afterwards. */
  insideNote?: boolean
}

/**
 * Without a title the user is asked for one, and without a type the note keeps the one it was
 * created with.
 */
interface CreateNote {
  title?: string
  type?: NoteType
  disableNavigation?: boolean
  disableLoader?: boolean
}

/** Every action on a single note. The caller shows failures; whatever the user cancels ends quietly. */
export const notesService = {
  changeNoteType: ({ note: { uuid }, newType, disableLoader }: NoteAction & { newType: NoteType }): Promise<void> =>
    withLoader(disableLoader, async () => {
      // Has to come before the request, because the platform converts the text it has, and a draft
      // in the old format must not be left over afterwards.
      await noteSaver.settle(uuid)
      await nodeWorker.proxy("changeNoteType", { uuid, newType })
      patchEdited(uuid, { type: newType })
      // Refetch the content, because changing the type converts it and the cached text is in the old format.
      await noteContentQueryRefetch({ uuid })
    }),

  toggleNotePinned: ({ note: { uuid }, pinned, disableLoader }: NoteAction & { pinned: boolean }): Promise<void> =>
    withLoader(disableLoader, async () => {
      // `pinned` is the state to reach, not the present one, so the menu passes the opposite of
      // the note's value.
      await nodeWorker.proxy("pinNote", { uuid, pin: pinned })
      patchEdited(uuid, { pinned })
    }),

  toggleNoteFavorite: ({ note, favorite, disableLoader }: NoteAction & { favorite: boolean }): Promise<void> =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("favoriteNote", { uuid: note.uuid, favorite })
      // Unlike pinning, this is not an edit, so the edit time stays as it is.
      patchNote(note.uuid, () => ({ favorite }))
    }),

  /** Duplicates a note and returns the UUID of the copy. */
  duplicateNote: ({ note, disableLoader }: NoteAction): Promise<string> =>
    withLoader(disableLoader, async () => {
      // The request names only the UUID, so the copy is made from the saved text, and a pending
      // draft has to be dealt with first.
      await noteSaver.settle(note.uuid)
      const uuid = await nodeWorker.proxy("duplicateNote", { uuid: note.uuid })
      const copy = ownCopyOf(note, uuid)
      // The event about the new note may have refetched the list already, so an entry with this
      // UUID is replaced instead of doubled.
      notesQueryPatch({ updater: notes => [...notes.filter(each => each.uuid !== uuid), copy] })
      return uuid
    }),

  exportNote,

  copyNoteUUID: async ({ note, disableAlert, disableLoader }: NoteAction & { disableAlert?: boolean }) => {
    await withLoader(disableLoader, () => clipboard.setText(note.uuid))
    if (!disableAlert) alerts.normal(t("copiedToClipboard"))
  },

  archiveNote: ({ note: { uuid }, disableLoader }: NoteAction): Promise<void> =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("archiveNote", { uuid })
      // The cache keeps the two flags exclusive: archiving clears `trash`, trashing clears
      // `archive`, and restoring clears both. Of these three actions, only archiving leaves the
      // edit time alone.
      patchNote(uuid, () => ({ archive: true, trash: false }))
    }),

  trashNote: async ({ note: { uuid }, ...options }: ConfirmedAction): Promise<void> => {
    if (!(await confirm(question("trashNote"), options))) return
    await withLoader(options.disableLoader, async () => {
      await nodeWorker.proxy("trashNote", { uuid })
      patchEdited(uuid, { archive: false, trash: true })
    })
  },

  restoreNote: ({ note: { uuid }, disableLoader }: NoteAction): Promise<void> =>
    withLoader(disableLoader, async () => {
      await nodeWorker.proxy("restoreNote", { uuid })
      patchEdited(uuid, { archive: false, trash: false })
    }),

  renameNote: async ({ note, newTitle, disableLoader }: NoteAction & { newTitle?: string }): Promise<void> => {
    // An empty `newTitle` counts as missing and opens the prompt too.
    const title = newTitle || (await askForName("renameNote", note.title))
    // An empty title means that the prompt gave no name. An unchanged one would only move the note
    // to the top.
    if (title === "" || title === note.title) return
    await withLoader(disableLoader, async () => {
      await nodeWorker.proxy("renameNote", { uuid: note.uuid, title })
      patchEdited(note.uuid, { title })
    })
  },

  deleteNote: (removal: Removal): Promise<void> =>
    remove("deleteNote", removal, uuid => nodeWorker.proxy("deleteNote", { uuid })),

  // Leaving is the removal of a participant, by default the user's own account.
  leaveNote: ({ userId = ownId(), ...removal }: Removal & { userId?: number }): Promise<void> =>
    remove("leaveNote", removal, uuid => nodeWorker.proxy("removeNoteParticipant", { uuid, userId })),

  tagNote: async ({ note, tag, disableLoader }: NoteAction & { tag: NoteTag }): Promise<void> => {
    // Judged by the note that was passed in, not by the cached one, so callers have to pass a
    // current note.
    if (hasTag(note, tag)) return
    await withLoader(disableLoader, async () => {
      await nodeWorker.proxy("tagNote", { uuid: note.uuid, tag: tag.uuid })
      // The patch reads the cached tags only after the request, when a refetch may have added the
      // tag already. Taking it out first keeps it from appearing twice.
      patchNote(note.uuid, ({ tags }) => ({ tags: [...withoutTag(tags, tag), tag] }))
    })
  },

  untagNote: async ({ note, tag, disableLoader }: NoteAction & { tag: NoteTag }): Promise<void> => {
    if (!hasTag(note, tag)) return
    await withLoader(disableLoader, async () => {
      await nodeWorker.proxy("untagNote", { uuid: note.uuid, tag: tag.uuid })
      patchNote(note.uuid, ({ tags }) => ({ tags: withoutTag(tags, tag) }))
    })
  },

  createNote: async ({ type, disableNavigation, disableLoader, ...given }: CreateNote): Promise<NoteRecord | null> => {
    const title = given.title || (await askForName("createNote"))
    if (title === "") return null
    return withLoader(disableLoader, async () => {
      // Chosen on the device, so that the type change, the route and the lookup at the end can all
      // refer to the new note.
      const uuid = random.uuid()
      await nodeWorker.proxy("createNote", { uuid, title })
      if (type) await nodeWorker.proxy("changeNoteType", { uuid, newType: type })
      // The whole list is fetched, so that the note enters the cache as the platform describes it,
      // before its screen is opened.
      const notes = await nodeWorker.proxy("fetchNotes")
      notesQueryUpdate({ updater: notes })
      if (!disableNavigation) router.push({ pathname: "/notes/[uuid]", params: { uuid } })
      // `null` can thus also mean that the fetched list lacks the note, not only that no name was
      // given.
      return notes.find(note => note.uuid === uuid) ?? null
    })
  }
}
export default notesService

/**
 * Compares UUIDs, so a tag that has been renamed since still matches.
 */
export const hasTag = (note: NoteRecord, tag: NoteTag): boolean => note.tags.some(({ uuid }) => uuid === tag.uuid)

const withoutTag = (tags: NoteTag[], tag: NoteTag): NoteTag[] => tags.filter(({ uuid }) => uuid !== tag.uuid)

const ownId = (): number => authService.getSDKConfig().userId

const question = (prompt: "trashNote" | "deleteNote" | "leaveNote") => ({
  title: t(`notes.prompts.${prompt}.title`),
  message: t(`notes.prompts.${prompt}.message`)
})

/**
 * Patches a cached note and sets its edit time to now, which moves it to the top. Use it for changes that the platform
 * counts as edits.
 */
function patchEdited(uuid: string, fields: Partial<NoteRecord>): void {
  // Taken from the device's clock. If the note is open and has no draft, `useNoteText` sees the
  // new time as an edit and refetches the content.
  const editedTimestamp = Date.now()
  patchNote(uuid, () => ({ ...fields, editedTimestamp }))
}

/**
 * The common course of deleting and leaving. The request is handed to the saver as a callback, and
 * no patch of the list follows here.
 */
async function remove(
  prompt: "deleteNote" | "leaveNote",
  { note, insideNote, ...options }: Removal,
  request: (uuid: string) => Promise<void>
): Promise<void> {
  // Returns before the `try`, so that cancelling leaves the note's screen open.
  if (!(await confirm(question(prompt), options))) return
  // The `finally` closes the screen after a failure as well, and the error still reaches the
  // caller.
  try {
    await withLoader(options.disableLoader, () => noteSaver.removeNote(note.uuid, () => request(note.uuid)))
  } finally {
    // Go to the list rather than back, because the socket event may have closed the note already and going back again
    // would leave the tab.
    if (insideNote) router.dismissTo("/notes")
  }
}

/**
 * Builds the cached entry of a copy without a fetch. Title, type and the other content fields come
 * from the original, while everything that ties it to its state, tags or people is reset. The copy
 * of a pinned note that someone else shared is therefore unpinned, has no participants and belongs
 * to the user.
 */
const ownCopyOf = (note: NoteRecord, uuid: string): NoteRecord => ({
  ...note,
  uuid,
  createdTimestamp: Date.now(),
  editedTimestamp: Date.now(),
  favorite: false,
  pinned: false,
  trash: false,
  archive: false,
  participants: [],
  tags: [],
  ownerId: ownId(),
  isOwner: true
})
