/*
 * Draws an open menu over a dimmed backdrop and lets the user move through its submenus. The only
 * navigation state is a path of titles, from which each render derives the open level and its
 * rows. The position is computed from the anchor and an estimated height, so nothing has to be
 * measured first. With a preview, the menu is instead laid out beneath it in a centred column.
 * Pressing a submenu extends the path, while pressing an item usually closes the menu and then
 * reports the item.
 */
import { type ReactNode, useDeferredValue, useState } from "react"
import { Platform, Pressable, ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native"
import Animated, { FadeIn, FadeOut, LinearTransition, ZoomIn } from "react-native-reanimated"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { twMerge } from "tailwind-merge"
import { useBackKey } from "@/device/backKey"
import { Touchable } from "../controls/touchable"
import { Icon } from "../icon"
import { useBlocksLayersBelow } from "../overlays/layers"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"
import { useOnRouteChange } from "../useOnRouteChange"
import { useTextScale } from "../useTextScale"
import { isSubMenu, type MenuEntry, type MenuItem, type MenuSubMenu, visibleEntries } from "./menuItems"

/**
 * Width and height may be 0, in which case the menu is placed around a single point.
 */
export type Anchor = { x: number; y: number; width: number; height: number }

/**
 * The width at normal text size. It grows with the text scale.
 */
const WIDTH = 256
const MARGIN = 16
const GAP = 4
const ROW_HEIGHT = 48
const ROW_PADDING = 16
const LINE_HEIGHT = 20
const CLOSING_TIME = 100
/** The number of rows in the first render, which is more than fit on a screen. */
const INITIAL_ROW_COUNT = 24

/** An open menu. It is shown above everything except the loader, the lock screen, prompts and notices. */
export function OpenMenu({
  anchor,
  items,
  preview,
  onClose,
  onItemPress
}: {
  anchor: Anchor
  items: MenuEntry[]
  preview: ReactNode
  onClose: () => void
  onItemPress: (item: MenuItem) => void
}) {
  const overlay = useBlocksLayersBelow("menu")
  useBackKey(true, onClose)
  useOnRouteChange(onClose)

  // The path stores titles instead of objects, because the entries may be replaced while the menu is open.
  const [path, setPath] = useState<string[]>([])
  const levels = openLevels(items, path)
  // Undefined at the top level, where the rows come from `items` and no back row is drawn.
  const parent = levels.at(-1)
  const rows = visibleEntries(parent?.items ?? items)
  // Defer the remaining rows, so that a long menu such as the list of countries opens immediately.
  const drawn = useDeferredValue(Infinity, INITIAL_ROW_COUNT)
  const place = useMenuPosition(anchor, rows.length + levels.length)

  const choose = (item: MenuItem) => {
    if (item.keepOpenOnPress) return onItemPress(item)
    onClose()
    // Let the menu close first, because the action may open a prompt or a route.
    setTimeout(() => onItemPress(item), CLOSING_TIME)
  }
  // With a preview only the width of the computed place applies, and the menu may shrink to fit
  // the column. Otherwise the whole place is used as an absolute position.
  const menu = (
    <Animated.View
      ref={overlay}
      entering={ZoomIn.duration(150)}
      layout={LinearTransition.duration(150)}
      role="menu"
      tabIndex={-1}
      className={twMerge("overflow-hidden rounded-2xl bg-popover shadow-lg", preview ? "shrink" : "absolute")}
      style={preview ? { width: place.width } : place}
    >
      <ScrollView bounces={false} className="grow-0">
        {parent ? <BackRow title={parent.title} onPress={() => setPath(path.slice(0, -1))} /> : null}
        {rows.slice(0, drawn).map(({ entry, startsGroup }, index) => (
          <Row
            key={isSubMenu(entry) ? `menu:${entry.title}` : entry.actionKey}
            entry={entry}
            startsGroup={startsGroup && index > 0}
            onPress={() => (isSubMenu(entry) ? setPath([...path, entry.title]) : choose(entry))}
          />
        ))}
      </ScrollView>
    </Animated.View>
  )
  return (
    <Animated.View
      entering={FadeIn.duration(120)}
      exiting={FadeOut.duration(CLOSING_TIME)}
      className="absolute inset-0"
    >
      <Pressable className="absolute inset-0 bg-black/20" onPress={onClose} tabIndex={-1} aria-hidden />
      {preview ? (
        <View className="flex-1 justify-center gap-2 px-4 py-safe-offset-2" style={styles.letsTouchesThrough}>
          <Animated.View
            entering={ZoomIn.duration(150)}
            className="self-center overflow-hidden rounded-2xl bg-background"
            style={{ pointerEvents: "none" }}
            aria-hidden
          >
            {preview}
          </Animated.View>
          {menu}
        </View>
      ) : (
        menu
      )}
    </Animated.View>
  )
}

/** Returns the submenus along the path, stopping at the first one that no longer exists. */
function openLevels(items: MenuEntry[], path: string[]): MenuSubMenu[] {
  // At the end of the path `title` is undefined, which equals no entry's title, so the recursion
  // ends there. If the second of two titles no longer exists, only the first submenu is returned.
  const [title, ...rest] = path
  const next = items.find((entry): entry is MenuSubMenu => isSubMenu(entry) && entry.title === title)
  return next ? [next, ...openLevels(next.items, rest)] : []
}

/** Positions the menu below its anchor if it fits there, otherwise above it, and otherwise over it. */
function useMenuPosition(anchor: Anchor, rows: number): ViewStyle & { width: number } {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const scale = useTextScale()

  // At a text scale of 1.5 the menu would be 384 wide, but a window of 360 limits it to 360 - 32 =
  // 328.
  const width = Math.min(WIDTH * scale, window.width - 2 * MARGIN)
  const onTheRight = anchor.x + anchor.width / 2 > window.width / 2
  const preferredLeft = onTheRight ? anchor.x + anchor.width - width : anchor.x
  // Keeps the margin on both sides. In a window of 400, an anchor at x 340 that is 40 wide prefers
  // 380 - 256 = 124, which is within the limit of 128.
  const left = Math.max(MARGIN, Math.min(preferredLeft, window.width - width - MARGIN))

  const highest = insets.top + MARGIN
  const lowest = window.height - insets.bottom - MARGIN
  const below = anchor.y + anchor.height + GAP
  const above = anchor.y - GAP
  // An estimate that assumes one line per row: 48 at normal text size, and 16 + 40 = 56 at scale
  // 2. Taller content is caught by `maxHeight` and scrolls.
  const height = rows * Math.max(ROW_HEIGHT, ROW_PADDING + LINE_HEIGHT * scale)
  const side = onTheRight ? "right" : "left"
  if (below + height <= lowest) {
    // The transform origin makes the zoom start at the corner nearest to the anchor.
    return { left, width, top: below, maxHeight: lowest - below, transformOrigin: `top ${side}` }
  }
  // This is the menu's lower edge. Fixing that edge instead of the top keeps the menu next to its
  // anchor even if the estimated height is off. In a window of 800 without insets, an anchor at y
  // 700 puts the edge at 696, provided the rows fit above it. If they do not, the edge drops to
  // 784 and the menu may cover the anchor.
  const bottom = above - height >= highest ? above : lowest
  const maxHeight = bottom - highest
  return { left, width, bottom: window.height - bottom, maxHeight, transformOrigin: `bottom ${side}` }
}

const ROW = "min-h-12 flex-row items-center gap-3 px-4 py-2"

function BackRow({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable role="menuitem" className={ROW} onPress={onPress}>
      <Icon name="chevron-left" size={20} />
      <Text variant="subhead" className="flex-1 text-left leading-5 font-semibold">
        {title}
      </Text>
    </Touchable>
  )
}

function Row({ entry, startsGroup, onPress }: { entry: MenuEntry; startsGroup: boolean; onPress: () => void }) {
  const { colors } = useColorScheme()
  // Undefined for a submenu, which then gets the normal text colour and an arrow.
  const item = isSubMenu(entry) ? undefined : entry
  const color = item?.destructive ? colors.destructive : colors.foreground
  return (
    <>
      {startsGroup ? <View role="separator" className="h-2 bg-foreground/5" /> : null}
      <Touchable className={ROW} onPress={onPress} {...roleOf(item)}>
        <View className="flex-1">
          <Text variant="subhead" className="text-left leading-5" style={{ color }}>
            {entry.title}
          </Text>
          {entry.subTitle ? (
            <Text variant="footnote" className="text-left text-muted-foreground">
              {entry.subTitle}
            </Text>
          ) : null}
        </View>
        {item?.state?.checked ? <Icon name="check" size={20} color={colors.primary} /> : null}
        {item?.icon ? <Icon name={item.icon.name} size={20} color={item.icon.color ?? color} /> : null}
        {item ? null : <Icon name="chevron-right" size={20} color={colors.grey3} />}
      </Touchable>
    </>
  )
}

/**
 * Only an item with a `state` is announced as something to tick, even while it is unchecked.
 */
function roleOf(item: MenuItem | undefined): object {
  if (!item?.state) return { role: "menuitem" }
  return { role: Platform.OS === "web" ? "menuitemcheckbox" : "checkbox", "aria-checked": item.state.checked }
}

/**
 * The column around the preview covers the whole screen. With `box-none` it takes no touches
 * itself, so a press beside the menu still reaches the backdrop and closes it.
 */
const styles = StyleSheet.create({ letsTouchesThrough: { pointerEvents: "box-none" } })
