import { useEffect, useState } from "react"
import { Dimensions, type ScaledSize } from "react-native"
import { type EdgeInsets, useSafeAreaInsets } from "react-native-safe-area-context"

/** Dimensions are read after this delay, because they are not final yet when a rotation is reported. */
const SETTLING_TIME = 100
/** A device counts as a tablet if the shorter side of its screen has at least this many points. */
const MIN_TABLET_SIDE = 600

export interface ScreenMetrics {
  window: ScaledSize
  screen: ScaledSize
  isPortrait: boolean
  isLandscape: boolean
  insets: EdgeInsets
  isTablet: boolean
}

export function useDimensions(): ScreenMetrics {
  const [sizes, setSizes] = useState(read)
  const insets = useSafeAreaInsets()

  useEffect(() => {
    let settled: ReturnType<typeof setTimeout> | undefined
    const subscription = Dimensions.addEventListener("change", () => {
      clearTimeout(settled)
      settled = setTimeout(() => setSizes(read()), SETTLING_TIME)
    })
    return () => {
      clearTimeout(settled)
      subscription.remove()
    }
  }, [])

  const { window, screen } = sizes
  const isPortrait = window.height > window.width
  return {
    ...sizes,
    isPortrait,
    isLandscape: !isPortrait,
    insets,
    isTablet: Math.min(screen.width, screen.height) >= MIN_TABLET_SIDE
  }
}
export default useDimensions

const read = () => ({ window: Dimensions.get("window"), screen: Dimensions.get("screen") })
