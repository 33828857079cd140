import { useState } from "react"

/** The default root font size of browsers, in pixels. */
const DEFAULT_FONT_SIZE = 16

export function useTextScale(): number {
  const [scale] = useState(() => parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE)
  return scale
}
