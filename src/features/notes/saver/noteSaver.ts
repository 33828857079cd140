import type { QueryCacheNotifyEvent } from "@tanstack/react-query"
import { useNetInfoStore } from "@/core/query/netInfo"
import { persistQueries } from "@/core/query/persistence"
import { queriesAreClosed, queryClient } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import { clearOnSignOut, createAccountStore } from "@/core/storage/accountData"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { singleLine } from "@/core/text/direction"
import { appState } from "@/device/appState"
import { canWrite } from "../noteRules"
import { noteContentQueryUpdate } from "../queries/noteContent"
import { BASE_QUERY_KEY as NOTES_QUERY_KEY, notesQueryGet } from "../queries/notes"
import { Draft, type DraftStatus } from "./draft"
import { fingerprintOf, type NoteText } from "./noteText"
import { type StoredDraft, storedDrafts } from "./storedDrafts"

const drafts = new Map<string, Draft>()
const useStatuses = createAccountStore<Partial<Record<string, DraftStatus>>>(() => ({}))

registerUnsavedData({
  save: () => Promise.allSettled([...drafts.values()].map(draft => draft.settle())),
  names: () => (notesQueryGet() ?? []).filter(({ uuid }) => drafts.has(uuid)).map(({ title }) => singleLine(title))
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
    if (queriesAreClosed() || !(drafts.has(uuid) || notesQueryGet()?.some(note => note.uuid === uuid))) return
    const draft = drafts.get(uuid) ?? openDraft(uuid, { text, ancestors: [fingerprintOf(previous)] })
    draft.change(text)
  },

  /** Sends a note's newly typed text immediately instead of waiting for the save delay. */
  flush: (uuid: string): void => drafts.get(uuid)?.flush(),

  /**
   * Resolves once the note has no unsaved text, and rejects if that text cannot be saved. For a user without write
   * access it resolves at once.
   */
  async settle(uuid: string): Promise<void> {
    const note = notesQueryGet()?.find(each => each.uuid === uuid)
    if (!note || canWrite(note, authService.getSDKConfig().userId)) await drafts.get(uuid)?.settle()
  },

  /** Runs `work`, which replaces the note's text, after a last attempt to save. Text that was not saved is then dropped. */
  overwrite: (uuid: string, work: () => Promise<void>): Promise<void> => drafts.get(uuid)?.overwrite(work) ?? work(),

  discard: (uuid: string): void => drafts.get(uuid)?.close(),

  unsavedText: (uuid: string): NoteText | undefined => drafts.get(uuid)?.text
}

/**
 * Returns the status of a note's draft, or "closed" if it has no unsaved text. It does not change with every key press.
 */
export const useDraftStatus = (uuid: string): DraftStatus => useStatuses(statuses => statuses[uuid] ?? "closed")

function openDraft(uuid: string, stored: StoredDraft): Draft {
  const draft = new Draft(uuid, stored, {
    onStatus(status) {
      if (status === "closed") drafts.delete(uuid)
      useStatuses.setState({ [uuid]: status })
    },
    onSaved(text) {
      noteContentQueryUpdate({
        params: { uuid },
        updater: cached => ({ ...cached, ...text, editedTimestamp: Date.now() })
      })
      // Persist the query cache now, because the draft is about to be deleted and a restart must not find only the
      // older text.
      void persistQueries()
    }
  })
  drafts.set(uuid, draft)
  useStatuses.setState({ [uuid]: draft.status })
  return draft
}

const retryAll = (): void => drafts.forEach(draft => draft.retry())

/** Drops the texts of notes that the server no longer lists. A list restored from disk may just be older than the note. */
function discardOrphans(event: QueryCacheNotifyEvent): void {
  if (drafts.size === 0 || event.type !== "updated" || event.action.type !== "success" || event.action.manual) return
  const [name] = event.query.queryKey as unknown[]
  if (name !== NOTES_QUERY_KEY) return
  const listed = new Set(notesQueryGet()?.map(({ uuid }) => uuid))
  drafts.forEach((draft, uuid) => listed.has(uuid) || draft.close())
}
