/*
 * Renders the bar above a drive list and switches it between browsing and selecting, depending on
 * how many items the drive store holds as selected. While items are selected, their count replaces
 * the title, and the back button, transfers indicator and upload button disappear. The query
 * parameters decide the title, whether uploading is offered and how search results are laid out.
 * Without a connection only the title and the back button can remain, since the right side, the
 * indicator and the search bar all depend on being online.
 */
import { View } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"
import { cache } from "@/core/storage/cache"
import { t, translateMemoized } from "@/core/text/i18n"
import { isUUID } from "@/core/utils/texts"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { HeaderButton } from "@/ui/headers/headerButton"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { Menu } from "@/ui/menus/menu"
import { listingKind } from "../menuTexts"
import { canUploadTo, type DriveItemsQueryParams } from "../queries/driveItems"
import { useDriveStore } from "../useDriveStore"
import { DriveSearch } from "./driveSearch"
import { TransfersIndicator } from "./transfersIndicator"
import { UploadButton } from "./uploadButton"
import { useHeaderMenu } from "./useHeaderMenu"

interface DriveHeaderProps {
  queryParams: DriveItemsQueryParams
  /** Whether the list is shown in the drive tab. */
  inDrive: boolean
  backVisible: boolean
}

/** The header of every list of the drive. */
export function DriveHeader({ queryParams, inDrive, backVisible }: DriveHeaderProps) {
  const online = useHasInternet()
  const selectedCount = useDriveStore(({ selectedItems }) => selectedItems.length)
  // Needed during a selection too: the menu button keeps this text as its accessible label while
  // the visible title shows the count.
  const title = useTitle(queryParams)
  const canUpload = canUploadTo(queryParams)
  return (
    <LargeTitleHeader
      title={selectedCount > 0 ? t("drive.header.title.selected", { count: selectedCount }) : title}
      materialPreset="inline"
      backVisible={backVisible && selectedCount === 0}
      statusView={online && selectedCount === 0 ? <TransfersIndicator /> : null}
      rightView={() =>
        online ? (
          <View className="flex-row items-center gap-5">
            {selectedCount === 0 && canUpload ? <UploadButton queryParams={queryParams} /> : null}
            <HeaderMenu queryParams={queryParams} inDrive={inDrive} label={title} />
          </View>
        ) : null
      }
      searchBar={
        online
          ? {
              onChangeText: useDriveStore.getState().setSearchTerm,
              materialBlurOnSubmit: false,
              // Only the drive has a separate view of search results. Other lists stay visible below the search bar and
              // are filtered.
              contentTransparent: queryParams.of !== "drive",
              content: <DriveSearch queryParams={queryParams} inDrive={inDrive} />
            }
          : undefined
      }
    />
  )
}

/**
 * Picks the title from the kind of list and the folder that is open. An offline list keeps its own
 * title at every level, while drive and photos lists skip the first branch and go straight to the
 * folder name.
 */
function useTitle(queryParams: DriveItemsQueryParams): string {
  const [{ baseFolderUUID }] = useSDKConfig()
  const { parent } = queryParams
  const kind = listingKind(queryParams)
  // The top level of a special list shows the list's title. A folder inside it shows the folder's name.
  if (kind !== "drive" && kind !== "photos" && (!isUUID(parent) || kind === "offline")) {
    return translateMemoized(`drive.header.title.${kind}`)
  }
  // The root folder deliberately yields no name, so it ends up with the general drive title, as
  // does a folder whose name has not been cached yet.
  const name = parent === baseFolderUUID ? undefined : cache.directoryUUIDToName.get(parent)
  return name ?? translateMemoized("drive.header.title.drive")
}

/**
 * A component of its own because the header renders it from a callback and only while online,
 * where calling the hook directly would break React's rules for hooks.
 */
function HeaderMenu({ label, ...list }: Pick<DriveHeaderProps, "queryParams" | "inDrive"> & { label: string }) {
  return (
    <Menu type="dropdown" {...useHeaderMenu(list)}>
      <HeaderButton icon="ellipsis" testID="drive.header.rightView.dropdown" aria-label={label} />
    </Menu>
  )
}
