import { randomBytes } from "node:crypto"
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { openDrive, type DriveFlow } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

interface Chosen {
  name: string
  buffer: Buffer
}

/** By "+", from the device. */
async function upload(way: string, files: Chosen[]): Promise<void> {
  const { page } = flow
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText(way).tap()
  await (await chooser).setFiles(files.map(file => ({ ...file, mimeType: "" })))
}

test("files of every size arrive whole, and the platform can read nothing of them", async () => {
  const { page, control, names } = flow
  const secret = "nobody-elses-business"
  const files = [0, 1_048_576, 1_048_577, 5_000_000].map(size => ({
    name: `${secret} ${size}.bin`,
    buffer: Buffer.concat([Buffer.from(secret), randomBytes(5_000_000)]).subarray(0, size)
  }))
  await upload("Upload files", files)
  await page.getByText("4 items uploaded").waitFor()
  expect(await names()).toEqual(files.map(({ name }) => name))

  const stored = await control<{ type: string; chunks: number }[]>("GET", "data/items")
  expect(stored.flatMap(({ type, chunks }) => (type === "file" ? [chunks] : [])).sort()).toEqual([0, 1, 2, 5])
  expect(await control("GET", `find?text=${secret}`)).toEqual({ found: [], dropped: false })

  for (const { name, buffer } of files.slice(1)) {
    await page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).tap()
    await page.getByText("Download", { exact: true }).tap()
    const download = page.waitForEvent("download")
    await page.getByText("Download", { exact: true }).last().tap()
    const path = await (await download).path()
    expect((await readFile(path)).equals(buffer)).toBe(true)
  }
})
