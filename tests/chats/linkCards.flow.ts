/*
 * Ada sends links through her SDK, and one page signed in as Bob shows them, so that the tests can
 * check what the cards display, request and open. `beforeAll` prepares the page and the two people
 * for all tests, and `receive` gives a test its own chat. Two records back the checks: `proxied`
 * grows in the test process over the whole run, while `watched` lives in the page and starts anew
 * at each load. The order of the tests matters, because the two after the first go on with its
 * "Attachments" chat.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { samples } from "../../localcloud/samples"
import { countRequests } from "../control"
import { type Flow, openApp } from "../flow"
import { killWorker, setAppVisible, tapSlider } from "../gallery/helpers"
import { samplePicture, sampleSound, sampleVideo } from "../gallery/sampleMedia"
import { drag } from "../ui/drag"
import { type ChatScreens, newChat, newPerson, openChats, type Person, refuse, write } from "./openChats"
import { linkedFile, linkedFolder, withWrongKey } from "./publicLinks"

const PAGES = "https://pages.orvex.test"

let flow: Flow
let app: ChatScreens
let ada: Person
let bob: Person
/** The requests for foreign pages that have been answered, such as "HEAD https://…". */
const proxied: string[] = []

beforeAll(async () => {
  flow = await openApp()
  ada = await newPerson(flow, "Ada")
  bob = await newPerson(flow, "Bob", ada)
  // An init script runs only on loads that follow, so the reload is what puts the watcher in
  // place, ahead of the app's own code.
  await flow.page.addInitScript(watchPage)
  await flow.page.reload()
  flow.page.on("response", response => {
    const { pathname, searchParams } = new URL(response.url())
    if (pathname === "/proxy") proxied.push(`${response.request().method()} ${searchParams.get("url")}`)
  })
  app = await openChats(flow, bob)
})
afterAll(() => flow.close())

/** Ada writes the messages into a new chat, and Bob opens it. */
async function receive(chatName: string, ...messages: string[]): Promise<void> {
  const chat = await newChat(ada, chatName, bob)
  for (const message of messages) await write(ada, chat, message)
  await app.open(chatName)
}

const card = (name: string) => app.messages.getByRole("button", { name })
const framed = (text: string) => app.page.getByTestId("chat.card").filter({ hasText: text })
const bareLink = (link: string) => app.messages.getByRole("link", { name: link, exact: true })
const gallery = () => app.page.getByTestId("gallery")
/**
 * Reads the last two characters, so "00:28" gives 28. Past a minute it would start over: "01:05"
 * gives 5.
 */
const shownSeconds = async () => Number((await app.page.getByTestId("seekBar.time").innerText()).slice(-2))
const watched = () => app.page.evaluate(() => globalThis.watched)
const requestsTo = (path: string) => countRequests(flow.control, path)
/**
 * The width is undefined without an image and 0 until it has loaded, and either keeps the poll
 * going.
 */
const pictureLoaded = (name: string) =>
  expect
    .poll(() => card(name).evaluate(button => button.querySelector("img")?.naturalWidth), { timeout: 60_000 })
    .toBeGreaterThan(0)

async function closeGallery(): Promise<void> {
  await app.page.keyboard.press("Escape")
  // The gallery must be gone before the next tap, which it could otherwise catch.
  await gallery().waitFor({ state: "detached" })
}

test("attached pictures, videos and documents open on their own screens, without the action sheet", async () => {
  const { page } = app
  const documents = {
    "paper.pdf": [samples["paper.pdf"], "/pdfPreview", "canvas"],
    "letter.docx": [samples["letter.docx"], "/docxPreview", "text=Hello"],
    "list.txt": [Buffer.from("Bread"), "/textEditor", "text=Bread"]
  } as const
  await receive(
    "Attachments",
    await linkedFile(ada, "photo.png", await samplePicture(1600, 1200)),
    await linkedFile(ada, "film.webm", sampleVideo(60)),
    ...(await Promise.all(Object.entries(documents).map(([name, [content]]) => linkedFile(ada, name, content))))
  )

  await pictureLoaded("photo.png")
  // 844 / 4 is 211, and a precision of 0 accepts less than half a pixel of difference.
  await expect.poll(async () => (await card("photo.png").boundingBox())?.height).toBeCloseTo(844 / 4, 0)
  await card("photo.png").tap()
  await gallery().locator("img").waitFor()
  await closeGallery()

  await framed("film.webm").tap()
  await gallery().getByRole("button", { name: "Pause" }).waitFor()
  await page.getByTestId("gallery.loading").waitFor({ state: "detached" })
  // The middle of the 60-second film is second 30, and asking for more than 28 leaves some slack.
  await tapSlider(page, 0.5)
  await expect.poll(shownSeconds).toBeGreaterThan(28)
  await closeGallery()

  for (const [name, [, path, content]] of Object.entries(documents)) {
    await card(name).tap()
    await page.waitForURL(url => url.pathname === path)
    await page.frameLocator("iframe").locator(content).first().waitFor()
    expect(await page.getByRole("menu").count()).toBe(0)
    await page.goBack()
    // A tap that lands in the disappearing frame would never be answered.
    await page.locator(`iframe[title="${name}"]`).waitFor({ state: "detached" })
  }
})

