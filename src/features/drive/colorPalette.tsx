/*
 * Shows a colour picker above a cancel and a select button. The colour is kept here while the user
 * tries things out, and reaches the parent only through `onSelect`.
 */
import { useRef } from "react"
import { View } from "react-native"
import ColorPicker, { HueSlider, Panel1, Preview } from "reanimated-color-picker"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { Text } from "@/ui/text"

/**
 * Must stay the default export, because the sheet loads it with `lazy`.
 */
export default function ColorPalette({
  initialColor,
  onSelect,
  onCancel
}: {
  initialColor: string
  onSelect: (color: string) => void
  onCancel: () => void
}) {
  // A ref is enough, since nothing rendered here reads it. It starts with the initial colour,
  // which is what selecting without a change returns.
  const color = useRef(initialColor)
  const label = translateMemoized("drive.list.item.menu.color")
  return (
    <View className="gap-6 px-4 pt-2 pb-4">
      <ColorPicker value={initialColor} onCompleteJS={({ hex }) => (color.current = hex)} style={{ gap: 16 }}>
        <Preview hideText hideInitialColor style={{ ...SQUARE, height: 48 }} />
        <Panel1 style={SQUARE} accessibilityLabel={label} />
        <HueSlider style={SQUARE} accessibilityLabel={label} />
      </ColorPicker>
      <View className="flex-row gap-4">
        <Button variant="secondary" className="flex-1" onPress={onCancel}>
          <Text>{translateMemoized("sheets.colorPicker.cancel")}</Text>
        </Button>
        <Button className="flex-1" onPress={() => onSelect(color.current)}>
          <Text>{translateMemoized("sheets.colorPicker.select")}</Text>
        </Button>
      </View>
    </View>
  )
}

const SQUARE = { borderRadius: 0 }
