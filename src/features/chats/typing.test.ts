/*
 * Checks both ends of typing notices: what the composer sends through the worker, and whom a chat
 * lists from socket events. Fake timers also drive Date.now, so times are exact to the
 * millisecond.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { socket } from "@/core/socket/useSocket"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { createTypingNotifier } from "./composer/typingNotifier"
import { watchTypists } from "./typists"

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test("typing is announced once a second, and its end three seconds after the last key", async () => {
  const start = Date.now()
  const sent: string[] = []
  vi.spyOn(nodeWorker, "proxy").mockImplementation(async (_name: string, params?: unknown) => {
    sent.push(`${(params as { type: string }).type} ${Date.now() - start}`)
    throw new Error("A failure must not stop later notices.")
  })
  const { onComposerKeyPress } = createTypingNotifier("chat")
  // The presses at 600 and 1800 come within a second of a "down" and send nothing. Neither does
  // 6400, exactly one second after the "up".
  for (const time of [0, 600, 1200, 1800, 2400, 6400, 8500]) setTimeout(onComposerKeyPress, time)
  await vi.advanceTimersByTimeAsync(20_000)
  expect(sent).toEqual(["down 0", "down 1200", "down 2400", "up 5400", "down 8500", "up 11500"])
})

test("somebody counts as typing until they stop, send a message or stay silent for five seconds", () => {
  let names: string[] = []
  const stop = watchTypists("chat", next => (names = next))
  // The name's length serves as the sender's ID, so names in this test need different lengths.
  const emit = (type: string, name: string, fields: object = { type: "down" }) =>
    socket.events.emit("socketEvent", {
      type,
      data: { conversation: "chat", senderId: name.length, senderEmail: "e", senderNickName: name, ...fields }
    })

  for (const name of ["Cleo", "bob", "Al", "Daisy"]) emit("chatTyping", name)
  emit("chatTyping", "Stranger", { type: "down", conversation: "other" })
  expect(names).toEqual(["Al", "bob", "Cleo", "Daisy"])
  emit("chatTyping", "Al", { type: "up" })
  emit("chatMessageNew", "Daisy", {})
  expect(names).toEqual(["bob", "Cleo"])
  vi.advanceTimersByTime(4000)
  // Restarts bob's five seconds at 4000, so he expires at 9000, while Cleo still expires at 5000.
  emit("chatTyping", "bob")
  vi.advanceTimersByTime(4999)
  expect(names).toEqual(["bob"])
  vi.advanceTimersByTime(1)
  expect(names).toEqual([])
  stop()
})
