import { create } from "zustand"

/** How many actions want the screen blocked. */
export const useLoader = create<{ count: number }>(() => ({ count: 0 }))

const change = (next: (count: number) => number) => useLoader.setState(({ count }) => ({ count: next(count) }))

/** Blocks the screen while a long action runs. Counted, so that actions inside one another each show and hide it. */
export const fullScreenLoadingModal = {
  show: () => change(count => count + 1),
  hide: () => change(count => Math.max(0, count - 1)),
  forceHide: () => change(() => 0)
}
export default fullScreenLoadingModal

/** Shows the loader as long as the work takes, however that ends. A bulk action shows one for all its parts. */
export async function withLoader<T>(disableLoader: boolean | undefined, work: () => Promise<T>): Promise<T> {
  if (disableLoader) return work()
  fullScreenLoadingModal.show()
  try {
    return await work()
  } finally {
    fullScreenLoadingModal.hide()
  }
}
