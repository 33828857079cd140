/*
 * Builds the pull-to-refresh element for a scrolling list and keeps its spinner turning from the
 * pull until the promise from `refetch` settles, so that a failed refetch stops it as well.
 */
import { type ReactElement, useState } from "react"
import { RefreshControl, type RefreshControlProps } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"

/** Returns a refresh control that calls `refetch`, or undefined while offline. */
export function useRefreshControl(refetch: () => Promise<unknown>): ReactElement<RefreshControlProps> | undefined {
  const online = useHasInternet()
  const [refreshing, setRefreshing] = useState(false)
  const refresh = async () => {
    setRefreshing(true)
    await refetch().finally(() => setRefreshing(false))
  }
  return online ? <RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} /> : undefined
}
