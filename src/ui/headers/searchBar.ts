import "@/core/utils/hideSearchBarWithDelay"
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from "react"
import { useNavigation } from "expo-router"
import type { KeyboardTypeOptions, TextInputProps } from "react-native"
import { createStore, type StoreApi } from "zustand"
import { eventBus } from "@/core/eventBus"

/** The overlay has gone by then. */
const CLOSING_TIME = 100

/** What a header hands to the views at its ends. */
export interface HeaderEnds {
  canGoBack: boolean
  tintColor: string
}

export interface SearchBarHandle {
  /** Opens the search. */
  focus: () => void
  /** Closes it and keeps the text. */
  blur: () => void
  setText: (text: string) => void
  clearText: () => void
  /** Closes it and empties the text. */
  cancelSearch: () => void
}

export interface SearchBarOptions {
  ref?: Ref<SearchBarHandle>
  /** Told every change, also that the text was emptied. */
  onChangeText?: (text: string) => void
  onSearchButtonPress?: () => void
  /** After the clear button has emptied the text. */
  onCancelButtonPress?: () => void
  onFocus?: () => void
  placeholder?: string
  textColor?: string
  autoCapitalize?: TextInputProps["autoCapitalize"]
  inputType?: string
  /** False keeps the keyboard up after a submit. */
  materialBlurOnSubmit?: boolean
  materialOnSubmitEditing?: () => void
  materialRightView?: (ends: HeaderEnds) => ReactNode
  /** Suggestions or results below the bar. */
  content?: ReactNode
  /** Only the bar is drawn: the screen beneath stays visible and in use. */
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
  /** Outside React, because the overlay must go too while its screen is frozen. */
  state: StoreApi<{ open: boolean; text: string }>
  handle: SearchBarHandle
}

/** The search of one header: its state, and the ways in which others close it. */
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

  // It lies above all screens, so it would stay over the next tab.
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
