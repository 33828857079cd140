/*
 * Creates, fills, reorders and deletes playlists through the app's pages, and compares the result
 * with what a second device reads from the drive. The tests share one user, so playlists and files
 * of earlier tests are still there in later ones. Where a change is saved in the background, the
 * stored state is polled instead of read once.
 */
import { randomUUID } from "node:crypto"
import { afterAll, beforeAll, expect, test } from "vitest"
import { countRequests } from "../control"
import { longPress } from "../ui/openShowcase"
import { wav } from "./audioFiles"
import { dragTrack, openPlayer, type PlayerFlow } from "./openPlayer"

let flow: PlayerFlow

beforeAll(async () => (flow = await openPlayer()))
afterAll(() => flow.close())

/**
 * Several visible elements can have the same name, and a tap on more than one match would fail, so
 * the last one in the document is taken.
 */
const button = (name: string) => flow.page.getByRole("button", { name, exact: true }).filter({ visible: true }).last()
const playlistRow = (name: string) => flow.page.getByTestId(`trackPlayer.playlist.${name}`)
/**
 * Returns a function, so that `expect.poll` can read the drive again on each try. The result is
 * undefined if there is no playlist of that name.
 */
const stored = (name: string) => async () => (await flow.storedPlaylists())[name]
const saved = () => flow.page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })

async function choose(row: string, action: string): Promise<void> {
  await button(row).tap()
  await flow.page.getByRole("menuitem", { name: action }).tap()
}

async function create(name: string): Promise<void> {
  await button("Create playlist").tap()
  await flow.page.getByPlaceholder("Playlist name").fill(name)
  await button("OK").tap()
  // Waits for the prompt to close and not for a new row, because a name that is already taken adds
  // none.
  await flow.page.getByPlaceholder("Playlist name").waitFor({ state: "detached" })
}

test("a playlist is created once, filled from the drive, emptied and deleted", async () => {
  const { page, storedPlaylists } = flow
  await flow.storeTracks({ "a.wav": wav(), "b.wav": wav() })
  await flow.openPlaylists()
  await page.getByText("No playlists yet").waitFor()
  await create(" Road trip ")
  await playlistRow("Road trip").waitFor()
  await create("ROAD TRIP")
  await create("Other")
  await playlistRow("Other").waitFor()
  // The spaces around the first name are gone, and "ROAD TRIP" has not become a playlist of its
  // own, although it differs in case.
  expect(await storedPlaylists()).toEqual({ "Road trip": [], Other: [] })

  await playlistRow("Road trip").tap()
  await button("Add to playlist").tap()
  for (const name of ["b.wav", "a.wav"]) await page.getByTestId(`selectDriveItems.item.${name}`).tap()
  await button("Done").tap()
  await flow.track("a.wav").waitFor()
  // The tracks are stored in the order in which they were tapped, not by name.
  expect(await stored("Road trip")()).toEqual(["b.wav", "a.wav"])
  await choose("b.wav", "Remove from playlist")
  await flow.track("b.wav").waitFor({ state: "detached" })

  await page.goBack()
  await choose("Road trip", "Delete")
  await page.getByRole("menu").waitFor({ state: "detached" })
  await button("Cancel").tap()
  expect(await stored("Road trip")()).toEqual(["a.wav"])
  // A trial tap waits until the row can be reached, without opening it, so that the long press
  // does not land on the closing dialog.
  await playlistRow("Road trip").tap({ trial: true })
  await longPress(page, playlistRow("Road trip"), page.getByRole("menu"))
  await page.getByRole("menuitem", { name: "Delete" }).tap()
  await button("OK").tap()
  await playlistRow("Road trip").waitFor({ state: "detached" })
  expect(await storedPlaylists()).toEqual({ Other: [] })
})

