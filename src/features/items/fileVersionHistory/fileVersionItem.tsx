/*
 * Draws one row of the version history and runs its actions. The current version only gets a
 * label, while older ones can be deleted or restored through the version service, which asks for
 * confirmation first. Deleting refreshes the list in place, whereas restoring leaves the screen.
 */
import { router } from "expo-router"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { formatMessageDate } from "@/core/utils/times"
import { Button } from "@/ui/controls/button"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { Text } from "@/ui/text"
import type { DriveFile } from "@/worker/records"
import type { FileVersion } from "./fileVersions"
import { deleteVersion, restoreVersion } from "./fileVersionService"

export interface FileVersionRow {
  id: string
  title: string
  item: DriveFile
  version: FileVersion
}

export function FileVersionItem({ info }: { info: RowInfo<FileVersionRow> }) {
  const { title, item, version } = info.item
  return (
    <ListItem
      {...info}
      {...TWO_LINE_ROW}
      testID={`fileVersionHistory.item.${version.uuid}`}
      item={{ title, subTitle: formatMessageDate(version.timestamp) }}
      titleClassName="text-[0.9375rem]/5 tabular-nums"
      rightView={
        <View className="flex-row items-center gap-2 pr-4 pl-2">
          <FileVersionRightView item={item} version={version} />
        </View>
      }
    />
  )
}

function FileVersionRightView({ item, version }: Pick<FileVersionRow, "item" | "version">) {
  // The current version shares the file's UUID. It must not reach the buttons below, because
  // deleting it would delete the live file. The button here has no handler and serves as a label.
  if (version.uuid === item.uuid) {
    return (
      <Button variant="tonal" size="small" className="px-3">
        <Text>{translateMemoized("fileVersionHistory.list.item.current")}</Text>
      </Button>
    )
  }

  // Leaves only after a completed restore, since the `item` of this screen was the current version
  // before it. Cancelling returns false and stays, and an error skips the navigation and is shown
  // by the caller.
  async function restore(): Promise<void> {
    if (!(await restoreVersion(item, version))) return
    // Fall back to the start screen, because after a reload there is no screen to go back to.
    if (router.canGoBack()) router.back()
    else router.replace("/")
  }

  return (
    <>
      <Button
        variant="secondary"
        size="small"
        className="px-3"
        onPress={() => void deleteVersion(item, version).catch(showError)}
      >
        <Text>{translateMemoized("fileVersionHistory.list.item.delete")}</Text>
      </Button>
      <Button size="small" className="px-3" onPress={() => void restore().catch(showError)}>
        <Text>{translateMemoized("fileVersionHistory.list.item.restore")}</Text>
      </Button>
    </>
  )
}
