import { memo, type ReactNode, type Ref, useCallback } from "react"
import { cva } from "class-variance-authority"
import { type StyleProp, type TextProps, type TextStyle, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Touchable, type TouchableProps } from "../controls/touchable"
import { Text, TextClassContext } from "../text"
import { useTextScale } from "../useTextScale"
import type { ListVariant, RowInfo } from "./listRenderer"
import { rowRole } from "./rowRole"

/** The delay before a press is highlighted, so that rows do not flash while the user scrolls. */
const PRESS_DELAY = 100

/** The classes of the small subtitle that the rows of all lists share. */
export const SMALL_SUBTITLE = "text-[0.8125rem]/5"

export interface ListRow {
  title: string
  subTitle?: string
}

export const itemVariants = cva("", {
  variants: {
    variant: { "full-width": "bg-row", insets: "bg-card/70" },
    disabled: { true: "disabled:opacity-70", false: "" }
  },
  defaultVariants: { variant: "insets" }
})

export interface ListItemProps
  extends Omit<TouchableProps, "children" | "disabled">, Partial<Omit<RowInfo<unknown>, "item">> {
  ref?: Ref<View>
  item: ListRow | string
  variant?: ListVariant
  removeSeparator?: boolean
  disabled?: boolean
  leftView?: ReactNode
  rightView?: ReactNode
  androidRootClassName?: string
  innerClassName?: string
  textContentClassName?: string
  titleClassName?: string
  titleStyle?: StyleProp<TextStyle>
  textNumberOfLines?: number
  titleEllipsizeMode?: TextProps["ellipsizeMode"]
  /** A text before the subtitle, such as a path. It is truncated first when the line is too long. */
  subTitlePrefix?: string
  subTitleClassName?: string
  subTitleStyle?: StyleProp<TextStyle>
  subTitleNumberOfLines?: number
  subTitleEllipsizeMode?: TextProps["ellipsizeMode"]
}

/** The layout that the rows of all lists share: a title and a small subtitle, each on one line. */
export const TWO_LINE_ROW = {
  removeSeparator: true,
  textNumberOfLines: 1,
  subTitleNumberOfLines: 1,
  subTitleClassName: SMALL_SUBTITLE
} satisfies Partial<ListItemProps>

/** One row of a `List`, with a title, an optional subtitle and optional views on the left and right. */
export const ListItem = memo(function ListItem({
  item,
  variant,
  isFirstInSection: _first,
  isLastInSection = false,
  sectionHeaderAsGap: _gap,
  index: _index,
  removeSeparator = false,
  disabled = false,
  leftView,
  rightView,
  className,
  androidRootClassName,
  innerClassName,
  textContentClassName,
  titleClassName,
  titleStyle,
  textNumberOfLines,
  titleEllipsizeMode = "tail",
  subTitlePrefix,
  subTitleClassName,
  subTitleStyle,
  subTitleNumberOfLines,
  subTitleEllipsizeMode = "tail",
  ...props
}: ListItemProps) {
  if (typeof item === "string") return null // String items are section titles, which ListSectionHeader renders.
  const subTitleProps = {
    variant: "subhead",
    numberOfLines: subTitleNumberOfLines,
    ellipsizeMode: subTitleEllipsizeMode,
    style: subTitleStyle,
    className: twMerge("text-muted-foreground", subTitleClassName)
  } as const
  const content = (
    <>
      <TextClassContext.Provider value="font-normal leading-5">
        <View className="flex-row">
          {leftView}
          <View
            className={twMerge(
              "flex-1 flex-row items-center",
              item.subTitle ? "py-2" : "py-4.5",
              !leftView && "pl-4",
              !rightView && "pr-4",
              innerClassName
            )}
          >
            {/* Right-to-left names start at the same left edge as all others. */}
            <View className={twMerge("flex-1 items-start", textContentClassName)}>
              <Text
                numberOfLines={textNumberOfLines}
                ellipsizeMode={titleEllipsizeMode}
                style={titleStyle}
                className={titleClassName}
              >
                {item.title}
              </Text>
              {subTitlePrefix ? (
                <View className="max-w-full flex-row gap-1">
                  <Text
                    {...subTitleProps}
                    numberOfLines={1}
                    className={twMerge(subTitleProps.className, "shrink-[1000]")}
                  >
                    {subTitlePrefix}
                  </Text>
                  <Text
                    {...subTitleProps}
                    className={twMerge(subTitleProps.className, "max-w-full shrink-0")}
                  >{`\u200e- ${item.subTitle ?? ""}`}</Text>
                </View>
              ) : item.subTitle ? (
                <Text {...subTitleProps}>{item.subTitle}</Text>
              ) : null}
            </View>
            {rightView}
          </View>
        </View>
      </TextClassContext.Provider>
      {removeSeparator ? null : (
        <View
          className={twMerge(
            "absolute inset-x-0 bottom-0 h-px bg-separator",
            variant === "insets" && !isLastInSection && "inset-x-4"
          )}
        />
      )}
    </>
  )
  const classes = twMerge(itemVariants({ variant, disabled }), className)
  return (
    <View className={androidRootClassName}>
      {disabled || isPressable(props) ? (
        <Touchable
          pressDelay={PRESS_DELAY}
          {...rowRole(Boolean(leftView || rightView), item.title, item.subTitle)}
          {...props}
          disabled={disabled}
          className={classes}
        >
          {content}
        </Touchable>
      ) : (
        // Use a plain view, because screen readers would announce a disabled button as unavailable.
        <View ref={props.ref} testID={props.testID} className={classes}>
          {content}
        </View>
      )}
    </View>
  )
})

export const isPressable = ({ onPress, onLongPress, onPressIn, onPressOut }: Partial<TouchableProps>): boolean =>
  Boolean(onPress || onLongPress || onPressIn || onPressOut)

/**
 * Returns a `getFixedItemSize` function for rows with single-line texts, which keeps long lists fast. `space` overrides
 * the default total vertical padding.
 */
export function useRowHeight(space?: number): (row: ListRow) => number {
  const line = 20 * useTextScale()
  return useCallback(row => (row.subTitle ? 2 * line + (space ?? 16) : line + (space ?? 36)), [line, space])
}
