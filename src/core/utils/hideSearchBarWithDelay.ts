import { eventBus } from "../eventBus"

declare module "../eventBus" {
  interface AppEvents {
    hideSearchBar: { clearText: boolean }
    searchBarHidden: true
  }
}

/** Not every screen has a search bar that would respond. */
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
