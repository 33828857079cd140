/*
 * Checks how messages are split into tokens, how tokens become blocks, and that the emoji list
 * fits the grammar. Most cases turn the result into short strings with describe and compare those,
 * so a changed label in describe changes the expected lists too.
 */
import { expect, test } from "vitest"
import { cases } from "../../../../tests/cases"
import { chatRecord } from "../../../../tests/chats/records"
import { customEmojis } from "../emojis/customEmojis"
import { toBlocks } from "./blocks"
import { isOnlyEmojis, MAX_RICH_TOKENS, mentionLabel, type MessageContentToken, tokenize } from "./grammar"

function describe(token: MessageContentToken): string {
  if (token.kind === "text") return token.text
  if (token.kind === "mention") return `<@${mentionLabel(token.name, chatRecord().participants)}>`
  if (token.kind === "emoji") return `<${token.emoji.name}>`
  return token.kind === "code" ? `<code ${token.code}>` : `<link ${token.link}>`
}

cases("a message is split into mentions, emojis, code, links and text", text => tokenize(text).map(describe), [
  ["", []],
  ["@everyones", ["<@Everyone>", "s"]],
  ["@ada@example.test, @cleo@example.test.", ["<@Ada>", ", ", "<@cleo@example.test>", "."]],
  ["@Ada@example.test @gone@example.test", ["<@Unknown>", " ", "<@Unknown>"]],
  ["ada@example.test @Everyone", ["ada@example.test @Everyone"]],
  ["a :tada::hearteyes:\nb", ["a ", "<Tada>", "<HeartEyes>", "\nb"]],
  ["10:30:15 :TADA: :wave::skin-tone-2: :constructor:", ["10:30:15 :TADA: :wave::skin-tone-2: :constructor:"]],
  ["``````", ["<code >"]],
  ["```\n:tada:\n@everyone\n``` ```open", ["<code :tada:\n@everyone>", " ```open"]],
  ["see https://a.test/#/d/1%23f?x=1, ok", ["see ", "<link https://a.test/#/d/1%23f?x=1>", ", ok"]],
  ["(https://a.test/x).", ["(", "<link https://a.test/x>", ")."]],
  ["https://a.test/a_(b)? https://a.test: b", ["<link https://a.test/a_(b)>", "? ", "<link https://a.test>", ": b"]],
  ["see:https://a.test HTTPS://a.test", ["see:https://a.test HTTPS://a.test"]]
])

// The length of all codes together is compared with that of the trimmed message: 12 and 12 in the
// first case, 12 and 13 in the second because of the space. An empty message has no match at all,
// so it gives false.
cases("only emoji codes without anything between them are drawn large", isOnlyEmojis, [
  [" :tada::wave:\n", true],
  [":tada: :wave:", false],
  ["Yes :tada:", false],
  ["", false]
])

cases(
  "code and https links interrupt a paragraph, without leaving empty lines around them or losing what follows them",
  ([text, embeds]: [string, boolean]) =>
    toBlocks(tokenize(text), { embeds }).map(block => {
      if (block.kind === "paragraph") return block.tokens.map(describe).join("")
      return describe(block) + (block.kind === "link" ? block.following.map(describe).join("") : "")
    }),
  [
    [
      ["a\nhttps://a.test\n```b```\nc", true],
      ["a", "<link https://a.test>", "<code b>", "c"]
    ],
    [
      ["(a https://a.test). b https://a.test.", true],
      ["(a", "<link https://a.test>). b", "<link https://a.test>."]
    ],
    [
      ["Is it https://a.test? :)", true],
      ["Is it", "<link https://a.test>? :)"]
    ],
    [
      ["https://a.test!!!\nMore https://a.test :)", true],
      ["<link https://a.test>!!!", "More", "<link https://a.test>", ":)"]
    ],
    [["a https://a.test b", false], ["a <link https://a.test> b"]],
    [["a http://a.test b", true], ["a <link http://a.test> b"]],
    [["\na\n\n\n\n\nb\n", true], ["a\n\nb"]],
    [["\n\n\n", true], []]
  ]
)

test("a message with thousands of emojis keeps its whole text but draws only a limited number of them", () => {
  const tokens = tokenize(":tada:".repeat(8000))
  // The first 200 codes become emojis, and the other 7800 have to end up in one text token, not in
  // thousands of small ones.
  expect(tokens.slice(MAX_RICH_TOKENS)).toEqual([{ kind: "text", text: ":tada:".repeat(8000 - MAX_RICH_TOKENS) }])
})

test("every emoji has its own id, which the grammar finds and which cannot be part of a time", () => {
  // Comparing a filtered list with an empty one makes a failure show the emojis concerned. Two
  // emojis with the same id but different names would fail here, as the lookup can return just one
  // of them.
  expect(customEmojis.filter(emoji => tokenize(`:${emoji.id}:`).map(describe).join() !== `<${emoji.name}>`)).toEqual([])
  // Refuses ids that consist of digits or have fewer than three characters. An emoji with the id
  // "30" would otherwise appear in the middle of "10:30:15".
  expect(customEmojis.filter(({ id }) => /^(\d+|.{0,2})$/.test(id))).toEqual([])
})
