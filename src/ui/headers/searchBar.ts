import "@/core/utils/hideSearchBarWithDelay"
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from "react"
import { useNavigation } from "expo-router"
import type { KeyboardTypeOptions, TextInputProps } from "react-native"
import { createStore, type StoreApi } from "zustand"
import { eventBus } from "@/core/eventBus"

/** The time that the search overlay takes to close. */
const CLOSING_TIME = 100

/** The values that a header passes to its left and right views. */
export interface HeaderViewProps {
  canGoBack: boolean
  tintColor: string
}

export interface SearchBarHandle {
  /** Opens the search. */
  focus: () => void
  /** Closes the search and keeps its text. */
  blur: () => void
  setText: (text: string) => void
  clearText: () => void
  /** Closes the search and clears its text. */
  cancelSearch: () => void
}

export interface SearchBarOptions {
  ref?: Ref<SearchBarHandle>
  /** Called on every change of the text, including when it is cleared. */
  onChangeText?: (text: string) => void
  onSearchButtonPress?: () => void
  /** Called after the clear button has cleared the text. */
  onCancelButtonPress?: () => void
  onFocus?: () => void
  placeholder?: string
  textColor?: string
  autoCapitalize?: TextInputProps["autoCapitalize"]
  inputType?: string
  /** Set to false to keep the keyboard open after submitting. */
  materialBlurOnSubmit?: boolean
  materialOnSubmitEditing?: () => void
  materialRightView?: (viewProps: HeaderViewProps) => ReactNode
  /** Suggestions or results below the bar. */
  content?: ReactNode
  /** Renders only the search bar, so that the screen below stays visible and interactive. */
  contentTransparent?: boolean
  iosHideWhenScrolling?: boolean
  persistBlur?: boolean
}

const KEYBOARDS: Partial<Record<string, KeyboardTypeOptions>> = {
  email: "email-address",
  number: "numeric",
  phone: "phone-pad"
}

export const searchBarInputTypeToKeyboardType = (inputType?: string): KeyboardTypeOptions =>
  KEYBOARDS[inputType ?? ""] ?? "default"

export interface Search {
  /** Kept outside React state, because the overlay must be able to close while its screen is frozen. */
  state: StoreApi<{ open: boolean; text: string }>
  handle: SearchBarHandle
}

/** Creates a header's search state. The search closes on a "hideSearchBar" event and when the screen loses focus. */
export function useSearch(options: SearchBarOptions | undefined): Search {
  const report = useRef(options?.onChangeText)
  useLayoutEffect(() => {
    report.current = options?.onChangeText
  })
  const [search] = useState(() => createSearch(text => report.current?.(text)))
  useImperativeHandle(options?.ref, () => search.handle, [search])

  useEffect(() => {
    let answer: ReturnType<typeof setTimeout> | undefined
    const subscription = eventBus.subscribe("hideSearchBar", ({ clearText }) => {
      if (clearText) search.handle.cancelSearch()
      else search.handle.blur()
      answer = setTimeout(() => eventBus.emit("searchBarHidden", true), CLOSING_TIME)
    })
    return () => {
      subscription.remove()
      clearTimeout(answer)
    }
  }, [search])

  // The overlay is rendered above all screens, so close it on blur or it would cover the next tab.
  const navigation = useNavigation()
  useEffect(
    () => navigation.addListener("blur", () => search.state.getState().open && search.handle.cancelSearch()),
    [navigation, search]
  )
  return search
}

function createSearch(report: (text: string) => void): Search {
  const state = createStore(() => ({ open: false, text: "" }))
  const setText = (text: string) => {
    state.setState({ text })
    report(text)
  }
  const handle: SearchBarHandle = {
    focus: () => state.setState({ open: true }),
    blur: () => state.setState({ open: false }),
    setText,
    clearText: () => setText(""),
    cancelSearch() {
      state.setState({ open: false })
      setText("")
    }
  }
  return { state, handle }
}
