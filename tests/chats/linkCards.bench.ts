/*
 * Ada fills chats through her SDK before the tests run, and the tests open them in one page where
 * Bob is signed in. Listeners attached before the sign-in feed `askedPages` and `openStreams`,
 * which the tests read as shared state. The tests open a chat, let it load and hand what they
 * counted to `report` or `reportRatio`. Some of the helpers at the end run inside the page, so
 * those passed to `evaluate` bring along all they need.
 */
import type { Request } from "playwright-core"
import { afterAll, test } from "vitest"
import { samples } from "../../localcloud/samples"
import { openApp } from "../flow"
import { settledChunkRequests } from "../gallery/helpers"
import { MiB, samplePicture, sampleSound, sampleVideoParts } from "../gallery/sampleMedia"
import { report, reportRatio } from "../measure"
import { storedFilePaths } from "../storedFilePaths"
import { newChat, newPerson, openChats, write } from "./openChats"
import { linkedFile } from "./publicLinks"

// What link cards cost in the built app: frames while scrolling, requests, chunks and stored data.

const PAGES = "https://pages.orvex.test"

const flow = await openApp()
afterAll(() => flow.close())
const { page, control } = flow
/**
 * As a set it counts an address once, however often and with whatever method it is requested.
 */
const askedPages = new Set<string | null>()
page.on("request", request => {
  const url = new URL(request.url())
  if (url.pathname === "/proxy") askedPages.add(url.searchParams.get("url"))
})
/**
 * Playwright passes the same request object to all three events, so the object itself can be the
 * key. A cancelled request arrives as failed, and without that listener it would count as open for
 * good.
 */
const openStreams = new Set<Request>()
page.on("request", request => request.url().includes("/stream?") && openStreams.add(request))
page.on("requestfinished", request => openStreams.delete(request))
page.on("requestfailed", request => openStreams.delete(request))
const openStreamsOf = (type: string) => [...openStreams].filter(request => request.resourceType() === type).length

const ada = await newPerson(flow, "Ada")
const bob = await newPerson(flow, "Bob", ada)
// The page size matches the 500 messages of the long chats, and 10 GiB leaves room for the 1 GiB
// video.
await control("POST", "settings", { pageSize: 500, maxStorage: 10 * 1024 * MiB })

const largePicture = await samplePicture(800, 600, 7.5 * MiB)
const largeFiles = [
  () => linkedFile(ada, "picture.png", largePicture),
  () => linkedFile(ada, "film.webm", sampleVideoParts(32, MiB / 4)),
  () => linkedFile(ada, "song.wav", sampleSound(60))
]
const attachments = [
  await linkedFile(ada, "small.jpg", samples["picture.jpg"]),
  await linkedFile(ada, "small.pdf", samples["paper.pdf"])
]
const foreignFiles = ["article.html", "picture.jpg", "clip.webm", "tone.mp3"]

await fillChat("Plain texts", 500, index => `Message ${index}`)
// Indexes 0 and 1 of every six take an attachment, the rest a foreign address. Index 8 gives 8 % 6
// = 2, which has no attachment, so it becomes `article.html?8`. The query keeps the foreign
// addresses distinct: 332 of the 500 messages have one of their own.
await fillChat(
  "Mixed cards",
  500,
  index => attachments[index % 6] ?? `${PAGES}/${foreignFiles[(index % 6) - 2]}?${index}`
)
await fillChat("Large files", 30, index => largeFiles[index % 3]!())
await fillChat("Huge video", 1, () => linkedFile(ada, "huge.webm", sampleVideoParts(1024, MiB)))
const app = await openChats(flow, bob)
const list = page.getByTestId("chat.messages")

test("500 cards", async () => {
  await app.open("Plain texts")
  await app.message("Message 499").waitFor()
  const plain = await list.evaluate(scrollUp)
  await app.open("Mixed cards")
  await page.getByTestId("chat.card").first().waitFor()
  await settledChunkRequests(flow)
  // Reported before the scroll below, so that addresses asked for while scrolling are not
  // included.
  report("Addresses requested on opening 500 link cards", askedPages.size, await app.messages.count())
  reportRatio("A frame while scrolling 500 link cards, against plain messages", await list.evaluate(scrollUp), plain, 2)
})

