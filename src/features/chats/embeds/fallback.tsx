import { memo, useContext, useLayoutEffect } from "react"
import type { GestureResponderEvent } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { browser } from "@/device/browser"
import { Text } from "@/ui/text"
import { FollowingText } from "./followingText"

/** A link as pressable text, either on its own line or inside a `Text`. */
export const Fallback = memo(function Fallback({ link }: { link: string }) {
  const following = useContext(FollowingText)
  const onShownChange = following?.onShownChange
  useLayoutEffect(() => {
    onShownChange?.(true)
    return () => onShownChange?.(false)
  }, [onShownChange])

  const onPress = (event: GestureResponderEvent) => {
    event.preventDefault()
    event.stopPropagation()
    void open(link).catch(showError)
  }
  const text = (
    <Text variant="subhead" role="link" className="max-w-full self-start text-link" onPress={onPress}>
      {link}
    </Text>
  )
  if (!following) return text
  return (
    <Text variant="subhead" className="max-w-full self-start">
      {text}
      {/* A link in this text has no following text of its own. */}
      <FollowingText value={null}>{following.text}</FollowingText>
    </Text>
  )
})

async function open(link: string): Promise<void> {
  if (!(await browser.open(link))) throw new Error(translateMemoized("errors.cannotOpenURL"))
}
