import { useCallback, useMemo } from "react"
import { router, useFocusEffect, useLocalSearchParams } from "expo-router"
import { isUUID } from "@/core/utils/texts"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { DriveHeader } from "./header/driveHeader"
import { DriveList } from "./list/driveList"
import type { FolderPlace } from "./openItem"
import type { DriveItemsQueryParams } from "./queries/driveItems"

type Params = { uuid?: string; scrollToUUID?: string; receiverId?: string }

/** The trash opens inside the drive's own stack, so that going back returns to the drive. */
export function Drive() {
  return useLocalSearchParams<Params>().uuid === "trash" ? <Trash /> : <DriveFolder />
}

/** Shows the folder named in the route, or the root of the drive if the route names none. */
function DriveFolder() {
  const { uuid = "", scrollToUUID = "" } = useLocalSearchParams<Params>()
  const [{ baseFolderUUID }] = useSDKConfig()
  const parent = isUUID(uuid) ? uuid : baseFolderUUID
  const target = isUUID(scrollToUUID) ? scrollToUUID : undefined

  // The tab opens this route without a UUID. Set one, or the browser's address would contain "undefined".
  useFocusEffect(
    useCallback(() => {
      if (uuid !== parent) router.setParams({ uuid: parent })
    }, [uuid, parent])
  )

  return (
    <DriveScreen
      of="drive"
      parent={parent}
      folderPlace="drive"
      // A search result can open the root folder from another screen, which needs a back button too.
      backVisible={parent !== baseFolderUUID || target !== undefined}
      scrollToUUID={target}
    />
  )
}

/** The top levels of favourites and links are requested like folders, with the list's name in place of a UUID. */
export const Favorites = () => <FolderList of="drive" place="favorites" root="favorites" />
export const Links = () => <FolderList of="drive" place="links" root="links" />
export const Offline = () => <FolderList of="offline" place="offline" root="offline" />
export const SharedIn = () => <FolderList of="sharedIn" place="sharedIn" root="shared-in" />
export const SharedOut = () => <FolderList of="sharedOut" place="sharedOut" root="shared-out" />

// Recents are shown in the home tab, but their folders open in the drive tab.
export const Recents = () => <DriveScreen of="recents" parent="recents" folderPlace="drive" />
export const Trash = () => <DriveScreen of="trash" parent="trash" />

function FolderList({ of, place, root }: { of: DriveItemsQueryParams["of"]; place: FolderPlace; root: string }) {
  const { uuid = root, receiverId = "0" } = useLocalSearchParams<Params>()
  return (
    <DriveScreen
      of={of}
      parent={isUUID(uuid) ? uuid : root}
      receiverId={of === "sharedOut" ? parseInt(receiverId) || 0 : 0}
      folderPlace={place}
    />
  )
}

interface DriveScreenProps extends Omit<DriveItemsQueryParams, "receiverId"> {
  receiverId?: number
  folderPlace?: FolderPlace
  backVisible?: boolean
  scrollToUUID?: string
}

function DriveScreen({ of, parent, receiverId = 0, folderPlace, backVisible = true, scrollToUUID }: DriveScreenProps) {
  // The query parameters are memoised, because every row receives them as a prop.
  const queryParams = useMemo(() => ({ of, parent, receiverId }), [of, parent, receiverId])
  return (
    <>
      <DriveHeader
        queryParams={queryParams}
        inDrive={folderPlace === "drive" && of === "drive"}
        backVisible={backVisible}
      />
      <DriveList queryParams={queryParams} folderPlace={folderPlace} scrollToUUID={scrollToUUID} />
    </>
  )
}
