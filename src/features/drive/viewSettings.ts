import { useStoredRecord, useStoredString } from "@/core/storage/mmkvInstance"
import { isOrderByType, type OrderByType } from "./itemSorter"

/** The order of all drive lists. Without a choice it is by name. */
export function useOrderBy(): [orderBy: OrderByType | undefined, setOrderBy: (orderBy: OrderByType) => void] {
  const [stored, setStored] = useStoredString("orderBy")
  return [isOrderByType(stored) ? stored : undefined, setStored]
}

/** Whether a folder or list shows as a grid. Each has its own choice. */
export function useGridMode(parent: string): [gridMode: boolean, setGridMode: (gridMode: boolean) => void] {
  const [modes = {}, setModes] = useStoredRecord<Record<string, boolean>>("gridMode")
  return [modes[parent] === true, gridMode => setModes({ ...modes, [parent]: gridMode })]
}
