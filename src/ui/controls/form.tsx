/*
 * Lays out forms as nested views: an outer column with wide gaps, sections that stack their
 * fields, and a plain wrapper for one field. Each component hands its remaining view props to a
 * `View`; in a section that is the view around the fields, not the outermost one.
 */
import type { ComponentProps, Ref } from "react"
import { View, type ViewProps } from "react-native"
import { twMerge } from "tailwind-merge"
import { Icon } from "../icon"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"

export const BORDER_CURVE = { borderCurve: "continuous" } as const

type FormProps = ViewProps & { ref?: Ref<View>; className?: string }

export function Form({ className, ...props }: FormProps) {
  return <View {...props} className={twMerge("flex-1 gap-9", className)} />
}

/** A group of related fields, with an optional icon beside them and a footnote below. */
export function FormSection({
  rootClassName,
  className,
  footnote,
  footnoteClassName,
  materialIconProps,
  style = BORDER_CURVE,
  ...props
}: FormProps & {
  /**
   * Styles the outermost view, which also holds the icon and the footnote, whereas `className`
   * reaches only the stack of fields.
   */
  rootClassName?: string
  footnote?: string
  footnoteClassName?: string
  materialIconProps?: ComponentProps<typeof Icon>
}) {
  const { colors } = useColorScheme()
  // A `style` from the caller replaces the default instead of merging with it, so it has to
  // include `BORDER_CURVE` to keep continuous corners.
  const fields = <View {...props} style={style} className={twMerge("gap-4", className)} />
  return (
    <View className={twMerge("relative", materialIconProps && "flex-row gap-4", rootClassName)}>
      {materialIconProps ? (
        <View className="pt-9">
          <Icon color={colors.grey} size={24} {...materialIconProps} />
        </View>
      ) : null}
      <View className={materialIconProps && "flex-1"}>
        {fields}
        {footnote ? (
          <Text variant="footnote" className={twMerge("pt-2 text-muted-foreground", footnoteClassName)}>
            {footnote}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

export function FormItem(props: FormProps) {
  return <View {...props} />
}
