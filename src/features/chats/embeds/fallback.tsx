import { memo } from "react"
import type { GestureResponderEvent } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { browser } from "@/device/browser"
import { Text } from "@/ui/text"

/** A link as pressable text, either on its own line or inside a `Text`. */
export const Fallback = memo(function Fallback({ link }: { link: string }) {
  const onPress = (event: GestureResponderEvent) => {
    event.preventDefault()
    event.stopPropagation()
    void open(link).catch(showError)
  }
  return (
    <Text variant="subhead" role="link" className="max-w-full self-start text-link" onPress={onPress}>
      {link}
    </Text>
  )
})

async function open(link: string): Promise<void> {
  if (!(await browser.open(link))) throw new Error(translateMemoized("errors.cannotOpenURL"))
}
