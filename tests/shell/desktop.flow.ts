/*
 * Checks the desktop layout with a real mouse: dragging a carousel, the width of the column and
 * the place of a context menu. Setup creates the account and five files through a second device
 * before the page signs in, so the files exist when the home screen first loads. Both tests share
 * that page, and the first relies on the home screen being open after the sign-in.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"
import { elsewhere, register } from "../people"

let flow: Flow
beforeAll(async () => {
  flow = await openApp({ desktop: true })
  const user = await register(flow)
  const device = await elsewhere(flow, user)
  await device.user().didExportMasterKeys()
  for (const number of [1, 2, 3, 4, 5]) {
    const file = { name: `${number}.bin`, parent: device.config.baseFolderUUID }
    await device.cloud().uploadLocalFileStream({ ...file, source: new Blob([file.name]).stream() })
  }
  const { page } = flow
  await page.getByTestId("login_button").click()
  await page.locator("input[type=email]").fill(user.email)
  await page.locator("input[type=password]").fill(user.password)
  await page.getByTestId("login").click()
})
afterAll(() => flow.close())

test("a mouse drags a carousel to its next page without opening what it holds", async () => {
  const { page } = flow
  const rows = page.getByTestId(/^home\.item\.\d/)
  await expect.poll(() => rows.count()).toBe(5)
  await rows.first().hover()
  const start = (await rows.first().boundingBox())!
  await page.mouse.down()
  // The pointer rests on the middle of the row after hovering, so this drags it 60 pixels to the
  // left. The steps produce several move events instead of one jump.
  await page.mouse.move(start.x + start.width / 2 - 60, start.y + 20, { steps: 4 })
  await page.mouse.up()
  // The last file must arrive where the first one was. A precision of -1 accepts a difference of
  // less than 5 pixels.
  await expect.poll(async () => (await rows.last().boundingBox())?.x).toBeCloseTo(start.x, -1)
  expect(await page.getByRole("menu").count()).toBe(0)
})

test("the app is a centred column, and a right click opens the menu at the pointer", async () => {
  const { page } = flow
  await page.getByRole("tab", { name: "Drive" }).click()
  const row = page.getByTestId("drive.list.listItem.1.bin")
  await row.click({ button: "right", position: { x: 100, y: 10 } })
  const { x, y, width } = (await row.boundingBox())!
  // Margins of 505 pixels on both sides of a 430 pixel column add up to a width of 1440.
  expect([x, width]).toEqual([505, 430])
  // The click was 10 pixels below the top of the row, so the menu opens 4 pixels under the
  // pointer.
  await expect.poll(() => page.getByRole("menu").boundingBox()).toMatchObject({ x: x + 100, y: y + 14 })
})
