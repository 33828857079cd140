/*
 * Sends files, pictures and a folder through the page's "+" menu and compares what the page shows
 * with what the platform holds and what remains in the browser's storage. The tests share one
 * drive and run in order, so files of earlier tests stay in the list. Later tests therefore read
 * the names first and expect only the difference. The last test goes the other way and downloads a
 * whole selection.
 */
import { randomBytes } from "node:crypto"
import { mkdir, mkdtemp, readFile, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { storedFilePaths } from "../storedFilePaths"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

interface Chosen {
  name: string
  buffer: Buffer
}

/** Uploads files from the device through an entry of the "+" menu. */
async function upload(way: string, files: Chosen[]): Promise<void> {
  const { page } = flow
  // Start listening before the taps, because the chooser can open before the second tap returns
  // and its event would then be missed.
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText(way).tap()
  await (await chooser).setFiles(files.map(file => ({ ...file, mimeType: "" })))
}

test("files of every size are uploaded intact, and the platform cannot read them", async () => {
  const { page, control, names } = flow
  const secret = "nobody-elses-business"
  // The sizes lie on both sides of a chunk's limit of 1 MiB: nothing, exactly one chunk, one byte
  // more, and several chunks. The secret opens each content that is not empty and is part of each
  // name, so one search covers both.
  const files = [0, 1_048_576, 1_048_577, 5_000_000].map(size => ({
    name: `${secret} ${size}.bin`,
    buffer: Buffer.concat([Buffer.from(secret), randomBytes(5_000_000)]).subarray(0, size)
  }))
  await upload("Upload files", files)
  await page.getByText("4 items uploaded").waitFor()
  // The whole list is compared, so this test has to run while the drive is still empty.
  await expect.poll(names).toEqual(files.map(({ name }) => name))

  const stored = await control<{ type: string; chunks: number }[]>("GET", "data/items")
  // 5,000,000 / 1,048,576 is about 4.8, which makes 5 chunks, and the single byte beyond 1 MiB
  // takes a second one. The default sort compares text, which is fine for single digits.
  expect(stored.flatMap(({ type, chunks }) => (type === "file" ? [chunks] : [])).sort()).toEqual([0, 1, 2, 5])
  expect(await control("GET", `find?text=${secret}`)).toEqual({ found: [], dropped: false })

  for (const { name, buffer } of files.slice(1)) {
    await page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).tap()
    await page.getByText("Download", { exact: true }).tap()
    // The first tap brings up a second entry with the same text, which `last` picks. Only that one
    // starts the download, so listening from here is early enough.
    const download = page.waitForEvent("download")
    await page.getByText("Download", { exact: true }).last().tap()
    const path = await (await download).path()
    expect((await readFile(path)).equals(buffer)).toBe(true)
  }
})

test("a rejected picture does not affect the others, and is listed with its error until the user has seen it", async () => {
  const { page, control, names } = flow
  // Refuses one of the three requests that finish an upload. Which picture it hits is open, so the
  // test counts the new names instead of comparing them.
  await control("POST", "faults", {
    path: "upload/done",
    times: 1,
    do: { refuse: { code: "storage_full", message: "Your storage is full." } }
  })
  const before = await names()
  await upload(
    "Upload media",
    ["a.png", "b.png", "c.png"].map(name => ({ name, buffer: PICTURE }))
  )
  // The text differs from the platform's message, so the app has to derive it from the error code.
  await page.getByText("1 of 3 files could not be uploaded. Storage usage over limit").waitFor()
  await page.getByText("2 items uploaded").waitFor()
  await expect.poll(names).toHaveLength(before.length + 2)
  expect(await temporaryFiles()).toEqual([])
  const warning = page.getByRole("button", { name: "Transfers" })
  await warning.tap()
  await page
    .getByTestId(/^transfers\.item/)
    .filter({ hasText: "Storage usage over limit" })
    .waitFor()
  await page.getByRole("button", { name: "Back" }).tap()
  // Opening the list counts as having seen the error, so the button that stayed for it goes away.
  await warning.waitFor({ state: "hidden" })
})

test("an upload with an existing name replaces that file and keeps it as a version", async () => {
  const { page, device, names } = flow
  const before = await names()
  // Looks the file up through the second device, so the result does not depend on what the page
  // believes.
  const stored = async () =>
    (await device.cloud().listDirectory({ uuid: device.config.baseFolderUUID })).find(
      ({ name }) => name === "notes.txt"
    )
  for (const text of ["first", "second"]) {
    await upload("Upload files", [{ name: "notes.txt", buffer: Buffer.from(text) }])
    // The texts have different lengths, 5 and 6, so the size tells which of them is stored.
    // Waiting here also keeps the second upload from starting before the first is complete.
    await expect.poll(async () => (await stored())?.size).toBe(text.length)
  }
  await expect.poll(names).toEqual([...before, "notes.txt"].sort())
  const versions = async () => (await device.cloud().fileVersions((await stored())!)).versions.length
  expect(await versions()).toBe(2)

  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText("Create text file").tap()
  // The app adds the extension, so "notes" collides with "notes.txt". The refusal must not add a
  // version either, hence the second count.
  await page.getByPlaceholder("Text file name").fill("notes")
  await page.getByText("OK").tap()
  await page.getByText("An item with this name already exists.").waitFor()
  expect(await versions()).toBe(2)
})

