import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { ChatMessage, ChatParticipant } from "@/worker/records"
import type { CustomEmoji } from "./emojis/customEmojis"

type ByUUID<Value> = Record<string, Value | undefined>

/** The maps are keyed by chat. */
interface Fields {
  showEmojis: ByUUID<boolean>
  showMention: ByUUID<boolean>
  /** The emoji code being typed: the end of the draft from its last ":". */
  emojisText: ByUUID<string>
  /** The mention being typed: the end of the draft from its last "@". */
  mentionText: ByUUID<string>
  emojisSuggestions: ByUUID<CustomEmoji[]>
  mentionSuggestions: ByUUID<ChatParticipant[]>
  replyToMessage: ByUUID<ChatMessage | null>
  /** The width of all link cards, or 0 until one has been measured. */
  embedContainerWidth: number
}

type Setters = { [Name in keyof Fields as `set${Capitalize<Name>}`]: (update: Update<Fields[Name]>) => void }

type ChatsState = Fields & Setters & { resetSuggestions: (chatUUID: string) => void }

/** The state that the message list and the composer share. It is never persisted. */
export const useChatsStore = createAccountStore<ChatsState>(set => {
  const setter =
    <Name extends keyof Fields>(name: Name) =>
    (update: Update<Fields[Name]>) =>
      set((state: Fields) => ({ [name]: applyUpdate(update, state[name]) }))

  return {
    showEmojis: {},
    showMention: {},
    emojisText: {},
    mentionText: {},
    emojisSuggestions: {},
    mentionSuggestions: {},
    replyToMessage: {},
    embedContainerWidth: 0,
    setShowEmojis: setter("showEmojis"),
    setShowMention: setter("showMention"),
    setEmojisText: setter("emojisText"),
    setMentionText: setter("mentionText"),
    setEmojisSuggestions: setter("emojisSuggestions"),
    setMentionSuggestions: setter("mentionSuggestions"),
    setReplyToMessage: setter("replyToMessage"),
    setEmbedContainerWidth: setter("embedContainerWidth"),
    resetSuggestions: uuid =>
      set(state => ({
        showEmojis: { ...state.showEmojis, [uuid]: false },
        showMention: { ...state.showMention, [uuid]: false },
        emojisText: { ...state.emojisText, [uuid]: "" },
        mentionText: { ...state.mentionText, [uuid]: "" },
        emojisSuggestions: { ...state.emojisSuggestions, [uuid]: [] },
        mentionSuggestions: { ...state.mentionSuggestions, [uuid]: [] }
      }))
  }
})

/** Returns an updater that replaces one entry of a map in the store. */
export const withEntry =
  <Value>(uuid: string, value: NoInfer<Value>) =>
  (map: ByUUID<Value>): ByUUID<Value> => ({ ...map, [uuid]: value })

export const hasEmojiSuggestions = (state: ChatsState, chatUUID: string): boolean =>
  Boolean(state.showEmojis[chatUUID] && state.emojisText[chatUUID] && state.emojisSuggestions[chatUUID]?.length)

export const hasMentionSuggestions = (state: ChatsState, chatUUID: string): boolean =>
  Boolean(state.showMention[chatUUID] && state.mentionText[chatUUID] && state.mentionSuggestions[chatUUID]?.length)

export const hasSuggestions = (state: ChatsState, chatUUID: string): boolean =>
  hasEmojiSuggestions(state, chatUUID) || hasMentionSuggestions(state, chatUUID)

/** Ends the chat's reply and closes its suggestions. The draft and an edit are kept. */
export function resetComposer(chatUUID: string): void {
  const { resetSuggestions, setReplyToMessage } = useChatsStore.getState()
  resetSuggestions(chatUUID)
  setReplyToMessage(withEntry(chatUUID, null))
}
