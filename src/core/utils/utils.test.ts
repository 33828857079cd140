import { afterEach, expect, test, vi } from "vitest"
import type { NoteRecord } from "@/worker/records"
import { DIRECTORY_PUBLIC_LINK_BASE_URL, FILE_PUBLIC_LINK_BASE_URL } from "../constants"
import { fastLocaleCompare } from "./fastLocaleCompare"
import { sanitizeFileName } from "./fileNames"
import { bpsToReadable, formatBytes, normalizeTransferProgress } from "./formatBytes"
import { hideSearchBarWithDelay } from "./hideSearchBarWithDelay"
import { extractLinksFromString, getMessageLinkType, parseOrvexPublicLink, parseYouTubeVideoId } from "./links"
import { getPreviewType, getPreviewTypeFromMime } from "./previewType"
import { ratePasswordStrength } from "./ratePasswordStrength"
import { readStreamToBuffer } from "./readStreamToBuffer"
import { sortAndFilterNotes } from "./sortAndFilterNotes"
import { formatMessageDate, formatSecondsToHHMM, formatSecondsToMMSS, isTimestampSameMinute } from "./times"

afterEach(() => void vi.useRealTimers())

const cases = <Input, Output>(what: string, run: (input: Input) => Output, expected: [Input, Output][]) =>
  test(what, () => expect(expected.map(([input]) => [input, run(input)])).toEqual(expected))

cases("files open in the viewer of their last extension", getPreviewType, [
  [" FILM.3GP  ", "video"],
  ["noname", "unknown"],
  ["read.me.md", "code"],
  ["a.jpg.zip", "unknown"],
  [".pdf", "unknown"],
  ["song.flac", "audio"]
])

cases("types of files name a viewer too", getPreviewTypeFromMime, [
  [" Application/PDF", "pdf"],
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

cases("sizes", ([bytes, decimals]: [number, number?]) => formatBytes(bytes, decimals), [
  [[0], "0 Bytes"],
  [[500], "500 Bytes"],
  [[1536], "1.5 KiB"],
  [[1536, 0], "2 KiB"],
  [[1048575], "1024 KiB"],
  [[2 ** 61], "2048 PiB"]
])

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

test("names are ordered as people order them", () => {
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

const uuid = "b1a7c0de-1234-4abc-8def-0123456789ab"
const key = "abcdefghijklmnopqrstuvwxyz012345"
const hex = Buffer.from(key).toString("hex")

cases("public links", parseOrvexPublicLink, [
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${hex}`, { uuid, key, type: "file" }],
  [`see ${DIRECTORY_PUBLIC_LINK_BASE_URL}${uuid}#${key}!`, { uuid, key, type: "directory" }],
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${key}x`, null],
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${hex.slice(2)}`, null],
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid.toUpperCase()}%23${hex}`, null],
  [`https://elsewhere.test/#/d/${uuid}%23${hex}`, null],
  [undefined, null]
])

test("links in messages", () => {
  const video = "https://www.video.orvex.test/watch?v=abc-DEF_123"
  const shared = `${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${hex}`
  const text = `look (${video}) and HTTPS://example.com/a?b=c, or ${shared}.`
  const links = extractLinksFromString(text)
  expect(links.map(getMessageLinkType)).toEqual(["youtubeEmbed", "fetch", "orvexEmbed"])
  expect(getMessageLinkType(shared.replace("https", "http"))).toBe("fetch")
  expect(parseYouTubeVideoId(links[0]!)).toBe("abc-DEF_123")
})

cases(
  "labels of times",
  (ago: number) => {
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

cases(
  "messages stand together for two minutes of one hour",
  ([a, b]: string[]) => {
    const at = (time: string) => new Date(`2024-05-01T${time}`).getTime()
    return isTimestampSameMinute(at(a!), at(b!))
  },
  [
    [["10:00:05", "10:02:04"], true],
    [["10:00:05", "10:02:06"], false],
    [["10:59:30", "11:00:10"], false]
  ]
)

test("durations", () => {
  expect([-1, NaN, 65.7, 6000].map(formatSecondsToMMSS)).toEqual(["00:00", "00:00", "01:05", "100:00"])
  expect(formatSecondsToHHMM(3725)).toBe("01:02")
})

cases("strength of passwords", (password: string) => ratePasswordStrength(password).strength, [
  ["abcdefghij!", "normal"],
  ["0123456789", "weak"],
  ["aB!aB!aB!", "weak"],
  ["aB!aB!aB!a", "strong"],
  ["aB!aB!aB!aB!aB!a", "best"]
])

const note = (change: Partial<NoteRecord>): NoteRecord => ({
  uuid: "",
  type: "text",
  title: "",
  preview: "",
  metadata: "",
  ownerId: 1,
  isOwner: true,
  participants: [],
  tags: [],
  favorite: false,
  pinned: false,
  archive: false,
  trash: false,
  createdTimestamp: 0,
  editedTimestamp: 0,
  ...change
})

test("notes are found by text and tag, pinned ones first, put away ones last", () => {
  const tag = { uuid, name: "Work", favorite: false, createdTimestamp: 0, editedTimestamp: 0 }
  const notes = [
    note({ title: "trashed", trash: true, editedTimestamp: 9 }),
    note({ title: "older", editedTimestamp: 1 }),
    note({ title: "newer", editedTimestamp: 2, tags: [tag] }),
    note({ title: "pinned", pinned: true })
  ]
  const titles = (options: { searchTerm?: string; selectedTag?: string }) =>
    sortAndFilterNotes({ notes, ...options }).map(({ title }) => title)
  expect(titles({ selectedTag: "all" })).toEqual(["pinned", "newer", "older", "trashed"])
  expect(titles({ searchTerm: " WORK " })).toEqual(["newer"])
  expect(titles({ selectedTag: uuid })).toEqual(["newer"])
  expect(titles({ selectedTag: "shared" })).toEqual([])
})

test("a stream is read up to the limit and cancelled, also when it fails", async () => {
  const cancelled = vi.fn()
  const stream = new ReadableStream<Uint8Array>({
    pull: reader => reader.enqueue(new Uint8Array([1, 2, 3])),
    cancel: cancelled
  })
  expect([...(await readStreamToBuffer(stream, 4))]).toEqual([1, 2, 3, 1])
  expect(cancelled).toHaveBeenCalledOnce()
  const broken = new ReadableStream<Uint8Array>({ pull: () => Promise.reject(new Error("Cut.")) })
  await expect(readStreamToBuffer(broken)).rejects.toThrow("Cut.")
})

test("a screen without a header does not hold up the next one", async () => {
  vi.useFakeTimers()
  const hidden = hideSearchBarWithDelay(true)
  await vi.advanceTimersByTimeAsync(500)
  await hidden
})
