/*
 * Exercises the query cache together with its storage: changes are written to SQLite as encrypted
 * rows, restored after a simulated restart, and kept apart from running fetches and from a
 * sign-out. Tests share one list module, `items`, whose fetches go through the `asked` mock and
 * take their results from the `answers` queue. A restart is played by finishing the write,
 * clearing the cache in memory and restoring in two stages: what the first screen needs, then the
 * rest. Cache, storage and queue are shared state, so the setup before a test has to reset them in
 * its given order.
 */
import { focusManager, QueryObserver } from "@tanstack/react-query"
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { eventBus } from "../eventBus"
import type { Notice } from "../prompts/alerts"
import { mmkvInstance } from "../storage/mmkvInstance"
import { sqlite } from "../storage/sqlite"
import { t } from "../text/i18n"
import { stringify } from "../utils/bigIntJSON"
import { ConnectionError } from "../worker/connectionError"
import { closeQueries, openQueries } from "./closeQueries"
import { createQueryModule } from "./createQueryModule"
import { storedPieceKeys } from "./listPieces"
import { persistQueries } from "./persistence"
import { queryClient } from "./queryClient"
import { refetchMissed } from "./refetchMissed"
import { restoreQueries, restoreRemainingQueries } from "./restoreQueries"
import { nameOf, sealBytes } from "./sealedText"
import { dropQueries } from "./usedQueries"

type Item = { uuid: string; name: string; type?: string }

/**
 * Consumed from the front, one entry for each call of `asked` that has no one-time implementation.
 * An `Error` becomes a rejection, and a call that finds the queue empty resolves to an empty list.
 */
let answers: (Item[] | Error)[] = []
const asked = vi.fn((_params: { parent: string; of: string }) => {
  const answer = answers.shift() ?? []
  return answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer)
})
/**
 * Receives what `select` picked, at most the first entry of a list. The setup does not clear this
 * mock, so a test checks its last call or clears it first.
 */
const restored = vi.fn<(list: Item[]) => void>()
const items = createQueryModule({
  name: "useDriveItemsQuery",
  hasParams: true,
  fetch: (params: { parent: string; of: string }) => asked(params),
  empty: [],
  onRestore: { select: (list: Item[]) => list.slice(0, 1), apply: restored }
})
const contents = createQueryModule({ name: "useContentsQuery", fetch: async () => "text", persist: false })
/**
 * The properties stand in the opposite order to those in the key that `fetchItems` uses. Both
 * reach the same query because the order does not count in the hash.
 */
const params = { parent: "p", of: "drive" }
const a = { uuid: "a", name: "A", type: "directory" }
const b = { uuid: "b", name: "B", type: "file" }

const notices: Notice[] = []
eventBus.subscribe("notice", notice => void notices.push(notice))

/** Fetches the query once, as a screen would. */
const fetchItems = () =>
  queryClient.fetchQuery({
    queryKey: ["useDriveItemsQuery", { of: "drive", parent: "p" }],
    queryFn: () => asked(params)
  })

const rows = () => sqlite.kvAsync.entries("")

async function restoreAll(): Promise<void> {
  await restoreQueries()
  await restoreRemainingQueries()
}

/** Restarts up to the moment at which the app draws its first screen. */
async function restartToFirstScreen(): Promise<void> {
  // Must come before the clearing: it waits for changes that are postponed until their list is
  // read, applies batched patches and then writes. Clearing first would discard data that has not
  // reached the disk.
  await persistQueries()
  queryClient.clear()
  await restoreQueries()
}

beforeEach(async () => {
  // Closing comes before emptying the storage: a leftover write that reaches its check while the
  // queries are closed returns without storing, and so cannot put old rows into the next test.
  await closeQueries()
  await sqlite.clearAsync()
  mmkvInstance.clearAll()
  openQueries()
  answers = []
  asked.mockClear()
  notices.length = 0
})
// Runs after a failed test too, so fake timers cannot leak into the next one.
afterEach(() => void vi.useRealTimers())

