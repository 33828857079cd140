import { useRef, useState, type ComponentProps, type ReactNode, type RefObject } from "react"
import { View } from "react-native"
import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetView,
  type BottomSheetModalProps
} from "@gorhom/bottom-sheet"
import { useCSSVariable } from "uniwind"
import { useBackKey } from "@/device/backKey"
import { Layer, useBlocksLayersBelow } from "./layers"

/** The handle of one Sheet: `present()` opens it, `forceClose()` closes it at once. */
export const useSheetRef = () => useRef<BottomSheetModal>(null)

/** Open it by `present()` of its handle; a close before the first `present()` would keep it shut for good. */
export function Sheet({
  ref,
  onChange,
  children,
  ...props
}: Omit<BottomSheetModalProps, "onChange" | "onDismiss" | "children"> & {
  ref: RefObject<BottomSheetModal | null>
  onChange?: (index: number) => void
  children: ReactNode
}) {
  const [card, border, handle] = useCSSVariable(["--color-card", "--color-grey5", "--color-grey4"]) as string[]
  const [open, setOpen] = useState(false)

  const overlay = useBlocksLayersBelow("sheet", open)
  useBackKey(open, () => ref.current?.dismiss())

  return (
    <BottomSheetModal
      ref={ref}
      containerComponent={SheetLayer}
      backgroundStyle={{ backgroundColor: card }}
      style={{ borderWidth: 1, borderColor: border, borderTopLeftRadius: 16, borderTopRightRadius: 16 }}
      handleIndicatorStyle={{ backgroundColor: handle }}
      backdropComponent={Backdrop}
      onChange={index => {
        if (index < 0) return // reported by onDismiss, which comes once however the sheet was closed
        setOpen(true)
        onChange?.(index)
      }}
      onDismiss={() => {
        setOpen(false)
        onChange?.(-1)
      }}
      {...props}
    >
      <BottomSheetView>
        <View ref={overlay} tabIndex={-1} role="dialog" aria-modal>
          {children}
        </View>
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const SheetLayer = ({ children }: { children?: ReactNode }) => <Layer name="sheet">{children}</Layer>

const Backdrop = (props: ComponentProps<typeof BottomSheetBackdrop>) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.4} />
)
