/*
 * Fades a single line of text in and out as useTypingText starts and stops returning one for the
 * chat.
 */
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { Text } from "@/ui/text"
import type { ChatMembers } from "../chatRecords"
import { useTypingText } from "../typists"

/** Shows who is typing in the chat. */
export function Typing({ chat }: { chat: ChatMembers }) {
  const text = useTypingText(chat.uuid)
  // Removing the whole animated view, rather than emptying its text, is what starts the exit
  // animation.
  if (!text) return null
  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      className="items-start rounded-t-[6px] bg-background px-4 py-0.5"
    >
      <Text variant="footnote" numberOfLines={1} className="max-w-full text-muted-foreground">
        {text}
      </Text>
    </Animated.View>
  )
}
