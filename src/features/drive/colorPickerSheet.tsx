import { useEffect, useRef } from "react"
import { View } from "react-native"
import ColorPicker, { HueSlider, Panel1, Preview } from "reanimated-color-picker"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { DEFAULT_DIRECTORY_COLOR } from "@/ui/fileIcons/directoryColor"
import { Sheet, useSheetRef } from "@/ui/overlays/sheet"
import { Text } from "@/ui/text"
import { useColorPickerRequest } from "./colorPicker"

/** Answers whoever asks for a folder's colour. */
export function ColorPickerSheet() {
  const request = useColorPickerRequest(state => state.request)
  const sheet = useSheetRef()
  /** Set by the button alone: whatever else closes the sheet cancels. */
  const selected = useRef<string>(undefined)

  useEffect(() => {
    selected.current = undefined
    if (request) sheet.current?.present()
    else sheet.current?.forceClose()
  }, [request, sheet])

  const answer = () => {
    const color = selected.current
    request?.answer(color === undefined ? { cancelled: true } : { cancelled: false, color })
  }
  const close = (color?: string) => {
    selected.current = color
    sheet.current?.forceClose()
  }
  return (
    <Sheet
      ref={sheet}
      label={translateMemoized("drive.list.item.menu.color")}
      enablePanDownToClose
      onChange={index => index < 0 && answer()}
    >
      {request ? (
        <Palette
          key={request.id}
          initialColor={request.options.currentColor ?? DEFAULT_DIRECTORY_COLOR}
          onSelect={close}
          onCancel={() => close()}
        />
      ) : null}
    </Sheet>
  )
}

function Palette({
  initialColor,
  onSelect,
  onCancel
}: {
  initialColor: string
  onSelect: (color: string) => void
  onCancel: () => void
}) {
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
