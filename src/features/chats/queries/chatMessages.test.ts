/*
 * Runs the message cache against a simulated platform, a plain list of times from which the mocked
 * worker serves pages of three. Each test starts with messages 1 to 6 cached, changes the platform
 * or lets events arrive, fetches again and compares the cached times with those expected. Several
 * tests replace a single worker call, to change the cache or hold the answer back after the page
 * was read but before the fetch receives it.
 */
import { QueryObserver } from "@tanstack/react-query"
import { beforeEach, expect, onTestFinished, test, vi } from "vitest"
import { messageRecord } from "../../../../tests/chats/records"
import { queryClient } from "@/core/query/queryClient"
import { clearAccountData } from "@/core/storage/accountData"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatMessage } from "@/worker/records"
import { addCachedMessage, editCachedMessage, removeCachedMessage } from "../cachedChats"
import {
  BASE_QUERY_KEY,
  chatMessagesQueryGet,
  chatMessagesQueryRefetch,
  chatMessagesQueryUpdate,
  fetchData,
  keepNewestPage,
  refreshOutdated,
  setReadHigherUp
} from "./chatMessages"

const PAGE_SIZE = 3
const params = { conversation: "chat" }
/**
 * The uuid follows from the time, so a test can name message 7 as `m7` and compare plain numbers.
 */
const messageAt = (time: number) => messageRecord({ ...params, uuid: `m${time}`, sentTimestamp: time })

/** The times of the messages on the platform. */
let platform: number[]
/**
 * Answers every worker call as a page request, whatever its name. The bound is exclusive and the
 * newest message comes first: with 1 to 6 on the platform, a timestamp of 4 yields 3, 2, 1.
 */
const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(async (_name: string, request?: unknown) => {
  const { timestamp = Infinity } = request as { timestamp?: number }
  const before = platform.filter(time => time < timestamp)
  return before.slice(-PAGE_SIZE).reverse().map(messageAt)
})

const cached = () => chatMessagesQueryGet(params)?.map(({ sentTimestamp }) => sentTimestamp)
/**
 * The cache promises no order, so the times are sorted before they are compared.
 */
const sorted = () => cached()?.sort((a, b) => a - b)
const send = (...times: number[]) => void platform.push(...times)

/** Opens a chat with the messages 1 to 6, and scrolls up until all are loaded. */
beforeEach(async () => {
  queryClient.clear()
  clearAccountData()
  platform = [1, 2, 3, 4, 5, 6]
  chatMessagesQueryUpdate({ params, updater: [] })
  await chatMessagesQueryRefetch(params)
  // The refetch brought only 4, 5 and 6. The older three are added without `isFetched`, so the
  // newest fetched message is 6.
  chatMessagesQueryUpdate({ params, updater: messages => [...[1, 2, 3].map(messageAt), ...messages] })
})

// With 7 missed messages the newest page is 11 to 13, which does not reach 6. Higher up, two more
// pages follow, 8 to 10 and 5 to 7, and the last one overlaps. At the end of the chat nothing more
// is loaded, so the old messages are dropped rather than left behind a gap. With 2 missed, the
// page 6 to 8 joins directly.
test.each([
  { position: "higher up", isHigherUp: true, missed: [7, 8], expected: [1, 2, 3, 4, 5, 6, 7, 8] },
  {
    position: "higher up",
    isHigherUp: true,
    missed: [7, 8, 9, 10, 11, 12, 13],
    expected: [...Array(13).keys()].map(i => i + 1)
  },
  { position: "at the end", isHigherUp: false, missed: [7, 8], expected: [1, 2, 3, 4, 5, 6, 7, 8] },
  { position: "at the end", isHigherUp: false, missed: [7, 8, 9, 10, 11, 12, 13], expected: [11, 12, 13] }
])(
  "a refetch after $missed.length missed messages leaves no gap in a chat that is read $position",
  async ({ isHigherUp, missed, expected }) => {
    setReadHigherUp(params, isHigherUp)
    send(...missed)
    await chatMessagesQueryRefetch(params)
    expect(sorted()).toEqual(expected)
  }
)