test("dragging among search hits leaves the hidden tracks in order, and a hit plays the whole playlist", async () => {
  const { page } = flow
  // The leading digits identify the tracks, so that a whole order can be compared as one short
  // string.
  const names = ["1", "2 live", "3", "4 Live", "5", "6", "7 live", "8"].map(name => `${name}.wav`)
  const tracks = await flow.storeTracks(Object.fromEntries(names.map(name => [name, wav({ seconds: 60 })])))
  await flow.storePlaylist("Eight", tracks)
  await flow.openPlaylists("Eight")
  await button("Search...").tap()
  await page.getByPlaceholder("Search...").fill("live")
  // The row positions are valid only after the search has removed the other tracks.
  await flow.track("1.wav").waitFor({ state: "detached" })

  const first = (await flow.track("2 live.wav").boundingBox())!
  await dragTrack(page, "7 live.wav", first.y + first.height / 2)
  // The visible rows are 2, 4 and 7. Dropping 7 on 2 puts it right before 2 in the full list, and
  // the hidden 1, 3, 5, 6 and 8 keep their order.
  await expect.poll(async () => (await stored("Eight")())?.map(name => name[0]).join("")).toBe("17234568")
  await saved()
  expect(await flow.heard()).toEqual([])

  await flow.track("4 Live.wav").tap()
  await expect.poll(flow.heard).toEqual(["4 Live.wav"])
  await flow.pressSystemButtons("nexttrack")
  // 5.wav is not among the hits, so hearing it shows that the queue is the whole playlist.
  await expect.poll(flow.heard).toEqual(["4 Live.wav", "5.wav"])
})

test("the picker adds a track once to each chosen playlist, and to none when it is left", async () => {
  const { page, storedPlaylists } = flow
  const tracks = await flow.storeTracks({ "hit.wav": wav() })
  await flow.storePlaylist("Source", tracks)
  await flow.storePlaylist("Has it", tracks)
  await flow.storePlaylist("Lacks it", [])
  await flow.storePlaylist("Untouched", [])
  await flow.openPlaylists("Source")
  // Includes the playlists of earlier tests, which must also stay as they are.
  const before = await storedPlaylists()
  const address = page.url()
  const picker = page.getByRole("heading", { name: "Select playlists" })

  await choose("hit.wav", "Add to playlist")
  await page.getByRole("checkbox", { name: "Untouched" }).tap()
  await page.goBack()
  await picker.waitFor({ state: "detached" })

  await choose("hit.wav", "Add to playlist")
  await picker.waitFor()
  await create("New")
  for (const name of ["New", "Has it", "Lacks it"]) await page.getByRole("checkbox", { name }).tap()
  await button("Done").tap()
  // "Has it" was chosen too but keeps its single entry, and "Untouched" stays empty because its
  // tick was dropped with the first picker.
  await expect.poll(storedPlaylists).toEqual({ ...before, New: ["hit.wav"], "Lacks it": ["hit.wav"] })
  await picker.waitFor({ state: "detached" })
  expect(page.url()).toBe(address)
})

test("a playlist of 2,000 tracks mounts few rows, and its first track can be dragged to the end", async () => {
  const { page, control } = flow
  const [track] = await flow.storeTracks({ "any.wav": wav() })
  const tracks = Array.from({ length: 2000 }, (_, index) => ({ ...track!, uuid: randomUUID(), name: `${index}.wav` }))
  await flow.storePlaylist("Long", tracks)
  await flow.openPlaylists("Long")
  await flow.track("0.wav").waitFor()
  const uploads = () => countRequests(control, "upload/done")
  const before = await uploads()

  const list = page.getByTestId("trackPlayer.tracks")
  // The scroll position can be a fraction, so one pixel of tolerance is needed to recognise the
  // end.
  const isAtEnd = (element: Element) => element.scrollTop + element.clientHeight >= element.scrollHeight - 1
  // The finger rests at 800 near the lower edge, and the list must scroll under it to the end
  // before the row is dropped. That takes long with 2,000 rows, hence the long timeout.
  await dragTrack(page, "0.wav", 800, () => expect.poll(() => list.evaluate(isAtEnd), { timeout: 150_000 }).toBe(true))
  await expect.poll(async () => (await stored("Long")())?.slice(-2)).toEqual(["1999.wav", "0.wav"])
  expect(await page.getByTestId(/^trackPlayer\.track\./).count()).toBeLessThan(45)
  // The row passes 1,999 others, but only the final order may be uploaded.
  expect(await uploads()).toBe(before + 1)
})