test("updates start from the empty value, and the order of parameters does not affect the cache key", () => {
  items.update({ params, updater: list => [...list, a] })
  expect(items.get({ of: "drive", parent: "p" })).toEqual([a])
  items.update({ params, updater: [b] })
  expect(items.get(params)).toEqual([b])
})

test("lists are stored encrypted, survive a restart and trigger their module's restore hook", async () => {
  // The second name resembles an encoded bigint but is ordinary text, and must come back as
  // exactly that string.
  items.update({ params, updater: [a, { ...b, name: "$bigint:12n" }] })
  await persistQueries()
  for (const { key, value } of await rows()) expect(key + Buffer.from(value).toString()).not.toMatch(/Drive|"A"|bigint/)
  queryClient.clear()
  await restoreAll()
  expect(items.get(params)).toEqual([a, { ...b, name: "$bigint:12n" }])
  expect(restored).toHaveBeenLastCalledWith([a])
})

test("a stored list is parsed on first use, and a patch before that is not lost", async () => {
  items.update({ params, updater: [a] })
  await persistQueries()
  queryClient.clear()
  await restoreAll()
  // Restoring alone creates no query in the cache. The patch below therefore meets a list that
  // exists only on disk and has to be postponed until it has been read.
  expect(queryClient.getQueryCache().getAll()).toEqual([])
  items.patch({ params, updater: list => [...list, b] })
  await persistQueries()
  queryClient.clear()
  await restoreAll()
  expect(items.get(params)).toEqual([a, b])
})

test("a start reads only the lists that the last start showed, but tells their module about all", async () => {
  const other = { ...params, parent: "other" }
  items.update({ params, updater: [a] })
  items.update({ params: other, updater: [b] })
  await restartToFirstScreen()
  // This read makes the list one that was shown, which is what the next start goes by. The other
  // list is also read below, but only by `restoreRemainingQueries` and `get`, before the mock is
  // cleared.
  expect(await items.read(params)).toEqual([a])
  await restoreRemainingQueries()
  expect(items.get(other)).toEqual([b])

  restored.mockClear()
  await restartToFirstScreen()
  expect([items.get(params), items.get(other)]).toEqual([[a], undefined])
  // Each call holds an argument list with one list inside, so two levels are flattened: `[[[a]],
  // [[b]]]` becomes `[a, b]`. Entry `b` arrives from its summary row although its list has not
  // been loaded.
  expect(restored.mock.calls.flat(2)).toEqual(expect.arrayContaining([a, b]))
})

test("asking for all stored queries while the start is still listing them loses none", async () => {
  items.update({ params, updater: [a] })
  await persistQueries()
  queryClient.clear()
  // A background upload can end, and mark the folder sizes as stale, at the moment at which the user opens the app.
  await Promise.all([restoreQueries(), restoreRemainingQueries()])
  expect(items.get(params)).toEqual([a])
})

const append = (uuid: string) => ({ params, updater: (list: Item[]) => [...list, { uuid, name: "" }] })
const replace = { params, updater: [b] }

// The expected text joins the uuids. In the second case the replacement is not a function, so
// `set` drops the postponed patch "1"; the list becomes `[b]`, and only "2" is added to it.
test.each<[string, () => unknown, string]>([
  ["patches and updates in their order", () => [items.patch(append("1")), items.update(append("2"))], "a12"],
  [
    "only what follows a replacement",
    () => [items.patch(append("1")), items.update(replace), items.patch(append("2"))],
    "b2"
  ],
  ["a patch during its first fetch", () => [startEndlessFetch(), items.patch(append("1"))], "a1"]
])("a list that is still on disk takes %s, also if the app is left at once", async (_, change, expected) => {
  items.update({ params, updater: [a] })
  await restartToFirstScreen()
  change()
  // Follows the change without a pause, so the result depends on the write waiting for the
  // postponed changes before it collects the unsaved queries.
  await restartToFirstScreen()
  expect((await items.read(params))?.map(({ uuid }) => uuid).join("")).toBe(expected)
})

