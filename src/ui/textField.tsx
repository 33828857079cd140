import { useState, type ReactNode, type Ref } from "react"
import { TextInput, View, type TextInputProps } from "react-native"
import { twMerge } from "tailwind-merge"
import { focusNextField } from "./keyboard"
import { Text } from "./text"

/** A line of text to fill in. Its return key "next" moves on to the next field by itself. */
export function TextField({
  label,
  rightView,
  className,
  onFocus,
  onBlur,
  ...props
}: TextInputProps & {
  ref?: Ref<TextInput>
  label?: string
  /** At the right end inside the field: a small icon button, for instance. */
  rightView?: ReactNode
  className?: string
}) {
  const [focused, setFocused] = useState(false)
  const next = props.returnKeyType === "next"
  return (
    <View className="gap-1.5">
      {label ? (
        // The field has the label as its name already.
        <Text variant="footnote" className="px-1 font-medium text-muted-foreground" aria-hidden>
          {label}
        </Text>
      ) : null}
      <View
        className={twMerge(
          "min-h-12 flex-row items-center rounded-xl border bg-input pr-1",
          focused ? "border-primary" : "border-transparent",
          className
        )}
      >
        <TextInput
          aria-label={label ?? props.placeholder}
          placeholderTextColorClassName="accent-muted-foreground"
          submitBehavior={next ? "submit" : undefined}
          onSubmitEditing={next ? focusNextField : undefined}
          {...props}
          onFocus={event => {
            setFocused(true)
            onFocus?.(event)
          }}
          onBlur={event => {
            setFocused(false)
            onBlur?.(event)
          }}
          className="min-w-0 flex-1 self-stretch px-3 py-2 text-[1.0625rem] text-foreground"
        />
        {rightView}
      </View>
    </View>
  )
}
