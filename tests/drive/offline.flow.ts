/*
 * Takes the app through starts without a network, first normally and then with its storage quota
 * used up, and checks that lists and offline copies are still there. The second test needs the
 * files and the stored lists of the first, which therefore ends online and on the Drive tab.
 * Opening a file shows as a browser download, whose content is compared.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { setAppVisible } from "../gallery/helpers"
import { storedFilePaths } from "../storedFilePaths"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

test("an offline file opens after a restart without a network, and removing it deletes the copy", async () => {
  const { page, context, device, names } = flow
  const { baseFolderUUID: parent } = device.config
  // Each file contains its own name, so the content read back later tells which file was opened.
  for (const name of ["kept.txt", "other.txt"]) {
    await device.cloud().uploadLocalFileStream({ source: new Blob([name]).stream(), parent, name })
  }
  await device.cloud().createDirectory({ parent, name: "Unseen" })
  await page.reload()
  const all = ["Unseen", "kept.txt", "other.txt"]
  await expect.poll(names).toEqual(all)
  // The list is stored with a delay, or at once when the app is hidden. The badge appears after a later write.
  await setAppVisible(page, false)
  await setAppVisible(page, true)
  await toggleOffline("kept.txt")
  await row("kept.txt").getByTestId("offline").waitFor()
  expect(await offlineCopies()).toHaveLength(1)

  await context.setOffline(true)
  await page.reload()
  await page.getByText("Offline mode").waitFor()
  await expect.poll(names).toEqual(all)
  const opened = page.waitForEvent("download")
  await row("kept.txt").tap()
  expect(await readFile(await (await opened).path(), "utf8")).toBe("kept.txt")
  // Neither can open: `other.txt` has no offline copy, and the content of `Unseen` was never
  // loaded. The notice must vanish between the rounds, or the second round would be satisfied by
  // the first one's.
  for (const name of ["other.txt", "Unseen"]) {
    await row(name).tap()
    await page.getByText("You are currently offline.").waitFor()
    await page.getByText("You are currently offline.").waitFor({ state: "detached" })
  }

  await toggleOffline("kept.txt")
  await expect.poll(offlineCopies).toEqual([])
  await page.getByRole("tab", { name: "Home" }).tap()
  await page.getByText("No offline items yet").waitFor()
  await context.setOffline(false)
  await page.getByText("Offline mode").filter({ visible: true }).waitFor({ state: "detached", timeout: 10_000 })
  await page.getByRole("tab", { name: "Drive" }).tap()
})

test("a start on a full device still has the lists and the offline files", async () => {
  const { page, context, address, names } = flow
  await toggleOffline("kept.txt")
  await row("kept.txt").getByTestId("offline").waitFor()
  expect(await offlineCopies()).toHaveLength(1)
  const all = await names()

  const browser = await context.newCDPSession(page)
  // The quota shrinks only after the offline copy is confirmed, since nothing more can be stored
  // from here on.
  await browser.send("Storage.overrideQuotaForOrigin", { origin: address, quotaSize: 1 })
  // Some browsers do not notice that they start offline, and so report no reconnect either.
  await page.addInitScript(() => {
    // Init scripts run before the page's own, so this listener is registered first and can keep
    // the event from those added to the window later.
    Object.defineProperty(navigator, "onLine", { value: true })
    addEventListener("online", event => event.stopImmediatePropagation())
  })
  await context.setOffline(true)
  await page.reload()
  await page.getByText("Offline mode").waitFor()
  await expect.poll(names).toEqual(all)
  const opened = page.waitForEvent("download")
  await row("kept.txt").tap()
  expect(await readFile(await (await opened).path(), "utf8")).toBe("kept.txt")
  await context.setOffline(false)
  // No `online` event reaches the app here, so it has to find out by itself that the network is
  // back. That gets a longer timeout.
  await page.getByText("Offline mode").filter({ visible: true }).waitFor({ state: "detached", timeout: 15_000 })
})

const row = (name: string) => flow.page.getByTestId(`drive.list.listItem.${name}`)

/**
 * The same path through the menu switches the offline copy on or off, depending on the file's
 * current state.
 */
async function toggleOffline(name: string) {
  const { page } = flow
  await page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).filter({ visible: true }).tap()
  await page.getByText("Download", { exact: true }).tap()
  await page.getByText("Available offline", { exact: true }).last().tap()
}

const offlineCopies = async () =>
  (await storedFilePaths(flow.page)).filter(path => path.includes("offlineAvailableFiles"))
