/*
 * Checks the helpers of this folder, mostly through tables that pair an input with its expected
 * result. Functions with several arguments are wrapped so that one row can hold them all. Sorting,
 * streams and the search bar have tests of their own. Tests that depend on the clock install fake
 * timers, and the hook after each test restores the real ones.
 */
import { afterEach, expect, test, vi } from "vitest"
import { cases } from "../../../tests/cases"
import { fastLocaleCompare } from "./fastLocaleCompare"
import { sanitizeFileName } from "./fileNames"
import { bpsToReadable, formatBytes, normalizeTransferProgress } from "./formatBytes"
import { hideSearchBarWithDelay } from "./hideSearchBarWithDelay"
import { isSamePerson } from "./isSamePerson"
import { getPreviewType, getPreviewTypeFromMime } from "./previewType"
import { ratePasswordStrength } from "./ratePasswordStrength"
import { readStreamToBuffer } from "./readStreamToBuffer"
import { formatMessageDate, formatSecondsToHHMM, formatSecondsToMMSS } from "./times"

afterEach(() => void vi.useRealTimers())

// Surrounding spaces and case do not matter, and a leading dot starts no extension, so ".pdf"
// alone has no viewer.
cases("files open in the viewer of their last extension", getPreviewType, [
  [" FILM.3GP  ", "video"],
  ["IMG_0001.MOV", "video"],
  ["noname", "unknown"],
  ["read.me.md", "code"],
  ["a.jpg.zip", "unknown"],
  [".pdf", "unknown"],
  ["song.flac", "audio"]
])

cases("types of files name a viewer too", getPreviewTypeFromMime, [
  [" Application/PDF", "pdf"],
  ["text/javascript; charset=utf-8", "code"],
  ["audio/mpeg", "audio"],
  ["video/quicktime", "video"],
  ["audio/midi", "unknown"],
  ["x/unheard-of", "unknown"]
])

cases("exported files get names that every system takes", (name: string) => sanitizeFileName(name), [
  ["a/b:c. ", "a_b_c"],
  ["...", "file"],
  ["con", "con_"],
  ["con.txt", "con.txt"],
  ["ä  b\u200B😀", "__b__"],
  ["x".repeat(300), "x".repeat(255)]
])

cases(
  "people without an id are recognised by their address, and never taken for each other",
  ([a, b]: Parameters<typeof isSamePerson>) => isSamePerson(a, b),
  [
    [
      [
        { userId: 1, email: "new@b.c" },
        { userId: 1, email: "a@b.c" }
      ],
      true
    ],
    [
      [
        { userId: 1, email: "a@b.c" },
        { userId: 2, email: "a@b.c" }
      ],
      false
    ],
    [[{ email: "a@b.c" }, { userId: 1, email: "a@b.c" }], true],
    [[{ email: "a@b.c" }, { email: "b@b.c" }], false],
    [[{ email: "" }, { email: "" }], false]
  ]
)

// The unit is chosen before rounding, so 1048575 bytes stay in KiB and round up to 1024. Sizes
// beyond the last unit keep it, however large the number gets.
cases("sizes", ([bytes, decimals]: [number, number?]) => formatBytes(bytes, decimals), [
  [[0], "0 Bytes"],
  [[500], "500 Bytes"],
  [[1536], "1.5 KiB"],
  [[1536, 0], "2 KiB"],
  [[1048575], "1024 KiB"],
  [[2 ** 61], "2048 PiB"]
])

// NaN fails both range comparisons and 2 ** 40 is the excluded upper bound, so both fall back to
// the minimum.
cases("speeds", bpsToReadable, [
  [0, "0.1 B/s"],
  [NaN, "0.1 B/s"],
  [0.05, "0.1 B/s"],
  [512, "512.0 B/s"],
  [1536, "1.5 KiB/s"],
  [2 ** 40, "0.1 B/s"]
])

