import { useEffect, useMemo, useState } from "react"
import { showError } from "@/core/prompts/alerts"
import { cache } from "@/core/storage/cache"
import { t, translateMemoized } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { List, type RowInfo } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import type { DriveItem, GlobalSearchRecord } from "@/worker/records"
import { type DriveListRow, joinSubtitle } from "../driveListRow"
import { orderItemsByType } from "../itemSorter"
import { withSize } from "../list/driveListItem"
import { ItemLeftView } from "../list/itemLeftView"
import { useListedItem } from "../list/useListedItem"
import { withFolderSize } from "../list/withFolderSize"
import { matchingItems } from "../matchingItems"
import { openSearchResult } from "../openItem"
import { type DriveItemsQueryParams, useDriveItemsQuery } from "../queries/driveItems"
import { useDriveStore } from "../useDriveStore"

/** The shortest search term for the whole account. Shorter ones match too much, although the index holds them. */
const MIN_SEARCH_TERM_LENGTH = 3
/** Shorter terms that are words already: one Chinese character, or two Japanese or Korean ones. */
const SHORT_WORD = /[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff\u{20000}-\u{323af}]|[\u3040-\u30ff\uac00-\ud7a3]{2}/u
/** The debounce delay before the search index is queried. */
const SEARCH_DEBOUNCE_MS = 1000

/** Shows the matches in the current folder. In the drive tab it also shows matches from the whole account. */
export function DriveSearch({ queryParams, inDrive }: { queryParams: DriveItemsQueryParams; inDrive: boolean }) {
  const term = useDriveStore(({ searchTerm }) => searchTerm)
  const { data } = useDriveItemsQuery(queryParams, { enabled: false })
  const { searching, found } = useGlobalSearch(term, inDrive)
  const rows = useMemo(() => {
    if (searching || term.trim() === "") return []
    // Results from the index come last and replace duplicates, because they include the item's path.
    const items = new Map([...matchingItems(data ?? [], term), ...found].map(item => [item.uuid, item]))
    return orderItemsByType({ items: [...items.values()], type: "nameAsc" })
  }, [searching, term, data, found])
  return (
    <List
      data={rows}
      keyExtractor={({ uuid }) => uuid}
      renderItem={info => <SearchResult info={info} item={info.item} queryParams={queryParams} />}
      keyboardShouldPersistTaps="never"
      keyboardDismissMode="none"
      ListEmptyComponent={
        <ListEmpty
          queryStatus={searching ? "pending" : "success"}
          itemCount={rows.length}
          texts={{ empty: translateMemoized("drive.search.list.empty") }}
          icons={{ empty: { name: "file-document-multiple" } }}
        />
      }
      ListFooterComponent={
        rows.length > 0 ? <ListFooter text={t("drive.search.list.footer", { count: rows.length })} /> : undefined
      }
    />
  )
}

const SearchResult = withFolderSize(function SearchResult({
  info,
  item,
  queryParams,
  folderSize
}: {
  info: RowInfo<DriveItem>
  item: DriveItem
  queryParams: DriveItemsQueryParams
  folderSize?: number
}) {
  const { title, subTitle } = toRow(item)
  const state = useListedItem({ item, queryParams })
  return (
    <ListItem
      {...info}
      {...TWO_LINE_ROW}
      item={{ title, subTitle: withSize(subTitle, folderSize) }}
      titleEllipsizeMode="middle"
      subTitlePrefix={item.path}
      onPress={() => void openSearchResult(item).catch(showError)}
      leftView={<ItemLeftView item={item} state={state} />}
    />
  )
})

const isLongEnough = (term: string): boolean =>
  term.length >= MIN_SEARCH_TERM_LENGTH || SHORT_WORD.test(term.normalize("NFC"))

const NO_ITEMS: DriveItem[] = []

/** Searches the account-wide index once the user stops typing. Responses for outdated terms are ignored. */
function useGlobalSearch(term: string, enabled: boolean): { searching: boolean; found: DriveItem[] } {
  const [answer, setAnswer] = useState({ term: "", found: NO_ITEMS })
  const shouldSearch = enabled && isLongEnough(term) && term.trim() !== ""

  useEffect(() => {
    if (!shouldSearch) return
    let latest = true
    const timer = setTimeout(() => {
      void nodeWorker
        .proxy("queryGlobalSearch", term)
        .then(toItems)
        .catch((error: unknown) => {
          if (latest) showError(error)
          return NO_ITEMS
        })
        .then(found => latest && setAnswer({ term, found }))
    }, SEARCH_DEBOUNCE_MS)
    return () => {
      latest = false
      clearTimeout(timer)
    }
  }, [term, shouldSearch])

  if (!shouldSearch) return { searching: false, found: NO_ITEMS }
  return answer.term === term ? { searching: false, found: answer.found } : { searching: true, found: NO_ITEMS }
}

/** Converts search records to drive items, leaving out old versions and trashed items. */
const toItems = (records: GlobalSearchRecord[]): DriveItem[] =>
  records.filter(({ versioned, trash }) => !versioned && !trash).map(toItem)

function toItem(record: GlobalSearchRecord): DriveItem {
  const { uuid, parent, timestamp, metadataDecrypted: metadata, metadataPathDecrypted: names } = record
  const common = {
    uuid,
    parent,
    timestamp,
    name: metadata.name,
    favorited: Boolean(record.favorited),
    isShared: false,
    selected: false,
    // The first path segment is the root folder, which is not shown.
    path: `/${names.slice(1).join("/")}`
  }
  if ("key" in metadata) {
    const { chunks, region, bucket, version } = record
    return { ...common, ...metadata, type: "file", chunks, region, bucket, version }
  }
  // Cache the name, because the header looks it up when this folder is opened.
  cache.directoryUUIDToName.set(uuid, metadata.name)
  return { ...common, type: "directory", lastModified: timestamp, size: 0, color: record.color }
}

function toRow(item: DriveItem): DriveListRow {
  const date = simpleDate(item.lastModified)
  const subTitle = item.type === "directory" ? date : joinSubtitle(formatBytes(item.size), date)
  return { id: item.uuid, title: item.name, subTitle, item }
}
