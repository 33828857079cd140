/*
 * Wraps a child so that pressing it opens a menu in a portal, placed by the child's measured
 * position in the window. The measured box doubles as the open state: it is null while the menu is
 * closed, and setting it renders the open menu. That menu keeps a path of submenu titles, finds
 * the level to show from it on each render, and computes its own height and position. A chosen
 * item travels back up to the wrapper, which normally closes the menu before it passes the item
 * on.
 */
import { cloneElement, useId, useRef, useState, type ReactElement, type ReactNode } from "react"
import { Keyboard, Platform, Pressable, ScrollView, View, useWindowDimensions, type PressableProps } from "react-native"
import Animated, { FadeIn, FadeOut, LinearTransition, ZoomIn } from "react-native-reanimated"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Portal } from "@rn-primitives/portal"
import { useCSSVariable } from "uniwind"
import { useBackKey } from "@/device/backKey"
import { Icon } from "./icon"
import { useBlocksLayersBelow } from "./layers"
import type { MenuEntry, MenuItem, MenuSubMenu } from "./menuItems"
import { Text } from "./text"
import { Touchable } from "./touchable"

/**
 * Window coordinates, as `measureInWindow` reports them.
 */
type Box = { x: number; y: number; width: number; height: number }

const WIDTH = 250
const GAP = 8
const ROW_HEIGHT = 48 // a first guess only, the real height is measured
/**
 * Milliseconds. It is both the length of the fade-out and the delay before the action runs, so the
 * two stay in step.
 */
const CLOSING_TIME = 100

/** A "context" menu opens by a long press on its child, a "dropdown" menu by a press. The child gets a view around it. */
export function Menu({
  type,
  items,
  onItemPress,
  renderPreview,
  children
}: {
  type: "context" | "dropdown"
  items: MenuEntry[]
  onItemPress: (item: MenuItem) => void
  renderPreview?: () => ReactNode
  children: ReactElement<PressableProps>
}) {
  const anchorRef = useRef<View>(null)
  const portalName = useId()
  const [anchor, setAnchor] = useState<Box | null>(null)

  // This return has to stay below the hooks, because their number and order must not change when
  // entries appear or disappear between renders.
  if (visibleEntries(items).length === 0) return children

  const open = () => {
    Keyboard.dismiss()
    // A long press fires while the finger is still down, so the guard must be in place before the
    // menu appears. A plain press has already ended by then.
    if (type === "context") ignoreReleaseOfOpeningFinger()
    // The measurement arrives in a callback, so the menu opens only once the box is known.
    // Measuring at each opening takes account of scrolling since the last one.
    anchorRef.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }))
  }
  const choose = (item: MenuItem) => {
    // The anchor is left as it is, so the menu stays open, and the action runs without the closing
    // delay.
    if (item.keepOpenOnPress) return onItemPress(item)
    setAnchor(null)
    // The action may open a prompt or a route: the menu goes first.
    setTimeout(() => onItemPress(item), CLOSING_TIME)
  }
  return (
    <>
      <View ref={anchorRef} collapsable={false}>
        {cloneElement(children, type === "context" ? { onLongPress: open } : { onPress: open })}
      </View>
      {anchor ? (
        <Portal name={portalName}>
          <OpenMenu
            key={portalName}
            anchor={anchor}
            items={items}
            preview={renderPreview?.()}
            onClose={() => setAnchor(null)}
            onItemPress={choose}
          />
        </Portal>
      ) : null}
    </>
  )
}

/** After a long press a browser sends a click to whatever has come up under the finger by the time it is lifted. */
function ignoreReleaseOfOpeningFinger() {
  if (Platform.OS !== "web") return
  // One abort removes all the listeners below together, including those for the release events
  // that never came.
  const over = new AbortController()
  const options = { capture: true, signal: over.signal }
  // Capturing on the window stops the click before it reaches the handlers of any element.
  addEventListener("click", event => event.stopPropagation(), options)
  for (const release of ["touchend", "touchcancel", "mouseup"]) {
    // The browser sends the click after the release event, so the guard has to outlast the release
    // by a moment. Aborting at once would let the click through to the menu.
    addEventListener(release, () => setTimeout(() => over.abort(), 100), options)
  }
}

/**
 * The `items` property is what tells the two kinds apart, so a plain item must never carry one.
 */
const isSubMenu = (entry: MenuEntry): entry is MenuSubMenu => "items" in entry

/** Groups without entries are left out; groups without a title are shown in place, set off by a broad line. */
function visibleEntries(entries: MenuEntry[]): { entry: MenuEntry; startsGroup: boolean }[] {
  // Returning an empty array drops an entry, and returning several rows puts them in its place.
  // For example, A followed by an untitled group of B and C gives the rows A, B and C, with
  // `startsGroup` set on B only.
  return entries.flatMap(entry => {
    if (!isSubMenu(entry)) return { entry, startsGroup: false }
    const inside = visibleEntries(entry.items)
    if (inside.length === 0) return []
    // A titled submenu stays a single row here. Its entries were looked at only to find out
    // whether there is anything to open.
    if (entry.title !== "") return { entry, startsGroup: false }
    return inside.map((row, index) => ({ ...row, startsGroup: row.startsGroup || index === 0 }))
  })
}