test("a refetch that replaces another leaves no gap", async () => {
  send(7, 8, 9, 10, 11, 12)
  const ask = proxy.getMockImplementation()!
  let answer = () => {}
  // The page is read first and held afterwards, so the replaced fetch carries 10 to 12 while the
  // later one gets 11 to 13.
  proxy.mockImplementationOnce(async (...request) => {
    const page = await ask(...request)
    await new Promise<void>(resolve => (answer = resolve))
    return page
  })
  // Resets the call count, so that the wait below sees the first refetch reach the worker before
  // message 13 is sent.
  proxy.mockClear()
  const replaced = chatMessagesQueryRefetch(params)
  await vi.waitFor(() => expect(proxy).toHaveBeenCalledTimes(1))
  send(13)
  const latest = chatMessagesQueryRefetch(params)
  answer()
  await Promise.all([replaced, latest])
  expect(sorted()).toEqual([11, 12, 13])
})

test("a gap is closed although newer messages have arrived as events after it", async () => {
  setReadHigherUp(params, true)
  send(7, 8, 9, 10, 11, 12)
  // Events carry no `isFetched` mark, so the history still counts as complete only up to 6. If 12
  // counted instead, the page 10 to 12 would seem to join and 7 to 9 would stay missing.
  for (const time of [10, 11, 12]) addCachedMessage(messageAt(time))
  await chatMessagesQueryRefetch(params)
  expect(sorted()).toEqual(platform)
})

test.each([
  { cache: "this version", changed: (messages: ChatMessage[]) => messages },
  {
    cache: "an earlier version",
    // Without any mark, the history counts as complete only up to the oldest cached message, 1, so
    // pages are loaded all the way down to it.
    changed: (messages: ChatMessage[]) => messages.map(message => ({ ...message, isFetched: undefined }))
  }
])("after a restart with the cache of $cache, missed messages are loaded below the ones being read", async each => {
  chatMessagesQueryUpdate({ params, updater: each.changed })
  clearAccountData()
  send(7, 8, 9, 10, 11, 12, 13)
  addCachedMessage(messageAt(13))
  setReadHigherUp(params, true)
  await chatMessagesQueryRefetch(params)
  expect(sorted()).toEqual(platform)
})

test("what happens while the messages are being fetched is applied to the response, without another request", async () => {
  send(7)
  const ask = proxy.getMockImplementation()!
  proxy.mockClear()
  // The response holds 5, 6 and 7 as they were before these changes. The deletions must remove 5
  // and 8, and the edit with the higher `editedTimestamp` must win although it was applied first.
  // Quotes of `m7` in other messages have to follow the edit too.
  proxy.mockImplementationOnce(async (...request) => {
    const page = (await ask(...request)) as ChatMessage[]
    addCachedMessage(messageAt(8))
    addCachedMessage(messageAt(9))
    removeCachedMessage("chat", "m5")
    removeCachedMessage("chat", "m8")
    editCachedMessage("chat", "m7", { message: "Later", editedTimestamp: 2 })
    editCachedMessage("chat", "m7", { message: "Earlier", editedTimestamp: 1 })
    return page.map(message => ({ ...message, replyTo: { ...message.replyTo, uuid: "m7" } }))
  })
  await chatMessagesQueryRefetch(params)
  expect([sorted(), proxy.mock.calls.length]).toEqual([[1, 2, 3, 4, 6, 7, 9], 1])
  const [edited, answer] = ["m7", "m6"].map(uuid => chatMessagesQueryGet(params)?.find(each => each.uuid === uuid))
  expect([edited?.message, answer?.replyTo.message]).toEqual(["Later", "Later"])
})

