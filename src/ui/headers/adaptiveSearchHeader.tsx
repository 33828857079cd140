/*
 * Renders a rounded field that looks like a search input but is a button, with optional views at
 * both ends. Pressing it focuses the search through its handle. The search's store then decides
 * whether the overlay is shown, and a portal places that overlay outside the header. The field and
 * the overlay receive the same `viewProps`, so views at the ends get the same back state and tint
 * in both.
 */
import { useId } from "react"
import { Portal } from "@rn-primitives/portal"
import { useNavigation } from "expo-router"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { useStore } from "zustand"
import { translateMemoized } from "@/core/text/i18n"
import { Touchable } from "../controls/touchable"
import { Icon } from "../icon"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"
import type { LargeTitleHeaderProps } from "./largeTitleHeader"
import { type HeaderViewProps, useSearch } from "./searchBar"
import { SearchOverlay } from "./searchOverlay"
import { useHeaderFrame } from "./useHeaderFrame"

type SharedProps = "shown" | "screen" | "backgroundColor" | "shadowVisible" | "leftView" | "rightView" | "searchBar"

interface AdaptiveSearchHeaderProps extends Pick<LargeTitleHeaderProps, SharedProps> {
  /** Whether the header pads for the status bar. Set it to false if something else already does. */
  materialUseSafeAreaTop?: boolean
  /** `backVisible` and `iosBackVisible` only determine the `canGoBack` value that the left and right views receive. */
  backVisible?: boolean
  iosBackVisible?: boolean
}

/** A header that consists of one search field. Pressing the field opens the search over the screen. */
export function AdaptiveSearchHeader(props: AdaptiveSearchHeaderProps) {
  const { searchBar = {} } = props
  const { colors } = useColorScheme()
  const navigation = useNavigation()
  const search = useSearch(searchBar)
  const isSearching = useStore(search.state, ({ open }) => open)
  // Gives each header its own portal name, so that two mounted headers do not replace each other's
  // overlay.
  const id = useId()

  // This has to stay below the hooks, which React needs in the same order on each render. A hidden
  // header also removes its open overlay.
  if (props.shown === false) return null
  // An explicit false counts, because `??` skips just null and undefined. With `backVisible` set
  // to false, the views get false even if the navigator could go back.
  const canGoBack = props.backVisible ?? props.iosBackVisible ?? navigation.canGoBack()
  const viewProps = { canGoBack, tintColor: colors.foreground }
  const openSearch = () => {
    search.handle.focus()
    searchBar.onSearchButtonPress?.()
  }
  return (
    <>
      <SearchField {...props} viewProps={viewProps} onPress={openSearch} />
      {isSearching ? (
        <Portal name={`adaptive-title:${id}`} hostName="search">
          <SearchOverlay
            key={id}
            search={search}
            options={searchBar.content ? searchBar : { ...searchBar, contentTransparent: true }}
            viewProps={viewProps}
            backgroundColor={colors.background}
          />
        </Portal>
      ) : null}
    </>
  )
}

function SearchField({
  screen,
  backgroundColor,
  shadowVisible,
  materialUseSafeAreaTop = true,
  leftView,
  rightView,
  searchBar,
  viewProps,
  onPress
}: AdaptiveSearchHeaderProps & { viewProps: HeaderViewProps; onPress: () => void }) {
  const { colors } = useColorScheme()
  // The frame's props are spread first, so the className and style set below take precedence over
  // any in it.
  const frame = useHeaderFrame(screen)
  // Also the label of the button, which is why the visible text is hidden from screen readers and
  // not read twice.
  const placeholder = searchBar?.placeholder ?? translateMemoized("nwui.search.placeholder")
  return (
    <View
      {...frame}
      className={twMerge(
        "z-10 px-4 pb-3",
        materialUseSafeAreaTop ? "pt-safe-offset-[6px]" : "pt-1.5",
        shadowVisible && "shadow-xl"
      )}
      style={{ backgroundColor: backgroundColor ?? colors.background }}
    >
      {/* The pressable field lies behind the views at its ends, because a button cannot contain other buttons. */}
      <View className="h-14 flex-row items-center gap-4 px-4">
        <Touchable
          role="button"
          aria-label={placeholder}
          className="absolute inset-0 rounded-full bg-input"
          onPress={onPress}
        />
        {leftView ? (
          <View className="flex-row items-center gap-4">{leftView(viewProps)}</View>
        ) : (
          <View style={IGNORES_TOUCHES}>
            <Icon name="magnify" color={colors.grey2} />
          </View>
        )}
        <View className="flex-1" style={IGNORES_TOUCHES} aria-hidden>
          <Text variant="callout" numberOfLines={1} className="text-muted-foreground">
            {placeholder}
          </Text>
        </View>
        {rightView ? <View className="flex-row items-center gap-2">{rightView(viewProps)}</View> : null}
      </View>
    </View>
  )
}

/**
 * Lets presses on the icon and the text through to the button behind them. The components read
 * this constant when they render, after the module has loaded, so it can stand below them.
 */
const IGNORES_TOUCHES = { pointerEvents: "none" } as const
