import { useMemo } from "react"
import { useLocalSearchParams } from "expo-router"
import type { PreviewType } from "@/core/utils/previewType"
import { isUUID } from "@/core/utils/texts"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { unpackRecord } from "@/ui/routeRecord"
import type { SelectDriveItemsRequest } from "./pickerService"

/** The folder that a picker screen shows, together with the options of the request. */
export interface PickedFolder extends Required<Omit<SelectDriveItemsRequest, "id">> {
  /** The id of the request. It is undefined if the picker was opened without one. */
  id: string | undefined
  parent: string
  /** Whether this is the root folder of the drive. */
  isRoot: boolean
}

/** Reads the folder and options from the route. The result keeps its identity until the route parameters change. */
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
      toMove: parseListParam<string>(toMove),
      previewTypes: parseListParam<PreviewType>(previewTypes),
      extensions: parseListParam<string>(extensions)
    }),
    [id, parent, baseFolderUUID, max, type, toMove, previewTypes, extensions]
  )
}

type Params = Partial<Record<keyof SelectDriveItemsRequest | "parent", string>>

function parseListParam<Entry>(parameter: string | undefined): Entry[] {
  const list = unpackRecord<Entry[]>(parameter)
  return Array.isArray(list) ? list : []
}
