import { translateMemoized } from "@/core/text/i18n"
import type { ChatParticipant } from "@/worker/records"
import { participantName } from "../chatRecords"
import { type CustomEmoji, findEmoji } from "../emojis/customEmojis"
import { regexifyString } from "./regexifyString"

// All clients of the platform share this grammar, so it cannot be changed here alone.

export const emojiRegexWithSkinTones = /:[\d+_a-z-]+(?:::skin-tone-\d+)?:/gi
export const codeRegex = /```[\s\S]*?```/gi
export const urlRegex =
  /https?:\/\/(?:www\.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,64}\b[-a-zA-Z0-9()@:%_+.~#?&/=]*/gi
export const MENTION_REGEX = /@[\w.-]+@[\w.-]+\.\w+|@everyone/g
export const lineBreakRegex = /\n/gi

/** Matches any special token in a message. It is case-sensitive, unlike most of the patterns that it is built from. */
export const messageContentRegex = new RegExp(
  [emojiRegexWithSkinTones, codeRegex, urlRegex, MENTION_REGEX, lineBreakRegex].map(({ source }) => source).join("|")
)

export type MessageContentToken =
  | { kind: "text"; text: string }
  /** A mention, whose `name` is an email address or "everyone". */
  | { kind: "mention"; name: string }
  | { kind: "code"; code: string }
  | { kind: "link"; link: string }
  | { kind: "emoji"; emoji: CustomEmoji }

/**
 * The most emojis, code blocks and other special tokens per message. Thousands of their views would freeze the list, so
 * further ones stay text.
 */
export const MAX_RICH_TOKENS = 200

/** Splits a message into tokens. Adjacent pieces of text, line breaks included, are merged into one token. */
export function tokenize(message: string): MessageContentToken[] {
  const tokens: MessageContentToken[] = []
  let richTokens = 0
  const decorator = (match: string) => {
    const token = richTokens < MAX_RICH_TOKENS ? toRichToken(match) : undefined
    if (token) richTokens++
    return token ?? match
  }
  for (const piece of regexifyString({ pattern: messageContentRegex, decorator, input: message })) {
    const last = tokens.at(-1)
    if (typeof piece !== "string") tokens.push(...withoutPunctuation(piece))
    else if (last?.kind === "text") last.text += piece
    else if (piece) tokens.push({ kind: "text", text: piece })
  }
  return tokens
}

/**
 * Removes the punctuation of the surrounding sentence from the end of a link. A closing bracket belongs to the link only
 * if it was opened there.
 */
export function trimLink(link: string): string {
  let unopened = link.split(")").length - link.split("(").length
  let end = link.length
  while (/[.:?]/.test(link.charAt(end - 1)) || (link.charAt(end - 1) === ")" && unopened-- > 0)) end--
  return link.slice(0, end)
}

function withoutPunctuation(token: MessageContentToken): MessageContentToken[] {
  if (token.kind !== "link") return [token]
  const link = trimLink(token.link)
  const text = token.link.slice(link.length)
  return text
    ? [
        { kind: "link", link },
        { kind: "text", text }
      ]
    : [{ kind: "link", link }]
}

/** Tells whether the message consists of emoji codes alone, written back to back. */
export const isOnlyEmojis = (message: string): boolean =>
  message.match(emojiRegexWithSkinTones)?.join("").length === message.trim().length

export function mentionLabel(name: string, participants: ChatParticipant[]): string {
  if (name === "everyone") return translateMemoized("chats.messages.everyone")
  const participant = participants.find(({ email }) => email === name)
  return participant ? participantName(participant) : translateMemoized("chats.messages.unknown")
}

/** Converts a match of the message grammar into a token. The match's first character determines its kind. */
function toRichToken(match: string): MessageContentToken | undefined {
  if (match.startsWith("@")) return { kind: "mention", name: match.slice(1) }
  if (match.startsWith("`")) return { kind: "code", code: match.replaceAll("```", "").trim() }
  if (match.startsWith("h")) return { kind: "link", link: match }
  const emoji = match.startsWith(":") ? findEmoji(match.slice(1, -1)) : undefined
  return emoji && { kind: "emoji", emoji }
}
