/*
 * Shows the app's name in the centre of an otherwise empty screen.
 */
import { Text, View } from "react-native"

export function StartPage() {
  return (
    <View className="flex-1 items-center justify-center bg-background">
      <Text className="text-3xl font-semibold text-foreground">Orvex</Text>
    </View>
  )
}
