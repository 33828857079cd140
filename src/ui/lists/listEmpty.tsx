/*
 * Fills the place of a list that has no rows to show. The query status decides first: a pending
 * query gives a spinner and nothing else. Otherwise one reason is picked, which selects both the
 * text and the optional icon. The caller can replace the text for a single reason, and the
 * translation fills in where none is given.
 */
import { type ActivityIndicatorProps, type TextProps, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { translateMemoized } from "@/core/text/i18n"
import { ActivityIndicator } from "../activityIndicator"
import { Icon, type IconName } from "../icon"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"

const TEXTS = {
  error: "listEmpty.error",
  empty: "listEmpty.empty",
  emptySearch: "listEmpty.emptySearch"
} as const

type Reason = keyof typeof TEXTS

interface ListEmptyProps {
  queryStatus: "pending" | "error" | "success"
  /** The number of rows that are left after filtering. */
  itemCount?: number
  searchTermLength?: number
  texts?: Partial<Record<Reason, string>>
  icons?: Partial<Record<Reason, { name: IconName; size?: number; color?: string }>>
  className?: string
  textClassName?: string
  activityIndicatorSize?: ActivityIndicatorProps["size"]
  textNumberOfLines?: number
  textEllipsizeMode?: TextProps["ellipsizeMode"]
}

/** The placeholder of an empty list: a spinner, an error or a message that there are no items. */
export function ListEmpty({
  queryStatus,
  itemCount,
  searchTermLength = 0,
  texts,
  icons,
  className,
  textClassName,
  activityIndicatorSize = "small",
  textNumberOfLines = 6,
  textEllipsizeMode = "tail"
}: ListEmptyProps) {
  const { colors } = useColorScheme()
  const container = twMerge("flex-1 items-center justify-center gap-2 p-6", className)
  if (queryStatus === "pending") {
    return (
      <View className={container}>
        <ActivityIndicator size={activityIndicatorSize} color={colors.foreground} />
      </View>
    )
  }
  // With `itemCount` 0 and a search term of 3 characters this is "emptySearch". If `itemCount` is
  // left out, it is "empty" even during a search.
  const nothingFound = itemCount === 0 && searchTermLength > 0 ? "emptySearch" : "empty"
  // An error outranks both, so a failed query is not presented as an empty result.
  const reason: Reason = queryStatus === "error" ? "error" : nothingFound
  // There is no default icon, so a reason without an entry shows only its text. An entry's own
  // size and colour override the defaults below.
  const icon = icons?.[reason]
  return (
    <View className={container}>
      {icon ? <Icon size={96} color={colors.grey3} {...icon} /> : null}
      <Text
        variant="subhead"
        className={twMerge("text-center text-muted-foreground", textClassName)}
        numberOfLines={textNumberOfLines}
        ellipsizeMode={textEllipsizeMode}
      >
        {texts?.[reason] ?? translateMemoized(TEXTS[reason])}
      </Text>
    </View>
  )
}
