import { createQueryModule } from "@/core/query/createQueryModule"
import { media } from "@/device/media"

/** Whether the app may read the device's photos and videos. It never asks the user. */
export const {
  fetchData: fetchMediaPermission,
  useData: useMediaPermissionQuery,
  update: mediaPermissionQueryUpdate,
  refetch: mediaPermissionQueryRefetch
} = createQueryModule({
  name: "useMediaPermissionQuery",
  fetch: () => media.permission(["photo", "video"], "read"),
  local: true,
  persist: false
})
