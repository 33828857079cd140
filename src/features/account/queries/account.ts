import { createQueryModule } from "@/core/query/createQueryModule"
import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { forgetMissingRecoveryKeys } from "../missingRecoveryKeys"

/** The signed-in user: address, names, avatar, storage and settings. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useAccountQuery,
  update: accountQueryUpdate,
  refetch: accountQueryRefetch,
  get: accountQueryGet
} = createQueryModule({
  name: "useAccountQuery",
  fetch: async () => {
    const data = await nodeWorker.proxy("fetchAccount")
    authService.updateEmail(data.account.email)
    // Another device may have switched it off. It gets new keys when it is switched on again.
    if (!data.settings.twoFactorEnabled) forgetMissingRecoveryKeys()
    return data
  }
})
