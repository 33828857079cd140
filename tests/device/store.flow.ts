/*
 * Exercises the page's key-value store in real browser tabs: what survives a crash, how a second
 * tab takes over, and what reaches the disk. The tests share one browser profile and depend on
 * their order. The first expects the store to hold nothing but its own 300 entries, and the last
 * closes the browser context that the others need.
 */
import { readdir, readFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type DeviceFlow, openDevice } from "./openDevice"

let flow: DeviceFlow
beforeAll(async () => void (flow = await openDevice()))
afterAll(() => flow.close())

test("data written just before the tab dies is there at the next start", async () => {
  const page = await flow.open()
  const tools = await flow.context.newCDPSession(page)
  // Waiting has to begin before the crash is triggered, or the event could be missed.
  const crashed = page.waitForEvent("crash")
  const write = () => {
    device.kv.set("gone", true)
    for (let i = 0; i < 300; i++) device.kv.set(`value ${i}`, `text ${i}`)
    device.kv.delete("gone")
    // Block the page, so that it cannot do any more work before it is closed.
    queueMicrotask(() => {
      // A microtask runs before the page's next task, so no timer or event handler gets a turn
      // after the writes.
      while (true);
    })
  }
  // This call cannot return while the page is blocked, so it is not awaited, and its rejection at
  // the crash is ignored.
  void page.evaluate(write).catch(() => {})
  await new Promise(resolve => setTimeout(resolve, 500))
  void tools.send("Page.crash").catch(() => {})
  await crashed
  await page.close()

  const next = await flow.open()
  const values = await next.evaluate(() => device.kv.names().map(name => [name, device.kv.get(name)] as const))
  // The map is exact, so a surviving "gone" fails the test as well: the deletion has to last like
  // the writes.
  expect(new Map(values)).toEqual(new Map(Array.from({ length: 300 }, (_, i) => [`value ${i}`, `text ${i}`])))
  await next.close()
})

test("a second tab says that the app is open elsewhere and takes over when the first one closes", async () => {
  const first = await flow.open()
  await first.evaluate(() => device.kv.set("last", "words"))
  const second = await flow.context.newPage()
  await second.goto(flow.address)
  await second.getByText("Orvex is open in another tab.").waitFor()
  await first.close()
  await second.waitForFunction(() => "device" in globalThis)
  expect(await second.evaluate(() => device.kv.get("last"))).toBe("words")
  await second.close()
})

test("neither keys nor values are stored unencrypted on disk", async () => {
  const page = await flow.open()
  await page.evaluate(() => device.kv.set("nameOfASecret", "valueOfASecret"))
  await page.close()
  await flow.context.close()
  const profile = await readdir(flow.profile, { recursive: true, withFileTypes: true })
  const files = profile.filter(entry => entry.isFile()).map(entry => join(entry.parentPath, entry.name))
  const store = files.filter(file => file.includes("IndexedDB"))
  // Without this check, the loop would pass if it had no files to search.
  expect(store.length).toBeGreaterThan(0)
  for (const file of store) {
    const bytes = await readFile(file)
    for (const text of ["nameOfASecret", "valueOfASecret"]) {
      // Browsers may store strings with two bytes per character, so both encodings are searched
      // for.
      expect(bytes.includes(text) || bytes.includes(Buffer.from(text, "utf16le")), file).toBe(false)
    }
  }
})
