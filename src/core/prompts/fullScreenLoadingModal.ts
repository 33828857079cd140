import { create } from "zustand"

/** The number of running actions that block the screen. */
export const useLoader = create<{ count: number }>(() => ({ count: 0 }))

const change = (next: (count: number) => number) => useLoader.setState(({ count }) => ({ count: next(count) }))

/** Blocks the screen during a long action. Calls are counted, so nested actions can each show and hide it. */
export const fullScreenLoadingModal = {
  show: () => change(count => count + 1),
  hide: () => change(count => Math.max(0, count - 1)),
  forceHide: () => change(() => 0)
}
export default fullScreenLoadingModal

/** Shows the loader until `work` succeeds or fails. Bulk actions disable it for their parts and show it once. */
export async function withLoader<T>(disableLoader: boolean | undefined, work: () => Promise<T>): Promise<T> {
  if (disableLoader) return work()
  fullScreenLoadingModal.show()
  try {
    return await work()
  } finally {
    fullScreenLoadingModal.hide()
  }
}
