import { clearOnSignOut } from "@/core/storage/accountData"
import type { ChatMessage } from "@/worker/records"
import { NO_REPLY } from "../chatRecords"

// Messages can change while a page of them is being fetched, and the response may be older than the change. So all changes
// are kept, and those that were made since the request are applied to its response.

type Change =
  | { uuid: string; type: "added" }
  | { uuid: string; type: "deleted" }
  | { uuid: string; type: "edited"; fields: Partial<ChatMessage> }

const changes: Change[] = []
clearOnSignOut(() => void (changes.length = 0))

/** Identifies the present moment for `withChangesSince` and `addedSince`. */
export const changeCount = (): number => changes.length

export const recordAddition = (uuid: string): void => void changes.push({ uuid, type: "added" })

export const recordDeletion = (uuid: string): void => void changes.push({ uuid, type: "deleted" })

/** Records an edit and returns true, unless a later one is known already. */
export function recordEdit(uuid: string, fields: Partial<ChatMessage>): boolean {
  const { editedTimestamp: time = Infinity } = fields
  const isOutdated = changesOf(uuid).some(
    change => change.type === "edited" && (change.fields.editedTimestamp ?? 0) > time
  )
  if (!isOutdated) changes.push({ uuid, type: "edited", fields })
  return !isOutdated
}

/** Applies the edits and deletions since a moment, also to the quotes of the changed messages. */
export const withChangesSince = <Message extends ChatMessage>(moment: number, messages: Message[]): Message[] =>
  changes.slice(moment).reduce(applyChange, messages)

/** Returns a message with the edits that arrived before it, or undefined if it has been deleted. */
export const latestVersionOf = <Message extends ChatMessage>(message: Message): Message | undefined =>
  changesOf(message.uuid).reduce(applyChange, [message])[0]

export const addedSince = (moment: number): Set<string> =>
  new Set(changes.slice(moment).flatMap(({ uuid, type }) => (type === "added" ? uuid : [])))

const changesOf = (uuid: string): Change[] => changes.filter(change => change.uuid === uuid)

function applyChange<Message extends ChatMessage>(messages: Message[], change: Change): Message[] {
  if (change.type === "added") return messages
  const { uuid } = change
  if (change.type === "deleted") {
    return messages
      .filter(message => message.uuid !== uuid)
      .map(message => (message.replyTo?.uuid === uuid ? { ...message, replyTo: NO_REPLY } : message))
  }
  const { fields } = change
  const { editedTimestamp: time = Infinity } = fields
  return messages.map(message => {
    if (message.uuid === uuid) return message.editedTimestamp > time ? message : { ...message, ...fields }
    if (message.replyTo?.uuid !== uuid || fields.message === undefined) return message
    return { ...message, replyTo: { ...message.replyTo, message: fields.message } }
  })
}
