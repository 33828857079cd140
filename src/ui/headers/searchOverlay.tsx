/*
 * Draws the search bar and its results over the screens while a header's search is open. The open
 * flag and the text live in the store inside `search`: typing, the clear button and the back arrow
 * change them through the handle, and the store then re-renders what reads them. `SearchOverlay`
 * mounts `OpenSearch` only while the flag is true, which ties the focus timer, the back key and
 * the fades to a single opening.
 */
import { useEffect, useRef } from "react"
import { TextInput, View } from "react-native"
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { useStore } from "zustand"
import { translateMemoized } from "@/core/text/i18n"
import { useBackKey } from "@/device/backKey"
import { Button } from "../controls/button"
import { Icon } from "../icon"
import { useKeyboardHeight } from "../keyboard"
import { useBlocksLayersBelow } from "../overlays/layers"
import { useColorScheme } from "../useColorScheme"
import { type HeaderViewProps, type Search, searchBarInputTypeToKeyboardType, type SearchBarOptions } from "./searchBar"

interface SearchOverlayProps {
  search: Search
  options: SearchBarOptions
  viewProps: HeaderViewProps
  backgroundColor: string
}

/**
 * Subscribes to the flag directly, although the header checks it as well, so that closing does not
 * have to wait for a render of the header's screen. Returning null unmounts the view, which starts
 * its exit fade.
 */
export function SearchOverlay(props: SearchOverlayProps) {
  const open = useStore(props.search.state, ({ open }) => open)
  return open ? <OpenSearch {...props} /> : null
}

function OpenSearch({ search, options, viewProps, backgroundColor }: SearchOverlayProps) {
  const { colors } = useColorScheme()
  // With `contentTransparent` the view is pinned to the top edge and `content` is not rendered at
  // all, even if it is given.
  const { contentTransparent = false, content, materialRightView } = options
  // The text outlives this component: after `blur` the next opening shows it again, whereas
  // `cancelSearch` empties it.
  const text = useStore(search.state, ({ text }) => text)
  const keyboardHeight = useKeyboardHeight()
  const input = useRef<TextInput>(null)
  const { cancelSearch, clearText, setText } = search.handle

  useBlocksLayersBelow("search", !contentTransparent)
  // The back key acts like the arrow: it closes the search and clears the text, so `onChangeText`
  // is called with an empty string.
  useBackKey(true, cancelSearch)

  // Focus after a delay, because in a browser the press that opened the search takes the focus back.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), 100)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(100)}
      className={contentTransparent ? "absolute inset-x-0 top-0" : "absolute inset-0"}
      style={{ backgroundColor }}
    >
      <View accessibilityRole="search" className="px-2 pt-safe-offset-[6px] pb-0.5">
        <View className="h-14 flex-row items-center gap-5 rounded-full bg-input px-4">
          <Button
            variant="plain"
            size="icon"
            aria-label={translateMemoized("settings.index.back")}
            onPress={cancelSearch}
          >
            <Icon name="arrow-left" color={colors.grey2} />
          </Button>
          <TextInput
            ref={input}
            autoFocus
            value={text}
            onChangeText={setText}
            onFocus={options.onFocus}
            autoComplete="off"
            autoCapitalize={options.autoCapitalize}
            keyboardType={searchBarInputTypeToKeyboardType(options.inputType)}
            submitBehavior={options.materialBlurOnSubmit === false ? "submit" : "blurAndSubmit"}
            // In a browser only this older property is read.
            blurOnSubmit={options.materialBlurOnSubmit !== false}
            onSubmitEditing={options.materialOnSubmitEditing}
            returnKeyType="search"
            placeholder={options.placeholder ?? translateMemoized("nwui.search.placeholder")}
            aria-label={options.placeholder ?? translateMemoized("nwui.search.placeholder")}
            placeholderTextColorClassName="accent-muted-foreground"
            className="h-full min-w-0 flex-1 text-[1.0625rem]"
            style={{ color: options.textColor ?? colors.foreground }}
          />
          {text === "" ? null : (
            <Button
              variant="plain"
              size="icon"
              aria-label={translateMemoized("nwui.search.cancel")}
              onPress={() => {
                // Clearing comes first, so `onChangeText` has already run when
                // `onCancelButtonPress` is called. The search itself stays open.
                clearText()
                options.onCancelButtonPress?.()
              }}
            >
              <Icon name="close" color={colors.grey2} />
            </Button>
          )}
          {materialRightView?.(viewProps)}
        </View>
      </View>
      {!contentTransparent && content ? (
        <View className="flex-1" style={{ paddingBottom: keyboardHeight }}>
          {content}
        </View>
      ) : null}
    </Animated.View>
  )
}
