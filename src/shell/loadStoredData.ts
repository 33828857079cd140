import { restoreQueries } from "@/core/query/restoreQueries"
import { IconFont } from "@/ui/iconFont"

let loading: Promise<unknown> | undefined

/** Loads what the first screen needs from disk. Later calls join the first, so the entry can begin before React does. */
export const loadStoredData = (): Promise<unknown> =>
  (loading ??= Promise.all([
    restoreQueries(),
    // Preload the font so that icons do not appear late. The app still works if this fails.
    IconFont.loadFont().catch(() => {})
  ]))
