import { memo } from "react"
import { Pressable } from "react-native"
import { Text } from "@/ui/text"

/** A mention, shown as a pill inside a line of text. It swallows presses, so they do not open the message's actions. */
export const Mention = memo(function Mention({ name }: { name: string }) {
  return (
    <Pressable onPress={() => {}} tabIndex={-1} className="max-w-full rounded-lg bg-highlight px-1">
      <Text variant="subhead" numberOfLines={1} className="leading-5 text-white">{`@${name}`}</Text>
    </Pressable>
  )
})
