/*
 * Plays real audio files in the app and checks what sounds, what the toolbar and the bottom bar
 * show, and what is left after signing out. The tests share one signed-in user and the stored
 * playlist "Album", and read the titles that started from the record that `openPlayer` installs in
 * the page. Loading the app anew empties that record, so the expected titles count from the last
 * `openPlaylists` or `goto`. The last test ends signed out, so a test that needs the user has to
 * stand before it.
 */
import sharp from "sharp"
import { afterAll, beforeAll, expect, test } from "vitest"
import { sampleVideo } from "../gallery/sampleMedia"
import { storedFilePaths } from "../storedFilePaths"
import { flac, mp3, wav } from "./audioFiles"
import { openPlayer, type PlayerFlow } from "./openPlayer"

const CHUNK = "file/download/chunk"

let flow: PlayerFlow

beforeAll(async () => {
  flow = await openPlayer()
  const picture = sharp({ create: { width: 64, height: 64, channels: 3, background: "teal" } })
  const cover = { mime: "image/png", bytes: await picture.png().toBuffer() }
  // The WAV file has no tags and is therefore expected under its file name, while the other two
  // are expected under their titles. The first and third last 120 seconds, so they do not end in
  // the middle of a test.
  const album = await flow.storeTracks({
    "1.wav": wav({ seconds: 120 }),
    "2.mp3": mp3({ title: "Second", album: "Live", artist: "The Band", cover }),
    "3.flac": flac({ title: "Third", seconds: 120 })
  })
  await flow.storePlaylist("Album", album)
})
afterAll(() => flow.close())

const toolbar = () => flow.page.getByTestId("trackPlayer.toolbar")
const bar = () => flow.page.getByTestId("trackPlayer.bottom").filter({ visible: true })
const lastHeard = async () => (await flow.heard()).at(-1)

/** Presses a toolbar button once no track is loading, because the toolbar ignores presses until then. */
async function press(name: string): Promise<void> {
  await toolbar().locator("[aria-busy=false]").waitFor()
  await toolbar().getByRole("button", { name }).tap()
}

test("a pressed track shows its tags, the toolbar steps through the queue, and the bar survives a restart", async () => {
  const { page, heard } = flow
  await flow.openPlaylists("Album")
  await flow.track("2.mp3").tap()
  await toolbar().getByText("Second - Live").waitFor()
  // Loop the track, because it is short and must not end by itself on a slow machine.
  await page.evaluate(() => (window.music.element!.loop = true))
  await toolbar().getByText("The Band").waitFor()
  // The cover was created 64 pixels wide, so this width shows that the picture was really decoded,
  // where a broken image would give 0.
  await expect
    .poll(() =>
      toolbar()
        .locator("img")
        .evaluate((img: HTMLImageElement) => img.naturalWidth)
    )
    .toBe(64)
  await expect.poll(async () => Number(await toolbar().getByRole("slider").inputValue())).toBeGreaterThan(0)
  expect(await page.evaluate(() => navigator.mediaSession.metadata?.artwork[0]?.src)).toContain("trackPlayerPictures")

  await press("Next track")
  await expect.poll(lastHeard).toBe("Third")
  await press("Next track")
  await flow.track("1.wav").tap()
  await expect.poll(lastHeard).toBe("1.wav")
  await press("Previous track")
  // 1.wav is the first entry of the queue, so the step back from it has to lead round to the last
  // one, Third. 1.wav may appear only once, although a press of "Next track" came just before the
  // tap on it.
  await expect.poll(heard).toEqual(["Second", "Third", "1.wav", "Third"])
  // The button is named after the current mode, so this press leaves "Repeat: track" behind.
  // Finding that name after the restart shows that the mode was kept.
  await press("Repeat: off")

  await page.goto(`${flow.address}/home`)
  for (const tab of ["Drive", "Photos", "Notes", "Chats", "Home"]) {
    await page.getByRole("tab", { name: tab }).tap()
    await bar().getByText("Third").waitFor()
  }
  // The restart has created a new, empty record, so this shows that the app does not start to play
  // by itself.
  expect(await heard()).toEqual([])
  await bar().getByRole("button", { name: "Play" }).tap()
  await expect.poll(heard).toEqual(["1.wav"])
  await bar().getByText("1.wav").tap()
  await press("Repeat: track")
  await press("Repeat: queue")
})

test("the system's buttons work in quick succession, and offline for tracks on the device", async () => {
  const { page, context, pressSystemButtons } = flow
  await flow.openPlaylists("Album")
  await flow.track("1.wav").tap()
  await expect.poll(lastHeard).toBe("1.wav")
  // Both presses arrive without a pause, so the second must count from the target of the first,
  // even if that is still loading: 1.wav, 2.mp3, 3.flac. Only the last title is checked, because
  // the one in between may or may not sound.
  await pressSystemButtons("nexttrack", "nexttrack")
  await expect.poll(lastHeard).toBe("Third")

  await context.setOffline(true)
  await toolbar().waitFor({ state: "detached" })
  await pressSystemButtons("previoustrack", "previoustrack")
  await expect.poll(lastHeard).toBe("1.wav")
  await bar().getByRole("button", { name: "Pause" }).tap()
  await expect.poll(flow.isSounding).toBe(false)
  // The other tests use the same browser context, so the network must be back before they start.
  await context.setOffline(false)
  await page.getByRole("button", { name: "Playlists" }).waitFor()
})

