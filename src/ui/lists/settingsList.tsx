import { type ReactNode } from "react"
import { type Href, router } from "expo-router"
import { ScrollView, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { ActivityIndicator } from "../activityIndicator"
import { Touchable } from "../controls/touchable"
import { LargeTitleHeader } from "../headers/largeTitleHeader"
import { Icon } from "../icon"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"
import { RowName } from "./rowName"
import { rowRole } from "./rowRole"

export interface SettingsItem {
  id: string
  title: string
  subTitle?: string
  /** A value shown beside the title, or below it if it does not fit. In a row with an arrow it precedes the arrow. */
  rightText?: string
  /** A control that shows a value. It is placed like `rightText`, so large text cannot squeeze the title. */
  valueView?: ReactNode
  leftView?: ReactNode
  rightView?: ReactNode
  /** The route that the row opens; such rows have an arrow. */
  href?: Href
  onPress?: () => void
  destructive?: boolean
  testID?: string
}

/** A separator that starts a new group of rows. */
export type SettingsGap = `gap-${0 | 1 | 2 | 3 | 4}`

/** A settings screen with groups of rows. The header is only shown if there is a title. */
export function SettingsList({
  title,
  items,
  loading = false,
  listFooter
}: {
  title?: string
  items: (SettingsItem | SettingsGap)[]
  /** Shows a spinner instead of the rows. */
  loading?: boolean
  listFooter?: ReactNode
}) {
  return (
    <View className="flex-1 bg-background">
      {title === undefined ? null : <LargeTitleHeader title={title} titleLines={2} backVisible />}
      {loading ? (
        <View className="flex-1 items-center justify-center">
          <ActivityIndicator size="small" />
        </View>
      ) : (
        <ScrollView className="flex-1 touch-pan-y" contentContainerClassName="gap-6 px-4 pt-4 pb-safe-offset-6">
          {groupsOf(items).map(group => (
            <View key={group[0]?.id} className="overflow-hidden rounded-2xl border border-border/40 bg-card">
              {group.map((item, index) => (
                <Row key={item.id} item={item} isFirst={index === 0} />
              ))}
            </View>
          ))}
          {listFooter}
        </ScrollView>
      )}
    </View>
  )
}

function groupsOf(items: (SettingsItem | SettingsGap)[]): SettingsItem[][] {
  const groups: SettingsItem[][] = [[]]
  for (const item of items) {
    if (typeof item === "string") groups.push([])
    else groups.at(-1)?.push(item)
  }
  return groups.filter(group => group.length > 0)
}

function Row({ item, isFirst }: { item: SettingsItem; isFirst: boolean }) {
  const { colors } = useColorScheme()
  const { title, subTitle, rightText, valueView, leftView, rightView, href, destructive, testID } = item
  const press = href === undefined ? item.onPress : () => router.push(href)
  const value = rightText ? <Text className="max-w-full text-muted-foreground">{rightText}</Text> : null
  const content = (
    <>
      {leftView}
      <View
        className={twMerge("min-h-14 flex-1 flex-row items-center gap-3", isFirst ? "" : "border-t border-border/40")}
      >
        {/* Right-to-left texts start at the same left edge as all others. */}
        <View className={twMerge("flex-1", subTitle ? "py-3" : "py-2")}>
          <View className="flex-row flex-wrap items-center justify-between gap-x-4">
            <Text className={twMerge("max-w-full text-left", destructive && "text-destructive")}>{title}</Text>
            {href === undefined ? value : null}
            <RowName.Provider value={title}>{valueView}</RowName.Provider>
          </View>
          {subTitle && subTitle !== rightText ? (
            <Text variant="subhead" className="text-left leading-5 text-muted-foreground">
              {subTitle}
            </Text>
          ) : null}
        </View>
        <RowName.Provider value={title}>{rightView}</RowName.Provider>
        {href === undefined ? null : (
          <View className="flex-row items-center gap-1">
            {value}
            <Icon name="chevron-right" color={colors.grey3} />
          </View>
        )}
      </View>
    </>
  )
  // Use a plain view, because a disabled button would also disable a switch inside it.
  if (!press) {
    return (
      <View testID={testID} className={ROW}>
        {content}
      </View>
    )
  }
  return (
    <Touchable
      testID={testID}
      {...rowRole(Boolean(rightView), title, subTitle ?? rightText)}
      pressDelay={100}
      onPress={press}
      className={ROW}
    >
      {content}
    </Touchable>
  )
}

const ROW = "min-h-14 flex-row items-center gap-4 px-4"
