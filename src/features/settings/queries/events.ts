import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** The most recent entries of the account's event log, with file and directory names decrypted. */
export const { useData: useEventsQuery } = createQueryModule({
  name: "useEventsQuery",
  hasParams: true,
  fetch: (params: { filter: "all" }) => nodeWorker.proxy("fetchEvents", params)
})