test("the first message of a chat stays if it arrives while the empty page is being fetched", async () => {
  platform = []
  await chatMessagesQueryRefetch(params)
  const ask = proxy.getMockImplementation()!
  // The response is empty and the platform list never contains 7, so the message can survive only
  // as one added since the fetch began.
  proxy.mockImplementationOnce(async (...request) => {
    const page = await ask(...request)
    addCachedMessage(messageAt(7))
    return page
  })
  await chatMessagesQueryRefetch(params)
  expect(sorted()).toEqual([7])
})

test("an own message whose first attempt had arrived does not stay behind messages that were written later", async () => {
  // The infinite `staleTime` keeps the subscription from starting a fetch of its own over the
  // cached messages.
  const screen = new QueryObserver(queryClient, {
    queryKey: [BASE_QUERY_KEY, params],
    queryFn: () => fetchData(params),
    staleTime: Infinity
  })
  onTestFinished(screen.subscribe(() => {}))
  send(7, 8, 9, 10)
  const ask = proxy.getMockImplementation()!
  proxy.mockImplementationOnce(async (...request) => {
    const page = await ask(...request)
    // The platform has this message at 7, before the page 8 to 10, while the cache puts it at 11.
    // Because `writtenAt` is below 10, a second fetch is scheduled, which drops the message: it
    // was not added since that fetch began.
    addCachedMessage({ ...messageAt(7), sentTimestamp: 11, writtenAt: 6.5 })
    return page
  })
  await chatMessagesQueryRefetch(params)
  // The second fetch starts from a timer after the first has resolved, so the result has to be
  // polled.
  await expect.poll(sorted).toEqual([8, 9, 10])
})

test("an event that arrives after the deletion of its message does not bring it back", () => {
  removeCachedMessage("chat", "m7")
  expect(addCachedMessage(messageAt(7))).toBeUndefined()
  expect(sorted()).toEqual([1, 2, 3, 4, 5, 6])
})

test("a refused read of an open chat is tried again", async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  send(7)
  proxy.mockRejectedValueOnce(new Error("Refused."))
  const screen = new QueryObserver(queryClient, {
    queryKey: [BASE_QUERY_KEY, params],
    queryFn: () => fetchData(params)
  })
  onTestFinished(screen.subscribe(() => {}))
  // After one second the refused read has left the cache untouched; the retry must come within the
  // next five.
  await vi.advanceTimersByTimeAsync(1000)
  expect(sorted()).toEqual([1, 2, 3, 4, 5, 6])
  await vi.advanceTimersByTimeAsync(5000)
  expect(sorted()).toEqual(platform)
})

test("older messages that were deleted unnoticed go when they come into view", async () => {
  platform = [1, 3, 4, 6]
  await chatMessagesQueryRefetch(params)
  // The page 3, 4, 6 reveals that 5 is gone. Message 2 lies before the page, so its deletion is
  // still unnoticed and it is kept as outdated, together with 1.
  expect(sorted()).toEqual([1, 2, 3, 4, 6])
  proxy.mockClear()
  const ask = proxy.getMockImplementation()!
  proxy.mockImplementationOnce(async (...request) => {
    const page = await ask(...request)
    addCachedMessage(messageAt(7))
    return page
  })
  const view = (...times: number[]) => refreshOutdated(params, () => times.map(messageAt))
  expect(await view(3, 4, 6)).toBe(false)
  // The newest outdated message in view is 2, so the page before 3 is requested and returns only
  // 1. That replaces the range from 1 to 2, while 7, which arrived meanwhile, lies outside it and
  // stays.
  expect(await view(1, 2)).toBe(true)
  expect(sorted()).toEqual([...platform, 7])
  // Message 1 is no longer outdated after the replacement, so viewing it again costs no request.
  expect(await view(1)).toBe(false)
  expect(proxy).toHaveBeenCalledTimes(1)
})

test("a closed chat keeps its newest page and the messages after it", () => {
  addCachedMessage(messageAt(7))
  keepNewestPage(params)
  // The newest page starts at 4. Message 7 came as an event and is kept because only what lies
  // before that start is dropped.
  expect(sorted()).toEqual([4, 5, 6, 7])
})
