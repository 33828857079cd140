/*
 * Opens a picture, a video and a sound from the drive's list and checks how the gallery plays,
 * zooms, turns pages, recovers and reports damaged files. The samples are uploaded once, each with
 * a damaged twin, and the tests share the browser. After each test the gallery is closed, so that
 * the next one starts from the list. The order matters: the rename takes "c.wav" away from later
 * tests, and the last test replaces the page's clock and restarts the app locked.
 */
import { readFile } from "node:fs/promises"
import { afterAll, afterEach, beforeAll, expect, test } from "vitest"
import { type DriveFlow, openDrive } from "../drive/openDrive"
import { restartLocked } from "../restartLocked"
import { drag } from "../ui/drag"
import { killWorker, setAppVisible, settledChunkRequests, tapSlider, uploadFile } from "./helpers"
import { samplePicture, sampleSound, sampleVideo } from "./sampleMedia"

let flow: DriveFlow
const sound = sampleSound(20)

beforeAll(async () => {
  flow = await openDrive()
  // The names set the order of the pages: a swipe to the left leads from the picture to the video,
  // and another to the sound.
  const files = { "a.png": await samplePicture(1200, 600), "b.webm": sampleVideo(60), "c.wav": sound }
  for (const [name, content] of Object.entries(files)) {
    await uploadFile(flow.device, name, content)
    const uuid = await uploadFile(flow.device, `damaged-${name}`, content)
    // The damage is done to the first chunk on the platform after a normal upload, so it comes to
    // light only when the file is read.
    await flow.control("POST", "chunks", { uuid, index: 0, flip: 30 })
  }
  await flow.page.reload()
})
afterEach(async () => {
  await flow.page.keyboard.press("Escape")
  // Passes at once if the test has already closed the gallery.
  await gallery().waitFor({ state: "detached" })
})
afterAll(() => flow.close())

const gallery = () => flow.page.getByTestId("gallery")
const header = () => flow.page.getByTestId("gallery.header")
const button = (name: string) => gallery().getByRole("button", { name, exact: true })
const picture = () => flow.page.getByTestId("gallery.image").locator("img")
const video = () => gallery().locator("video")
const videoTime = () => video().evaluate((element: HTMLVideoElement) => element.currentTime)
/**
 * Reads only the last two characters, so "08" gives 8 and minutes are lost. That is enough for
 * times below one minute.
 */
const shownSeconds = async () => Number((await flow.page.getByTestId("seekBar.time").innerText()).slice(-2))
const isFullScreen = () => flow.page.evaluate(() => document.fullscreenElement !== null)
const swipeLeft = () => drag(flow.page, { from: [340, 400], to: [40, 400] })

async function open(name: string): Promise<void> {
  await flow.page.getByTestId(`drive.list.listItem.${name}`).tap()
  await gallery().waitFor()
}

async function loaded(kind: "image" | "video" | "audio"): Promise<void> {
  // The order matters: before the page of this kind is mounted, there may be no loading sign
  // either, and the second wait alone would pass too early.
  await flow.page.getByTestId(`gallery.${kind}`).waitFor()
  await flow.page.getByTestId("gallery.loading").waitFor({ state: "detached" })
}

/** Two fingers move apart around a point, from 60 points to `factor` times that. */
async function pinch([x, y]: [number, number], factor: number): Promise<void> {
  // Playwright's own touchscreen can only tap, so the two fingers are sent through the DevTools
  // protocol. Constant ids let the browser follow each finger from event to event.
  const touch = await flow.context.newCDPSession(flow.page)
  const fingers = (gap: number) => [-1, 1].map((side, id) => ({ id, x: x + (side * gap) / 2, y }))
  await touch.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: fingers(60) })
  for (let step = 1; step <= 20; step++) {
    // With a factor of 4 the gap grows by 9 points a step, from 60 over 69 to 240.
    const touchPoints = fingers(60 + (60 * (factor - 1) * step) / 20)
    await touch.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints })
  }
  await touch.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] })
  await touch.detach()
}

