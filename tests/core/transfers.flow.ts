/*
 * Interrupts, completes and cancels large transfers in the web app and checks what remains in its
 * storage. The platform's faults hold transfers in a chosen state, and its request counts show
 * whether chunks are still moving. The tests share one signed-in browser whose drive holds
 * film.bin from the start. Their order matters: the first must leave only that file, and the last
 * signs out, so a test that needs the drive has to come before it.
 */
import { randomBytes } from "node:crypto"
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { countRequests } from "../control"
import { type DriveFlow, openDrive } from "../drive/openDrive"
import { signOut } from "../people"
import { storedFilePaths } from "../storedFilePaths"

const content = randomBytes(30_000_000)
/** A file large enough to be still downloading when the upload starts. */
const film = randomBytes(120_000_000)

let flow: DriveFlow

beforeAll(async () => {
  flow = await openDrive()
  const { device, page } = flow
  const { baseFolderUUID: parent } = device.config
  await device.cloud().uploadLocalFileStream({ source: new Blob([film]).stream(), parent, name: "film.bin" })
  // The file was uploaded past the app, so the page reloads to list it.
  await page.reload()
})
afterAll(() => flow.close())

const chunks = (way: "upload" | "download") => countRequests(flow.control, `file/${way}/chunk`)

/** Makes the platform delay every chunk by this many milliseconds. */
async function delayChunks(delay: number): Promise<void> {
  // An earlier drop fault would otherwise stay in force beside the delay.
  await flow.control("DELETE", "faults")
  await flow.control("POST", "faults", { path: "file/*", times: 0, do: { delay } })
}

/** Drops all chunk requests. Transfers then keep retrying, so they cannot end before the test is ready. */
const dropChunks = () => flow.control("POST", "faults", { path: "file/*", times: 0, do: { drop: true } })

/** Starts an upload and a download and waits until both are running. */
async function startTransfers(): Promise<void> {
  const { page } = flow
  await dropChunks()
  // Counts grow over the whole run, so a start shows only as growth over these values.
  const before = [await chunks("upload"), await chunks("download")]
  // Listening begins before the tap, or the event could pass unnoticed.
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText("Upload files").tap()
  await (await chooser).setFiles({ name: "new.bin", mimeType: "", buffer: content })
  await page.getByTestId("drive.list.listItem.rightView.dropdown.film.bin").tap()
  await page.getByText("Download", { exact: true }).tap()
  await page.getByText("Available offline", { exact: true }).last().tap()
  const more = async () => (await chunks("upload")) > before[0]! && (await chunks("download")) > before[1]!
  await expect.poll(more).toBe(true)
}

/** Lists the stored files, except the database and the assets that every user has. */
const filesOfUser = async () =>
  (await storedFilePaths(flow.page)).filter(path => !/^\/expo-sqlite|orvexv3_assets/.test(path)).sort()

test("transfers interrupted by closing the app leave nothing behind at the next start", async () => {
  const { page, control, names } = flow
  await startTransfers()
  // Without stored files here, the empty list at the end would prove nothing.
  expect(await filesOfUser()).not.toEqual([])
  await page.reload()
  // The faults go after the reload, so the interrupted transfers get no chance to finish first.
  await control("DELETE", "faults")
  await expect.poll(names).toEqual(["film.bin"])
  await expect.poll(filesOfUser).toEqual([])
})

test("a large download is saved intact, although its temporary file is removed at once", async () => {
  const { page } = flow
  await page.getByTestId("drive.list.listItem.rightView.dropdown.film.bin").tap()
  await page.getByText("Download", { exact: true }).tap()
  const download = page.waitForEvent("download")
  await page.getByText("Download", { exact: true }).last().tap()
  expect((await readFile(await (await download).path())).equals(film)).toBe(true)
})

test("a sign-out leaves transfers alone until it is confirmed, then ends them and leaves nothing", async () => {
  const { page } = flow
  await startTransfers()
  await page.getByRole("tab", { name: "Home" }).tap()
  await page.getByTestId("home.avatar").tap()
  await page.getByTestId("settings.account").tap()
  await page.getByText("Logout").tap()
  await page.getByRole("button", { name: "Cancel" }).tap()
  await delayChunks(1000)
  // Taken after the cancelled logout, so growth can come only from transfers that survived it.
  const before = [await chunks("upload"), await chunks("download")]
  await expect.poll(() => chunks("upload")).toBeGreaterThan(before[0]!)
  await expect.poll(() => chunks("download")).toBeGreaterThan(before[1]!)

  await page.getByTestId("home.avatar").tap()
  await page.waitForURL("**/settings")
  await signOut(flow)
  const sent = [await chunks("upload"), await chunks("download")]
  // The wait exceeds the delay of 1000 ms per chunk, so a transfer still running would send
  // another request and change the counts.
  await page.waitForTimeout(2500)
  expect([await chunks("upload"), await chunks("download")]).toEqual(sent)
  expect(await filesOfUser()).toEqual([])
  expect(await page.getByRole("alert").count()).toBe(0)
})
