import { execFile } from "node:child_process"
import { randomBytes, randomUUID } from "node:crypto"
import { mkdtemp, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { promisify } from "node:util"
import { afterAll, test } from "vitest"
import { APP_FOLDER, openSecondBrowser } from "../flow"
import { compare, report, timed } from "../measure"
import { elsewhere, register, signIn } from "../people"
import { startPlatformProcess } from "../serverProcess"
import { stopRecordingRequests } from "../stopRecordingRequests"
import { openBareTransfers } from "./bareTransfers"

// Uploads and downloads through the built app's menus, compared with a bare worker that moves the same bytes.

const MiB = 1024 * 1024
const ROUNDS = { rounds: 2, warmUps: 0 }

stopRecordingRequests()
const platform = await startPlatformProcess(APP_FOLDER)
const flow = await openSecondBrowser(platform)
const { address, context, page } = flow
const localFolder = await mkdtemp(join(tmpdir(), "orvex-transfers-bench-"))
afterAll(() => Promise.all([flow.close(), platform.close(), rm(localFolder, { recursive: true, force: true })]))

const user = await register(flow)
const device = await elsewhere(flow, user)
await device.user().didExportMasterKeys()
await signIn(flow, user)
const bare = await openBareTransfers(context, address, device)
await page.bringToFront()

const large = await localFile("large.bin", 256 * MiB)
const small: string[] = []
for (let index = 0; index < 500; index++) small.push(await localFile(`IMG_20240512_${100_000 + index}.bin`, 10 * 1024))

test("a large file", async () => {
  await bare.pick([large])
  const parent = await newFolder()
  await compare("Uploading 256 MiB in the browser, against AES-GCM and SHA-512 alone", {
    limit: 1.3,
    measured: () => upload([large], "large.bin"),
    baseline: timed(() => bare.run({ action: "uploadEncrypted", parent })),
    ...ROUNDS
  })
  let memory = 0
  await compare("Downloading 256 MiB in the browser, against AES-GCM alone", {
    limit: 1.3,
    measured: () => download("large.bin", growth => (memory = Math.max(memory, growth))),
    baseline: timed(() => bare.run({ action: "downloadEncrypted", parent })),
    ...ROUNDS
  })
  // The limit is far below the size of the file, which a copy in memory would add.
  report("MiB of memory that the browser adds during that download", Math.round(memory), 160)
})

test("many small files", async () => {
  await bare.pick(small)
  const parent = await newFolder()
  await compare("Uploading 500 files of 10 KiB, against two plain requests each", {
    limit: 4.5,
    measured: () => upload(small, "IMG_20240512_100000.bin"),
    baseline: timed(() => bare.run({ action: "uploadPlain", parent })),
    ...ROUNDS
  })
})

/** Uploads files into a new folder, and returns the time from picking them until all are uploaded and listed. */
async function upload(paths: string[], firstName: string): Promise<number> {
  await page.goto(`${address}/drive/${await newFolder()}`)
  const chooser = page.waitForEvent("filechooser")
  await page.getByTestId("drive.header.rightView.plus").tap()
  await page.getByText("Upload files").tap()
  const input = await chooser
  return timed(async () => {
    await input.setFiles(paths)
    // A locator would poll with growing pauses, which shows in the measured time.
    const row = `[data-testid="drive.list.listItem.${firstName}"]`
    const isDone = (row: string) =>
      document.querySelector(row) && !document.querySelector("[data-testid=transfersIndicator]")
    await page.waitForFunction(isDone, row, { polling: 50 })
  })()
}

/** Returns the time from the press until the browser has saved the file. Reports the memory added meanwhile in MiB. */
async function download(name: string, onMemory: (growth: number) => void): Promise<number> {
  await page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).tap()
  const entry = page.getByText("Download", { exact: true })
  await entry.tap()
  await entry.last().tap({ trial: true })
  const memory = await memoryMeter()
  const atRest = await memory()
  const sampler = setInterval(() => void memory().then(used => onMemory(used - atRest)), 250)
  const started = page.waitForEvent("download")
  const time = await timed(async () => {
    await entry.last().tap()
    await (await started).path()
  })().finally(() => clearInterval(sampler))
  await (await started).delete()
  return time
}

/** Returns a function that reads the resident memory of all the browser's processes in MiB. */
async function memoryMeter(): Promise<() => Promise<number>> {
  const session = await context.browser()!.newBrowserCDPSession()
  const { processInfo } = await session.send("SystemInfo.getProcessInfo")
  const ids = processInfo.map(({ id }) => id).join(",")
  return async () => {
    const { stdout } = await promisify(execFile)("ps", ["-o", "rss=", "-p", ids])
    return stdout.split("\n").reduce((sum, kibibytes) => sum + Number(kibibytes) / 1024, 0)
  }
}

function newFolder(): Promise<string> {
  return device.cloud().createDirectory({ name: randomUUID(), parent: device.config.baseFolderUUID })
}

async function localFile(name: string, size: number): Promise<string> {
  await writeFile(join(localFolder, name), randomBytes(size))
  return join(localFolder, name)
}
