/* eslint-disable no-restricted-syntax -- it goes before users read it */
import { router, useSegments } from "expo-router"
import { View } from "react-native"
import { Button } from "@/ui/controls/button"
import { Text } from "@/ui/text"

/** Stands in for a screen that is still to come: its name and a way back. */
export function NotBuilt() {
  const segments = useSegments()
  return (
    <View className="flex-1 items-center justify-center gap-6 bg-background p-6">
      <Text variant="heading">{segments.join(" / ")}</Text>
      <Text className="text-center text-muted-foreground">This screen is still to come.</Text>
      {router.canGoBack() && (
        <Button variant="tonal" onPress={() => router.back()}>
          <Text>OK</Text>
        </Button>
      )}
    </View>
  )
}
