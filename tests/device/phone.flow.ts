/*
 * Exercises the device layer in a real browser through the global that the test page exposes.
 * Functions given to evaluate run in the page and can use neither imports nor variables of this
 * module, so values such as the PDF text are passed as arguments. Results come back as plain data,
 * as browser events or through the page's title. One page serves all tests, and its worker is
 * started first.
 */
import { readFile } from "node:fs/promises"
import { unzipSync } from "fflate"
import type { Page } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type DeviceFlow, openDevice } from "./openDevice"

let flow: DeviceFlow
let page: Page

beforeAll(async () => {
  flow = await openDevice()
  page = await flow.open()
  // URLs of local files only work once the worker has started.
  await page.evaluate(() => device.startWorker())
})
afterAll(() => flow.close())

test("picked documents are copied and keep their names", async () => {
  const asked = page.waitForEvent("filechooser")
  // Not awaited yet: the promise settles only after the chooser has received its files below.
  const picked = page.evaluate(async () => {
    const files = await device.pickers.documents()
    return Promise.all(files.map(async ({ path, name, size }) => [name, size, await device.files.text(path)]))
  })
  const chooser = await asked
  // The second file has no type and no content, and must still be listed with size 0.
  await chooser.setFiles([
    { name: "a b.txt", mimeType: "text/plain", buffer: Buffer.from("one") },
    { name: "empty", mimeType: "", buffer: Buffer.alloc(0) }
  ])
  expect(await picked).toEqual([
    ["a b.txt", 3, "one"],
    ["empty", 0, ""]
  ])
})

test("a saved file arrives whole although its source is deleted at once", async () => {
  const arrives = page.waitForEvent("download")
  // The removal follows without waiting for the browser's download, so the saving must not depend
  // on the source afterwards.
  await page.evaluate(async () => {
    await device.files.write("/cache/letter", "x".repeat(3_000_000))
    const place = await device.downloads.choosePlace()
    await place?.saveFile("/cache/letter", "letter.txt", "text/plain")
    await device.files.remove("/cache/letter")
  })
  const download = await arrives
  expect(download.suggestedFilename()).toBe("letter.txt")
  expect(await readFile(await download.path(), "utf8")).toBe("x".repeat(3_000_000))
})

test("a saved folder arrives as one archive", async () => {
  const arrives = page.waitForEvent("download")
  await page.evaluate(async () => {
    await device.files.write("/cache/trip/ä/ö.txt", "deep")
    await device.files.write("/cache/trip/empty", "")
    await device.files.write("/cache/trip/large", "x".repeat(17_000_000))
    await (await device.downloads.choosePlace())?.saveFolder("/cache/trip", "Köln")
  })
  const download = await arrives
  expect(download.suggestedFilename()).toBe("Köln.zip")
  const content = unzipSync(await readFile(await download.path()))
  const sizes = Object.entries(content).map(([path, bytes]) => [path, bytes.length])
  // The archive's top folder takes the name given to saveFolder, not that of the source, and
  // non-ASCII names survive.
  expect(Object.fromEntries(sizes)).toEqual({ "Köln/ä/ö.txt": 4, "Köln/empty": 0, "Köln/large": 17_000_000 })
  expect(Buffer.from(content["Köln/ä/ö.txt"]!).toString()).toBe("deep")
})

test("losing and regaining the network are both reported", async () => {
  await page.evaluate(() => {
    const probe = {
      url: "/",
      method: "HEAD",
      timeout: 5000,
      intervalWhenReachable: 60_000,
      intervalWhenUnreachable: 30_000
    } as const
    device.network.configure(probe)
    // The title carries the state out of the callback, so that waitForFunction can watch it.
    device.network.subscribe(state => (document.title = `${state.isConnected} ${state.isInternetReachable}`))
  })
  // Waiting for the online state first makes the later values real changes.
  await page.waitForFunction(() => document.title === "true true")
  await flow.context.setOffline(true)
  await page.waitForFunction(() => document.title === "false false")
  await flow.context.setOffline(false)
  await page.waitForFunction(() => document.title === "true true")
})

test("a picture is scaled to the requested width", async () => {
  const size = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(400, 200)
    canvas.getContext("2d")?.fillRect(0, 0, 400, 200)
    const drawn = await canvas.convertToBlob({ type: "image/jpeg" })
    await device.files.write("/cache/picture", new Uint8Array(await drawn.arrayBuffer()))
    const path = await device.image.resize("/cache/picture", { width: 128, format: "png", quality: 0.8 })
    const picture = new Image()
    picture.src = device.files.url(path, "image/png")
    await picture.decode()
    return [picture.naturalWidth, picture.naturalHeight]
  })
  // The height follows the proportions: 200 * 128 / 400 = 64.
  expect(size).toEqual([128, 64])
})

