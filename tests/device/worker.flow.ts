/*
 * Tests files, streaming and the worker's life cycle through one page, which sends tasks to a test
 * worker and compares what both sides see. The tests share that page and run in order. A reload or
 * a dead worker ends the connection, so the test that causes it also starts the next worker.
 * `server` holds the port and token with which the requests and stream addresses are built.
 */
import type { Page } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type DeviceFlow, openDevice } from "./openDevice"

/**
 * Has to equal the chunk size by which the test worker slices files, because `streamAddress`
 * derives the number of chunks from it.
 */
const MIB = 1_048_576

let flow: DeviceFlow
let page: Page
let server: { port: number; token: string }

beforeAll(async () => {
  flow = await openDevice()
  page = await flow.open()
  server = await page.evaluate(() => device.startWorker())
})
afterAll(() => flow.close())

test("the worker's server requires the token, also after the page or the Service Worker restarts", async () => {
  const ping = (token: string) =>
    page.evaluate(
      async ({ url, token }) => (await fetch(url, { headers: { authorization: `Bearer ${token}` } })).status,
      { url: `http://127.0.0.1:${server.port}/ping`, token }
    )
  expect(await ping(server.token)).toBe(200)
  expect(await ping("guessed")).toBe(401)

  const tools = await flow.context.newCDPSession(page)
  // This works like a forced reload, which bypasses the cache and the Service Worker. It also ends
  // the page's worker, so another one is started below.
  await tools.send("Page.reload", { ignoreCache: true })
  await page.waitForFunction(() => "device" in globalThis)
  server = await page.evaluate(() => device.startWorker())
  expect(await ping(server.token)).toBe(200)

  // Stop the Service Worker, as the browser does when it is idle.
  await tools.send("ServiceWorker.enable")
  // The next request makes the browser start the Service Worker again with empty memory, yet the
  // right token has to be accepted and a wrong one refused.
  await tools.send("ServiceWorker.stopAllWorkers")
  expect(await ping(server.token)).toBe(200)
  expect(await ping("guessed")).toBe(401)
})

test("a stream plays from its middle and its end, and stops loading when its reader disconnects", async () => {
  const seconds = 200
  await page.evaluate(
    bytes => device.files.write("/documents/tone.wav", Uint8Array.from(bytes)),
    [...wavHeader(seconds)]
  )
  await page.evaluate(async () => {
    // Twenty of these pieces make 32,000,000 bytes, which is 200 seconds at 160,000 bytes per
    // second. They have to match the length that the header states.
    const silence = new Uint8Array(1_600_000)
    for (let i = 0; i < 20; i++) await device.files.append("/documents/tone.wav", silence)
  })
  const size = await page.evaluate(() => device.files.size("/documents/tone.wav"))
  expect(size).toBe(44 + 32_000_000)
  const address = streamAddress("/documents/tone.wav", "audio/wav", 44 + 32_000_000)

  const heard = await page.evaluate(async url => {
    const player = document.createElement("video")
    player.src = url
    player.muted = true
    const times: number[] = []
    for (const time of [100, 199]) {
      player.currentTime = time
      await player.play()
      // The position passes the requested time only if audio from there was loaded and played.
      // Rounding down then turns a value such as 100.02 into 100.
      while (player.currentTime <= time) await new Promise(resolve => setTimeout(resolve, 20))
      times.push(Math.floor(player.currentTime))
    }
    return { times, duration: player.duration }
  }, address)
  expect(heard).toEqual({ times: [100, 199], duration: 200 })

  const loads = await page.evaluate(async url => {
    // The worker's counter also includes what the player loaded, so only the difference counts.
    // The file has 31 chunks (32,000,044 / 1,048,576, rounded up), so fewer than 8 loads show that
    // the stream did not run to its end.
    const before = Number(await device.ask({ do: "countLoads" }))
    const reader = (await fetch(url)).body?.getReader()
    await reader?.read()
    await reader?.cancel()
    // Leaves time for further loads, which would show up in the count if cancelling had not
    // stopped the stream.
    await new Promise(resolve => setTimeout(resolve, 300))
    return Number(await device.ask({ do: "countLoads" })) - before
  }, address)
  expect(loads).toBeLessThan(8)
})

test("the page sees, moves and deletes what the worker wrote", async () => {
  const found = await page.evaluate(
    async bytes => {
      const { files } = device
      // The worker fills each chunk with its index. For 5 MiB + 7 bytes, chunks 0 to 4 are full
      // and chunk 5 consists of seven bytes of value 5.
      await device.ask({ do: "write", path: "/documents/a/large file.bin", bytes })
      const size = await files.size("/documents/a/large file.bin")
      // The new name contains characters that have a meaning in addresses, so `files.url` works
      // below only if it encodes them.
      await files.move("/documents/a", "/documents/b/ü#%41?")
      const path = "/documents/b/ü#%41?/large file.bin"
      // Reads from the second to last byte to the end, which gives [5, 5].
      const part = await files.read(path, bytes - 2)
      // Both ends of a range are inclusive. These two bytes are the last of chunk 0 and the first
      // of chunk 1, so the answer [0, 1] shows that a range may cross a chunk boundary.
      const served = await fetch(files.url(path, "image/png"), { headers: { range: "bytes=1048575-1048576" } })
      const bytesServed = [...new Uint8Array(await served.arrayBuffer())]
      // Afterwards the size of the missing folder is expected to be null, not 0.
      await files.remove("/documents/b")
      return {
        size,
        part: [...part],
        status: served.status,
        bytesServed,
        left: [await files.exists("/documents/a"), await files.exists(path), await files.size("/documents/b")]
      }
    },
    5 * MIB + 7
  )
  expect(found).toEqual({
    size: 5 * MIB + 7,
    part: [5, 5],
    status: 206,
    bytesServed: [0, 1],
    left: [false, false, null]
  })
})

