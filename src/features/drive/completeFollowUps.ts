import { useNetInfoStore } from "@/core/query/netInfo"
import { followUps } from "@/core/storage/followUps"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { isStopped } from "./service/stopped"

/** A timer is needed because no event announces that the platform is back while the device stays online. */
const RETRY_INTERVAL_MS = 60_000

/**
 * Completes what an earlier run or an outage left undone after a change in the drive: the search index, shares and links
 * may still have an item's former state. Returns a function that stops this.
 */
export function completeFollowUps(): () => void {
  let isRunning = false
  let isActive = true

  const completeAll = async () => {
    if (isRunning) return
    isRunning = true
    for (const [id, followUp] of followUps.interrupted()) {
      const isDone = await complete(followUp)
      if (!isDone || !isActive) break
      followUps.remove(id)
    }
    isRunning = false
  }

  void completeAll()
  const timer = setInterval(() => void completeAll(), RETRY_INTERVAL_MS)
  const unsubscribe = useNetInfoStore.subscribe((now, before) => {
    if (now.hasInternet && !before.hasInternet) void completeAll()
  })
  return () => {
    isActive = false
    clearInterval(timer)
    unsubscribe()
  }
}

/** Returns false if another attempt is worthwhile. The user is not told of a refusal, having made the change long ago. */
async function complete(followUp: Parameters<typeof nodeWorker.proxy<"completeFollowUp">>[1]): Promise<boolean> {
  try {
    await nodeWorker.proxy("completeFollowUp", followUp)
    return true
  } catch (error) {
    return !isConnectionError(error) && !isStopped(error)
  }
}
