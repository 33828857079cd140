import { emptyAtSignOut } from "./accountData"

/** What listings and headers look up without touching the disk. Its owners fill it anew at each start. */
export const cache = {
  /** The thumbnail file of each drive file. */
  availableThumbnails: new Map<string, string>(),
  directoryUUIDToName: new Map<string, string>()
}
export default cache

emptyAtSignOut(() => Object.values(cache).forEach(map => map.clear()))
