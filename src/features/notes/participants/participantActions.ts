/*
 * Adds and removes the participants of a note and changes their write access. Each action calls
 * the worker first and applies the matching patch from `notePatches` only once that has succeeded,
 * so a failed call rejects without patching anything. The loader covers just the worker calls, not
 * the contact picker or the confirmation.
 */
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t } from "@/core/text/i18n"
import { isSamePerson } from "@/core/utils/isSamePerson"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { selectContacts } from "@/features/contacts/pickerService"
import type { ContactRecord, NoteParticipant, NoteRecord } from "@/worker/records"
import { dropParticipant, patchWritePermission, putParticipants } from "../notePatches"

const MAX_PICKED_CONTACTS = 9999

/** Lets the user pick contacts and adds them as writers. If one fails, socket events bring the others into the cache. */
export async function addParticipants({ uuid, participants }: NoteRecord): Promise<void> {
  const picked = await selectContacts({ type: "all", max: MAX_PICKED_CONTACTS })
  if (picked.cancelled) return
  // Contacts who already take part are dropped here. If nobody else was picked, the function ends
  // without a loader or a request.
  const contacts = picked.contacts.filter(contact => !participants.some(each => isSamePerson(each, contact)))
  if (contacts.length === 0) return
  const added = await withLoader(false, () => Promise.all(contacts.map(contact => add(uuid, contact))))
  putParticipants(uuid, added)
}

export async function setWritePermission({ uuid }: NoteRecord, userId: number, permissionsWrite: boolean) {
  await withLoader(false, () =>
    nodeWorker.proxy("changeNoteParticipantPermissions", { uuid, userId, permissionsWrite })
  )
  patchWritePermission(uuid, userId, permissionsWrite)
}

export async function removeParticipant({ uuid }: NoteRecord, userId: number): Promise<void> {
  const question = {
    title: t("notes.prompts.removeParticipant.title"),
    message: t("notes.prompts.removeParticipant.message")
  }
  // Declining resolves like a removal does, so callers can't tell the two apart.
  if (!(await confirm(question))) return
  await withLoader(false, () => nodeWorker.proxy("removeNoteParticipant", { uuid, userId }))
  dropParticipant(uuid, userId)
}

/**
 * The key must be fetched first, because the request to add the contact carries it. The returned
 * participant is put together from the contact, not from the worker's answer, and its timestamp
 * comes from the device's clock.
 */
async function add(uuid: string, contact: ContactRecord): Promise<NoteParticipant> {
  const { userId, email, avatar, nickName } = contact
  const publicKey = await nodeWorker.proxy("fetchUserPublicKey", { email })
  await nodeWorker.proxy("addNoteParticipant", { uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })
  return {
    userId,
    email,
    avatar,
    nickName,
    isOwner: false,
    metadata: "",
    permissionsWrite: true,
    addedTimestamp: Date.now()
  }
}
