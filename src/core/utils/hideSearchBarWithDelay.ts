import { eventBus } from "../eventBus"

declare module "../eventBus" {
  interface AppEvents {
    hideSearchBar: { clearText: boolean }
    searchBarHidden: true
  }
}

/** Not every screen has a header that would answer. */
const LONGEST_WAIT = 500

/** Before another screen opens, so that the search does not lie over it. */
export const hideSearchBarWithDelay = (clearText: boolean): Promise<void> =>
  new Promise(resolve => {
    const done = () => {
      clearTimeout(late)
      subscription.remove()
      resolve()
    }
    const late = setTimeout(done, LONGEST_WAIT)
    const subscription = eventBus.subscribe("searchBarHidden", done)
    eventBus.emit("hideSearchBar", { clearText })
  })
