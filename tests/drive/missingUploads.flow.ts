/*
 * Uploads a local folder of 150 small files, cuts the upload short by reloading the page, and
 * compares what the app reports as missing with what has arrived according to the second device.
 * The same folder is then uploaded again, and the number of chunk requests shows whether just the
 * missing files were sent.
 */
import { mkdir, mkdtemp, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { countRequests } from "../control"
import { type DriveFlow, openDrive } from "./openDrive"

const COUNT = 150

let flow: DriveFlow
let folder: string

beforeAll(async () => {
  flow = await openDrive()
  folder = join(await mkdtemp(join(tmpdir(), "orvex-")), "DCIM")
  await mkdir(folder)
  for (let index = 0; index < COUNT; index++) await writeFile(join(folder, `IMG_${index}.jpg`), `mine ${index}`)
})
afterAll(async () => {
  await flow.close()
  await rm(folder, { recursive: true })
})

const sent = () => countRequests(flow.control, "file/upload/chunk")

async function uploadFolder(): Promise<void> {
  const { page } = flow
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText("Upload directory").tap()
  await (await chooser).setFiles(folder)
}

test("an interrupted upload of a folder names what is missing, and its repetition sends only that", async () => {
  const { page, device, names } = flow
  // Another phone has saved other pictures under some of the names.
  const cloud = device.cloud()
  const parent = await cloud.createDirectory({ parent: device.config.baseFolderUUID, name: "DCIM" })
  // Same names as the first twenty local files but different content, so a name that is already
  // taken must not count as uploaded.
  for (let index = 0; index < 20; index++) {
    await cloud.uploadLocalFileStream({ source: new Blob([`his ${index}`]).stream(), parent, name: `IMG_${index}.jpg` })
  }
  let question: string | undefined
  const arrived = async () => (await cloud.listDirectory({ uuid: parent })).length - 20

  await uploadFolder()
  await expect.poll(names).toEqual(["DCIM"])
  await expect.poll(arrived).toBeGreaterThan(20)
  // The handler has to be in place before the reload, which raises this question and goes on once
  // it is accepted.
  page.once("dialog", dialog => {
    question = dialog.type()
    void dialog.accept()
  })
  await page.reload()
  expect(question).toBe("beforeunload")
  const missing = page.getByText(/^\d+ of 150 files could not be uploaded\. The app was closed during the upload\.$/)
  await missing.waitFor()
  const before = await arrived()
  // At least, not exactly: a file may have arrived without the app having noted it before the
  // reload. With 40 arrived, the notice must name 110 or more.
  expect(Number.parseInt((await missing.textContent()) ?? "")).toBeGreaterThanOrEqual(COUNT - before)

  // The list is still there after another start, because nobody has opened it.
  await page.reload()
  await page.getByRole("button", { name: "Transfers" }).tap()
  await page
    .getByText(/^DCIM\/IMG_/)
    .first()
    .waitFor()
  await page.getByRole("button", { name: "Back" }).tap()
  await page.getByRole("button", { name: "Transfers" }).waitFor({ state: "hidden" })

  const chunks = await sent()
  await uploadFolder()
  await page.getByText("DCIM uploaded").waitFor()
  // Each file holds a few bytes and so takes one chunk, which lets requests stand for files.
  expect((await sent()) - chunks).toBe(COUNT - before)
  expect(await arrived()).toBe(COUNT)
})
