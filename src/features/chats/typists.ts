import { useEffect, useState } from "react"
import * as v from "valibot"
import { socket } from "@/core/socket/useSocket"
import { t } from "@/core/text/i18n"
import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import { contactName } from "@/core/utils/texts"

/** A sender's "up" event can get lost, so nobody counts as typing for longer than this after their last event. */
const TYPING_EXPIRY_MS = 5000

const SenderEvent = v.object({
  conversation: v.string(),
  senderId: v.number(),
  senderEmail: v.string(),
  senderNickName: v.nullish(v.string()),
  type: v.optional(v.unknown())
})

/** Returns a text such as "Ada, Bob typing...", or undefined while nobody is typing in the chat. */
export function useTypingText(chatUUID: string): string | undefined {
  const [users, setUsers] = useState("")
  useEffect(() => {
    const stop = watchTypists(chatUUID, names => setUsers(names.join(", ")))
    return () => {
      stop()
      setUsers("")
    }
  }, [chatUUID])
  return users ? t("chats.typing", { users }) : undefined
}

/** Reports the sorted names of everybody who is typing in the chat, until the returned function is called. */
export function watchTypists(chatUUID: string, onChange: (names: string[]) => void): () => void {
  const typists = new Map<number, { name: string; expiry: ReturnType<typeof setTimeout> }>()

  const update = (senderId: number, name?: string) => {
    clearTimeout(typists.get(senderId)?.expiry)
    if (name === undefined) typists.delete(senderId)
    else typists.set(senderId, { name, expiry: setTimeout(() => update(senderId), TYPING_EXPIRY_MS) })
    onChange([...typists.values()].map(typist => typist.name).sort(fastLocaleCompare))
  }

  const subscription = socket.events.subscribe("socketEvent", ({ type, data }) => {
    if (type !== "chatTyping" && type !== "chatMessageNew") return
    if (!v.is(SenderEvent, data) || data.conversation !== chatUUID) return
    const isTyping = type === "chatTyping" && data.type === "down"
    update(data.senderId, isTyping ? contactName(data.senderEmail, data.senderNickName ?? "") : undefined)
  })

  return () => {
    subscription.remove()
    typists.forEach(({ expiry }) => clearTimeout(expiry))
  }
}