test("after a reload every card has its height at once, and no video frame is extracted again", async () => {
  await app.open("Attachments")
  await framed("film.webm").waitFor()
  // Each reload resets `watched`, so the counts cover one load. They are read after both cards are
  // there, as earlier they could be 0 for want of anything to count.
  const afterReload = async () => {
    await app.page.reload()
    await pictureLoaded("photo.png")
    await framed("film.webm").waitFor()
    const { resizedMessages, framesMade } = await watched()
    return { resizedMessages, framesMade }
  }
  // Reload repeatedly, because the cache is written with a delay and the first reload may come too early.
  await expect.poll(afterReload, { timeout: 90_000, interval: 2000 }).toEqual({ resizedMessages: 0, framesMade: 0 })
})

test("pictures come back after the worker has died", async () => {
  // The chat is still open from the test before. A new `src` shows that the picture was provided
  // again, and the last check that the new address loads.
  const address = () => card("photo.png").locator("img").getAttribute("src")
  const former = await address()
  await killWorker(app.page)
  await expect.poll(address, { timeout: 60_000 }).not.toBe(former)
  await pictureLoaded("photo.png")
})

test("audio keeps playing while the app is hidden, can be seeked, and restarts after its end", async () => {
  const { page } = app
  await receive("Sound", await linkedFile(ada, "song.wav", sampleSound(50)))
  await app.button("Play").tap()
  await page.getByTestId("seekBar.duration").getByText("00:50").waitFor()
  await app.button("Play").tap()
  for (let round = 0; round < 3; round++) {
    await setAppVisible(page, false)
    await setAppVisible(page, true)
    // The argument is read first and the poll then waits for a later second, so standing still
    // fails.
    await expect.poll(shownSeconds).toBeGreaterThan(await shownSeconds())
  }

  // Drag the slider to the right, which must not trigger the swipe that replies to the message.
  const slider = (await page.getByRole("slider").boundingBox())!
  const at = (share: number): [number, number] => [slider.x + slider.width * share, slider.y + slider.height / 2]
  await drag(page, { from: at(0.15), to: at(0.9) })
  // 0.9 of 50 seconds is 45, and the rest plays on to the end at 50.
  await expect.poll(shownSeconds).toBe(50)
  expect(await page.getByText("Replying to").count()).toBe(0)
  await app.button("Play").tap()
  // Below 20 shows that it began again from the start rather than staying at 50. The next tap, at
  // 0.6, leads to second 30.
  await expect.poll(shownSeconds).toBeLessThan(20)
  await tapSlider(page, 0.6)
  await expect.poll(shownSeconds).toBeGreaterThan(28)
  expect(await page.getByRole("menu").count()).toBe(0)
})

test("a folder shows its name and size and opens outside the app; without its size the address stays", async () => {
  const [link, other] = [await linkedFolder(ada, "Holidays"), await linkedFolder(ada, "Work")]
  await receive("Folder", link)
  await card("Holidays").getByText("1.5 KiB").tap()
  // The whole list is compared, so no earlier test may open a link after the last reload.
  await expect.poll(async () => (await watched()).opened).toEqual([link])

  const before = await requestsTo("dir/size/link")
  await refuse(flow, "dir/size/link", 0)
  await receive("Refused size", other)
  // Waits for the refused request, because the address could also be on the screen before the size
  // was asked for.
  await expect.poll(() => requestsTo("dir/size/link")).toBeGreaterThan(before)
  await bareLink(other).waitFor()
  // With `times` 0 the refusal lasts until it is deleted, and would reach the folder links of
  // later tests.
  await flow.control("DELETE", "faults")
})

test("for a password-protected file, only the password status is requested", async () => {
  const link = await linkedFile(ada, "secret.png", samples["picture.jpg"], "a password")
  const [asked, read] = [await requestsTo("file/link/password"), await requestsTo("file/link/info")]
  // A second link follows the protected one. Once its card appears, the first link has been handled too.
  await receive("Password", link, `${PAGES}/article.html`)
  await expect.poll(() => requestsTo("file/link/password")).toBeGreaterThan(asked)
  await framed("A walk along the river").waitFor()
  await bareLink(link).waitFor()
  expect(await requestsTo("file/link/info")).toBe(read)
})

