import { type ReactNode, useRef, useSyncExternalStore } from "react"
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native"
import { twMerge } from "tailwind-merge"

const TEXT_FIELDS = "input:not([type=checkbox]), textarea"

/**
 * Props for a view with buttons that belong to a field. They keep a press from blurring it and closing the keyboard.
 */
export const keepsFocus: object = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

/** The page ends above the keyboard, so the bar only has to stay at its bottom. */
export function KeyboardBar({ children }: { children: ReactNode }) {
  return (
    <View className="bg-background pb-safe" {...keepsFocus}>
      <View className="min-h-16 flex-row flex-wrap items-center justify-between gap-2 px-4 py-2">{children}</View>
    </View>
  )
}

/**
 * A scroll view for forms. The browser only handles vertical pans, so that the swipe-back gesture gets horizontal ones.
 */
export function KeyboardScrollView({ className, ...props }: ScrollViewProps & { className?: string }) {
  const view = useRef<ScrollView>(null)
  return (
    <ScrollView
      ref={view}
      keyboardShouldPersistTaps="handled"
      // The view shrinks when a longer button makes the bar below it wrap.
      onLayout={() => showFocusedField(view.current?.getScrollableNode() as HTMLElement | undefined)}
      {...props}
      className={twMerge("touch-pan-y", className)}
    />
  )
}

/** Scrolls a focused field that is hidden below the view's edge into sight. */
function showFocusedField(view: HTMLElement | undefined): void {
  const field = document.activeElement
  if (!field?.matches(TEXT_FIELDS) || !view?.contains(field)) return
  const [inner, outer] = [field.getBoundingClientRect(), view.getBoundingClientRect()]
  // The top of a field that is taller than the view stays visible.
  view.scrollTop += Math.max(0, Math.min(inner.bottom - outer.bottom, inner.top - outer.top))
}

export function focusNextField() {
  const fields = [...document.querySelectorAll<HTMLElement>(TEXT_FIELDS)].filter(field =>
    // Skip the fields of covered screens.
    field.checkVisibility()
  )
  fields[fields.indexOf(document.activeElement as HTMLElement) + 1]?.focus()
}

/** In a browser the page itself shrinks when the keyboard opens, so a plain view is enough. */
export const KeyboardAvoidingArea = ({ children }: { children: ReactNode }) => (
  <View className="flex-1">{children}</View>
)

export const KeyboardAvoidingView = ({ children, className, style }: ViewProps) => (
  <View className={className} style={style}>
    {children}
  </View>
)

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children

export const useKeyboardHeight = (): number => 0

/** A page cannot see the keyboard, so it counts as visible while a text field has the focus. */
export const useKeyboardVisible = (): boolean => useSyncExternalStore(subscribeToFocus, isTextFieldFocused)

const isTextFieldFocused = (): boolean => document.activeElement?.matches(TEXT_FIELDS) ?? false

function subscribeToFocus(onChange: () => void): () => void {
  const listening = new AbortController()
  for (const event of ["focusin", "focusout"]) document.addEventListener(event, onChange, { signal: listening.signal })
  return () => listening.abort()
}

/**
 * In a browser the field grows through CSS, and presses need their own handler because react-native-web does not
 * forward `onPress` to text fields.
 */
export const growingFieldProps = (onPress: () => void): object => ({
  multiline: true,
  numberOfLines: 1,
  onClick: onPress
})