test("a screen gets the stored list while it is fetching, and does not take it for fresh data", async () => {
  items.update({ params, updater: [a] })
  await restartToFirstScreen()
  const screen = new QueryObserver(queryClient, {
    queryKey: ["useDriveItemsQuery", { of: "drive", parent: "p" }],
    // Never settles, so the data that the observer shows can only come from the disk.
    queryFn: () => new Promise<Item[]>(() => {})
  })
  const close = screen.subscribe(() => {})
  await expect
    .poll(() => screen.getCurrentResult())
    .toMatchObject({ data: [a], isFetching: true, isFetchedAfterMount: false })
  close()
})

function startEndlessFetch(): void {
  // Applies to the next call only; later calls use the queue again. The patch cancels this fetch,
  // and the empty `catch` below keeps a resulting rejection from failing the test run.
  asked.mockImplementationOnce(() => new Promise(() => {}))
  fetchItems().catch(() => {})
}

test("a list that is being read at a sign-out does not reach the next account", async () => {
  items.update({ params, updater: [a] })
  await restartToFirstScreen()
  items.patch(append("1"))
  const reading = items.read(params)
  // Not awaited, and the queries are opened again at once. When the read ends, the closed flag is
  // already false, so checking that flag alone would let the old account's list through.
  void closeQueries()
  openQueries()
  await restoreRemainingQueries()
  expect(await reading).toBeUndefined()
})

test("a list that an earlier build stored shows at once, and is then no longer read by every start", async () => {
  const queryKey = ["useDriveItemsQuery", { of: "drive", parent: "p" }]
  const header = JSON.stringify({ queryKey, updatedAt: Date.now(), selected: [a] })
  // Builds the row by hand: a header line, a newline, then the data. Unlike a current row under
  // this prefix for a query with parameters, it holds the whole list and not just a summary.
  const value = await sealBytes(Buffer.from(`${header}\n${JSON.stringify([a, b])}`))
  await sqlite.kvAsync.set([{ key: `orvexQueries_v3:${nameOf(JSON.stringify(queryKey))}`, value }])
  await restoreQueries()
  expect(items.get(params)).toEqual([a, b])
  await restoreRemainingQueries()
  // Leaves nothing in MMKV that could lead the next start to this list. `get` then finds nothing,
  // while `read` still loads it from its row.
  mmkvInstance.clearAll()
  await restartToFirstScreen()
  expect([items.get(params), await items.read(params)]).toEqual([undefined, [a, b]])
})

test("a list that is dropped does not come back at the next start, and the others do", async () => {
  const other = { ...params, parent: "other" }
  items.update({ params, updater: Array.from({ length: 300 }, (_, index) => ({ ...a, uuid: String(index) })) })
  items.update({ params: other, updater: [b] })
  await persistQueries()
  await dropQueries(new Set([stringify(["useDriveItemsQuery", { of: "drive", parent: "p" }])]))
  // Pieces of a long list have rows of their own, so removing the header row would not be enough.
  // The write that follows checks that no pending change stores the dropped list again.
  expect([items.get(params), await storedPieceKeys()]).toEqual([undefined, []])
  await persistQueries()
  queryClient.clear()
  await restoreAll()
  expect([items.get(params), items.get(other)]).toEqual([undefined, [b]])
})

test("a module that opts out of persistence writes nothing", async () => {
  contents.update({ updater: "secret" })
  await persistQueries()
  expect([contents.get(), await rows()]).toEqual(["secret", []])
})

test("a hundred consecutive patches cause one write of the final state, at the latest when the app goes to the background", async () => {
  const write = vi.spyOn(sqlite.kvAsync, "set")
  for (let i = 0; i < 100; i++) items.update({ params, updater: [{ uuid: "a", name: String(i) }] })
  // Losing focus starts the write without waiting for the one-second delay. Setting `undefined`
  // afterwards hands the focus state back to the manager's own detection.
  focusManager.setFocused(false)
  focusManager.setFocused(undefined)
  // Is chained behind the write that the focus change started. It finds nothing unsaved and
  // returns before calling `set`, so it adds no rows to the count.
  await persistQueries()
  // The list and its summary.
  expect(write.mock.calls.flatMap(([written]) => written)).toHaveLength(2)
  queryClient.clear()
  await restoreAll()
  expect(items.get(params)).toEqual([{ uuid: "a", name: "99" }])
})

