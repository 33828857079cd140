/*
 * Fills a chat that has no messages to show with a notice about encryption, and with a spinner
 * while messages are still loading.
 */
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"

export function EmptyChat({ isLoading }: { isLoading: boolean }) {
  const { colors } = useColorScheme()
  // The box around the spinner keeps its height when the spinner goes. Otherwise the centred icon
  // and texts would jump when loading ends.
  return (
    <View className="flex-1 items-center justify-center gap-2 p-6">
      <Icon name="lock-outline" size={48} color={colors.grey3} />
      <Text variant="heading" className="text-center">
        {translateMemoized("chats.messages.encryptedTitle")}
      </Text>
      <Text variant="subhead" className="text-center text-muted-foreground">
        {translateMemoized("chats.messages.encryptedText")}
      </Text>
      <View className="h-6">{isLoading ? <ActivityIndicator color={colors.foreground} /> : null}</View>
    </View>
  )
}