test("scrolling past large files", async () => {
  // Chunks arrive slowly, so that every stream is still open when its card leaves the screen.
  await control("POST", "faults", { path: "file/download/chunk", times: 0, do: { delay: 1500 } })
  await app.open("Large files")
  await app.button("Play").first().waitFor()
  await list.evaluate(scrollUp)
  await app.leave()
  report("Picture streams open on leaving 30 large files", openStreamsOf("image"), 0)
  // A video frame that is under way still finishes.
  report("Video streams open on leaving 30 large files", openStreamsOf("media"), 1)
  await settledChunkRequests(flow)
  report("Streams open once the requests have settled", openStreams.size, 0)
  // With `times` 0 the delay lasts until the faults are deleted, and would slow the chunks of the
  // next tests.
  await control("DELETE", "faults")
})

test("the frame of a huge video", async () => {
  // Subtracted below, so that chunks of the earlier tests are left out.
  const before = await settledChunkRequests(flow)
  await app.open("Huge video")
  await page.getByTestId("chat.card").waitFor()
  report("Chunks requested for the frame of a 1 GiB video", (await settledChunkRequests(flow)) - before, 100)
  await app.leave()
})

test("restarts", async () => {
  await fillChat("Restarts", 2, index => largeFiles[index]!())
  await app.open("Restarts")
  await untilPicturesShow()
  await restart()
  // The first restart is the baseline, and the loop adds 19 more, which makes 20.
  const first = await countStored()
  for (let count = 1; count < 20; count++) await restart()
  report("Frames, values and queries added between the first and the 20th restart", (await countStored()) - first, 0)
})

async function fillChat(name: string, count: number, textOf: (index: number) => string | Promise<string>) {
  const chat = await newChat(ada, name, bob)
  for (let index = 0; index < count; index++) await write(ada, chat, await textOf(index))
}

async function untilPicturesShow(): Promise<void> {
  // Waits for the film, the one entry here with this test id, since `waitFor` fails on several
  // matches.
  await page.getByTestId("chat.card").waitFor()
  await page.waitForFunction(() => document.querySelector<HTMLImageElement>("img[alt='picture.png']")?.naturalWidth)
}

async function restart(): Promise<void> {
  // The query cache is written with a delay.
  await page.waitForTimeout(1500)
  await page.reload()
  await untilPicturesShow()
}

async function countStored(): Promise<number> {
  const frames = (await storedFilePaths(page)).filter(path => path.includes("chat-embed-video-thumbnail")).length
  return frames + (await page.evaluate(countStoredValues)) + (await page.evaluate(countQueries))
}

/** The rows of the key-value store, which holds the sizes of pictures. */
async function countStoredValues(): Promise<number> {
  // Playwright sends only the function's source to the page, so `done` must be defined inside.
  const done = <T>(request: IDBRequest<T>) =>
    new Promise<T>(resolve => (request.onsuccess = () => resolve(request.result)))
  let count = 0
  for (const { name } of await indexedDB.databases()) {
    const database = await done(indexedDB.open(name!))
    for (const store of database.objectStoreNames)
      count += await done(database.transaction(store).objectStore(store).count())
    // An open connection would hold up a later version change or deletion of the database.
    database.close()
  }
  return count
}

/** Finds the query client among the props of a message's ancestors in React's tree. */
function countQueries(): number {
  interface Fiber {
    return: Fiber
    memoizedProps: { client?: { getQueryCache(): { allNamed(name: string): unknown[] } } } | null
  }
  const message = document.querySelector("[data-testid='chat.message']")!
  // React stores the fiber under a key with a random suffix, so only its start can be matched.
  let fiber = Object.entries(message).find(([key]) => key.startsWith("__reactFiber"))![1] as Fiber
  while (!fiber.memoizedProps?.client) fiber = fiber.return
  const cache = fiber.memoizedProps.client.getQueryCache()
  const kinds = ["OrvexPublicLinkInfo", "VideoThumbnail", "ParsedPageMetadata"]
  // "VideoThumbnail", for example, becomes `useChatEmbedVideoThumbnailQuery`.
  return kinds.flatMap(kind => cache.allNamed(`useChatEmbed${kind}Query`)).length
}

/** Scrolls towards the oldest message at the pace of a fling, and returns the times between frames. */
async function scrollUp(frame: Element): Promise<number[]> {
  const scroller = [...frame.querySelectorAll("div")].find(each => getComputedStyle(each).overflowY === "auto")!
  const frames: number[] = []
  // Stops at the top or after 300 frames, which is at most 300 × 50 = 15,000 pixels.
  for (let last = performance.now(); scroller.scrollTop > 0 && frames.length < 300;) {
    scroller.scrollTop -= 50
    await new Promise(requestAnimationFrame)
    frames.push(performance.now() - last)
    last = performance.now()
  }
  return frames
}