test.each<[string, () => unknown, Item[]]>([
  ["a later update", () => items.update({ params, updater: list => [...list, b] }), [b]],
  ["a later replacement", () => items.update({ params, updater: [a, b] }), [a, b]],
  ["the write of the cache", () => {}, []]
])("a patch that waits in its batch is applied before %s", async (_, change, expected) => {
  items.update({ params, updater: [a, b] })
  // The first patch is applied at once and removes `a`; the second waits in the batch. `set`
  // applies it before its own change, so the later update turns `[]` into `[b]`. In the wrong
  // order, the list would be `[b, b]` and the patch would then empty it.
  for (const removed of [a, b])
    items.patch({ params, updater: list => list.filter(({ uuid }) => uuid !== removed.uuid) })
  change()
  await restartToFirstScreen()
  expect(await items.read(params)).toEqual(expected)
})

const longList = (length: number): Item[] => Array.from({ length }, (_, i) => ({ uuid: `u${i}`, name: `Name ${i}` }))

async function restart(): Promise<void> {
  await restartToFirstScreen()
  await restoreRemainingQueries()
}

// The refetch case clones the entries, so they are equal to the stored ones but not the same
// objects. Recognising unchanged parts by identity would fail there.
test.each<[string, (list: Item[]) => Item[]]>([
  ["a changed entry", list => list.map((item, i) => (i === 2600 ? { ...item, name: "New" } : item))],
  ["a removed first entry", list => list.slice(1)],
  ["an entry added in front", list => [a, ...list]],
  ["an entry added at the end", list => [...list, a]],
  ["a refetch that brings one more entry", list => [a, ...structuredClone(list)]],
  ["a cut down to two entries", list => list.slice(0, 2)]
])("%s in a stored long list writes a small part of it, and leaves nothing behind", async (_, change) => {
  const size = (stored: { value: { length: number } }[]) => stored.reduce((sum, { value }) => sum + value.length, 0)
  const expected = change(longList(5000))
  items.update({ params, updater: longList(5000) })
  await restart()
  const before = await rows()
  items.update({ params, updater: change })
  await restart()
  const after = await rows()
  expect(items.get(params)).toEqual(expected)
  // Counts rows under new keys. The header and summary rows keep their keys, which derive from the
  // query's hash, and are not part of this sum.
  const written = after.filter(({ key }) => !before.some(row => row.key === key))
  expect(size(written)).toBeLessThan(size(before) / 10)
  // Shows that outdated pieces are removed. After the cut to two entries, the limit is 2/5000 of
  // the former size plus 1000 for the fixed parts.
  expect(size(after)).toBeLessThan((size(before) * expected.length) / 5000 + 1000)
  for (const { key, value } of after) expect(key + Buffer.from(value).toString()).not.toMatch(/Drive|Name /)
})

test("a long list that grows entry by entry is not stored in ever more rows", async () => {
  items.update({ params, updater: longList(1000) })
  for (let i = 0; i < 30; i++) {
    items.update({ params, updater: list => [{ uuid: `a${i}`, name: "" }, ...list, { uuid: `z${i}`, name: "" }] })
    await persistQueries()
  }
  // Thirty rounds add 60 entries at the two ends. If every addition kept a row of its own, there
  // would be at least 60 rows.
  expect((await rows()).length).toBeLessThan(10)
})

