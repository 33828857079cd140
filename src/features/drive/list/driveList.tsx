import { type ReactNode, type RefObject, useCallback, useDeferredValue, useEffect, useMemo, useRef } from "react"
import { useFocusEffect } from "expo-router"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { t, translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { useKeyboardHeight } from "@/ui/keyboard"
import { List, type ListRef } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { OfflineListHeader } from "@/ui/lists/offlineListHeader"
import { RecyclingList, type RecyclingListProps } from "@/ui/lists/recyclingList"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { useDimensions } from "@/ui/useDimensions"
import { useTextScale } from "@/ui/useTextScale"
import { useViewLayout } from "@/ui/useViewLayout"
import type { DriveItem } from "@/worker/records"
import { type OrderByType, orderItemsByType } from "../itemSorter"
import { matchingItems } from "../matchingItems"
import { type FolderPlace, openFile, openFolder } from "../openItem"
import { refreshDirectorySizes } from "../queries/directorySize"
import { type DriveItemsQueryParams, useDriveItemsQuery } from "../queries/driveItems"
import { clearSelectionOnFocusChange, refreshSelection } from "../selection"
import { useDriveStore } from "../useDriveStore"
import { useGridMode, useOrderBy } from "../viewSettings"
import { DriveGridCell } from "./driveGridCell"
import { DriveListItem } from "./driveListItem"
import { useSteadyRows } from "./useSteadyRows"

interface DriveListProps {
  queryParams: DriveItemsQueryParams
  /** Where the list's folders open. It is omitted for the trash, whose folders cannot be opened. */
  folderPlace?: FolderPlace
  /** The UUID of the item to scroll to and highlight. */
  scrollToUUID?: string
}

/** The padding below the last row, so that it can be scrolled clear of anything that floats over the list. */
const BOTTOM_PADDING = 100

// The height of a row's two text lines. It scales with the user's text size, while the padding does not.
const LINE_HEIGHTS = 40
const ROW_PADDING = 16
/** The height of the three text lines in a grid cell. Cells are square at the default text size. */
const CELL_TEXT_HEIGHT = 48

/** The items of one folder or list of the drive. */
export function DriveList({ queryParams, folderPlace, scrollToUUID }: DriveListProps) {
  const { of, parent } = queryParams
  const query = useDriveItemsQuery(queryParams)
  const online = useHasInternet()
  const searchTerm = useDriveStore(state => state.searchTerm)
  const [orderBy] = useOrderBy()
  const order = of === "recents" ? "uploadDateDesc" : orderBy
  // A deferred render can pause, so sorting a large folder and rendering its first rows do not form one long task.
  const items = useDeferredValue(query.data)
  const latestRows = useRows(items, order, searchTerm)
  const [gridMode] = useGridMode(parent)
  const columns = useColumns()
  const list = useRef<ListRef>(null)
  const { rows, settle, onTouchStart, listProps } = useSteadyRows(latestRows, {
    list,
    view: `${order} ${searchTerm}`,
    columns: gridMode ? columns : 1
  })
  useScrollTo(list, rows, scrollToUUID)
  const open = useOpen(rows, queryParams, folderPlace)
  const rowHeight = LINE_HEIGHTS * useTextScale() + ROW_PADDING
  const keyboardHeight = useKeyboardHeight(of !== "drive")
  const refreshControl = useRefreshControl(async () => {
    refreshDirectorySizes()
    await query.refetch()
    settle()
  })
  useFocusEffect(clearSelectionOnFocusChange)
  useFocusEffect(useCallback(() => refreshSelection(items ?? []), [items]))

  const itemProps = (item: DriveItem) => ({ item, queryParams, open, highlight: item.uuid === scrollToUUID })
  const common = {
    ...listProps,
    ref: list,
    data: rows,
    keyExtractor: ({ uuid }: DriveItem) => uuid,
    contentContainerStyle: { paddingBottom: BOTTOM_PADDING },
    refreshControl,
    ListHeaderComponent: online ? undefined : OfflineListHeader,
    ListEmptyComponent: (
      <ListEmpty
        queryStatus={items ? "success" : query.data ? "pending" : query.status}
        itemCount={rows.length}
        searchTermLength={searchTerm.length}
        texts={{
          error: translateMemoized("drive.list.error"),
          empty: translateMemoized("drive.list.empty"),
          emptySearch: translateMemoized("drive.list.emptySearch")
        }}
        icons={{ error: { name: "wifi-alert" }, empty: { name: "cloud-outline" }, emptySearch: { name: "magnify" } }}
      />
    ),
    ListFooterComponent:
      rows.length > 0 ? <ListFooter text={t("drive.list.footer", { count: latestRows.length })} /> : undefined
  }
  return (
    <Container>
      {/* Changing the sort order remounts the list, which scrolls it back to the top. */}
      <View key={order} onTouchStart={onTouchStart} className="flex-1" style={{ paddingBottom: keyboardHeight }}>
        {gridMode ? (
          <Grid
            {...common}
            numColumns={columns}
            renderCell={(item, width, height) => <DriveGridCell {...itemProps(item)} width={width} height={height} />}
          />
        ) : (
          <List
            {...common}
            getFixedItemSize={() => rowHeight}
            renderItem={info => <DriveListItem {...itemProps(info.item)} info={info} />}
          />
        )}
      </View>
    </Container>
  )
}

function useColumns(): number {
  const { isTablet, isPortrait } = useDimensions()
  if (isTablet) return isPortrait ? 6 : 8
  return isPortrait ? 3 : 4
}

function Grid({
  renderCell,
  numColumns,
  ...props
}: Omit<RecyclingListProps<DriveItem>, "renderItem" | "children"> & {
  numColumns: number
  renderCell: (item: DriveItem, width: number, height: number) => ReactNode
}) {
  const view = useRef<View>(null)
  const { layout, onLayout } = useViewLayout(view)
  const side = layout.width / numColumns
  const height = side + CELL_TEXT_HEIGHT * (useTextScale() - 1)
  return (
    <View ref={view} onLayout={onLayout} className="flex-1">
      {side > 0 ? (
        <RecyclingList
          {...props}
          numColumns={numColumns}
          getFixedItemSize={() => height}
          renderItem={({ item }) => renderCell(item, side, height)}
        />
      ) : null}
    </View>
  )
}

/** Returns the sorted rows that match the search. Sorting is memoised separately, so typing does not sort again. */
function useRows(
  items: DriveItem[] | undefined,
  type: OrderByType | undefined,
  searchTerm: string
): readonly DriveItem[] {
  const ordered = useMemo(() => orderItemsByType({ items: items ?? [], type }), [items, type])
  return useMemo(() => matchingItems(ordered, searchTerm), [ordered, searchTerm])
}

/** Scrolls to the item once, as soon as it is among the rows. Its folder may still be loading at first. */
function useScrollTo(list: RefObject<ListRef | null>, rows: readonly DriveItem[], uuid: string | undefined): void {
  const reached = useRef(false)
  useEffect(() => {
    const index = uuid === undefined || reached.current ? -1 : rows.findIndex(item => item.uuid === uuid)
    if (index < 0) return
    reached.current = true
    void list.current?.scrollToIndex({ index, animated: false, viewPosition: 0.5 })
  }, [list, rows, uuid])
}

/** Returns a callback that opens an item. Its identity is stable when the rows change, so rows do not re-render. */
function useOpen(rows: readonly DriveItem[], queryParams: DriveItemsQueryParams, folderPlace: FolderPlace | undefined) {
  const latestRows = useRef(rows)
  latestRows.current = rows
  return useCallback(
    (item: DriveItem, copy: string | undefined) => {
      const neighbours = () => latestRows.current.filter(({ size }) => size > 0)
      if (item.type === "file") openFile({ item, copy, queryParams, neighbours }).catch(showError)
      else if (folderPlace) openFolder(item, folderPlace).catch(showError)
    },
    [queryParams, folderPlace]
  )
}