test("a track plays to its end, and a broken one ends in an error", async () => {
  const seen = await page.evaluate(async () => {
    // Builds a WAV file by hand: a 44-byte header and 8000 one-byte samples. At 8000 samples a
    // second this lasts 1000 ms, the duration expected below.
    const wav = new Uint8Array(44 + 8000)
    wav.set(new TextEncoder().encode("RIFF    WAVEfmt "))
    const header = new DataView(wav.buffer)
    header.setUint32(4, wav.length - 8, true)
    header.setUint32(16, 16, true)
    // One little-endian write fills two 16-bit fields: format 1 (PCM) and 1 channel. The write at
    // 32 likewise sets 1 byte per frame and 8 bits per sample.
    header.setUint32(20, 0x10001, true)
    header.setUint32(24, 8000, true)
    header.setUint32(28, 8000, true)
    header.setUint32(32, 0x80001, true)
    wav.set(new TextEncoder().encode("data"), 36)
    header.setUint32(40, 8000, true)
    // In unsigned 8-bit audio 128 is the middle level, so the track is silent.
    await device.files.write("/cache/second.wav", wav.fill(128, 44))
    await device.files.write("/cache/broken.wav", "no sound")

    const engine = device.createAudioEngine()
    const states: string[] = []
    // Adds a state only when it differs from the last one, so repeated notifications do not
    // lengthen the list.
    engine.subscribe(() => states.at(-1) === engine.status().state || states.push(engine.status().state))
    const track = (name: string) => ({
      id: name,
      url: device.files.url(`/cache/${name}`, "audio/wav"),
      title: name,
      artwork: "/favicon.ico"
    })
    const events: string[] = []
    engine.listen(event => events.push(event))
    const until = async (isDone: () => boolean) => {
      while (!isDone()) await new Promise(resolve => setTimeout(resolve, 10))
    }
    engine.play(track("second.wav"), { autoPlay: true, startTimeMs: 500 })
    await until(() => events.length === 1)
    // Read before the next play call replaces the track's values.
    const { duration, position } = engine.status()
    engine.play(track("broken.wav"), { autoPlay: true })
    await until(() => events.length === 2)
    // A track that is paused while loading must stay paused when the remaining load events fire.
    engine.play(track("second.wav"), { autoPlay: true })
    engine.pause()
    // A known duration shows that loading went on after the pause. The expected states therefore
    // end in "paused", with no "playing" after the last "loading".
    await until(() => engine.status().duration > 0)
    return { events, duration, position, states }
  })
  expect(seen).toEqual({
    events: ["ended", "failed"],
    duration: 1000,
    position: 1000,
    states: ["loading", "playing", "stopped", "loading", "error", "loading", "paused"]
  })
})

test("a built-in page shows its document and cannot access anything else", async () => {
  await page.evaluate(async pdf => {
    await device.files.write("/cache/a.pdf", pdf)
    device.showPDF("/cache/a.pdf")
  }, PDF)
  const frame = await (await page.waitForSelector("iframe")).contentFrame()
  // A canvas is 300 pixels wide by default, so a larger width shows that the viewer has sized it
  // for the document.
  await frame?.waitForFunction(() => (document.querySelector("canvas")?.width ?? 0) > 300)
  const reached = await frame?.evaluate(async address => {
    // Each attempt must throw. The fetch uses no-cors so that a missing CORS header cannot be the
    // reason it fails.
    const tries: Record<string, () => unknown> = {
      "the app's storage": () => localStorage.length,
      "the app's page": () => parent.document.title,
      "a server": () => fetch(address, { mode: "no-cors" }),
      "an injected script": async () => {
        const script = document.createElement("script")
        script.textContent = "globalThis.injected = true"
        document.body.append(script)
        // A blocked inline script raises no error at this point, so its missing effect is turned
        // into one.
        if (!("injected" in globalThis)) throw new Error()
      }
    }
    const reached: string[] = []
    for (const [name, run] of Object.entries(tries)) {
      try {
        await run()
        reached.push(name)
      } catch {
        // The page's attempt to reach outside is expected to throw.
      }
    }
    return reached
  }, flow.address)
  expect(reached).toEqual([])
})

/** A PDF with one empty page. */
const PDF = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 200 200]>>endobj
trailer<</Root 1 0 R>>
%%EOF`
