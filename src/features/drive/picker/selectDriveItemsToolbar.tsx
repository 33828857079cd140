/*
 * Answers the picker's request, either with the items selected in the list or with the folder that
 * is open. Both the folder and the selection come from the shared store, which the focused screen
 * fills, because this bar stays in place while folders open and close above it. It can also create
 * a folder inside the open one.
 */
import { showError } from "@/core/prompts/alerts"
import { t, translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { Toolbar, ToolbarCTA, ToolbarIcon } from "@/ui/controls/toolbar"
import { Text } from "@/ui/text"
import { useClosePicker } from "@/ui/useClosePicker"
import type { DriveItem } from "@/worker/records"
import { driveService } from "../driveService"
import { answerPicker, listOf, nameOf, toDirectory } from "./pickedFolder"
import { useSelectDriveItemsStore } from "./useSelectDriveItemsStore"

/** The picker's toolbar, which confirms either the selected items or the current folder itself. */
export function SelectDriveItemsToolbar() {
  const { folder, selectedItems } = useSelectDriveItemsStore()
  const { hasCaller, close } = useClosePicker()
  // Without a folder there is no request to answer and no parent for a new folder, so the bar
  // stays empty.
  if (!folder) return <Toolbar />

  const { id, parent, isRoot, type, max } = folder
  // An answer needs a caller to return to and the id of its request. Without either, the bar can
  // still create folders.
  const canRespond = hasCaller && id !== undefined
  const name = nameOf(folder)
  // The open folder is offered only when a single folder is asked for and nothing is selected, so
  // it never competes with a selection. Its name must be known too, because the button shows it
  // and the answer carries it.
  const offersFolder = canRespond && type === "directory" && max === 1 && selectedItems.length === 0 && name

  const createDirectory = () =>
    void driveService.createDirectory({ parent, queryParams: listOf(parent) }).catch(showError)
  // Answering must come before closing, because the root screen sends a cancellation when it
  // unmounts and only the first response counts.
  const answer = (items: DriveItem[]) => {
    answerPicker(id, items)
    close()
  }
  return (
    <Toolbar
      leftView={
        <>
          <ToolbarIcon
            icon={{ name: "plus" }}
            aria-label={translateMemoized("selectDriveItems.prompts.createDirectory.title")}
            onPress={createDirectory}
          />
          {offersFolder ? (
            <Button variant="plain" size="small" className="shrink" onPress={() => answer([toDirectory(folder)])}>
              <Text numberOfLines={1} ellipsizeMode="middle">
                {isRoot
                  ? translateMemoized("selectDriveItems.header.selectRoot")
                  : t("selectDriveItems.header.selectParent", { parent: name })}
              </Text>
            </Button>
          ) : null}
        </>
      }
      rightView={
        <ToolbarCTA
          testID="selectDriveItems.toolbar.submit"
          icon={{ name: "check" }}
          aria-label={translateMemoized("selectDriveItems.header.done")}
          disabled={!canRespond || selectedItems.length === 0}
          onPress={() => answer(selectedItems)}
        />
      }
    />
  )
}
