import { type RefObject, useId, useLayoutEffect, useRef } from "react"
import { AccessibilityInfo, Platform, StyleSheet, View, type ViewProps } from "react-native"
import { create } from "zustand"

/** What lies above what, lowest first. Modal routes are screens. */
export const LAYERS = {
  screens: 0,
  search: 400, // the search overlay of the large-title header
  gallery: 500,
  sheet: 550,
  menu: 600,
  loader: 800,
  cover: 900,
  prompt: 950,
  notice: 1000
} as const

/** Before that an overlay cannot take the focus: in a browser it is still hidden, and the press that opened it goes on. */
export const OPENING_TIME = 100

type LayerName = keyof typeof LAYERS

const useOpenOverlays = create<Record<string, LayerName>>(() => ({}))

/**
 * An overlay calls this while it is open: finger, keyboard and screen reader then reach nothing below its layer.
 * The view that gets the returned reference is where reader and keyboard go on.
 */
export function useBlocksLayersBelow(layer: LayerName, open = true): RefObject<View | null> {
  const id = useId()
  const overlay = useRef<View>(null)
  useLayoutEffect(() => {
    if (!open) return
    const focused = Platform.OS === "web" ? (document.activeElement as HTMLElement | null) : null
    useOpenOverlays.setState({ [id]: layer })
    const focusing = setTimeout(() => focus(overlay.current), OPENING_TIME)
    return () => {
      clearTimeout(focusing)
      useOpenOverlays.setState(({ [id]: _closed, ...others }) => others, true)
      if (!focused) return
      // Back to where the keyboard was, once the overlay has faded, unless something else has taken the focus by then.
      setTimeout(() => document.activeElement === document.body && focused.focus({ preventScroll: true }), 200)
    }
  }, [id, layer, open])
  return overlay
}

function focus(view: View | null) {
  if (!view) return
  if (Platform.OS === "web") return view instanceof HTMLElement && view.focus({ preventScroll: true })
  AccessibilityInfo.sendAccessibilityEvent(view, "focus")
}

/** One level of the screen. All but the screens let touches through where they draw nothing. */
export function Layer({ name, style, ...props }: ViewProps & { name: LayerName }) {
  const blocked = useOpenOverlays(open => Object.values(open).some(other => LAYERS[other] > LAYERS[name]))
  const browserOnly = { inert: blocked }
  return (
    <View
      {...props}
      {...browserOnly}
      accessibilityElementsHidden={blocked}
      importantForAccessibility={blocked ? "no-hide-descendants" : "auto"}
      style={[styles.layer, name !== "screens" && styles.letsTouchesThrough, { zIndex: LAYERS[name] }, style]}
    />
  )
}

const styles = StyleSheet.create({
  layer: { position: "absolute", inset: 0 },
  letsTouchesThrough: { pointerEvents: "box-none" } // written inline, a browser would ignore it
})
