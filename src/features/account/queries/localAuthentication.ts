import { createQueryModule } from "@/core/query/createQueryModule"
import { biometrics } from "@/device/biometrics"

/** Whether the device can recognise its owner by finger or face. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useLocalAuthenticationQuery,
  update: localAuthenticationQueryUpdate,
  refetch: localAuthenticationQueryRefetch,
  get: localAuthenticationQueryGet
} = createQueryModule({
  name: "useLocalAuthenticationQuery",
  fetch: () => biometrics.capability(),
  local: true,
  // The PIN is there for that.
  quiet: true
})
