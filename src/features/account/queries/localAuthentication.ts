import { createQueryModule } from "@/core/query/createQueryModule"
import { biometrics } from "@/device/biometrics"

/** Whether the device supports fingerprint or face authentication. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useLocalAuthenticationQuery,
  update: localAuthenticationQueryUpdate,
  get: localAuthenticationQueryGet
} = createQueryModule({
  name: "useLocalAuthenticationQuery",
  fetch: () => biometrics.capability(),
  local: true,
  // A failure is not shown, because the user can still unlock with the PIN.
  quiet: true
})