test("a video plays while its page is shown, seeks both ways, and a downward swipe closes the gallery", async () => {
  const { page } = flow
  await open("a.png")
  await loaded("image")
  expect(await header().count()).toBe(0)

  await swipeLeft()
  await loaded("video")
  await expect.poll(shownSeconds).toBeGreaterThan(0)
  const [top, frame, bottom] = await Promise.all(
    [header(), video(), page.getByTestId("gallery.controls")].map(async part => (await part.boundingBox())!)
  )
  // The frame must begin where the header ends and end where the controls begin, so that neither
  // covers the video.
  expect([frame!.y, frame!.y + frame!.height]).toEqual([top!.height, bottom!.y])

  await button("Pause").tap()
  await tapSlider(page, 0.75)
  // Three quarters of 60 seconds is 45. A precision of -1 accepts less than 5 seconds of
  // difference, which leaves room for the video's keyframes and for slow steps.
  await expect.poll(videoTime).toBeCloseTo(45, -1)
  // Dragging the thumb must move the slider and leave the page where it is.
  const slider = (await page.getByRole("slider").boundingBox())!
  const at = (share: number): [number, number] => [slider.x + slider.width * share, slider.y + slider.height / 2]
  await drag(page, { from: at(0.75), to: at(0.15) })
  await expect.poll(videoTime).toBeCloseTo(8, -1)
  await button("Play").tap()
  await button("Pause").waitFor()

  // Keep a handle to the element itself, because the locator no longer finds it once its page is
  // gone. It must then be paused and hold no buffered data, or it would go on using memory.
  const element = await video().elementHandle()
  await swipeLeft()
  await loaded("audio")
  expect(await element.evaluate((old: HTMLVideoElement) => [old.paused, old.buffered.length])).toEqual([true, 0])

  await drag(page, { from: [200, 200], to: [200, 600] })
  await gallery().waitFor({ state: "detached" })
})

test("a picture zooms around the fingers and does not turn the page while it is zoomed", async () => {
  const { page } = flow
  await open("a.png")
  await loaded("image")
  await pinch([130, 422], 4)
  // Four times 390 would be 1560. The lower limit leaves room for the part of the gesture that
  // passes before it is recognised.
  await expect.poll(async () => (await picture().boundingBox())!.width).toBeGreaterThan(700)
  const zoomed = (await picture().boundingBox())!
  // The fingers are at a third of the width, 130 of 390, and the same third of the picture must
  // still be under them afterwards.
  expect((130 - zoomed.x) / zoomed.width).toBeCloseTo(130 / 390, 1)

  // At full zoom the right edge is 780 points beyond the screen's, so three swipes of 300 reach it
  // and push against it. Neither that nor the downward drag, which closes the gallery when nothing
  // is zoomed, may leave the picture.
  await swipeLeft()
  await swipeLeft()
  await swipeLeft()
  await drag(page, { from: [200, 200], to: [200, 700] })
  // The picture's right edge is in view, and it is still centred because it is lower than the screen.
  const edges = async () => {
    const { x, y, width, height } = (await picture().boundingBox())!
    return [Math.round(x + width), Math.round(y + height / 2)]
  }
  await expect.poll(edges).toEqual([390, 422])

  await page.setViewportSize({ width: 844, height: 390 })
  // Turning the screen ends the zoom, so the element fills the viewport exactly again.
  await expect.poll(() => picture().boundingBox()).toEqual({ x: 0, y: 0, width: 844, height: 390 })
  await page.setViewportSize({ width: 390, height: 844 })
  await header().getByText("a.png").waitFor()
  await page.touchscreen.tap(200, 400)
  await header().waitFor({ state: "detached" })
})

