import { cloneElement, type ReactElement, type ReactNode, useId, useRef, useState } from "react"
import { Portal } from "@rn-primitives/portal"
import { Keyboard, Platform, type PressableProps, View } from "react-native"
import { columnLeft } from "../desktop/column"
import { type MenuEntry, type MenuItem, visibleEntries } from "./menuItems"
import { type Anchor, OpenMenu } from "./openMenu"

/**
 * Attaches a menu to its child, which must forward its press props to a pressable. A "context" menu opens on a long
 * press and a "dropdown" menu on a press. Without entries only the child is rendered.
 */
export function Menu({
  type,
  items,
  onItemPress,
  renderPreview,
  className,
  children
}: {
  type: "context" | "dropdown"
  items: MenuEntry[]
  /** Called after the menu has closed, or immediately for entries that keep it open. */
  onItemPress: (item: MenuItem) => void
  /** Shown above the entries of a context menu. */
  renderPreview?: () => ReactNode
  /** The classes of the view that wraps the child. */
  className?: string
  children: ReactElement<PressableProps>
}) {
  const anchorRef = useRef<View>(null)
  const portalName = useId()
  const [anchor, setAnchor] = useState<Anchor | null>(null)
  const hasEntries = visibleEntries(items).length > 0

  const open = () => {
    Keyboard.dismiss()
    anchorRef.current?.measureInWindow((x, y, width, height) => setAnchor({ x: x - columnLeft(), y, width, height }))
  }
  const openAt = (x: number, y: number) => setAnchor({ x: x - columnLeft(), y, width: 0, height: 0 })
  const openers = {
    context: {
      onLongPress: () => {
        ignoreClickAfterLongPress()
        open()
      }
    },
    dropdown: { onPress: open, "aria-expanded": anchor !== null }
  }
  return (
    <View
      ref={anchorRef}
      collapsable={false}
      className={className}
      {...(type === "context" && hasEntries ? onSecondaryClick(open, openAt) : {})}
    >
      {hasEntries ? cloneElement(children, openers[type]) : children}
      {anchor && hasEntries ? (
        <Portal name={portalName}>
          <OpenMenu
            key={portalName}
            anchor={anchor}
            items={items}
            preview={renderPreview?.()}
            onClose={() => setAnchor(null)}
            onItemPress={onItemPress}
          />
        </Portal>
      ) : null}
    </View>
  )
}

/** Swallows the click that a browser sends, at the end of a long press, to whatever has appeared under the finger. */
export function ignoreClickAfterLongPress() {
  if (Platform.OS !== "web") return
  const over = new AbortController()
  const options = { capture: true, signal: over.signal }
  addEventListener("click", event => event.stopPropagation(), options)
  for (const release of ["touchend", "touchcancel", "mouseup"]) {
    addEventListener(release, () => setTimeout(() => over.abort(), 100), options)
  }
}

/** In browsers a right click opens the menu at the pointer. The keyboard's menu key opens it like a long press. */
const onSecondaryClick = (open: () => void, openAt: (x: number, y: number) => void): object => ({
  onContextMenu: (event: MouseEvent) => {
    event.preventDefault()
    if (event.button === SECONDARY_BUTTON) openAt(event.clientX, event.clientY)
    else open()
  }
})

const SECONDARY_BUTTON = 2
