import { nodeWorker } from "@/core/worker/nodeWorker"
import { Semaphore } from "@/sdk/semaphore"

const DOWN_INTERVAL_MS = 1000
const IDLE_TIME_MS = 3000
/** No "down" is sent for this long after the user has stopped typing. */
const PAUSE_AFTER_UP_MS = 3000

export interface TypingNotifier {
  onComposerKeyPress: () => void
  sendTypingEvent: (type: "down" | "up") => void
}

/** Tells the other participants when the user starts and stops typing. */
export function createTypingNotifier(conversation: string): TypingNotifier {
  const queue = new Semaphore()
  let upTimer: ReturnType<typeof setTimeout> | undefined
  let nextDownAt = 0

  // Failures are ignored: the receivers let a typing indicator expire by themselves.
  const sendTypingEvent = (type: "down" | "up") =>
    void queue.hold(() => nodeWorker.proxy("sendChatTyping", { conversation, type })).catch(() => {})

  return {
    sendTypingEvent,
    onComposerKeyPress() {
      clearTimeout(upTimer)
      if (Date.now() > nextDownAt) {
        nextDownAt = Date.now() + DOWN_INTERVAL_MS
        sendTypingEvent("down")
      }
      upTimer = setTimeout(() => {
        nextDownAt = Date.now() + PAUSE_AFTER_UP_MS
        sendTypingEvent("up")
      }, IDLE_TIME_MS)
    }
  }
}
