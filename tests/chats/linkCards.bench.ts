import type { Request } from "playwright-core"
import { afterAll, bench } from "vitest"
import { samples } from "../../localcloud/samples"
import { openApp } from "../flow"
import { chunkRequests, settledChunkRequests } from "../gallery/helpers"
import { MiB, samplePicture, sampleSound, sampleVideoParts } from "../gallery/sampleMedia"
import { storedFilePaths } from "../storedFilePaths"
import { newChat, newPerson, openChats, write } from "./openChats"
import { linkedFile } from "./publicLinks"

// npx vitest bench --run --config vitest.flows.config.ts tests/chats/linkCards
// What link cards cost in the built app: frames while scrolling, requests, chunks and stored data.

const PAGES = "https://pages.orvex.test"

const flow = await openApp()
afterAll(() => flow.close())
const { page, control } = flow
const report = (line: string) => process.stdout.write(`${line}\n`)
const askedPages = new Set<string | null>()
page.on("request", request => {
  const url = new URL(request.url())
  if (url.pathname === "/proxy") askedPages.add(url.searchParams.get("url"))
})
const openStreams = new Set<Request>()
page.on("request", request => request.url().includes("/stream?") && openStreams.add(request))
page.on("requestfinished", request => openStreams.delete(request))
page.on("requestfailed", request => openStreams.delete(request))
const openStreamsOf = (type: string) => [...openStreams].filter(request => request.resourceType() === type).length

const ada = await newPerson(flow, "Ada")
const bob = await newPerson(flow, "Bob", ada)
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
await fillChat(
  "Mixed cards",
  500,
  index => attachments[index % 6] ?? `${PAGES}/${foreignFiles[(index % 6) - 2]}?${index}`
)
await fillChat("Large files", 30, index => largeFiles[index % 3]!())
await fillChat("Huge video", 1, () => linkedFile(ada, "huge.webm", sampleVideoParts(1024, MiB)))
const app = await openChats(flow, bob)
const list = page.getByTestId("chat.messages")

await app.open("Plain texts")
await app.message("Message 499").waitFor()
const plain = await list.evaluate(scrollToTop)
await app.open("Mixed cards")
await page.getByTestId("chat.card").first().waitFor()
await settledChunkRequests(flow)
report(
  `Opening 500 cards asks about ${askedPages.size} addresses (limit: the ${await app.messages.count()} mounted rows)`
)
const cards = await list.evaluate(scrollToTop)
report(`Scrolling 500 cards: ${(cards / plain).toFixed(2)} times the median frame of plain messages (limit 2)`)

// Chunks arrive slowly, so that every stream is still open when its card leaves the screen.
await control("POST", "faults", { path: "file/download/chunk", times: 0, do: { delay: 1500 } })
await app.open("Large files")
await app.button("Play").first().waitFor()
await list.evaluate(scrollToTop)
await app.leave()
report(
  `Streams open on leaving: ${openStreamsOf("image")} pictures (limit 0), ${openStreamsOf("media")} videos (limit 1)`
)
const whenLeft = await chunkRequests(flow)
const afterLeaving = (await settledChunkRequests(flow)) - whenLeft
report(
  `After scrolling past 30 large files: ${afterLeaving} further chunk requests (a video frame that is under way still finishes)`
)
report(`Streams open after that: ${openStreams.size} (limit 0)`)
await control("DELETE", "faults")

const beforeFrame = await settledChunkRequests(flow)
await app.open("Huge video")
await page.getByTestId("chat.card").waitFor()
report(`The frame of a 1 GiB video takes ${(await settledChunkRequests(flow)) - beforeFrame} chunks (limit 100)`)

await app.leave()
await fillChat("Restarts", 2, index => largeFiles[index]!())
await app.open("Restarts")
await untilPicturesShow()
await restart()
const first = await storedCounts()
for (let count = 1; count < 20; count++) await restart()
report(`Stored after one restart: ${first}; after 20: ${await storedCounts()} (should be equal)`)

bench("restarting on a chat with a picture and a video", restart, { time: 0, iterations: 3, warmupIterations: 0 })

async function fillChat(name: string, count: number, textOf: (index: number) => string | Promise<string>) {
  const chat = await newChat(ada, name, bob)
  for (let index = 0; index < count; index++) await write(ada, chat, await textOf(index))
}

async function untilPicturesShow(): Promise<void> {
  await page.getByTestId("chat.card").waitFor()
  await page.waitForFunction(() => document.querySelector<HTMLImageElement>("img[alt='picture.png']")?.naturalWidth)
}

async function restart(): Promise<void> {
  // The query cache is written with a delay.
  await page.waitForTimeout(1500)
  await page.reload()
  await untilPicturesShow()
}

async function storedCounts(): Promise<string> {
  const frames = (await storedFilePaths(page)).filter(path => path.includes("chat-embed-video-thumbnail")).length
  return `${frames} frames, ${await page.evaluate(countStoredValues)} values, ${await page.evaluate(countQueries)} queries`
}

/** The rows of the key-value store, which holds the sizes of pictures. */
async function countStoredValues(): Promise<number> {
  const done = <T>(request: IDBRequest<T>) =>
    new Promise<T>(resolve => (request.onsuccess = () => resolve(request.result)))
  let count = 0
  for (const { name } of await indexedDB.databases()) {
    const database = await done(indexedDB.open(name!))
    for (const store of database.objectStoreNames)
      count += await done(database.transaction(store).objectStore(store).count())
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
  let fiber = Object.entries(message).find(([key]) => key.startsWith("__reactFiber"))![1] as Fiber
  while (!fiber.memoizedProps?.client) fiber = fiber.return
  const cache = fiber.memoizedProps.client.getQueryCache()
  const kinds = ["OrvexPublicLinkInfo", "VideoThumbnail", "ParsedPageMetadata"]
  return kinds.flatMap(kind => cache.allNamed(`useChatEmbed${kind}Query`)).length
}

/** Scrolls to the oldest message at the pace of a fling, and returns the median time between frames. */
async function scrollToTop(frame: Element): Promise<number> {
  const scroller = [...frame.querySelectorAll("div")].find(each => getComputedStyle(each).overflowY === "auto")!
  const frames: number[] = []
  for (let last = performance.now(); scroller.scrollTop > 0 && frames.length < 3000;) {
    scroller.scrollTop -= 50
    await new Promise(requestAnimationFrame)
    frames.push(performance.now() - last)
    last = performance.now()
  }
  return frames.sort((a, b) => a - b)[frames.length >> 1]!
}
