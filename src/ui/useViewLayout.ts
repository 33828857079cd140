import { type RefObject, useCallback, useLayoutEffect, useState } from "react"
import type { View } from "react-native"
import { columnLeft } from "./desktop/column"

const EMPTY_LAYOUT = { width: 0, height: 0, x: 0, y: 0 }

type ViewLayout = typeof EMPTY_LAYOUT

/** Measures a view's position and size in the window before its first paint. Pass `onLayout` to the same view. */
export function useViewLayout(view: RefObject<View | null>): { layout: ViewLayout; onLayout: () => void } {
  const [layout, setLayout] = useState(EMPTY_LAYOUT)

  const measure = useCallback(() => {
    const box = view.current?.getBoundingClientRect()
    if (!box) return
    const { width, height, y } = box
    const x = box.x - columnLeft()
    setLayout(old =>
      old.width === width && old.height === height && old.x === x && old.y === y ? old : { width, height, x, y }
    )
  }, [view])

  useLayoutEffect(measure, [measure])
  return { layout, onLayout: measure }
}
