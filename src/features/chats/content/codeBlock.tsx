/*
 * Draws code from a message in a monospaced card whose press copies exactly the string that is
 * shown; toRichToken has already removed the fences and the outer white space. Since the prop is a
 * string, memo skips equal code even when the message is split again.
 */
import { memo } from "react"
import { copyText } from "@/core/services/copyText"
import { Text } from "@/ui/text"
import { CardPressable } from "../embeds/cardPressable"
import { useChatEmbedContainerStyle } from "../embeds/useChatEmbedContainerStyle"

/** A card that shows a block of code and copies it when pressed. */
export const CodeBlock = memo(function CodeBlock({ code }: { code: string }) {
  const containerStyle = useChatEmbedContainerStyle()
  return (
    <CardPressable
      className="self-stretch rounded-lg bg-grey6 p-2"
      style={containerStyle}
      onPress={() => void copyText(code)}
    >
      <Text variant="footnote" className="font-mono text-muted-foreground">
        {code}
      </Text>
    </CardPressable>
  )
})
