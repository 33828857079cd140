import { useEffect } from "react"
import { Sheet, useSheetRef } from "@/ui/overlays/sheet"
import { ItemInfo } from "./itemInfo"
import { useItemInfo } from "./useItemInfo"

/** The bottom sheet that shows the properties of the item passed to `itemInfo`. */
export function ItemInfoSheet() {
  const { item } = useItemInfo()
  const sheet = useSheetRef()

  useEffect(() => {
    if (item) sheet.current?.present()
  }, [item, sheet])

  return (
    <Sheet
      ref={sheet}
      label={item?.name ?? ""}
      enablePanDownToClose
      onChange={index => index < 0 && useItemInfo.setState({ item: null })}
    >
      {item ? <ItemInfo item={item} /> : null}
    </Sheet>
  )
}
