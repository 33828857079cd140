/*
 * Maps the socket events about notes to handlers that bring the cached list up to date. Events
 * that carry all the changed values patch the cached note directly, while the others cause a
 * refetch of the list. Content edits and deletions also go to the note saver, which looks after
 * the note's text.
 */
import * as v from "valibot"
import { type EventHandler, flag, on, participantFields } from "@/core/socket/eventHandler"
import type { NoteParticipant } from "@/worker/records"
import { dropParticipant, patchNote, patchWritePermission, putParticipants } from "./notePatches"
import { notesQueryRefetch } from "./queries/notes"
import { noteSaver } from "./saver/noteSaver"

export const NOTE_EVENTS: Record<string, EventHandler> = {
  // These events refetch the list, because they do not carry the encrypted titles and previews.
  noteNew: refetchNotes,
  noteTitleEdited: refetchNotes,
  noteContentEdited: data => {
    // Not awaited, so the refetch is requested at once and the handler's promise follows the
    // refetch alone.
    void announceEdit(data, undefined)
    return refetchNotes()
  },

  noteArchived: on({ note: v.string() }, ({ note }) => patchNote(note, () => ({ archive: true, trash: false }))),
  noteRestored: on({ note: v.string() }, ({ note }) => patchNote(note, () => ({ archive: false, trash: false }))),
  noteDeleted: on({ note: v.string() }, ({ note }) => noteSaver.dropLostNote(note)),
  noteParticipantNew: on<NoteParticipant & { note: string }>(
    {
      ...participantFields,
      note: v.string(),
      userId: v.number(),
      permissionsWrite: v.fallback(flag, false)
    },
    ({ note, ...participant }) => putParticipants(note, [participant])
  ),
  noteParticipantPermissions: on(
    { note: v.string(), userId: v.number(), permissionsWrite: flag },
    ({ note, userId, permissionsWrite }) => patchWritePermission(note, userId, permissionsWrite)
  ),
  noteParticipantRemoved: on({ note: v.string(), userId: v.number() }, ({ note, userId }) =>
    dropParticipant(note, userId)
  )
}

const announceEdit = on({ note: v.string() }, ({ note }) => noteSaver.announceEdit(note))

/**
 * `running` is the latest fetch, and `queued` is the one that starts when it has ended.
 */
let running: Promise<void> = Promise.resolve()
let queued: Promise<void> | undefined

/**
 * Refetches the note list. A bulk action causes hundreds of events, so all that arrive during one fetch share the next
 * one.
 */
function refetchNotes(): Promise<void> {
  // If three events arrive during a fetch, the first chains a new fetch to it and the other two
  // get the same promise.
  return (queued ??= running.then(() => {
    // Cleared before the fetch starts, because an event that arrives from now on may report a
    // change which this fetch misses, and so has to queue another.
    queued = undefined
    return (running = notesQueryRefetch())
  }))
}
