/*
 * Lists the stored versions of the route's note and offers to restore each of them. The query's
 * entries are sorted and become one row each, with the date as title and the preview below. A
 * row's button hands the note's id and the entry to `restoreVersion`, which asks for confirmation
 * itself and refetches the history afterwards.
 */
import { useMemo } from "react"
import { showError } from "@/core/prompts/alerts"
import { t, translateMemoized } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List, type RowInfo } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { ListItem, SMALL_SUBTITLE } from "@/ui/lists/listItem"
import { RequireInternet } from "@/ui/requireInternet"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import type { NoteHistoryEntry } from "@/worker/records"
import { useNoteHistoryQuery } from "../queries/noteHistory"
import { withRouteNote } from "../withRouteNote"
import { restoreVersion } from "./restoreVersion"

/** The stored versions of a note, newest first. */
export const HistoryScreen = withRouteNote(function History({ note: { uuid } }) {
  const { colors } = useColorScheme()
  const history = useNoteHistoryQuery({ uuid })
  // Sort a copy, because `sort` works in place and would reorder the array that the query holds.
  // Timestamps 100, 300, 200 come out as 300, 200, 100. Until there is data, the list is empty.
  const entries = useMemo(
    () => [...(history.data ?? [])].sort((a, b) => b.editedTimestamp - a.editedTimestamp),
    [history.data]
  )
  // Once there is data, the status passed to the empty view is "success", even if a later refetch
  // fails, so a note without versions gets the empty text and not the error.
  return (
    <RequireInternet>
      <LargeTitleHeader
        title={translateMemoized("notes.history.title")}
        materialPreset="inline"
        backgroundColor={colors.card}
      />
      <Container>
        <List
          data={entries}
          keyExtractor={({ id }) => String(id)}
          renderItem={info => <NoteHistoryItem info={info} uuid={uuid} />}
          contentContainerClassName="pb-20"
          ListFooterComponent={<ListFooter text={t("notes.history.list.footer", { count: entries.length })} />}
          ListEmptyComponent={
            <ListEmpty
              queryStatus={history.data ? "success" : history.status}
              texts={{
                error: translateMemoized("notes.history.list.error"),
                empty: translateMemoized("notes.history.list.empty")
              }}
              icons={{ error: { name: "wifi-alert" }, empty: { name: "clock-outline" } }}
            />
          }
        />
      </Container>
    </RequireInternet>
  )
})

/**
 * An empty preview is replaced by a fallback text. The press handler does not wait for the
 * restore, so its `catch` is what brings a failure to the user.
 */
function NoteHistoryItem({ info, uuid }: { info: RowInfo<NoteHistoryEntry>; uuid: string }) {
  const entry = info.item
  return (
    <ListItem
      {...info}
      testID="notes.history.item"
      item={{
        title: simpleDate(entry.editedTimestamp),
        subTitle: entry.preview || translateMemoized("notes.history.noPreview")
      }}
      removeSeparator
      textNumberOfLines={1}
      titleClassName="text-[0.9375rem]/5 tabular-nums"
      subTitleNumberOfLines={1}
      subTitleClassName={SMALL_SUBTITLE}
      rightView={
        <Button size="small" className="mx-4 px-3" onPress={() => void restoreVersion(uuid, entry).catch(showError)}>
          <Text>{translateMemoized("notes.history.restore")}</Text>
        </Button>
      }
    />
  )
}