test("an album plays to its end past a deleted file, while no timer of the page runs", async () => {
  const { page, device } = flow
  const seconds = 1
  const tracks = await flow.storeTracks({
    "one.wav": wav({ seconds: 120 }),
    "two.wav": wav({ seconds }),
    "three.mp3": mp3({ seconds, title: "Three" }),
    "four.flac": flac({ seconds, title: "Four" })
  })
  await flow.storePlaylist("Gaps", tracks)
  // The file is deleted after the playlist was stored, so the playlist still lists a track that
  // can no longer be downloaded.
  await device.cloud().deleteFile({ uuid: tracks[1]!.uuid })
  await flow.openPlaylists("Gaps")
  await flow.track("one.wav").tap()
  await expect.poll(lastHeard).toBe("one.wav")

  // From here on, a step to the next track that waits for one of these timers would hang. The
  // polls below run in the test process and are not affected. The replaced functions disappear
  // when the next test loads the app again.
  await page.evaluate(() => {
    const never = () => 0
    Object.assign(window, { setTimeout: never, setInterval: never, requestIdleCallback: never })
    // Leaves half a second of the 120, so that the track comes to its own end soon.
    window.music.element!.currentTime = 119.5
  })
  await expect.poll(flow.heard).toEqual(["one.wav", "Three", "Four"])
  expect(await page.getByText("two.wav: ").count()).toBe(1)
})

test("a file that cannot be played is skipped with a notice, and shows an error if nothing follows", async () => {
  const noise = Buffer.from("not audio")
  const tracks = await flow.storeTracks({ "noise.mp3": noise, "fine.wav": wav(), "end.mp3": noise })
  await flow.storePlaylist("Broken", tracks)
  await flow.openPlaylists("Broken")
  await flow.track("noise.mp3").tap()
  await flow.page.getByText("noise.mp3: This track cannot be played.").waitFor()
  await expect.poll(flow.heard).toEqual(["fine.wav"])
  // The exact match leaves out the notices, which have the file name in front. This error is due
  // only after fine.wav has played for its full 20 seconds.
  await toolbar().getByText("This track cannot be played.", { exact: true }).waitFor()
})

test("opening a video silences the music, which goes on afterwards where it was", async () => {
  const { page } = flow
  await flow.upload("clip.webm", sampleVideo(60))
  await flow.openPlaylists("Album")
  await flow.track("3.flac").tap()
  await expect.poll(flow.heard).toEqual(["Third"])
  await page.goto(`${flow.address}/drive`)
  await bar().getByRole("button", { name: "Play" }).tap()
  await expect.poll(flow.heard).toEqual(["1.wav"])
  await page.evaluate(() => void (window.music.element!.currentTime = 60))
  await page.getByTestId("drive.list.listItem.clip.webm").tap()
  await page.getByTestId("gallery.video").waitFor()
  // This looks only at the player's own audio element, so the sound of the video does not count.
  await expect.poll(flow.isSounding).toBe(false)
  await page.keyboard.press("Escape")
  await bar().getByRole("button", { name: "Play" }).tap()
  await expect.poll(flow.isSounding).toBe(true)
  // The position was set to 60 before the video opened, so a track that started again from 0 would
  // fail here.
  expect(await page.evaluate(() => window.music.element!.currentTime)).toBeGreaterThan(60)
})

test("signing out while a track loads leaves silence and no file", async () => {
  const { page, control, pressSystemButtons } = flow
  const tracks = await flow.storeTracks({ "long.wav": wav({ seconds: 120 }), "late.wav": wav() })
  await flow.storePlaylist("Last", tracks)
  let release = () => {}
  const released = new Promise<void>(resolve => (release = resolve))
  // Holds back the download of late.wav until `release` is called, which keeps the track loading
  // for as long as the test needs.
  await flow.context.route(`**/${CHUNK}?uuid=${tracks[1]!.uuid}*`, route => released.then(() => route.continue()))
  await flow.openPlaylists("Last")
  await flow.track("long.wav").tap()
  await expect.poll(flow.heard).toEqual(["long.wav"])

  await pressSystemButtons("nexttrack")
  await toolbar().locator("[aria-busy=true]").waitFor()
  // Sign out through the prompt for a rejected API key, because a reload would end the track's load by itself.
  const refusal = { refuse: { code: "api_key_not_found", message: "API key not found." } }
  await control("POST", "faults", { path: "dir/content", times: 0, do: refusal })
  await page.goBack()
  await page.getByRole("button", { name: "OK", exact: true }).tap()
  await page.getByTestId("login_button").waitFor()
  // The download may go on only now that the login page is there, so its data arrives after the
  // user has signed out.
  release()

  // long.wav lasts 120 seconds and was started shortly before, so it is signing out that must have
  // stopped it.
  expect([await flow.isSounding(), await flow.heard()]).toEqual([false, ["long.wav"]])
  await expect
    .poll(async () => (await storedFilePaths(page)).filter(path => /trackPlayer|unfinished/.test(path)))
    .toEqual([])
})
