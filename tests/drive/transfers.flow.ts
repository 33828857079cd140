import { randomBytes } from "node:crypto"
import { mkdtemp, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { countRequests } from "../control"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

test("uploads are paused, resumed and stopped from the transfer list, and only those not stopped complete", async () => {
  const { page, control, names } = flow
  const folder = await mkdtemp(join(tmpdir(), "orvex-"))
  const content = randomBytes(50_000_000)
  const paths = ["a.bin", "b.bin", "c.bin"].map(name => join(folder, name))
  await Promise.all(paths.map(path => writeFile(path, content)))
  // Hold all responses until the faults are removed, so that no upload completes before the test gets to it.
  await control("POST", "faults", { path: "file/*", times: 1000, do: { reverse: true } })

  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText("Upload files").tap()
  await (await chooser).setFiles(paths)
  await page.getByRole("button", { name: "Transfers" }).tap()
  await page.getByText(/^Transferring 3 items/).waitFor()

  await page.getByRole("button", { name: "Pause" }).tap()
  expect(await settledChunkCount()).toBeLessThan(CHUNKS)

  await page.getByRole("button", { name: "Resume" }).tap()
  await page.getByTestId("transfers.item.b.bin").tap()
  await page.getByText("Stop", { exact: true }).tap()
  await control("DELETE", "faults")
  await page.getByText("2 items uploaded").waitFor()
  expect(await page.getByText("Aborted").count()).toBe(0)
  await page.getByRole("button", { name: "Back" }).tap()
  await expect.poll(names).toEqual(["a.bin", "c.bin"])
  await rm(folder, { recursive: true })
})

/** The total number of chunks in three files. Each file sends 16 at a time. */
const CHUNKS = 3 * 48

/** Waits for the requests in flight to arrive and returns the number of chunks sent. */
async function settledChunkCount(): Promise<number> {
  const sent = () => countRequests(flow.control, "file/*")
  const before = await sent()
  await flow.page.waitForTimeout(2000)
  return (await sent()) === before ? before : settledChunkCount()
}
