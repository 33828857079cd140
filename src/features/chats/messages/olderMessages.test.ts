/*
 * Runs the loader of older messages on the shared query cache, with a replaced worker call that
 * computes the pages and with fake timers for the pauses. The tests fill the cache, start a loader
 * and advance the clock, which also lets pending promises settle. Changes made between the start
 * and the first advance therefore happen while a page is still loading.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { messageRecord } from "../../../../tests/chats/records"
import { queryClient } from "@/core/query/queryClient"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { addCachedMessage, editCachedMessage, removeCachedMessage } from "../cachedChats"
import { chatMessagesQueryGet, chatMessagesQueryUpdate } from "../queries/chatMessages"
import { createOlderMessagesLoader } from "./olderMessages"

const params = { conversation: "chat" }
const messagesAt = (...times: number[]) => times.map(time => messageRecord({ uuid: `m${time}`, sentTimestamp: time }))
/**
 * Replaces the whole list, as a refetch does, so messages that are left out disappear.
 */
const cache = (...times: number[]) => chatMessagesQueryUpdate({ params, updater: messagesAt(...times) })
/**
 * The sorting means that the tests check which messages are cached, not their order. It compares
 * as text, so the expected times must be single digits.
 */
const cachedTimes = () =>
  chatMessagesQueryGet(params)
    ?.map(({ sentTimestamp }) => sentTimestamp)
    .sort()

/** The chat has messages at the times 1 to 9, and a page holds two of them. */
const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(async (_name: string, request?: unknown) => {
  const { timestamp } = request as { timestamp: number }
  // A request before 5 returns 4 and 3, one before 2 returns only 1, and one before 1 returns an
  // empty page, which ends the loading.
  return messagesAt(...[timestamp - 1, timestamp - 2].filter(time => time > 0))
})

beforeEach(() => {
  vi.useFakeTimers()
  queryClient.clear()
  proxy.mockClear()
})
afterEach(() => void vi.useRealTimers())

test("a list scrolled to its start loads a page after each pause, until a page has no new messages", async () => {
  cache(6, 5)
  const load = createOlderMessagesLoader("chat", () => true)
  load()
  await vi.advanceTimersByTimeAsync(2900)
  // This call falls into the pause of 3000 ms and is ignored.
  load()
  expect([proxy.mock.calls.length, cachedTimes()]).toEqual([1, [3, 4, 5, 6]])
  // The second request, before 3, brings 2 and 1. The third, before 1, brings nothing, so no
  // fourth follows.
  await vi.advanceTimersByTimeAsync(60_000)
  expect([proxy.mock.calls.length, cachedTimes()]).toEqual([3, [1, 2, 3, 4, 5, 6]])
})

test("edits and deletions that arrive while their page is being loaded are applied to it", async () => {
  cache(9, 8)
  createOlderMessagesLoader("chat", () => false)()
  // Neither m7 nor m6 is cached yet. Both belong to the page before 8 that has just been
  // requested.
  editCachedMessage("chat", "m7", { message: "Edited" })
  removeCachedMessage("chat", "m6")
  await vi.advanceTimersByTimeAsync(1000)
  expect(chatMessagesQueryGet(params)?.map(({ message }) => message)).toEqual(["Edited", "Hello", "Hello"])
})

test("a message that was sent late moves to its place when its page is loaded", async () => {
  cache(8, 9)
  const [sentLate] = messagesAt(7)
  // The cache now holds m7 at time 10, while the page before 8 contains it at time 7. The page's
  // version must win, or 10 would remain in the list.
  addCachedMessage({ ...sentLate!, conversation: "chat", sentTimestamp: 10 })
  createOlderMessagesLoader("chat", () => false)()
  await vi.advanceTimersByTimeAsync(1000)
  expect(cachedTimes()).toEqual([6, 7, 8, 9])
})

test.each([
  { change: "brings some of the page's messages", meanwhile: [4, 5, 6], expected: [3, 4, 5, 6] },
  { change: "cuts the list to newer messages", meanwhile: [8, 9], expected: [8, 9] }
])("a refetch that $change while the page loads causes no duplicates and no gap", async ({ meanwhile, expected }) => {
  cache(5, 6)
  createOlderMessagesLoader("chat", () => false)()
  // With 4, 5 and 6, the oldest message of the request, 5, is still cached, so the page is merged
  // and 4 appears once. With 8 and 9 it is gone, so the page of 4 and 3 is dropped.
  cache(...meanwhile)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(cachedTimes()).toEqual(expected)
})

test("the pages before the newest one are loaded although the cached history had nothing before it", async () => {
  cache(1)
  createOlderMessagesLoader("chat", () => true)()
  await vi.advanceTimersByTimeAsync(1000)
  // The page before 1 was empty, which would normally end the loading. The oldest message changes
  // from m1 to m8 during the pause, so the loader goes on from 8 down to 1.
  cache(8, 9)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(cachedTimes()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9])
})
