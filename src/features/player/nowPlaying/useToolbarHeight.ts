import { useStoredNumber } from "@/core/storage/mmkvInstance"

/** The height of the now-playing toolbar, without the bottom safe-area inset. */
export const TOOLBAR_HEIGHT_KEY = "trackPlayerToolbarHeight"

const SPACE_BELOW_LAST_ROW = 100

/** Returns the toolbar's height, and the space that a list needs to scroll its last row clear of it. */
export function useToolbarHeight(): { toolbarHeight: number; footerHeight: number } {
  const [toolbarHeight = 0] = useStoredNumber(TOOLBAR_HEIGHT_KEY)
  return { toolbarHeight, footerHeight: toolbarHeight + SPACE_BELOW_LAST_ROW }
}
