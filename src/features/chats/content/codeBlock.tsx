import { memo } from "react"
import { alerts, showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { clipboard } from "@/device/clipboard"
import { Text } from "@/ui/text"
import { CardPressable } from "../embeds/cardPressable"
import { useChatEmbedContainerStyle } from "../embeds/useChatEmbedContainerStyle"

/** A card that shows a block of code and copies it when pressed. */
export const CodeBlock = memo(function CodeBlock({ code }: { code: string }) {
  const containerStyle = useChatEmbedContainerStyle()
  const copy = async () => {
    await clipboard.setText(code)
    alerts.normal(translateMemoized("copiedToClipboard"))
  }
  return (
    <CardPressable
      className="self-stretch rounded-lg bg-grey6 p-2"
      style={containerStyle}
      onPress={() => void copy().catch(showError)}
    >
      <Text variant="footnote" className="font-mono text-muted-foreground">
        {code}
      </Text>
    </CardPressable>
  )
})
