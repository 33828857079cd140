/*
 * Draws two stateless dividers for the message list: a date between two thin lines, and a filled
 * label at the end of a coloured line.
 */
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { simpleDateNoTime } from "@/core/text/simpleDate"
import { Text } from "@/ui/text"

/**
 * Both lines take an equal share of the free width, which keeps a date of any length centred.
 */
export const DaySeparator = ({ timestamp }: { timestamp: number }) => (
  <View className="flex-row items-center gap-2 px-4 pb-2">
    <View className="h-px flex-1 bg-border" />
    <Text variant="caption1" className="text-muted-foreground">
      {simpleDateNoTime(timestamp)}
    </Text>
    <View className="h-px flex-1 bg-border" />
  </View>
)

export const UnreadMarker = () => (
  <View className="flex-row items-center px-4">
    <View className="h-px flex-1 bg-alert" />
    <View className="rounded-lg bg-alert px-1.5">
      <Text variant="caption2" className="font-semibold text-white uppercase">
        {translateMemoized("chats.messages.new")}
      </Text>
    </View>
  </View>
)
