/*
 * Loads the account's events and lists them as rows of fixed height. The query's data is turned
 * into sorted rows, and a placeholder for the loading, error or empty state takes their place when
 * there are none. Pressing a row opens an alert with its full sentence.
 */
import { useMemo } from "react"
import { View } from "react-native"
import { alertPrompt } from "@/core/prompts/alertPrompt"
import { translateMemoized } from "@/core/text/i18n"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List, type RowInfo } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListItem, SMALL_SUBTITLE, TWO_LINE_ROW, useRowHeight } from "@/ui/lists/listItem"
import { useEventsQuery } from "../queries/events"
import { usePlaceholderStatus } from "../usePlaceholderStatus"
import { type EventRow, toEventRows } from "./eventRows"

/** The account's event log. */
export function Events() {
  const { data, status } = useEventsQuery({ filter: "all" })
  // Sorting and translating run again when the data changes, not on every render. Missing data
  // counts as no events, so the list falls back to its placeholder.
  const rows = useMemo(() => toEventRows(data ?? []), [data])
  // Tells the placeholder whether the empty list comes from a query that failed or from a log
  // without events, which have different texts and icons.
  const placeholderStatus = usePlaceholderStatus(status)
  const rowHeight = useRowHeight()
  return (
    <View className="flex-1 bg-background">
      <LargeTitleHeader title={translateMemoized("settings.events.title")} />
      <List
        data={rows}
        keyExtractor={row => row.id}
        getFixedItemSize={rowHeight}
        renderItem={renderEvent}
        ListEmptyComponent={
          <ListEmpty
            queryStatus={placeholderStatus}
            texts={{
              error: translateMemoized("settings.events.listEmpty.error"),
              empty: translateMemoized("settings.events.listEmpty.empty")
            }}
            icons={{ error: { name: "wifi-alert" }, empty: { name: "cog-outline" } }}
          />
        }
      />
    </View>
  )
}

/** Renders an event's row. It has room for one line, so a press shows the whole sentence. */
const renderEvent = (info: RowInfo<EventRow>) => (
  <ListItem
    {...info}
    {...TWO_LINE_ROW}
    testID="settings.events.item"
    subTitleClassName={`${SMALL_SUBTITLE} tabular-nums`}
    onPress={() => void alertPrompt({ title: translateMemoized("settings.events.event"), message: info.item.title })}
  />
)
