import type { QueryCacheNotifyEvent } from "@tanstack/react-query"
import { alerts } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { persistQueries } from "@/core/query/persistence"
import { queriesAreClosed, queryClient } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import { clearOnSignOut, createAccountStore } from "@/core/storage/accountData"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { singleLine } from "@/core/text/direction"
import { t } from "@/core/text/i18n"
import { isConnectionError } from "@/core/worker/connectionError"
import { appState } from "@/device/appState"
import { random } from "@/device/random"
import type { NoteRecord, NoteText } from "@/worker/records"
import { canWrite, isWrittenByOthers } from "../noteRules"
import { noteContentQueryUpdate } from "../queries/noteContent"
import { BASE_QUERY_KEY as NOTES_QUERY_KEY, notesQueryGet, notesQueryPatch, notesQueryRefetch } from "../queries/notes"
import { Draft, type DraftStatus } from "./draft"
import { type StoredDraft, storedDrafts } from "./storedDrafts"

const drafts = new Map<string, Draft>()
/** Notes that the user has deleted or left on this device. */
const removedHere = new Set<string>()
const useStates = createAccountStore<Partial<Record<string, DraftState>>>(() => ({}))

interface DraftState {
  status: DraftStatus
  /** How often the text has changed because somebody else's was merged into it. */
  merges: number
}

const NO_DRAFT: DraftState = { status: "closed", merges: 0 }

registerUnsavedData({
  save: () => Promise.allSettled([...drafts.values()].map(draft => draft.settle())),
  names: () =>
    [...drafts]
      .filter(([, draft]) => draft.isUnsaved)
      .map(([uuid, { title }]) => singleLine(findNote(uuid)?.title ?? title ?? uuid))
})
clearOnSignOut(() => drafts.forEach(draft => draft.close()))

/** Saves what the user types. It lives outside all views, so that text is sent even after its note has been closed. */
export const noteSaver = {
  /**
   * Loads unsaved texts from earlier runs and keeps retrying them while a user is signed in. Returns a function that
   * stops this.
   */
  start: (): (() => void) => {
    for (const [uuid, stored] of storedDrafts.readAll()) if (!drafts.has(uuid)) openDraft(uuid, stored)
    retryAll()
    const subscriptions = [
      appState.subscribe(now => (now === "active" ? retryAll() : drafts.forEach(draft => draft.flush()))),
      useNetInfoStore.subscribe((now, before) => now.hasInternet && !before.hasInternet && retryAll()),
      queryClient.getQueryCache().subscribe(discardOrphans)
    ]
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  },

  /** Records an editor's whole text after a change. `previous` is the text that the editor showed before. */
  change(uuid: string, text: NoteText, previous: NoteText): void {
    // Ignore an editor's last message if it arrives after sign-out or after its note is gone.
    if (queriesAreClosed() || !(drafts.has(uuid) || findNote(uuid))) return
    // A user who goes on writing after a deletion has failed wants to keep the note.
    removedHere.delete(uuid)
    const draft =
      drafts.get(uuid) ?? openDraft(uuid, { text: previous, base: previous, saves: [], title: findNote(uuid)?.title })
    draft.change(text, previous)
  },

  /**
   * Drops a note that was deleted elsewhere, or from which the user was removed. Text that the platform does not have yet
   * becomes a new note.
   */
  dropLostNote(uuid: string): void {
    const draft = drafts.get(uuid)
    if (draft?.isUnsaved && !removedHere.has(uuid)) keepAsNew(draft)
    forgetNote(uuid)
  },

  /** Runs a request with which the user deletes or leaves the note. If it succeeds, unsaved text is dropped. */
  async removeNote(uuid: string, request: () => Promise<void>): Promise<void> {
    removedHere.add(uuid)
    try {
      await request()
    } catch (error) {
      // After a connection error, the note may be gone all the same.
      if (!isConnectionError(error)) removedHere.delete(uuid)
      throw error
    }
    forgetNote(uuid)
  },

  /** Call this when the platform announces that a note was edited. */
  announceEdit: (uuid: string): void => drafts.get(uuid)?.announceEdit(),

  /** Sends a note's newly typed text immediately instead of waiting for the save delay. */
  flush: (uuid: string): void => drafts.get(uuid)?.flush(),

  /**
   * Resolves once the note has no unsaved text, and rejects if that text cannot be saved. For a user without write
   * access it resolves at once.
   */
  async settle(uuid: string): Promise<void> {
    const note = findNote(uuid)
    if (!note || canWrite(note, authService.getSDKConfig().userId)) await drafts.get(uuid)?.settle()
  },

  /** Runs `work`, which replaces the note's text, after a last attempt to save. Text that was not saved is then dropped. */
  overwrite: (uuid: string, work: () => Promise<void>): Promise<void> => drafts.get(uuid)?.overwrite(work) ?? work(),

  unsavedText: (uuid: string): NoteText | undefined => {
    const draft = drafts.get(uuid)
    return draft?.isUnsaved ? draft.text : undefined
  }
}