test("a long list with a missing piece is dropped whole, unless a later write has made it complete", async () => {
  const losePiece = async () => {
    await persistQueries()
    await sqlite.kvAsync.remove((await storedPieceKeys()).slice(0, 2))
  }
  items.update({ params, updater: longList(1000) })
  await losePiece()
  // The list is still complete in memory, and this change makes it unsaved. `write` reads the
  // stored piece keys afresh, so the lost pieces can be noticed and written again.
  items.update({ params, updater: list => [...list, a] })
  await restart()
  expect(items.get(params)).toEqual([...longList(1000), a])

  // This time no change follows, so the restart has nothing to write and meets a header whose
  // pieces are gone. The header, the summary and the remaining pieces must all disappear.
  await losePiece()
  await restart()
  expect([items.get(params), await rows()]).toEqual([undefined, []])
})

test("leaving the app finishes the write of a long list without waiting for timers", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] })
  items.update({ params, updater: longList(1000) })
  const written = persistQueries()
  // `persistQueries` has cleared the delay timer, so a timer that shows up now belongs to the work
  // in progress. `setImmediate` is not faked and lets that work advance.
  while (vi.getTimerCount() === 0) await new Promise(resolve => setImmediate(resolve))
  // The fake clock is never moved forward, so a write that is paused on a timer can only continue
  // because of this loss of focus.
  focusManager.setFocused(false)
  await written
  focusManager.setFocused(undefined)
  vi.useRealTimers()
  await restart()
  expect(items.get(params)).toEqual(longList(1000))
})

test("restoring drops rows that are unreadable, expired or no longer persisted, and leaves unrelated rows alone", async () => {
  const year = 365 * 24 * 60 * 60 * 1000
  const entry = (name: string, updatedAt = Date.now()) =>
    sealBytes(Buffer.from(`${JSON.stringify({ queryKey: [name], updatedAt })}\n${JSON.stringify([a])}`))
  // `lastDay` is a minute short of a year old and stays, while `old` is a millisecond past it and
  // goes. `half` decrypts, but its header lacks the required fields. The names without a
  // registered module count as persisted, because only `persist: false` opts out.
  const stored = {
    good: await entry("useNotesQuery"),
    lastDay: await entry("useChatsQuery", Date.now() - year + 60_000),
    old: await entry("useContactsQuery", Date.now() - year - 1),
    uncached: await entry(contents.BASE_QUERY_KEY),
    rubbish: "rubbish",
    half: await sealBytes(Buffer.from("{}\n"))
  }
  const prefix = "orvexQueries_v3:"
  const foreign = { key: "foreign", value: "?" }
  await sqlite.kvAsync.set([...Object.entries(stored).map(([key, value]) => ({ key: prefix + key, value })), foreign])
  await restoreAll()
  expect((await rows()).map(({ key }) => key.replace(prefix, "")).sort()).toEqual(["foreign", "good", "lastDay"])
  expect(queryClient.getQueryData(["useNotesQuery"])).toEqual([a])
})

test("a fetch that was in flight during a change does not undo it", async () => {
  items.update({ params, updater: [a, b] })
  let late = (_: Item[]) => {}
  asked.mockImplementationOnce(() => new Promise(resolve => (late = resolve)))
  const fetching = fetchItems().catch(() => {})
  // Cancels the running fetch, so the answer that still contains `a` arrives too late to be
  // stored.
  items.update({ params, updater: list => list.filter(({ uuid }) => uuid !== "a") })
  late([a, b])
  await fetching
  expect(items.get(params)).toEqual([b])
})

test("a refetch of missed changes that an update interrupts is repeated until the server accepts it", async () => {
  // In order: the first fetch brings `[a]`, the interrupted refetch uses up `[a, b]` without
  // storing it, the repeat is refused, and the next attempt brings `[a, b]`.
  answers = [[a], [a, b], new Error("Refused."), [a, b]]
  // Another query than that of the test above, whose update may still be about to repeat a fetch.
  const params = { parent: "missed", of: "drive" }
  const queryKey = ["useDriveItemsQuery", { of: "drive", parent: "missed" }]
  const shown = new QueryObserver(queryClient, { queryKey, queryFn: () => asked(params), retry: false })
  const unsubscribe = shown.subscribe(() => {})
  await vi.waitFor(() => expect(items.get(params)).toEqual([a]))
  refetchMissed({ queryKey })
  // Changes no data, but still cancels the running fetch and schedules its restart 100 ms later.
  items.update({ params, updater: list => list })
  await vi.waitFor(() => expect(items.get(params)).toEqual([a, b]), { timeout: 5000 })
  unsubscribe()
})