test("pages and videos of other sites get cards that show their words as plain text", async () => {
  const video = "https://video.orvex.test/watch?v=RiverWalk01"
  await receive("Other sites", `${PAGES}/quotes.html`, `${PAGES}/hostile.html`, `${PAGES}/huge.html`, video)
  await framed("A very long page").waitFor()
  await app.page.getByText("It's here & now", { exact: true }).waitFor()
  await bareLink(`${PAGES}/quotes.html`).waitFor()

  // Found by its text, tags included, which it would lack if the words had been taken as markup.
  const hostile = framed("<script>document.title = 'It ran'</script>")
  expect(await hostile.evaluate(frame => getComputedStyle(frame).borderLeftColor)).toBe("rgb(121, 116, 126)")
  expect(await hostile.locator("img").count()).toBe(0)
  expect(await app.page.title()).not.toBe("It ran")

  await app.page.getByText("The river from above - Walks").tap()
  // Takes the last entry, as the folder test has left its link in the list.
  await expect.poll(async () => (await watched()).opened.at(-1)).toBe(video)
  expect(await app.page.getByRole("menu").count()).toBe(0)
})

test("links without a usable target are shown as plain links, without a notice", async () => {
  const foreign = [
    "circle",
    "untyped",
    "plain.html",
    "list.txt",
    "broken.jpg",
    "empty.jpg",
    "broken.webm",
    "broken.mp3"
  ]
  const links = [
    ...foreign.map(path => `${PAGES}/${path}`),
    "http://pages.orvex.test/article.html",
    "https://video.orvex.test/watch?v=WasDeleted1",
    withWrongKey(await linkedFile(ada, "locked.png", samples["picture.jpg"])),
    withWrongKey(await linkedFolder(ada, "Locked")),
    await linkedFile(ada, "nothing.png", Buffer.alloc(0))
  ]
  await receive("Bad links", ...links, `${PAGES}/paper.pdf`)
  await app.button("Play").tap()
  await card("paper.pdf").waitFor()
  await expect.poll(() => proxied).toContain(`GET ${PAGES}/plain.html`)
  await expect.poll(() => app.messages.getByRole("link").allInnerTexts()).toEqual(expect.arrayContaining(links))
  expect(await app.page.getByRole("alert").count()).toBe(0)
  // Covers the requests of all tests so far. Files may be asked about with HEAD, but a GET whose
  // address ends in one of these types fails, whereas the one for `plain.html` is fine.
  expect(proxied.filter(request => /^GET .*\.(jpg|webm|mp3|pdf|txt)$/.test(request))).toEqual([])
})

test("a link in ten messages is read once, and once more at each return to the chat", async () => {
  // The query sets this address apart from the `hostile.html` read earlier.
  const link = `${PAGES}/hostile.html?shared`
  const reads = () => proxied.filter(request => request.endsWith(link))
  const once = [`HEAD ${link}`, `GET ${link}`]
  for (const chatName of ["First five", "Second five"]) {
    await receive(chatName, ...Array<string>(5).fill(link), `${PAGES}/paper.pdf`)
    // Five, not six: the document's card lacks this test id.
    await expect.poll(() => app.page.getByTestId("chat.card").count()).toBe(5)
  }
  expect(reads()).toEqual(once)

  await card("paper.pdf").tap()
  await app.page.waitForURL(url => url.pathname === "/pdfPreview")
  await app.page.goBack()
  // On return the five cards together add one HEAD and one GET, so the list grows from two entries
  // to four.
  await expect.poll(reads).toEqual([...once, ...once])
})

declare global {
  // `var` makes it a property of `globalThis` for the type checker, which `let` and `const` would
  // not.
  var watched: { opened: string[]; framesMade: number; resizedMessages: number }
}

/** Runs in the page: records links opened outside the app, video frames drawn, and messages whose height changes. */
function watchPage(): void {
  globalThis.watched = { opened: [], framesMade: 0, resizedMessages: 0 }
  // The comma expression records the address and then returns null, and no window opens.
  window.open = url => (globalThis.watched.opened.push(String(url)), null)
  // `extends` is evaluated before the assignment, so it still refers to the browser's class. Each
  // canvas created in the page counts as a frame.
  globalThis.OffscreenCanvas = class extends OffscreenCanvas {
    constructor(width: number, height: number) {
      super(width, height)
      globalThis.watched.framesMade++
    }
  }
  const heights = new WeakMap<Element, number>()
  const measure = () => {
    for (const message of document.querySelectorAll<HTMLElement>("[data-testid='chat.message.content']")) {
      const before = heights.get(message)
      // The first sight of a message has no height to compare and is not counted, nor is a change
      // of one pixel: 60 to 61 passes, 60 to 62 counts.
      if (before && Math.abs(before - message.offsetHeight) > 1) globalThis.watched.resizedMessages++
      heights.set(message, message.offsetHeight)
    }
    // Measures again at each frame, so that a height which soon returns is noticed too.
    requestAnimationFrame(measure)
  }
  measure()
}
