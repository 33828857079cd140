import { memo, type ReactNode, useId } from "react"
import { Portal } from "@rn-primitives/portal"
import { type Href, router, useNavigation, useRoute } from "expo-router"
import { type NavigationProp, type ParamListBase, StackActions } from "expo-router/react-navigation"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { useStore } from "zustand"
import { singleLine, withExtensionLast } from "@/core/text/direction"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "../controls/button"
import { Icon } from "../icon"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"
import { HeaderButton } from "./headerButton"
import { type HeaderViewProps, type SearchBarOptions, useSearch } from "./searchBar"
import { SearchOverlay } from "./searchOverlay"
import { useHeaderFrame } from "./useHeaderFrame"

export type { HeaderViewProps, SearchBarOptions } from "./searchBar"

export interface LargeTitleHeaderProps {
  /** The header's title, which defaults to the name of the route. */
  title?: string
  /** "inline" puts the title in the top row. Otherwise it is shown large below that row. */
  materialPreset?: "inline" | "stack"
  /** Set to false to hide the back arrow, as the root screens of the tabs do. */
  backVisible?: boolean
  /** Where the back arrow leads if the screen was opened by its URL. By default, that is the start screen. */
  parent?: Href
  shown?: boolean
  /** Options that are passed to the screen's navigator. */
  screen?: object
  backgroundColor?: string
  shadowVisible?: boolean
  /** Rendered instead of the back arrow. */
  leftView?: (viewProps: HeaderViewProps) => ReactNode
  rightView?: (viewProps: HeaderViewProps) => ReactNode
  /** Rendered before the search button, where it can come and go without moving the other buttons. */
  statusView?: ReactNode
  materialTitleClassName?: string
  /** The lines that a large title may take before it is cut. One by default. */
  titleLines?: number
  searchBar?: SearchBarOptions
  iosBlurEffect?: string
  iosBackButtonTitle?: string
  iosBackButtonMenuEnabled?: boolean
  iosBackButtonTitleVisible?: boolean
}

/** The header that each screen draws at its own top. */
export const LargeTitleHeader = memo(function LargeTitleHeader(props: LargeTitleHeaderProps) {
  const { backVisible = true, searchBar, backgroundColor } = props
  const { colors } = useColorScheme()
  const search = useSearch(searchBar)
  const searching = useStore(search.state, ({ open }) => open)
  const id = useId()

  if (props.shown === false) return null
  const viewProps = { canGoBack: backVisible, tintColor: colors.foreground }
  return (
    <>
      <Header {...props} viewProps={viewProps} onSearch={search.handle.focus} />
      {searchBar && searching ? (
        <Portal name={`large-title:${id}`} hostName="search">
          <SearchOverlay
            key={id}
            search={search}
            options={searchBar}
            viewProps={viewProps}
            backgroundColor={backgroundColor ?? colors.background}
          />
        </Portal>
      ) : null}
    </>
  )
})

function Header({
  title,
  materialPreset,
  screen,
  backgroundColor,
  shadowVisible = false,
  leftView,
  rightView,
  statusView,
  materialTitleClassName,
  titleLines = 1,
  parent,
  searchBar,
  viewProps,
  onSearch
}: LargeTitleHeaderProps & { viewProps: HeaderViewProps; onSearch: () => void }) {
  const { colors } = useColorScheme()
  const route = useRoute()
  const frame = useHeaderFrame(screen)

  // A title is often the name of a file, which must not hide its extension.
  const text = withExtensionLast(singleLine(title ?? route.name))
  const inline = materialPreset === "inline"
  return (
    <View
      {...frame}
      className={twMerge("px-4 pt-safe-offset-[14px] pb-3.5", shadowVisible && "shadow-lg")}
      style={{ backgroundColor: backgroundColor ?? colors.background }}
    >
      <View className="min-h-9 flex-row items-center gap-5">
        {leftView ? leftView(viewProps) : viewProps.canGoBack ? <BackButton parent={parent} /> : null}
        <View className="-mr-3 flex-1 items-start">
          {inline && text ? (
            <Text
              variant="title1"
              role="heading"
              aria-level={1}
              numberOfLines={1}
              className={twMerge("max-w-full", materialTitleClassName)}
            >
              {text}
            </Text>
          ) : null}
        </View>
        {statusView}
        {searchBar ? (
          <HeaderButton
            icon="magnify"
            aria-label={searchBar.placeholder ?? translateMemoized("nwui.search.placeholder")}
            onPress={() => {
              onSearch()
              searchBar.onSearchButtonPress?.()
            }}
          />
        ) : null}
        {rightView?.(viewProps)}
      </View>
      {!inline && text ? (
        <Text
          role="heading"
          aria-level={1}
          numberOfLines={titleLines}
          className={twMerge("mt-3 max-w-full self-start text-[1.875rem] leading-[2.5rem]", materialTitleClassName)}
        >
          {text}
        </Text>
      ) : null}
    </View>
  )
}

function BackButton({ parent = "/" }: { parent?: Href }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const goBack = () => {
    // A screen opened by URL has no history. In a tab, go to the tab's root screen. Elsewhere, go to the parent, which
    // by default redirects to the start screen.
    const { routes, routeNames } = navigation.getState()
    const top = routeNames.find(name => name === "index") ?? routes[0]?.name
    if (top && routes.length === 1 && navigation.getParent()?.getState().type === "tab") {
      navigation.dispatch(StackActions.replace(top))
    } else if (router.canGoBack()) router.back()
    else router.replace(parent)
  }
  return (
    <Button variant="plain" size="icon" aria-label={translateMemoized("settings.index.back")} onPress={goBack}>
      <Icon name="arrow-left" />
    </Button>
  )
}
