import { Platform, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Touchable, type TouchableProps } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"

export const HEART_COLOR = "#ef4444"

interface ChipProps extends Omit<TouchableProps, "children"> {
  label: string
  selected?: boolean
  favorite?: boolean
  /** Renders the smaller chip that is used inside a note's row. */
  compact?: boolean
}

/** The chip of a filter or tag. Its touch target is taller than the visible pill. */
export function Chip({ label, selected = false, favorite, compact, className, ...props }: ChipProps) {
  const pill = (
    <View
      className={twMerge(
        "max-w-60 flex-row items-center gap-1 rounded-full border border-transparent bg-grey6",
        compact ? "px-2" : "px-3 py-1",
        selected && "border-primary bg-primary/15"
      )}
    >
      {favorite ? <Icon name="heart" size={14} color={HEART_COLOR} /> : null}
      <Text variant={compact ? "footnote" : "subhead"} numberOfLines={1} className="shrink">
        {label}
      </Text>
    </View>
  )
  const area = twMerge("items-center justify-center rounded-full", !compact && "min-h-11 min-w-11", className)
  if (!props.onPress && !props.onLongPress) return <View className={area}>{pill}</View>
  // Browsers allow only "pressed" on a button, and phones only know "selected".
  const state = { [Platform.OS === "web" ? "aria-pressed" : "aria-selected"]: selected }
  return (
    <Touchable role="button" aria-label={label} {...state} {...props} className={area}>
      {pill}
    </Touchable>
  )
}
