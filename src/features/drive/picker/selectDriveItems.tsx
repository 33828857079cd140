/*
 * Shows one folder of the drive as a list to pick from, and publishes that folder to the store
 * that the rows and the toolbar share. The route supplies the folder and the request's options,
 * the query supplies the items, and the rows change the selection. Cancelling, or closing the
 * picker's root screen, answers the caller with a cancellation. A confirmed selection is sent by
 * the toolbar instead.
 */
import { useCallback, useEffect, useMemo } from "react"
import { useFocusEffect } from "expo-router"
import { cache } from "@/core/storage/cache"
import { t, translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { useRowHeight } from "@/ui/lists/listItem"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { RequireInternet } from "@/ui/requireInternet"
import { Text } from "@/ui/text"
import { useClosePicker } from "@/ui/useClosePicker"
import { useColorScheme } from "@/ui/useColorScheme"
import { orderItemsByType } from "../itemSorter"
import { useDriveItemsQuery } from "../queries/driveItems"
import { answerPicker, listOf } from "./pickedFolder"
import { SelectDriveItemsRow } from "./selectDriveItemsRow"
import { type PickedFolder, usePickedFolder } from "./usePickedFolder"
import { useSelectDriveItemsStore } from "./useSelectDriveItemsStore"

/** The picker screen for selecting items in one folder of the drive. */
export function SelectDriveItems() {
  const folder = usePickedFolder()
  const { close } = useClosePicker()
  useCancelOnUnmount(folder)

  // The selection belongs to the visible folder, so it is reset on navigation.
  useFocusEffect(
    useCallback(() => {
      // The toolbar lies outside this screen and learns the visible folder from here. `folder`
      // keeps its identity until the route parameters change. If it were a new object on each
      // render, this effect would run again and wipe the selection.
      useSelectDriveItemsStore.setState({ folder, selectedItems: [] })
      // Only the selection is cleared on blur. The folder stays in the store until the next
      // focused screen replaces it, so the toolbar does not go blank in between.
      return () => useSelectDriveItemsStore.setState({ selectedItems: [] })
    }, [folder])
  )
  return (
    <RequireInternet leave={close}>
      <Folder folder={folder} />
    </RequireInternet>
  )
}

/**
 * Reports a cancellation when the picker closes, so that the caller never waits forever. It is ignored after an earlier
 * response.
 */
function useCancelOnUnmount({ id, isRoot }: PickedFolder): void {
  // Only the root screen reports this. A deeper folder also unmounts when the user goes back one
  // level, and a cancellation then would end a request that is still open.
  useEffect(() => (isRoot ? () => answerPicker(id) : undefined), [id, isRoot])
}

function Folder({ folder }: { folder: PickedFolder }) {
  const { colors } = useColorScheme()
  const { close } = useClosePicker()
  const queryParams = useMemo(() => listOf(folder.parent), [folder.parent])
  const { data, status, refetch } = useDriveItemsQuery(queryParams)
  // The memo keeps the same array until new data arrives, so that selecting an item does not sort
  // the list again.
  const rows = useMemo(() => orderItemsByType({ items: data ?? [] }), [data])
  // The dashes are sample texts for a row with a title and a subtitle. The list takes this one
  // height for each row instead of measuring them.
  const rowHeight = useRowHeight()({ title: "-", subTitle: "-" })
  const refreshControl = useRefreshControl(refetch)

  // The answer goes out before the screen closes. The root's unmount then sends a second
  // cancellation, which has no effect.
  const cancel = () => {
    answerPicker(folder.id)
    close()
  }
  return (
    <>
      <LargeTitleHeader
        title={titleOf(folder)}
        materialPreset="inline"
        backVisible={!folder.isRoot}
        backgroundColor={colors.card}
        rightView={() => (
          <Button variant="plain" size="small" className="-mx-4 -my-1" onPress={cancel}>
            <Text>{translateMemoized("selectDriveItems.header.cancel")}</Text>
          </Button>
        )}
      />
      <Container>
        <List
          data={rows}
          keyExtractor={({ uuid }) => uuid}
          renderItem={info => (
            <SelectDriveItemsRow info={info} item={info.item} folder={folder} queryParams={queryParams} />
          )}
          getFixedItemSize={() => rowHeight}
          // The list needs no bottom padding, because the toolbar already pads for the safe area.
          contentContainerClassName="pb-0"
          refreshControl={refreshControl}
          ListEmptyComponent={
            <ListEmpty
              queryStatus={data ? "success" : status}
              texts={{
                error: translateMemoized("selectDriveItems.list.error"),
                empty: translateMemoized("selectDriveItems.list.empty")
              }}
              icons={{ error: { name: "wifi-alert" }, empty: { name: "file-document-outline" } }}
            />
          }
          ListFooterComponent={
            rows.length > 0 ? (
              <ListFooter text={t("selectDriveItems.list.footer", { count: rows.length })} />
            ) : undefined
          }
        />
      </Container>
    </>
  )
}

/** Returns the folder's name, or at the root an instruction such as "Select file". */
function titleOf({ isRoot, parent, type, max }: PickedFolder): string {
  // The root skips the cache, so it shows the instruction. A deeper folder whose name is not
  // cached falls back to the same text.
  const name = isRoot ? undefined : cache.directoryUUIDToName.get(parent)
  // For files, a `max` of 1 gives "selectFile", and a `max` of 3 gives "selectFiles".
  const [one, several] = TITLES[type]
  return name ?? translateMemoized(`selectDriveItems.header.${max === 1 ? one : several}`)
}

const TITLES = {
  file: ["selectFile", "selectFiles"],
  directory: ["selectDirectory", "selectDirectories"]
} as const
