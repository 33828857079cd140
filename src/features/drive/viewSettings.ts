import { useStoredRecord, useStoredString } from "@/core/storage/mmkvInstance"
import { isOrderByType, type OrderByType } from "./itemSorter"

/** The sort order of all drive lists. It is undefined until the user picks one, and lists then sort by name. */
export function useOrderBy(): [orderBy: OrderByType | undefined, setOrderBy: (orderBy: OrderByType) => void] {
  const [stored, setStored] = useStoredString("orderBy")
  return [isOrderByType(stored) ? stored : undefined, setStored]
}

/** Whether a folder or list is shown as a grid. The setting is stored separately for each one. */
export function useGridMode(parent: string): [gridMode: boolean, setGridMode: (gridMode: boolean) => void] {
  const [modes = {}, setModes] = useStoredRecord<Record<string, boolean>>("gridMode")
  return [modes[parent] === true, gridMode => setModes({ ...modes, [parent]: gridMode })]
}
