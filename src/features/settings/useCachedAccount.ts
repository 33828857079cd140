import { useQueriesClosed } from "@/core/query/queryClient"
import { accountQueryGet, useAccountQuery } from "@/features/account/queries/account"
import type { AccountData } from "@/worker/records"

/**
 * Reads the account that the settings index has fetched. `loading` ignores the query's status, so that a failed refetch
 * never hides the rows, and it stays false during sign-out, which already shows a loader.
 */
export function useCachedAccount(): Partial<AccountData> & { loading: boolean } {
  // Nothing has fetched the account yet if the screen was opened by its address right after the first sign-in.
  const { data } = useAccountQuery({ enabled: accountQueryGet() === undefined })
  const isSigningOut = useQueriesClosed()
  return { ...data, loading: !data && !isSigningOut }
}
