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

/** The height of the screen that stays visible above a fully expanded sheet. */
const TOP_GAP = 32

interface SheetHandle {
  present(): void
  /** Closes the sheet immediately. */
  forceClose(): void
}

export const useSheetRef = () => useRef<SheetHandle>(null)

/** A bottom sheet that fits its content and respects the safe area. Content that is taller than the screen scrolls. */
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
  /** Called with 0 when the sheet opens and with -1 after it has closed, for any reason. */
  onChange?: (index: number) => void
  children: ReactNode
}) {
  const { colors } = useColorScheme()
  const insets = useSafeAreaInsets()
  const modal = useRef<BottomSheetModal>(null)
  const [open, setOpen] = useState(false)

  useImperativeHandle(ref, () => ({
    present: () => modal.current?.present(),
    // Close the sheet only if it is open, because closing one that has never been opened would keep it from ever
    // opening.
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
      topInset={insets.top + TOP_GAP}
      handleComponent={null} // Our handle is part of the content, so that the whole sheet can be dragged.
      // Turn off the library's accessibility props, or screen readers announce the sheet as a slider.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      backdropComponent={Backdrop}
      // Set this when the sheet starts to slide in, so that the back key already closes it.
      onAnimate={(_from, to) => to >= 0 && setOpen(true)}
      // Closing is reported by onDismiss, which fires only once.
      onChange={index => index >= 0 && onChange?.(index)}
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

// Replaces the library's background, which screen readers announce as a slider.
const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />

const Backdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={0.4}
    // Hidden from screen readers, whose users close the sheet with the back key like any other overlay.
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
  />
)
