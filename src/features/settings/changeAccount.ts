import { showError } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { useNetInfoStore } from "@/core/query/netInfo"
import { accountQueryRefetch, accountQueryUpdate, fetchData as fetchAccount } from "@/features/account/queries/account"

/** Runs a change of the account under the loader and then refetches the account. Shows a failure instead of throwing. */
export const changeAccount = (change: () => Promise<unknown>): Promise<void> =>
  withLoader(false, async () => {
    try {
      await change()
    } catch (error) {
      showError(error)
      // Refetch the account after a failure too, because the change may have been applied with only its response lost.
      return refetchSilently()
    }
    await accountQueryRefetch()
  })

/** Refetches the account without an error notice, which would replace the one that explains why the change failed. */
async function refetchSilently(): Promise<void> {
  if (!useNetInfoStore.getState().hasInternet) return
  const account = await fetchAccount().catch(() => null)
  if (account) accountQueryUpdate({ updater: account })
}