test("a connection error is retried without a notice, and an API error is final and shown once", async () => {
  vi.useFakeTimers()
  answers = [new ConnectionError("Gone."), new ConnectionError("Gone."), [a]]
  const fetched = fetchItems()
  // Retries come 1000 ms apart, so the third attempt happens at about 2000 ms, within this span.
  await vi.advanceTimersByTimeAsync(2500)
  expect(await fetched).toEqual([a])
  expect([asked.mock.calls.length, notices.length]).toEqual([3, 0])

  answers = [new Error("You may not see this folder.")]
  await expect(fetchItems()).rejects.toThrow()
  expect(asked).toHaveBeenCalledTimes(4)
  expect(notices).toEqual([{ kind: "banner", text: "You may not see this folder." }])
})

test("a refetch that the user waits for makes one attempt, even while another fetch is waiting to retry", async () => {
  items.update({ params, updater: [a] })
  // The background fetch takes the first error and waits a second to retry. The first `refetch`
  // takes the second error and reports it at once; the second `refetch` gets `[b]`.
  answers = [new ConnectionError("Gone."), new ConnectionError("Still gone."), [b]]
  void fetchItems().catch(() => {})
  await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(1))
  await items.refetch(params)
  expect(notices).toEqual([{ kind: "banner", text: t("errors.youAreOffline") }])
  await items.refetch(params)
  expect(items.get(params)).toEqual([b])
})

test("after sign-out, late responses and updates do not reach the cache", async () => {
  items.update({ params, updater: [a] })
  let late = (_: Item[]) => {}
  asked.mockImplementationOnce(() => new Promise(resolve => (late = resolve)))
  const fetching = fetchItems().catch(() => {})
  await closeQueries()
  late([a])
  // Has no effect, because `set` returns while the queries are closed. The later write also stops
  // before storing, so no rows appear.
  items.update({ params, updater: [a] })
  await items.refetch(params)
  await fetching
  await persistQueries()
  expect(items.get(params)).toBeUndefined()
  expect(await rows()).toEqual([])
})

test.each<[string, () => unknown]>([
  [
    "a screen that shows it",
    () =>
      new QueryObserver(queryClient, {
        queryKey: ["useDriveItemsQuery", { of: "drive", parent: "p" }],
        queryFn: () => asked(params)
      }).subscribe(() => {})()
  ],
  ["a user who refreshes it", () => items.refetch(params)]
])("a list that was cached while the clock was ahead is fetched again for %s", async (_, use) => {
  // Dates the list one hour ahead, and the row keeps that date. With a plain stale time of 0 it
  // would count as fresh for that hour; `staleAfter` returns `-Infinity` for a future date, which
  // makes it stale.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + 3_600_000 })
  items.update({ params, updater: [a] })
  vi.useRealTimers()
  await restart()
  await use()
  expect(asked).toHaveBeenCalledOnce()
})

test("unused data leaves the memory after its module's gcTime, also when it was restored from disk", async () => {
  const page = createQueryModule({ name: "usePageQuery", fetch: async () => "page", gcTime: 60_000 })
  page.update({ updater: "page" })
  items.update({ params, updater: [a] })
  await persistQueries()
  queryClient.clear()
  await restoreAll()
  // Comes after the restore but before the first `get`, which creates the queries, so their
  // collection timers run on the fake clock. `items` sets no `gcTime` and stays.
  vi.useFakeTimers()
  expect([page.get(), items.get(params)]).toEqual(["page", [a]])
  vi.advanceTimersByTime(60_000)
  expect([page.get(), items.get(params)]).toEqual([undefined, [a]])
})
