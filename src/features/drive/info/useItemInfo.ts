import { createAccountStore } from "@/core/storage/accountData"
import type { DriveItem } from "@/worker/records"

/** The item whose properties the info sheet shows. */
export const useItemInfo = createAccountStore<{ item: DriveItem | null }>(() => ({ item: null }))

export const itemInfo = (item: DriveItem): void => useItemInfo.setState({ item })
