import { expect, test } from "vitest"
import { cases } from "../../../../tests/cases"
import { chatRecord, messageRecord } from "../../../../tests/chats/records"
import { getDraft } from "../draft"
import { useChatsStore } from "../useChatsStore"
import { completeDraft, onComposerTextChange } from "./composerText"

const chat = chatRecord()

function suggestionsFor(text: string): string[] {
  onComposerTextChange(chat, text)
  const { emojisSuggestions, mentionSuggestions } = useChatsStore.getState()
  return [...emojisSuggestions.chat!.map(({ id }) => id), ...mentionSuggestions.chat!.map(({ email }) => email)]
}

cases("the end of the draft decides what is suggested", suggestionsFor, [
  ["yay :TADA", ["tada"]],
  ["yay :tada\n", ["tada"]],
  ["yay :tada ", []],
  ["yay :", []],
  ["@", ["cleo@example.test", "ada@example.test", "robert@example.test"]],
  [":) @BO", ["robert@example.test"]],
  ["@rober", ["robert@example.test"]],
  ["@ada:tada", ["tada"]]
])

test("at most 100 emojis are suggested, also for a query inside their names", () => {
  expect(suggestionsFor(":e")).toHaveLength(100)
})

test("a pick replaces only the last code and closes the suggestions", () => {
  onComposerTextChange(chat, "10:30 :wave: :tad")
  completeDraft(chat.uuid, ":", ":tada:")
  expect([getDraft(chat.uuid), useChatsStore.getState().showEmojis.chat]).toEqual(["10:30 :wave: :tada: ", false])
})

test("changing the text keeps an edit going, and emptying it ends the edit", () => {
  const message = messageRecord()
  useChatsStore.getState().setEditMessage({ chat: message })
  onComposerTextChange(chat, "H")
  expect(useChatsStore.getState().editMessage.chat).toBe(message)
  onComposerTextChange(chat, "")
  expect(useChatsStore.getState().editMessage.chat).toBeNull()
})
