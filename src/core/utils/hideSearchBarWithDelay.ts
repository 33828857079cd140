import { eventBus } from "../eventBus"

declare module "../eventBus" {
  interface AppEvents {
    hideSearchBar: { clearText: boolean }
    searchBarHidden: true
  }
}

/** How long to wait for the search bar to close. Some screens have no search bar, so no confirmation may come. */
const TIMEOUT_MS = 500

/** Hides the search bar and waits for it. Call it before navigating, or the search would cover the next screen. */
export const hideSearchBarWithDelay = (clearText: boolean): Promise<void> =>
  new Promise(resolve => {
    const done = () => {
      clearTimeout(timeout)
      subscription.remove()
      resolve()
    }
    const timeout = setTimeout(done, TIMEOUT_MS)
    const subscription = eventBus.subscribe("searchBarHidden", done)
    eventBus.emit("hideSearchBar", { clearText })
  })
