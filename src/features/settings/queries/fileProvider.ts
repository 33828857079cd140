import { createQueryModule } from "@/core/query/createQueryModule"
import { fileProvider } from "@/core/services/fileProvider"

/** The documents provider's state and its cache budget in bytes. */
export const { useData: useFileProviderQuery, refetch: fileProviderQueryRefetch } = createQueryModule({
  name: "useFileProviderQuery",
  fetch: async () => ({ enabled: await fileProvider.enabled(), cacheBudget: await fileProvider.cacheBudget() }),
  local: true
})