cases(
  "a transfer is at 100 % when all of it is there",
  ([total, done]: number[]) => normalizeTransferProgress(total!, done!),
  [
    [[1000, 999], 99],
    [[1000, 1000], 100],
    [[0, 5], 0]
  ]
)

test("names are sorted in natural order", () => {
  // Sorting starts from the reverse of this list, so a comparison that wrongly returns 0 leaves
  // its pair in the wrong order and fails the test.
  const ordered = [
    "1",
    "a",
    "A",
    "abc",
    "abcd",
    "abd",
    "file2",
    "file10",
    "file0010a",
    "x1",
    "x a",
    "x9999999999999999998",
    "x9999999999999999999"
  ]
  // "x a" moves to the end because digits sort before every other character, even a space. The two
  // long numbers differ only in a digit that a double would lose.
  expect([...ordered].reverse().sort(fastLocaleCompare)).toEqual([
    "1",
    "a",
    "A",
    "abc",
    "abcd",
    "abd",
    "file2",
    "file10",
    "file0010a",
    "x1",
    "x9999999999999999998",
    "x9999999999999999999",
    "x a"
  ])
})

cases(
  "labels of times",
  (ago: number) => {
    // Month 2 is March, so ten hours before 9:00 lies in the previous month and must still count
    // as yesterday.
    vi.useFakeTimers({ now: new Date(2024, 2, 1, 9, 0, 0) })
    return formatMessageDate(Date.now() - ago * 1000)
  },
  [
    [-5, "Now"],
    [0.5, "0 second ago"],
    [90, "1 minute ago"],
    [4 * 3600 - 60, "3 hours ago"],
    [5 * 3600, "Today at 04:00:00 AM"],
    [10 * 3600, "Yesterday at 11:00:00 PM"],
    [29 * 86400, "02/01/2024, 09:00:00 AM"]
  ]
)

test("durations are formatted for display", () => {
  // NaN fails the check for `seconds >= 0` just as -1 does. Minutes do not wrap into hours, so
  // 6000 seconds give "100:00".
  expect([-1, NaN, 65.7, 6000].map(formatSecondsToMMSS)).toEqual(["00:00", "00:00", "01:05", "100:00"])
  expect(formatSecondsToHHMM(3725)).toBe("01:02")
})

// The three mixed passwords have 9, 10 and 16 characters, which puts them just below or exactly on
// the limits.
cases("strength of passwords", (password: string) => ratePasswordStrength(password).strength, [
  ["abcdefghij!", "normal"],
  ["0123456789", "weak"],
  ["aB!aB!aB!", "weak"],
  ["aB!aB!aB!a", "strong"],
  ["aB!aB!aB!aB!aB!a", "best"]
])

test("a stream is read up to the limit and cancelled, also when it fails", async () => {
  const cancelled = vi.fn()
  // This source never ends, so only the limit stops the reading: 4 bytes take one whole piece and
  // the first byte of the next.
  const stream = new ReadableStream<Uint8Array>({
    pull: reader => reader.enqueue(new Uint8Array([1, 2, 3])),
    cancel: cancelled
  })
  expect([...(await readStreamToBuffer(stream, 4))]).toEqual([1, 2, 3, 1])
  expect(cancelled).toHaveBeenCalledOnce()
  // Cancelling a failed stream rejects as well. That rejection is swallowed, so the caller gets
  // the error of the read.
  const broken = new ReadableStream<Uint8Array>({ pull: () => Promise.reject(new Error("Cut.")) })
  await expect(readStreamToBuffer(broken)).rejects.toThrow("Cut.")
})

test("hiding the search bar resolves even on a screen without a header", async () => {
  vi.useFakeTimers()
  const hidden = hideSearchBarWithDelay(true)
  // Nothing emits `searchBarHidden` here, so only the timeout of 500 ms can resolve the promise.
  await vi.advanceTimersByTimeAsync(500)
  await hidden
})
