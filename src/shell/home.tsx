import { router } from "expo-router"
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/button"
import { Text } from "@/ui/text"
import { useAccountQuery } from "./queries/account"

/** Until the real home screen comes: it fetches the account, which the rest of the shell only reads, and leads to the settings. */
export function Home() {
  const account = useAccountQuery()
  return (
    <View className="flex-1 items-center justify-center gap-6 bg-background p-6">
      <Text variant="heading">{account.data?.account.email}</Text>
      <Button testID="settings" variant="tonal" onPress={() => router.push("/settings")}>
        <Text>{translateMemoized("settings.index.title")}</Text>
      </Button>
    </View>
  )
}