/** Returns the state of a note's draft. It does not change with every key press. */
export const useDraftState = (uuid: string): DraftState => useStates(states => states[uuid] ?? NO_DRAFT)

function openDraft(uuid: string, stored: StoredDraft): Draft {
  const update = (change: (state: DraftState) => Partial<DraftState>) =>
    useStates.setState(({ [uuid]: state = NO_DRAFT }) => ({ [uuid]: { ...state, ...change(state) } }))
  const draft = new Draft(uuid, stored, {
    onStatus(status) {
      if (status === "closed") drafts.delete(uuid)
      update(() => ({ status }))
    },
    onMerged: () => update(({ merges }) => ({ merges: merges + 1 })),
    onCurrentText(text) {
      noteContentQueryUpdate({
        params: { uuid },
        updater: cached => ({ ...cached, ...text, editedTimestamp: Date.now() })
      })
      // Persist the query cache now, because the draft is about to be deleted and a restart must not find only the
      // older text.
      void persistQueries()
    },
    // The new list tells whether the note is gone.
    onMissing: notesQueryRefetch,
    isShared: () => isWrittenByOthers(findNote(uuid), authService.getSDKConfig().userId)
  })
  drafts.set(uuid, draft)
  update(() => ({ status: draft.status }))
  return draft
}

/** Stores the text for a new note of the same title before the former draft is deleted, so that it is never lost. */
function keepAsNew({ text, title }: Draft): void {
  const uuid = random.uuid()
  const stored: StoredDraft = { text, base: { content: "", type: "text" }, saves: [], title, isNew: true }
  storedDrafts.write(uuid, stored)
  openDraft(uuid, stored).retry()
  alerts.normal(t("notes.list.keptAsNew", { name: singleLine(title ?? "") }))
}

function forgetNote(uuid: string): void {
  drafts.get(uuid)?.close()
  notesQueryPatch({ updater: notes => notes.filter(note => note.uuid !== uuid) })
}

const findNote = (uuid: string): NoteRecord | undefined => notesQueryGet()?.find(note => note.uuid === uuid)

const retryAll = (): void => drafts.forEach(draft => draft.retry())

/** Drops notes that the platform no longer lists. A list restored from disk may just be older than the note. */
function discardOrphans(event: QueryCacheNotifyEvent): void {
  if (drafts.size === 0 || event.type !== "updated" || event.action.type !== "success" || event.action.manual) return
  const [name] = event.query.queryKey as unknown[]
  if (name !== NOTES_QUERY_KEY) return
  const listed = new Set(notesQueryGet()?.map(({ uuid }) => uuid))
  drafts.forEach((draft, uuid) => {
    // A list that was requested earlier lacks a note that was just created.
    if (!listed.has(uuid) && !draft.isNew) noteSaver.dropLostNote(uuid)
  })
}
