import { useState } from "react"

/** The default root font size of browsers, in pixels. */
const NORMAL = 16

export function useTextScale(): number {
  const [scale] = useState(() => parseFloat(getComputedStyle(document.documentElement).fontSize) / NORMAL)
  return scale
}
