import { ConnectionError } from "../api/connectionError"
import { sleep } from "../utils/sleep"

/**
 * The longest outage that is waited out. It is measured with `performance.now`, which stands still while the phone's
 * worker is suspended.
 */
const MAX_OUTAGE_MS = 120_000
const PAUSE_MS = 1000

/**
 * Repeats a request until the connection is back, for up to two minutes. The request must be safe to repeat.
 * `beforeRetry` can end the attempts by throwing.
 */
export async function retryWhileOffline<Value>(
  request: () => Promise<Value>,
  beforeRetry?: () => void
): Promise<Value> {
  let end = Infinity
  for (;;) {
    try {
      return await request()
    } catch (error) {
      const now = performance.now()
      end = Math.min(end, now + MAX_OUTAGE_MS)
      if (!(error instanceof ConnectionError) || now > end) throw error
    }
    await sleep(PAUSE_MS)
    beforeRetry?.()
  }
}
