import { lazy, Suspense, useEffect, useRef } from "react"
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { DEFAULT_DIRECTORY_COLOR } from "@/ui/fileIcons/directoryColor"
import { Sheet, useSheetRef } from "@/ui/overlays/sheet"
import { useColorPickerRequest } from "./colorPicker"

// The colour picker is loaded on demand, because its library is large and rarely used.
const ColorPalette = lazy(() => import("./colorPalette"))

/** The bottom sheet that handles `colorPicker` requests. */
export function ColorPickerSheet() {
  const request = useColorPickerRequest(state => state.request)
  const sheet = useSheetRef()
  /** The confirmed colour. Only the select button sets it, so closing the sheet in any other way cancels. */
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
        <Suspense fallback={<View className="h-96" />}>
          <ColorPalette
            key={request.id}
            initialColor={request.options.currentColor ?? DEFAULT_DIRECTORY_COLOR}
            onSelect={close}
            onCancel={() => close()}
          />
        </Suspense>
      ) : null}
    </Sheet>
  )
}
