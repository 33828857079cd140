import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from "react"
import {
  BottomSheetBackdrop,
  type BottomSheetBackgroundProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView
} from "@gorhom/bottom-sheet"
import { View } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { useBackKey } from "@/device/backKey"
import { useColorScheme } from "../useColorScheme"
import { Layer, useBlocksLayersBelow } from "./layers"

/** What the highest sheet leaves of the screen behind it. */
const UNCOVERED = 32

export interface SheetHandle {
  present(): void
  /** Closes it at once. */
  forceClose(): void
}

export const useSheetRef = () => useRef<SheetHandle>(null)

/** As high as its content, which scrolls where the screen ends and keeps clear of the safe area. */
export function Sheet({
  ref,
  label,
  onChange,
  children,
  ...props
}: Omit<BottomSheetModalProps, "ref" | "onChange" | "onDismiss" | "bottomInset" | "children"> & {
  ref: Ref<SheetHandle>
  /** The sheet's name for screen readers. */
  label: string
  /** Told 0 when it opens and -1 once it has closed, however that came about. */
  onChange?: (index: number) => void
  children: ReactNode
}) {
  const { colors } = useColorScheme()
  const insets = useSafeAreaInsets()
  const modal = useRef<BottomSheetModal>(null)
  const [open, setOpen] = useState(false)

  useImperativeHandle(ref, () => ({
    present: () => modal.current?.present(),
    // A sheet that is closed before it has ever been open would stay shut for good.
    forceClose: () => open && modal.current?.forceClose()
  }))
  const overlay = useBlocksLayersBelow("sheet", open)
  useBackKey(open, () => modal.current?.dismiss())

  return (
    <BottomSheetModal
      ref={modal}
      containerComponent={SheetLayer}
      backgroundComponent={Background}
      backgroundStyle={{ backgroundColor: colors.card, borderRadius: 16 }}
      style={{ borderWidth: 1, borderColor: colors.grey5, borderTopLeftRadius: 16, borderTopRightRadius: 16 }}
      topInset={insets.top + UNCOVERED}
      handleComponent={null} // ours is part of the content, so that the whole sheet can be dragged
      accessible={false} // or readers take it for a slider
      accessibilityRole={null}
      accessibilityLabel={null}
      backdropComponent={Backdrop}
      onChange={index => {
        if (index < 0) return // reported by onDismiss, which comes once
        setOpen(true)
        onChange?.(index)
      }}
      onDismiss={() => {
        setOpen(false)
        onChange?.(-1)
      }}
      {...props}
    >
      <BottomSheetScrollView>
        <View ref={overlay} tabIndex={-1} role="dialog" aria-label={label} aria-modal className="pb-safe">
          <View className="my-2.5 h-1 w-8 self-center rounded-full bg-grey4" />
          {children}
        </View>
      </BottomSheetScrollView>
    </BottomSheetModal>
  )
}

const SheetLayer = ({ children }: { children?: ReactNode }) => <Layer name="sheet">{children}</Layer>

// The package's own is read out as a slider.
const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />

const Backdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={0.4}
    // Readers close the sheet by the back key, as all overlays.
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
  />
)
