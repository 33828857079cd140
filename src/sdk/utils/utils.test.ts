/*
 * Checks edge cases of the list, name, path and time helpers with fixed examples. One test freezes
 * the clock and must restore it at its end, because the last test waits for a real timer.
 */
import { expect, test, vi } from "vitest"
import { promiseAllChunked, promiseAllSettledChunked } from "./lists"
import { nameSplitter } from "./nameSplitter"
import { isValidFileName, normalizePath, replacePathStartWithFromAndTo } from "./paths"
import { convertTimestampToMs, simpleDate } from "./time"

test.each([
  ["file:///a/b", "/a/b"],
  ["file:/a", "/a"],
  ["/a/profile:1/file:2", "/a/profile:1/file:2"],
  ["/a%20b/./c//../d/", "/a%20b/d"],
  ["/../a", "/a"],
  ["../a/../../b", "../../b"],
  ["a/..", "."]
])("the path %j is normalised to %j", (path, plain) => expect(normalizePath(path)).toBe(plain))

test.each(["", "file://"])("the path %j is rejected rather than resolved to the current folder", path => {
  expect(() => normalizePath(path)).toThrow("The path is empty.")
})

// The start is removed by length, without its trailing slash: "/" counts as zero characters, so
// "/a/b" keeps everything and follows "/x".
test.each([
  ["/a/b/c", "/a", "/x", "/x/b/c"],
  ["a/b/", "a", "x", "/x/b"],
  ["/a/b", "/", "/x/", "/x/a/b"],
  ["/a/b", "/a", "/", "/b"],
  ["/a", "/a", "/", "/"]
])("%j moved from %j to %j becomes %j", (path, from, to, moved) => {
  expect(replacePathStartWithFromAndTo(path, from, to)).toBe(moved)
})

test("a valid name is a single path segment", () => {
  for (const name of ["a.txt", "...", "a\\b", " "]) expect(isValidFileName(name)).toBe(true)
  for (const name of ["", ".", "..", "a/b", "/", "a\0"]) expect(isValidFileName(name)).toBe(false)
})

test("a name is split into its search fragments", () => {
  expect(nameSplitter("")).toEqual([])
  expect(nameSplitter("A")).toEqual(["a"])
  expect(nameSplitter("Ab")).toEqual(["ab"])
  expect(nameSplitter(" abc ")).toEqual(["ab", "bc", "abc"])
  expect(nameSplitter("abcd", 1, 2)).toEqual(["a", "b", "c", "d", "ab", "bc", "cd", "abcd"])

  // The name has 36 + 2 × 664 = 1364 characters and far more than 4096 distinct fragments, so the
  // whole name, being the longest, is cut.
  const long = Array.from({ length: 700 }, (_, i) => i.toString(36)).join("")
  const fragments = nameSplitter(long)
  expect(fragments).toHaveLength(4096)
  expect(fragments).not.toContain(long)
})

test("current timestamps in seconds and in milliseconds are told apart", () => {
  vi.useFakeTimers({ now: 1700000000000 })
  for (const [timestamp, milliseconds] of [
    [1700000000, 1700000000000],
    [1690000000123, 1690000000123],
    [1.5, 1500],
    [0, 0]
  ] as const) {
    expect(convertTimestampToMs(timestamp)).toBe(milliseconds)
  }
  // This is noon UTC. The pattern leaves hours and minutes open because they depend on the local
  // time zone.
  expect(simpleDate(1690027200)).toMatch(/^Sat Jul 22 2023 \d\d:\d\d:00$/)
  expect(simpleDate(NaN)).toBe(simpleDate(Date.now()))
  vi.useRealTimers()
})

test("a rejection in a later slice is reported in order and is never unhandled", async () => {
  // The second promise rejects while the first slice is still pending for 20 ms, which is when an
  // unhandled rejection would surface.
  const late = new Promise<number>(resolve => setTimeout(resolve, 20, 1))
  const numbers = [late, Promise.reject(new Error("second")), Promise.resolve(3)]
  await expect(promiseAllChunked(numbers, 1)).rejects.toThrow("second")
  expect(await promiseAllSettledChunked(numbers, 1)).toEqual([1, 3])
})
