/*
 * Wraps the documents provider's on/off check in a query, with one hook to read the answer and one
 * function to refetch it.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { fileProvider } from "@/core/services/fileProvider"

/** Whether the documents provider is switched on. */
export const { useData: useFileProviderEnabledQuery, refetch: fileProviderEnabledQueryRefetch } = createQueryModule({
  name: "useFileProviderEnabledQuery",
  // Asks for the switch alone, so a reader of this query does not wait for the cache budget.
  fetch: () => fileProvider.enabled(),
  local: true
})