function OpenMenu({
  anchor,
  items,
  preview,
  onClose,
  onItemPress
}: {
  anchor: Box
  items: MenuEntry[]
  preview: ReactNode
  onClose: () => void
  onItemPress: (item: MenuItem) => void
}) {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  // Titles, not records: the entries may be replaced while the menu is open.
  const [path, setPath] = useState<string[]>([])
  // Null until the scroll view reports its content size. Until then the height is estimated from
  // the number of rows.
  const [contentHeight, setContentHeight] = useState<number | null>(null)

  useBlocksLayersBelow("menu")
  useBackKey(true, onClose)

  // Walks down from the top level, one title at a time. If a submenu has vanished in the meantime,
  // the walk ends at the deepest level that was still found.
  let level = items
  let parent: MenuSubMenu | undefined
  for (const title of path) {
    const next = level.find(entry => isSubMenu(entry) && entry.title === title) as MenuSubMenu | undefined
    if (!next) break
    parent = next
    level = next.items
  }
  const rows = visibleEntries(level)

  const top = insets.top + GAP
  const bottom = window.height - insets.bottom - GAP
  // Content taller than the limit scrolls. In a window 800 high without insets, `top` is 8 and
  // `bottom` is 792, so the menu gets at most 784, or 392 when it shares the space with a preview.
  const height = Math.min(contentHeight ?? rows.length * ROW_HEIGHT, (bottom - top) * (preview ? 0.5 : 1))
  const previewHeight = preview ? Math.min(window.height / 2.5, bottom - top - height - GAP) : 0
  // Moves the preview up far enough for the gap and the menu beneath it to fit as well.
  const previewTop = clamp(anchor.y, top, bottom - height - GAP - previewHeight)
  const below = anchor.y + anchor.height + GAP
  const above = anchor.y - GAP - height
  // Without a preview, below the anchor is tried first. With the limits 8 and 792, an anchor at y
  // 700 that is 40 high and a menu of 144 would end at 892, so the menu goes above, at 700 - 8 -
  // 144 = 548.
  const menuTop = preview
    ? previewTop + previewHeight + GAP
    : below + height <= bottom
      ? below
      : clamp(above, top, bottom - height)
  // The centre of the anchor decides which edges line up: the right ones in the right half of the
  // window, the left ones otherwise.
  const onTheRight = anchor.x + anchor.width / 2 > window.width / 2
  const left = clamp(onTheRight ? anchor.x + anchor.width - WIDTH : anchor.x, 2 * GAP, window.width - WIDTH - 2 * GAP)

  return (
    <Animated.View
      entering={FadeIn.duration(120)}
      exiting={FadeOut.duration(CLOSING_TIME)}
      className="absolute inset-0"
    >
      <Pressable className="absolute inset-0 bg-black/40" onPress={onClose} tabIndex={-1} aria-hidden />
      {preview ? (
        <Animated.View
          entering={ZoomIn.duration(180)}
          className="absolute overflow-hidden rounded-2xl bg-card"
          style={{ left: 2 * GAP, right: 2 * GAP, top: previewTop, height: previewHeight, pointerEvents: "none" }}
        >
          {preview}
        </Animated.View>
      ) : null}
      <Animated.View
        entering={ZoomIn.duration(160)}
        layout={LinearTransition.duration(160)}
        role="menu"
        className="absolute overflow-hidden rounded-2xl bg-popover shadow-lg"
        style={{ left, top: menuTop, width: WIDTH, height }}
      >
        <ScrollView bounces={false} onContentSizeChange={(_, measured) => setContentHeight(measured)}>
          {parent ? <BackRow title={parent.title} onPress={() => setPath(path.slice(0, -1))} /> : null}
          {rows.map(({ entry, startsGroup }, index) => (
            <Row
              key={isSubMenu(entry) ? `menu:${entry.title}` : entry.actionKey}
              entry={entry}
              separator={
                index === 0 && !parent ? "" : startsGroup ? "border-t-4 border-border/50" : "border-t border-border/50"
              }
              onPress={() => (isSubMenu(entry) ? setPath([...path, entry.title]) : onItemPress(entry))}
            />
          ))}
        </ScrollView>
      </Animated.View>
    </Animated.View>
  )
}

/**
 * If `low` exceeds `high`, `low` wins, so a menu that has too little room keeps its top or left
 * edge within the limit.
 */
const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high))

const ROW = "min-h-12 flex-row items-center gap-3 px-4 py-2"

function BackRow({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable role="menuitem" className={ROW} onPress={onPress}>
      <Icon name="chevron-left" size={20} />
      <Text variant="subhead" className="flex-1 font-semibold">
        {title}
      </Text>
    </Touchable>
  )
}

/**
 * Draws at most one symbol at the end of a row: an arrow for a submenu, else a tick for a checked
 * item, else the item's own icon. A checked item therefore does not show its icon.
 */
function Row({ entry, separator, onPress }: { entry: MenuEntry; separator: string; onPress: () => void }) {
  const [primary, muted, destructive] = useCSSVariable([
    "--color-primary",
    "--color-muted-foreground",
    "--color-destructive"
  ]) as string[]
  // Undefined stands for a submenu in all the checks below.
  const item = isSubMenu(entry) ? undefined : entry
  return (
    <Touchable role="menuitem" aria-checked={item?.state?.checked} className={`${ROW} ${separator}`} onPress={onPress}>
      <View className="flex-1">
        <Text variant="subhead" className={item?.destructive ? "text-destructive" : ""}>
          {entry.title}
        </Text>
        {entry.subTitle ? (
          <Text variant="caption1" color="tertiary">
            {entry.subTitle}
          </Text>
        ) : null}
      </View>
      {!item ? (
        <Icon name="chevron-right" size={20} color={muted} />
      ) : item.state?.checked ? (
        <Icon name="check" size={20} color={primary} />
      ) : item.icon ? (
        <Icon name={item.icon.name} size={20} color={item.icon.color ?? (item.destructive ? destructive : undefined)} />
      ) : null}
    </Touchable>
  )
}
