import { type ReactNode, type Ref, useState } from "react"
import { TextInput, type TextInputProps, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { focusNextField, keepsFocus } from "../keyboard"
import { Text } from "../text"

/** A single-line text input. With `returnKeyType="next"`, the return key focuses the next field. */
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
  /** Rendered inside the field at its right end, for example an icon button. */
  rightView?: ReactNode
  className?: string
}) {
  const [focused, setFocused] = useState(false)
  const next = props.returnKeyType === "next"
  return (
    <View className="gap-1.5">
      {label ? (
        // Hidden from screen readers, because the input already has this label as its name.
        <Text variant="footnote" className="text-muted-foreground" aria-hidden>
          {label}
        </Text>
      ) : null}
      <View
        className={twMerge(
          "min-h-12 flex-row items-center rounded-xl border bg-input",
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
          className="min-w-0 flex-1 self-stretch px-3 py-3 text-[1.0625rem]/[1.375rem] text-foreground"
        />
        {rightView ? (
          <View className="pr-3 pl-1" {...keepsFocus}>
            {rightView}
          </View>
        ) : null}
      </View>
    </View>
  )
}
