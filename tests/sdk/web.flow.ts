/*
 * Runs the SDK in a real browser worker and checks request order, atomic file writes and transfers
 * against the local platform. The setup starts Chromium, opens a page at the platform's address
 * and starts the bundled worker from a blob. Each test then sends a function to that worker, where
 * it reaches the SDK and the files through the global `inWorker`. Such a function is serialized,
 * so it cannot use variables of this module. The tests share one worker and its disk, and
 * therefore use different paths and accounts.
 */
import { type Browser, chromium, type Worker } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { bundle } from "./openPage"
import { control, platform } from "./platform"

let browser: Browser
let worker: Worker

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" })
  const page = await browser.newPage()
  await page.goto(platform.address)
  // Start listening before the script creates the worker, or the event could pass unnoticed.
  const started = page.waitForEvent("worker")
  await page.evaluate(
    script => {
      const worker = new Worker(URL.createObjectURL(new Blob([script])))
      // The message is posted by the statement appended after the bundle, so `inWorker` is set
      // before the first test uses it.
      return new Promise(resolve => (worker.onmessage = resolve))
    },
    `${await bundle("tests/sdk/webWorker.ts")};postMessage("ready")`
  )
  worker = await started
})

afterAll(async () => {
  await browser.close()
  await platform.close()
})

test("an API request completes while a file's chunks saturate the connection", async () => {
  // The fault covers as many chunk requests as the test sends, so they all stay open while the
  // account is requested.
  await control("POST", "faults", { path: "file/download/chunk", times: 32, do: { delay: 2000 } })
  const order = await worker.evaluate(async () => {
    const sdk = new inWorker.OrvexSDK()
    const credentials = { email: "web@example.test", password: "correct horse" }
    await sdk.register(credentials)
    await sdk.login(credentials)
    const order: string[] = []
    const uuid = crypto.randomUUID()
    // Only the time of completion matters here, so a failed download is swallowed and counts as a
    // completed chunk.
    const chunks = Array.from({ length: 32 }, (_, chunk) =>
      sdk
        .api(3)
        .file()
        .download()
        .chunk()
        .buffer({ uuid, bucket: "b", region: "r", chunk })
        .catch(() => {})
        .then(() => order.push("chunk"))
    )
    // Gives the chunk requests time to occupy their connections before the account request starts.
    await new Promise(resolve => setTimeout(resolve, 100))
    await sdk.user().account()
    order.push("account")
    await Promise.race(chunks)
    return order
  })
  expect(order).toEqual(["account", "chunk"])
})

test("the worker writes files atomically", async () => {
  const seen = await worker.evaluate(async () => {
    const { files } = inWorker
    const text = async (path: string) => {
      const file = await files.open(path)
      // Reading starts at offset 1 and asks for more than there is, so "first" comes back as
      // "irst".
      return new TextDecoder().decode(await file.read(1, 100))
    }
    // Leaves the file unfinished, so that the caller chooses between `finish` and `discard`.
    const write = async (path: string, content: string) => {
      const file = await files.create(path)
      await file.write(new TextEncoder().encode(content), 0)
      return file
    }
    await (await write("/documents/a/file", "first")).finish()
    const second = await write("/documents/a/file", "second")
    // The second write is not finished yet, so a reader must still get "irst" and not "econd".
    const during = await text("/documents/a/file")
    await second.discard()
    // The target folder already has a file of its own. Only "file" may be listed afterwards,
    // because the move replaces the folder and does not merge the two.
    await (await write("/documents/b/left over", "")).finish()
    await files.move("/documents/a", "/documents/b")
    return {
      during,
      names: await files.list("/documents/b"),
      moved: await text("/documents/b/file"),
      kinds: await Promise.all(
        ["/documents/b", "/documents/b/file", "/documents/a"].map(async path => (await files.stat(path))?.kind)
      )
    }
  })
  expect(seen).toEqual({ during: "irst", names: ["file"], moved: "irst", kinds: ["folder", "file", undefined] })
})

test("files are uploaded from the worker's disk and from a stream, and download unchanged", async () => {
  const seen = await worker.evaluate(async () => {
    const { OrvexSDK, files } = inWorker
    const sdk = new OrvexSDK()
    const credentials = { email: "transfers@example.test", password: "correct horse" }
    await sdk.register(credentials)
    await sdk.login(credentials)
    const cloud = sdk.cloud()
    const parent = sdk.config.baseFolderUUID

    // 251 does not divide 1 MiB, so the pattern starts differently in each MiB: the second begins
    // with 149 instead of 0. Pieces in the wrong order would be noticed. The extra byte makes the
    // last piece very short.
    const content = new Uint8Array(3 * 1024 * 1024 + 1).map((_, index) => index % 251)
    const source = "/documents/film.mp4"
    const file = await files.create(source)
    await file.write(content, 0)
    await file.finish()
    const uploaded = [
      await cloud.uploadLocalFile({ source, parent }),
      await cloud.uploadLocalFileStream({ source: new Blob([content]).stream(), parent, name: "stream.mp4" })
    ]
    const returned = await Promise.all(
      uploaded.map(async item => {
        const local = await files.open(await cloud.downloadFileToLocal({ ...item, to: `/documents/${item.uuid}` }))
        // Asks for one byte more than expected, so that a file that is too long fails the length
        // check.
        const bytes = await local.read(0, content.length + 1)
        return bytes.length === content.length && bytes.every((byte, index) => byte === content[index])
      })
    )
    // Both uploads have the same content, so their hashes must collapse into one entry.
    return { returned, hashes: new Set(uploaded.map(({ hash }) => hash)).size }
  })
  expect(seen).toEqual({ returned: [true, true], hashes: 1 })
})
