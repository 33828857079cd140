import { memo, type ReactNode, useMemo } from "react"
import { Text as NestedText } from "react-native"
import { twMerge } from "tailwind-merge"
import { endDirections } from "@/core/text/direction"
import { Text } from "@/ui/text"
import type { ChatMembers } from "../chatRecords"
import { EmojiImage } from "../emojis/emojiImage"
import { mentionLabel, type MessageContentToken, tokenize } from "./grammar"

const EMOJI_SIZE = 14
/** The limits on what is laid out of a long message. A single line can never show more. */
const MAX_TOKENS = 60
const MAX_TOKEN_LENGTH = 200

/** A message as a single line, cut off at its end. Nothing in it can be pressed. */
export const ReplacedMessageContentInline = memo(function ReplacedMessageContentInline({
  chat,
  text,
  prepend,
  textClassName,
  linkClassName
}: {
  chat: ChatMembers
  text: string
  prepend?: ReactNode
  textClassName?: string
  linkClassName?: string
}) {
  const tokens = useMemo(() => tokenize(text.replaceAll("\n", " ")).slice(0, MAX_TOKENS), [text])

  const render = (token: MessageContentToken, key: number) => {
    switch (token.kind) {
      case "text":
        return piece(token.text)
      case "code":
        return piece(token.code)
      case "mention":
        return piece(`@${mentionLabel(token.name, chat.participants)}`)
      case "link":
        return (
          <NestedText key={key} className={twMerge("text-link", linkClassName)}>
            {token.link.slice(0, MAX_TOKEN_LENGTH)}
          </NestedText>
        )
      case "emoji":
        return <EmojiImage key={key} emoji={token.emoji} size={EMOJI_SIZE} />
    }
  }

  return (
    <Text variant="subhead" numberOfLines={1} className={twMerge("shrink", textClassName)}>
      {typeof prepend === "string" ? piece(prepend) : prepend}
      {tokens.map(render)}
    </Text>
  )
})

const piece = (text: string): string => endDirections(text.slice(0, MAX_TOKEN_LENGTH))
