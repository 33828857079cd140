/* eslint-disable no-restricted-syntax -- it goes before users read it */
import { View } from "react-native"
import { useBackKey } from "@/device/backKey"
import { useGalleryStore } from "@/features/drive/useGalleryStore"
import { Button } from "@/ui/controls/button"
import { useBlocksLayersBelow } from "@/ui/overlays/layers"
import { Text } from "@/ui/text"

/** Still to come. Until then it says so, and lets the user go back. */
export function GalleryModal() {
  const { visible, reset } = useGalleryStore()
  const view = useBlocksLayersBelow("gallery", visible)
  useBackKey(visible, reset)
  if (!visible) return null
  return (
    <View ref={view} tabIndex={-1} className="absolute inset-0 items-center justify-center gap-6 bg-background p-6">
      <Text className="text-center text-muted-foreground">This screen is still to come.</Text>
      <Button variant="tonal" onPress={reset}>
        <Text>OK</Text>
      </Button>
    </View>
  )
}
