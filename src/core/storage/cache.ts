import { clearOnSignOut } from "./accountData"

/** In-memory lookups for listings and headers. They are filled again at each start. */
export const cache = {
  /** Thumbnail paths by file UUID. */
  availableThumbnails: new Map<string, string>(),
  directoryUUIDToName: new Map<string, string>()
}
export default cache

clearOnSignOut(() => Object.values(cache).forEach(map => map.clear()))
