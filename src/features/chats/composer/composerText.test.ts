/*
 * Checks which suggestions the typed text yields, how a pick completes it, and that edits and
 * drafts stay separate. The tests share one chat and its stored state, so each sets the text it
 * relies on first.
 */
import { expect, test } from "vitest"
import { cases } from "../../../../tests/cases"
import { chatRecord, messageRecord } from "../../../../tests/chats/records"
import { getComposerText, getDraft, setDraft } from "../draft"
import { useChatsStore } from "../useChatsStore"
import { completeText, onComposerTextChange } from "./composerText"
import { cancelEdit, startEdit } from "./targets"

const chat = chatRecord()

function suggestionsFor(text: string): string[] {
  onComposerTextChange(chat, text)
  // The key "chat" must match the uuid of the record from chatRecord().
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
  // The colons in "10:30" and ":wave:" must survive; only ":tad" is replaced, and a space follows
  // the pick.
  onComposerTextChange(chat, "10:30 :wave: :tad")
  completeText(chat.uuid, ":", ":tada:")
  expect([getDraft(chat.uuid), useChatsStore.getState().showEmojis.chat]).toEqual(["10:30 :wave: :tada: ", false])
})

test("an edit keeps its text apart from the draft, also when it is emptied or chosen again", () => {
  const message = messageRecord()
  setDraft(chat.uuid, "A draft")
  startEdit(chat.uuid, message)
  expect(getComposerText(chat.uuid)).toBe(message.message)
  onComposerTextChange(chat, "")
  onComposerTextChange(chat, "Bye @al")
  startEdit(chat.uuid, message)
  expect([getComposerText(chat.uuid), getDraft(chat.uuid)]).toEqual(["Bye @al", "A draft"])
  cancelEdit(chat.uuid)
  expect(getComposerText(chat.uuid)).toBe("A draft")
})