test("a worker crash is reported and leaves no copy, and the next upload works", async () => {
  const { page, control, names } = flow
  const before = await names()
  // Slow responses keep the upload of three chunks in flight long enough for the worker to be
  // closed in the middle of it.
  await control("POST", "faults", { path: "file/*", times: 0, do: { delay: 1000 } })
  await upload("Upload files", [{ name: "zero.bin", buffer: Buffer.alloc(3_000_000) }])
  await page.getByRole("button", { name: "Transfers" }).waitFor()
  const worker = page.workers().find(worker => worker.url().includes("/main-"))
  await worker?.evaluate(() => self.close())
  // Other calls to the worker can fail too, and their banner replaces that of the upload.
  await page.getByText("There was an error, please try again later").first().waitFor()
  expect(await temporaryFiles()).toEqual([])
  await expect.poll(names).toEqual(before)
  await control("DELETE", "faults")
  await upload("Upload files", [{ name: "zero.bin", buffer: Buffer.alloc(3_000_000) }])
  // No sorting is needed, since "zero.bin" comes after all names from the tests above.
  await expect.poll(names).toEqual([...before, "zero.bin"])
})

test("a local folder is uploaded with all its contents and under its full name", async () => {
  const { page, device, names } = flow
  const folder = await mkdtemp(join(tmpdir(), "orvex-"))
  // The names are awkward on purpose: "2.0" looks like an extension, "100%" is not valid as an
  // encoded address, and "ä" and "ö" lie outside ASCII.
  await mkdir(join(folder, "Project 2.0/ä/empty"), { recursive: true })
  await writeFile(join(folder, "Project 2.0/100%.txt"), "all")
  await writeFile(join(folder, "Project 2.0/ä/ö.txt"), "deep")
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText("Upload directory").tap()
  await (await chooser).setFiles(join(folder, "Project 2.0"))
  await page.getByText("Project 2.0 uploaded").waitFor()
  await rm(folder, { recursive: true })
  await expect.poll(names).toContain("Project 2.0")
  const root = await device.cloud().listDirectory({ uuid: device.config.baseFolderUUID })
  const uploaded = root.find(({ name }) => name === "Project 2.0")!
  const tree = await device.cloud().getDirectoryTree({ uuid: uploaded.uuid })
  // The folder "empty" is not expected, because a browser's folder chooser hands over files only,
  // and folders are known just from their paths.
  expect(Object.keys(tree).sort()).toEqual(["/", "/100%.txt", "/ä", "/ä/ö.txt"])
  expect(await temporaryFiles()).toEqual([])
})

test("the header shows that many files were picked before the worker has heard of them, and all arrive", async () => {
  const { page } = flow
  const indicator = page.getByRole("button", { name: "Transfers" })
  await indicator.waitFor({ state: "hidden" })
  // Holds back all messages from the page to its workers, in order. The release puts the original
  // method back before it sends them. Otherwise each message would be appended to the list being
  // looped over, and the loop would not end.
  const releaseMessages = await page.evaluateHandle(() => {
    const post = Reflect.get(Worker.prototype, "postMessage")
    const held: [Worker, unknown][] = []
    Worker.prototype.postMessage = function (message: unknown) {
      held.push([this, message])
    }
    return () => {
      Worker.prototype.postMessage = post
      for (const [worker, message] of held) worker.postMessage(message)
    }
  })
  await upload(
    "Upload files",
    Array.from({ length: 120 }, (_, index) => ({ name: `${index}.bin`, buffer: randomBytes(9) }))
  )
  // No worker has received a message yet, so the button can only come from what the page itself
  // knows.
  await indicator.waitFor()
  await releaseMessages.evaluate(release => release())
  await page.getByText("120 items uploaded").waitFor()
  await indicator.waitFor({ state: "hidden" })
  await page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })
})

/**
 * Declared below its use, which works because the tests run only after the whole module has been
 * evaluated.
 */
const PICTURE = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64"
)

/** Lists the temporary files, none of which should remain after an upload. */
const temporaryFiles = async () =>
  (await storedFilePaths(flow.page)).filter(path => /temporary|cache|unfinished/i.test(path))

test("every file of a selection is downloaded, although browsers limit how many downloads start at once", async () => {
  const { page, device } = flow
  const parent = await device.cloud().createDirectory({ parent: device.config.baseFolderUUID, name: "Letters" })
  const letters = Array.from({ length: 15 }, (_, index) => `letter ${index}.txt`)
  for (const name of letters) {
    await device.cloud().uploadLocalFileStream({ source: new Blob([name]).stream(), parent, name })
  }
  const downloads: string[] = []
  page.on("download", download => downloads.push(download.suggestedFilename()))
  await page.goto(`${flow.address}/drive/${parent}`)
  await page.getByTestId("drive.list.listItem.letter 0.txt").waitFor()
  const openMenu = () => page.getByTestId("drive.header.rightView.dropdown").filter({ visible: true }).tap()
  const tapMenu = (name: string) => page.getByRole("menu").getByText(name, { exact: true }).last().tap()
  await openMenu()
  await tapMenu("Select all")
  await openMenu()
  await tapMenu("Download")
  await tapMenu("Download")
  // Downloads may start in any order, and as text "letter 10" sorts before "letter 2", so both
  // sides are sorted. The copies keep `sort` from reordering the originals.
  await expect.poll(() => [...downloads].sort()).toEqual([...letters].sort())
})
