/*
 * Draws the title of a list section, or an empty strip with a bottom border where sections are
 * separated by a gap. It accepts the fields of a row's info directly as props, and `memo` skips
 * rendering while they are all unchanged.
 */
import { memo, type Ref } from "react"
import { View, type ViewProps } from "react-native"
import { twMerge } from "tailwind-merge"
import { Text } from "../text"
import type { RowInfo } from "./listRenderer"

interface ListSectionHeaderProps extends ViewProps, Partial<Omit<RowInfo<unknown>, "item">> {
  ref?: Ref<View>
  /** The section's title. Nothing is rendered unless it is a string. */
  item: unknown
  className?: string
  textClassName?: string
}

/**
 * The underscored fields are unused, but naming them keeps them out of `props`, which is spread
 * onto the view.
 */
export const ListSectionHeader = memo(function ListSectionHeader({
  item,
  variant,
  sectionHeaderAsGap,
  isFirstInSection: _first,
  isLastInSection: _last,
  index: _index,
  className,
  textClassName,
  ...props
}: ListSectionHeaderProps) {
  if (typeof item !== "string") return null
  if (sectionHeaderAsGap) {
    // `className` comes last so that it wins conflicts: "h-4" would replace "h-8".
    return <View {...props} className={twMerge("h-8 border-b border-separator bg-background", className)} />
  }
  return (
    <View
      {...props}
      role="heading"
      className={twMerge(
        "border-b border-separator p-4",
        variant === "full-width" ? "bg-row" : "bg-background",
        className
      )}
    >
      <Text className={textClassName}>{item}</Text>
    </View>
  )
})
