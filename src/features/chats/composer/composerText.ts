import type { ChatParticipant } from "@/worker/records"
import { type ChatMembers, participantName } from "../chatRecords"
import { getComposerText, setComposerText } from "../draft"
import { matchingEmojis } from "../emojis/customEmojis"
import { useChatsStore, withEntry } from "../useChatsStore"

const MAX_SUGGESTIONS = 100

/** Stores the composer's text and offers emojis or participants for the code at its end. */
export function onComposerTextChange({ uuid, participants }: ChatMembers, text: string): void {
  const store = useChatsStore.getState()
  setComposerText(uuid, text)
  store.resetSuggestions(uuid)

  const emojiCode = codeAtEnd(text, ":")
  const mentionCode = codeAtEnd(text, "@")
  if (emojiCode.length > 1) {
    store.setShowEmojis(withEntry(uuid, true))
    store.setEmojisText(withEntry(uuid, emojiCode))
    store.setEmojisSuggestions(withEntry(uuid, matchingEmojis(queryOf(emojiCode)).slice(0, MAX_SUGGESTIONS)))
  } else if (mentionCode) {
    const matches = matchingParticipants(participants, queryOf(mentionCode))
    store.setShowMention(withEntry(uuid, true))
    store.setMentionText(withEntry(uuid, mentionCode))
    store.setMentionSuggestions(withEntry(uuid, matches.slice(0, MAX_SUGGESTIONS)))
  }
}

/** Replaces the end of the composer's text, from its last `trigger` on, with the complete code and a space. */
export function completeText(chatUUID: string, trigger: ":" | "@", code: string): void {
  const text = getComposerText(chatUUID)
  const start = text.lastIndexOf(trigger)
  if (start === -1) return
  setComposerText(chatUUID, `${text.slice(0, start)}${code} `)
  useChatsStore.getState().resetSuggestions(chatUUID)
}

/** Returns the text from its last `trigger` on, or "" if there is none or a space follows it. */
function codeAtEnd(text: string, trigger: string): string {
  const start = text.lastIndexOf(trigger)
  return start === -1 || text.includes(" ", start) ? "" : text.slice(start)
}

const queryOf = (code: string): string => code.slice(1).toLowerCase().trim()

const matchingParticipants = (participants: ChatParticipant[], query: string): ChatParticipant[] =>
  participants.filter(each => [participantName(each), each.email].some(text => text.toLowerCase().includes(query)))
