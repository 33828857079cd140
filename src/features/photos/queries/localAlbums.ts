import { createQueryModule } from "@/core/query/createQueryModule"
import { media } from "@/device/media"
import { fetchMediaPermission } from "./mediaPermission"

export const { useData: useLocalAlbumsQuery } = createQueryModule({
  name: "useLocalAlbumsQuery",
  fetch: async () => ((await fetchMediaPermission()) === "granted" ? media.albums() : []),
  staleTime: 5000,
  local: true,
  persist: false
})