test("every file is written although the browser cleans up its memory meanwhile", async () => {
  const count = 100
  const written = await page.evaluate(async count => {
    // If a write never finishes, the worker never answers. The race then ends after 30 seconds,
    // and the test fails with the number of files that were written.
    const end = new Promise(resolve => setTimeout(resolve, 30_000))
    await Promise.race([device.ask({ do: "writeMany", folder: "/documents/many", count }), end])
    const files = await device.files.list("/documents/many")
    await device.files.remove("/documents/many")
    return files.length
  }, count)
  expect(written).toBe(count)
})

test("a folder of many files moves with its subfolders and takes the place of another", async () => {
  // Every third file goes into a subfolder: 0 becomes "Köln/0/0.txt", 3 becomes "Köln/1/3.txt" and
  // 4 stays "4.txt". Each file contains its own relative path, so a mix-up during the move would
  // show in the texts.
  const names = Array.from({ length: 120 }, (_, index) => `${index % 3 ? "" : `Köln/${index % 2}/`}${index}.txt`)
  const moved = await page.evaluate(async names => {
    const { files } = device
    // The target exists already. Moving has to replace it rather than merge the folders, so this
    // file must be gone afterwards.
    await files.write("/documents/to/former.txt", "former")
    await Promise.all(names.map(name => files.write(`/documents/from/${name}`, name)))
    await files.move("/documents/from", "/documents/to")
    const texts = await Promise.all(names.map(name => files.text(`/documents/to/${name}`)))
    const left = [await files.exists("/documents/from"), await files.exists("/documents/to/former.txt")]
    await files.remove("/documents/to")
    return { texts, left }
  }, names)
  expect(moved).toEqual({ texts: names, left: [false, false] })
})

test("all files can be deleted while the worker writes one, which is still written completely", async () => {
  const left = await page.evaluate(async () => {
    const { files } = device
    await files.write("/documents/old/one.txt", "one")
    await device.ask({ do: "begin", path: "/documents/new.bin" })
    // The worker has written three bytes but not finished, and until then the file must not be
    // visible under its path.
    const early = await files.exists("/documents/new.bin")
    await files.remove("/documents")
    const cleared = await files.list("/documents")
    // Finishing has to put the file in place even though its folder was removed in the meantime.
    await device.ask({ do: "finish" })
    return { early, cleared, bytes: [...(await files.read("/documents/new.bin"))] }
  })
  expect(left).toEqual({ early: false, cleared: [], bytes: [1, 2, 3] })
})

test("the page is notified when its worker dies and can start another", async () => {
  // Sent without waiting for an answer, since a worker that closes itself may not give one.
  await page.evaluate(() => device.workerHost.post({ do: "die" }))
  await page.waitForFunction(() => device.exits === 1)
  await page.evaluate(() => device.startWorker())
  // The counter is a variable of the worker's module, so 0 shows that a new worker is answering.
  expect(await page.evaluate(() => device.ask({ do: "countLoads" }))).toBe(0)
})

test("the app starts without a network, and its worker too", async () => {
  await flow.context.setOffline(true)
  await page.reload()
  await page.waitForFunction(() => "device" in globalThis)
  expect((await page.evaluate(() => device.startWorker())).port).toBe(server.port)
  await flow.context.setOffline(false)
})

/**
 * Builds the address of a stream from a file record, which travels as JSON in base64. The test
 * worker takes `uuid` as the path of a local file, so the path is put there. Base64 can contain
 * "+", "/" and "=", hence the additional encoding for the query.
 */
function streamAddress(path: string, mime: string, size: number): string {
  const file = { mime, size, uuid: path, bucket: "", key: "k", version: 2, chunks: Math.ceil(size / MIB), region: "" }
  const record = encodeURIComponent(Buffer.from(JSON.stringify(file)).toString("base64"))
  return `http://127.0.0.1:${server.port}/stream?auth=${server.token}&file=${record}`
}

/** Returns the header of a 16-bit, 80 kHz mono WAV file, a format that is large and needs no codec. */
function wavHeader(seconds: number): Buffer {
  // 80,000 samples of two bytes each make 160,000 bytes per second.
  const bytes = seconds * 160_000
  const header = Buffer.alloc(44)
  header.write("RIFF", 0)
  // This size leaves out the first eight bytes of the file, so the 44 bytes of the header count as
  // 36.
  header.writeUInt32LE(36 + bytes, 4)
  header.write("WAVEfmt ", 8)
  header.writeUInt32LE(16, 16)
  header.writeUInt16LE(1, 20)
  header.writeUInt16LE(1, 22)
  header.writeUInt32LE(80_000, 24)
  header.writeUInt32LE(160_000, 28)
  header.writeUInt16LE(2, 32)
  header.writeUInt16LE(16, 34)
  header.write("data", 36)
  header.writeUInt32LE(bytes, 40)
  return header
}
