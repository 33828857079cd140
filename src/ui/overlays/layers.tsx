import { type RefObject, useId, useLayoutEffect, useRef } from "react"
import { AccessibilityInfo, Platform, StyleSheet, View, type ViewProps } from "react-native"
import { create } from "zustand"

/** The z-index of each layer, lowest first. Modal routes belong to the "screens" layer. */
const LAYERS = {
  screens: 0,
  search: 400, // The search overlay of the large-title header.
  gallery: 500,
  sheet: 550,
  menu: 600,
  loader: 800,
  cover: 900,
  prompt: 950,
  notice: 1000
} as const

/**
 * The delay before an overlay is focused. Until then a browser still hides it, and the opening press is in progress.
 */
export const OPENING_TIME = 100

type LayerName = keyof typeof LAYERS

/**
 * What had the focus before the overlay that has just closed. The next one takes this over: a menu leads to a prompt and
 * that to a loader, and only after the last of them can the focus return to the menu's button.
 */
let formerFocus: HTMLElement | null = null

const useOpenOverlays = create<Record<string, LayerName>>(() => ({}))

/**
 * While `open`, makes the layers below inaccessible to touch, keyboard and screen readers. Attach the returned ref to
 * the view that should receive the focus.
 */
export function useBlocksLayersBelow(layer: LayerName, open = true): RefObject<View | null> {
  const id = useId()
  const overlay = useRef<View>(null)
  useLayoutEffect(() => {
    if (!open) return
    const focused = focusedElement() ?? formerFocus
    // Unlike other elements, a frame keeps the keyboard focus when it becomes inert.
    if (focused?.tagName === "IFRAME") focused.blur()
    useOpenOverlays.setState({ [id]: layer })
    const view = overlay.current
    const focusing = setTimeout(() => focus(overlay.current), OPENING_TIME)
    return () => {
      clearTimeout(focusing)
      useOpenOverlays.setState(({ [id]: _closed, ...others }) => others, true)
      blurWithin(view)
      if (!focused) return
      formerFocus = focused
      restoreFocus(focused)
    }
  }, [id, layer, open])
  return overlay
}

/**
 * Restores the previous focus once the overlay has faded out, unless something else has been focused by then. The layers
 * below may take a moment longer until they accept it.
 */
function restoreFocus(element: HTMLElement, attempts = 5): void {
  setTimeout(() => {
    if (!focusedElement()) element.focus({ preventScroll: true })
    if (focusedElement()) formerFocus = null
    else if (attempts > 1) restoreFocus(element, attempts - 1)
  }, 200)
}

/** Returns the element with the keyboard focus, which phones do not have. */
function focusedElement(): HTMLElement | null {
  if (Platform.OS !== "web" || document.activeElement === document.body) return null
  return document.activeElement as HTMLElement | null
}

/**
 * While a closed overlay fades out, the next one must not take its field for what to focus again. React gives the field
 * its focus back at the end of the commit that closes the overlay, so it can only be blurred after that.
 */
function blurWithin(view: View | null): void {
  if (Platform.OS !== "web" || !(view instanceof HTMLElement)) return
  queueMicrotask(() => {
    const focused = focusedElement()
    if (view.contains(focused)) focused?.blur()
  })
}

/** Focuses an overlay, unless something in it is already being used. */
function focus(view: View | null) {
  if (!view) return
  if (Platform.OS !== "web") return AccessibilityInfo.sendAccessibilityEvent(view, "focus")
  if (view instanceof HTMLElement && !view.contains(document.activeElement)) view.focus({ preventScroll: true })
}

/** One layer of the screen. Except for "screens", layers let touches pass through their empty areas. */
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
  letsTouchesThrough: { pointerEvents: "box-none" } // A browser ignores "box-none" in an inline style.
})
