import { useState } from "react"

/** The size that browsers start from. */
const NORMAL = 16

export function useTextScale(): number {
  const [scale] = useState(() => parseFloat(getComputedStyle(document.documentElement).fontSize) / NORMAL)
  return scale
}
