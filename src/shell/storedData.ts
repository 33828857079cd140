import { restoreQueries } from "@/core/query/restoreQueries"
import { IconFont } from "@/ui/iconFont"

/** Resolves once what the first screen needs has been read from disk. A browser begins before it loads the router. */
export const storedDataLoaded: Promise<unknown> = Promise.all([
  restoreQueries(),
  // Preload the font so that icons do not appear late. The app still works if this fails.
  IconFont.loadFont().catch(() => {})
])