test("audio waits for play, plays from where the slider is released, and starts again after its end", async () => {
  const { page } = flow
  await open("c.wav")
  await loaded("audio")
  await button("Play").waitFor()

  // This is second 17 of 20, so the sound soon reaches its end. The next press on "Play" must then
  // begin again from the start, which a time below 10 shows.
  await tapSlider(page, 0.85)
  await button("Pause").waitFor()
  await expect.poll(shownSeconds).toBe(20)
  await button("Play").tap()
  await expect.poll(shownSeconds).toBeLessThan(10)
  await button("Pause").waitFor()
  await page.touchscreen.tap(200, 200)
  await button("Play").waitFor()

  const shared = page.waitForEvent("download")
  await button("Share").tap()
  expect((await readFile(await (await shared).path())).equals(sound)).toBe(true)
})

test("the header follows a rename, and the back key closes only the gallery", async () => {
  const { page } = flow
  await open("c.wav")
  await page.getByTestId("gallery.menu").tap()
  await page.getByRole("menuitem", { name: "Rename" }).tap()
  // The extension is not typed, yet the header must show the new name with it.
  await page.getByRole("textbox").fill("c2")
  await page.getByRole("textbox").press("Enter")
  await header().getByText("c2.wav").waitFor()
  await page.keyboard.press("Escape")
  await gallery().waitFor({ state: "detached" })
  expect(await flow.names()).toContain("c2.wav")
})

test("a video plays again after the worker has died", async () => {
  await open("b.webm")
  await loaded("video")
  const address = () => video().getAttribute("src")
  const former = await address()
  await killWorker(flow.page)
  // The source belongs to the worker that serves it, so a new address shows that the player has
  // moved on to a new worker.
  await expect.poll(address, { timeout: 60_000 }).not.toBe(former)
  await expect.poll(videoTime).toBeGreaterThan(0)
})

test.each(["damaged-a.png", "damaged-b.webm", "damaged-c.wav"])(
  "%s shows an error and is not requested repeatedly",
  async name => {
    // Let earlier requests finish first, or they would be counted as requests of the gallery.
    const before = await settledChunkRequests(flow)
    await open(name)
    await gallery().getByText("No preview available").waitFor()
    // The user must see the plain notice, not the text of an internal stream error.
    expect(await gallery().innerText()).not.toContain("stream")
    expect((await settledChunkRequests(flow)) - before).toBeLessThan(5)
  }
)

test("full screen does not bring up the app lock, and ends and pauses when the lock covers the app", async () => {
  const { page } = flow
  const pin = page.getByPlaceholder("PIN")
  const cover = page.getByRole("dialog", { name: "Authenticate to continue" })
  // Installed before the restart, so that the app measures its time away with this clock from the
  // beginning.
  await page.clock.install()
  await restartLocked(flow)
  await pin.fill("0815")
  await pin.press("Enter")
  await page.getByRole("tab", { name: "Drive" }).tap()
  await open("b.webm")
  await loaded("video")

  // Phones report the switch to the system's player as leaving the app.
  await page.clock.fastForward(400_000)
  await page.getByTestId("gallery.fullScreen").tap()
  await expect.poll(isFullScreen).toBe(true)
  await setAppVisible(page, false)
  await setAppVisible(page, true)
  // In full screen the browser's own controls take over, which the attribute shows.
  await expect.poll(() => video().getAttribute("controls")).not.toBeNull()
  await page.keyboard.press("Escape")
  await expect.poll(isFullScreen).toBe(false)
  expect(await cover.count()).toBe(0)

  await page.getByTestId("gallery.fullScreen").tap()
  await expect.poll(() => video().getAttribute("controls")).not.toBeNull()
  await setAppVisible(page, false)
  // This time the clock moves while the app is hidden, so the 400 seconds count as time away and
  // the lock must appear. Above, they passed before the app was hidden.
  await page.clock.fastForward(400_000)
  await setAppVisible(page, true)
  await cover.waitFor()
  await expect.poll(isFullScreen).toBe(false)
  await expect.poll(() => video().evaluate((element: HTMLVideoElement) => element.paused)).toBe(true)
  // Unlock again, because the step after each test needs to reach the gallery to close it.
  await pin.fill("0815")
  await pin.press("Enter")
  await cover.waitFor({ state: "detached" })
})
