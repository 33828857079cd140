import { useNetInfoStore } from "@/core/query/netInfo"
import { followUps } from "@/core/storage/followUps"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { isAborted } from "@/core/utils/isAborted"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"

/** A timer is needed because no event announces that the platform is back while the device stays online. */
const RETRY_INTERVAL_MS = 60_000

let attempt: Promise<void> | undefined

/** Joins an attempt that is under way. */
const completeAll = (): Promise<void> => (attempt ??= completeInOrder().finally(() => (attempt = undefined)))

// A sign-out forgets them, so it makes a last attempt.
registerUnsavedData({ save: completeAll, names: () => [] })

/**
 * Completes what an earlier run or an outage left undone after a change in the drive: the search index, shares and links
 * may still have an item's former state. Returns a function that stops this.
 */
export function completeFollowUps(): () => void {
  void completeAll()
  const timer = setInterval(() => void completeAll(), RETRY_INTERVAL_MS)
  const unsubscribe = useNetInfoStore.subscribe((now, before) => {
    if (now.hasInternet && !before.hasInternet) void completeAll()
  })
  return () => {
    clearInterval(timer)
    unsubscribe()
  }
}

async function completeInOrder(): Promise<void> {
  for (;;) {
    // Look them up each time, because another account may have signed in during the request.
    const [next] = followUps.interrupted()
    if (!next || !(await complete(next[1]))) return
    followUps.remove(next[0])
  }
}

/** Returns false if another attempt is worthwhile. The user is not told of a refusal, having made the change long ago. */
async function complete(followUp: Parameters<typeof nodeWorker.proxy<"completeFollowUp">>[1]): Promise<boolean> {
  try {
    await nodeWorker.proxy("completeFollowUp", followUp)
    return true
  } catch (error) {
    return !isConnectionError(error) && !isAborted(error)
  }
}
