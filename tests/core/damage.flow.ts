import { afterAll, beforeAll, expect, test } from "vitest"
import { type DriveFlow, openDrive } from "../drive/openDrive"

let flow: DriveFlow

beforeAll(async () => {
  flow = await openDrive()
  // The running app locks its database. With the "broken" flag it starts without workers, leaving the file free.
  await flow.page.addInitScript(() => {
    if (localStorage.getItem("broken")) Object.assign(globalThis, { Worker: undefined })
  })
})
afterAll(() => flow.close())

const restart = async (broken: string) => {
  await flow.page.evaluate(value => localStorage.setItem("broken", value), broken)
  await flow.page.reload()
}

/**
 * Offsets to corrupt. The browser's file starts with a 4096-byte header, followed by the page that lists the tables.
 */
const places = { "its beginning": 4096, "the tables alone": 2 * 4096 }

for (const [place, start] of Object.entries(places)) {
  test(`a database that is corrupt in ${place} is replaced by a new one, which stores the lists again`, async () => {
    const { page, control, device, names } = flow
    await device.cloud().createDirectory({ parent: device.config.baseFolderUUID, name: place })
    await restart("yes")
    await page.getByTestId("splash").getByText("There was an error").waitFor()
    const overwritten = await page.evaluate(async start => {
      let bytes = 0
      const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle("expo-sqlite")
      for await (const name of folder.keys()) {
        const handle = await folder.getFileHandle(name)
        const { size } = await handle.getFile()
        if (size <= start) continue
        const writer = await handle.createWritable({ keepExistingData: true })
        await writer.write({ type: "write", position: start, data: new Uint8Array(size - start).fill(7) })
        await writer.close()
        bytes += size - start
      }
      return bytes
    }, start)
    expect(overwritten).toBeGreaterThan(0)

    await restart("")
    await expect.poll(names).toContain(place)
    // Wait for the query cache, which is persisted after a delay of one second.
    await page.waitForTimeout(1500)
    await control("POST", "faults", { path: "*", times: 0, do: { drop: true } })
    await page.reload()
    await expect.poll(names).toContain(place)
    await control("DELETE", "faults")
  })
}
