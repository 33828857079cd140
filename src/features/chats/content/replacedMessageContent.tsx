/*
 * Turns the raw text of a message into native views. The text is tokenized and grouped into
 * blocks, and each block becomes a code block, a link with its card, or a paragraph whose tokens
 * are rendered inline. The same inline renderer also produces the text that follows a link, so
 * mentions and emojis look alike in both places.
 */
import { memo, useMemo } from "react"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { useHasInternet } from "@/core/query/netInfo"
import { endDirections } from "@/core/text/direction"
import { translateMemoized } from "@/core/text/i18n"
import { Text } from "@/ui/text"
import type { ChatMessage } from "@/worker/records"
import type { ChatMembers } from "../chatRecords"
import { Fallback } from "../embeds/fallback"
import { EmojiImage } from "../emojis/emojiImage"
import { type InlineToken, toBlocks } from "./blocks"
import { CodeBlock } from "./codeBlock"
import { isOnlyEmojis, mentionLabel, tokenize } from "./grammar"
import { Link } from "./link"
import { Mention } from "./mention"

const SMALL_EMOJI_SIZE = 20
const LARGE_EMOJI_SIZE = 32

/** The full text of a message: words flow around mentions and emojis, while code and link cards take their own lines. */
export const ReplacedMessageContent = memo(function ReplacedMessageContent({
  chat,
  message: { message: text },
  embedsDisabled,
  edited
}: {
  chat: ChatMembers
  message: ChatMessage
  embedsDisabled: boolean
  edited: boolean
}) {
  const embeds = useHasInternet() && !embedsDisabled
  const blocks = useMemo(() => toBlocks(tokenize(text), { embeds }), [text, embeds])
  // A message made up only of emojis draws them at 32 instead of 20, and its paragraphs get a
  // taller line to fit.
  const large = useMemo(() => isOnlyEmojis(text), [text])

  // Text comes back as a plain string, which needs no key in a list; the elements do.
  const renderInline = (token: InlineToken, key: number) => {
    switch (token.kind) {
      case "text":
        return endDirections(token.text)
      case "mention":
        return <Mention key={key} name={mentionLabel(token.name, chat.participants)} />
      case "link":
        return <Fallback key={key} link={token.link} />
      case "emoji":
        return <EmojiImage key={key} emoji={token.emoji} size={large ? LARGE_EMOJI_SIZE : SMALL_EMOJI_SIZE} />
    }
  }

  // The link is part of its block's key, so an edit that changes the link mounts a fresh card
  // without the old one's state. An empty `following` is passed as undefined, because an empty
  // array is truthy and `Link` would render an empty text for it.
  return (
    <View className="items-start gap-1">
      {blocks.map((block, index) =>
        block.kind === "code" ? (
          <CodeBlock key={index} code={block.code} />
        ) : block.kind === "link" ? (
          <Link
            key={`${index}:${block.link}`}
            link={block.link}
            following={block.following.length > 0 ? block.following.map(renderInline) : undefined}
          />
        ) : (
          <Text key={index} variant="subhead" className={twMerge("max-w-full", large && "leading-[2.25rem]")}>
            {block.tokens.map(renderInline)}
          </Text>
        )
      )}
      {edited ? (
        <Text variant="caption1" className="text-muted-foreground">
          {translateMemoized("chats.messages.edited")}
        </Text>
      ) : null}
    </View>
  )
})
