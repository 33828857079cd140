/*
 * Drives a read marker without React, through the message cache and the app state store, and
 * counts the requests that reach the replaced worker call. The marker does not watch the cache
 * itself, so `arrive` adds a message and then calls `update`. Tests change `answer` and
 * `isNewestInView` while the marker is in use.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { messageRecord } from "../../../../tests/chats/records"
import { queryClient } from "@/core/query/queryClient"
import { useAppStateStore } from "@/core/useAppStateStore"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { addCachedMessage } from "../cachedChats"
import { createReadMarker } from "./useReadMarker"

/** The read marks that the platform received, and how it answers the next one. */
let marks: number
let answer: () => Promise<void>
vi.spyOn(nodeWorker, "proxy").mockImplementation(async (name: string) => {
  if (name !== "chatMarkAsRead") return []
  // Counted before the answer, so rejected requests count too.
  marks++
  await answer()
})

let isNewestInView: boolean
let marker: ReturnType<typeof createReadMarker>
const arrive = (sentTimestamp: number) => {
  addCachedMessage(messageRecord({ uuid: `m${sentTimestamp}`, sentTimestamp }))
  marker.update()
}

beforeEach(() => {
  vi.useFakeTimers()
  queryClient.clear()
  useAppStateStore.setState({ appState: "active", biometricVisible: false })
  marks = 0
  answer = async () => {}
  isNewestInView = true
  // Created after the cache is cleared, so the marker finds nothing that was read before and the
  // first arrival is sent.
  marker = createReadMarker("chat", () => isNewestInView)
})
afterEach(() => void vi.useRealTimers())

test("messages that arrive in quick succession need two requests, and one that is seen last is marked on leaving", async () => {
  for (const time of [1, 2, 3]) arrive(time)
  expect(marks).toBe(1)
  // Message 1 was sent at once, while 2 and 3 fell into the pause. When it ends, one request for 3
  // covers both.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(marks).toBe(2)
  arrive(4)
  arrive(5)
  // Message 4 was the third request and started a new pause. Closing sends 5 as the fourth without
  // waiting, and leaves no timer behind.
  marker.close()
  expect(marks).toBe(4)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(marks).toBe(4)
})

const obstacles = {
  "the user reads higher up": (isSet: boolean) => (isNewestInView = !isSet),
  "the app is locked": (biometricVisible: boolean) => useAppStateStore.setState({ biometricVisible }),
  "the app is in the background": (isSet: boolean) =>
    useAppStateStore.setState({ appState: isSet ? "background" : "active" })
}
test.each(Object.entries(obstacles))("nothing is marked while %s", (_, set) => {
  set(true)
  arrive(1)
  expect(marks).toBe(0)
  set(false)
  // The blocked update did not record the list as checked, so this one sends the mark although no
  // other message has arrived.
  marker.update()
  expect(marks).toBe(1)
})

test("a mark that did not reach the platform is repeated, and a refused one is not", async () => {
  answer = () => Promise.reject(new ConnectionError("Offline."))
  arrive(1)
  await vi.advanceTimersByTimeAsync(1000)
  // The answer changes during the pause after the lost request. The repetition at 3000 ms is
  // refused, and the marker then keeps m1 as marked, so the count stays at two.
  answer = () => Promise.reject(new Error("Refused."))
  await vi.advanceTimersByTimeAsync(60_000)
  expect(marks).toBe(2)
})
