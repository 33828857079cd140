import { useMemo } from "react"
import { useLocalSearchParams } from "expo-router"
import type { PreviewType } from "@/core/utils/previewType"
import { isUUID } from "@/core/utils/texts"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { unpackRecord } from "@/ui/routeRecord"
import type { SelectDriveItemsRequest } from "./pickerService"

/** One folder of the picker, with what was asked for. */
export interface PickedFolder extends Required<Omit<SelectDriveItemsRequest, "id">> {
  /** The request's. A picker that nobody asked for has none. */
  id: string | undefined
  parent: string
  /** At the top of the drive. */
  isRoot: boolean
}

/** As the route says it. Stays the same record for as long as that does. */
export function usePickedFolder(): PickedFolder {
  const { id, parent = "", max = "1", type, toMove, previewTypes, extensions } = useLocalSearchParams<Params>()
  const [{ baseFolderUUID }] = useSDKConfig()
  return useMemo(
    () => ({
      id,
      parent: isUUID(parent) ? parent : baseFolderUUID,
      isRoot: !isUUID(parent) || parent === baseFolderUUID,
      max: parseInt(max) || 1,
      type: type === "file" ? "file" : "directory",
      toMove: listIn<string>(toMove),
      previewTypes: listIn<PreviewType>(previewTypes),
      extensions: listIn<string>(extensions)
    }),
    [id, parent, baseFolderUUID, max, type, toMove, previewTypes, extensions]
  )
}

type Params = Partial<Record<keyof SelectDriveItemsRequest | "parent", string>>

function listIn<Entry>(parameter: string | undefined): Entry[] {
  const list = unpackRecord<Entry[]>(parameter)
  return Array.isArray(list) ? list : []
}
