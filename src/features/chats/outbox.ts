import { useMemo } from "react"
import * as v from "valibot"
import { mmkvInstance, useStoredString } from "@/core/storage/mmkvInstance"
import type { ChatMessage } from "@/worker/records"
import { latestVersionOf } from "./queries/messageChanges"

// Messages and edits wait here, in the key-value store, until the platform has confirmed them. The query cache holds only
// confirmed messages, so neither a refetch nor a restart can lose unsent text.

export interface OutboxEntry {
  /** The message as it will read once it has been delivered. */
  message: ChatMessage
  /**
   * The requests needed to deliver the message. A new message that was rewritten needs both: an earlier attempt may
   * have arrived, and the platform keeps the first text that it received for a uuid.
   */
  requests: "send" | "edit" | "sendAndEdit"
  /** A pending entry is sent by itself as soon as the platform can be reached. A failed one waits for the user. */
  status: "pending" | "failed"
}

export const OUTBOX_KEY_PREFIX = "chatOutbox:"

const MessageEssentials = v.object({ uuid: v.string(), message: v.string(), sentTimestamp: v.number() })

const StoredEntries = v.array(
  v.object({
    message: v.custom<ChatMessage>(message => v.is(MessageEssentials, message)),
    requests: v.picklist(["send", "edit", "sendAndEdit"]),
    // Earlier versions stored no status. Their entries may be months old, so they must not be sent by themselves.
    status: v.optional(v.picklist(["pending", "failed"]), "failed")
  })
)

export const outbox = {
  /** The chats that have entries. */
  chats: (): string[] =>
    mmkvInstance
      .getAllKeys()
      .filter(key => key.startsWith(OUTBOX_KEY_PREFIX))
      .map(key => key.slice(OUTBOX_KEY_PREFIX.length)),

  /** A chat's entries, in the order in which they are sent. */
  entries: (chatUUID: string): OutboxEntry[] => parse(mmkvInstance.getString(keyOf(chatUUID))),

  find: (chatUUID: string, uuid: string): OutboxEntry | undefined =>
    outbox.entries(chatUUID).find(({ message }) => message.uuid === uuid),

  /** Adds an entry, or replaces the one for the same message. A message that is still pending keeps its place. */
  put(entry: OutboxEntry): void {
    const { conversation, uuid } = entry.message
    const entries = outbox.entries(conversation)
    if (outbox.find(conversation, uuid)?.status === "pending") {
      write(
        conversation,
        entries.map(each => (each.message.uuid === uuid ? entry : each))
      )
    } else write(conversation, [...without(uuid, entries), entry])
  },

  /** Keeps a pending entry from being sent by itself. A new message stays after those that were sent until `now`. */
  fail(chatUUID: string, uuid: string, now: number): void {
    const entry = outbox.find(chatUUID, uuid)
    if (entry?.status !== "pending") return
    const sentTimestamp = entry.requests === "edit" ? entry.message.sentTimestamp : now
    outbox.put({ ...entry, message: { ...entry.message, sentTimestamp }, status: "failed" })
  },

  remove: (chatUUID: string, uuid: string): void => write(chatUUID, without(uuid, outbox.entries(chatUUID))),

  /** Removes the failed entries that have arrived after all, because the response to an earlier attempt was lost. */
  removeArrived(chatUUID: string, confirmed: ChatMessage[]): void {
    const hasArrived = ({ message: { uuid, message }, status }: OutboxEntry) =>
      status === "failed" && confirmed.some(known => known.uuid === uuid && known.message === message)
    for (const entry of outbox.entries(chatUUID).filter(hasArrived)) outbox.remove(chatUUID, entry.message.uuid)
  },

  clear: (chatUUID: string): void => write(chatUUID, [])
}

export function useOutbox(chatUUID: string): OutboxEntry[] {
  const [stored] = useStoredString(keyOf(chatUUID))
  return useMemo(() => parse(stored), [stored])
}

/**
 * Lays the unsent messages and edits over the confirmed ones and returns them all, oldest first. Pending messages stand at
 * the end, where they will arrive. An edit of an older message appears when its page is loaded. `loaded` is undefined until
 * the chat's newest page is.
 */
export function withOutbox(loaded: ChatMessage[] | undefined, entries: OutboxEntry[]): ChatMessage[] {
  const confirmed = loaded ?? []
  const messages = new Map(confirmed.map(message => [message.uuid, message]))
  const newest = confirmed.reduce((latest, { sentTimestamp }) => Math.max(latest, sentTimestamp), 0)
  // A chat without messages has no older pages either.
  const oldest =
    loaded?.length === 0
      ? -Infinity
      : confirmed.reduce((earliest, { sentTimestamp }) => Math.min(earliest, sentTimestamp), Infinity)
  for (const { message, requests, status } of entries) {
    const known = messages.get(message.uuid)
    const isOlder = !known && requests === "edit" && message.sentTimestamp < oldest
    // The page of a deleted message would never bring the edit back.
    if (isOlder && latestVersionOf(message)) continue
    const isArriving = status === "pending" && requests !== "edit"
    const sentTimestamp = isArriving ? Math.max(message.sentTimestamp, newest) : message.sentTimestamp
    messages.set(
      message.uuid,
      known ? { ...known, message: message.message, edited: message.edited } : { ...message, sentTimestamp }
    )
  }
  return [...messages.values()].sort((a, b) => a.sentTimestamp - b.sentTimestamp)
}

const keyOf = (chatUUID: string): string => OUTBOX_KEY_PREFIX + chatUUID

const without = (uuid: string, entries: OutboxEntry[]): OutboxEntry[] =>
  entries.filter(({ message }) => message.uuid !== uuid)

function write(chatUUID: string, entries: OutboxEntry[]): void {
  if (entries.length > 0) mmkvInstance.set(keyOf(chatUUID), JSON.stringify(entries))
  else mmkvInstance.delete(keyOf(chatUUID))
}

function parse(stored: string | undefined): OutboxEntry[] {
  const result = v.safeParse(v.pipe(v.string(), v.parseJson(), StoredEntries), stored)
  return result.success ? result.output : []
}
