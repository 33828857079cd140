/*
 * Looks at shared items from both sides: the app belongs to one user, and `friend` is a second one
 * who acts through an SDK. `share` prepares a folder in either direction, and `seenBy` asks the
 * platform what a person has received, independently of the app's lists. All tests use the same
 * two users, so each one ends the shares it made, and later counts rely on that.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { elsewhere } from "../people"
import { type DriveFlow, openDrive } from "./openDrive"
import type { OrvexSDK } from "@/sdk"

let flow: DriveFlow
let friend: OrvexSDK

beforeAll(async () => {
  flow = await openDrive()
  friend = await elsewhere(flow)
})
afterAll(() => flow.close())

const tap = (text: string) => flow.page.getByText(text, { exact: true }).filter({ visible: true }).last().tap()
const openMenu = (name: string) =>
  flow.page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).filter({ visible: true }).tap()
const row = (name: string) => flow.page.getByTestId(`drive.list.listItem.${name}`).filter({ visible: true })

/** Creates a folder with one file and shares it with the other user. */
async function share(from: OrvexSDK, to: OrvexSDK, name: string): Promise<string> {
  const cloud = from.cloud()
  const uuid = await cloud.createDirectory({ parent: from.config.baseFolderUUID, name })
  await cloud.uploadLocalFileStream({ source: new Blob([`in ${name}`]).stream(), parent: uuid, name: "inside.txt" })
  await cloud.shareItemsToUser({
    files: [],
    directories: [{ uuid, metadata: { name } }],
    email: to.config.email
  })
  return uuid
}

const seenBy = async (person: OrvexSDK) =>
  (await person.cloud().listDirectorySharedIn({ uuid: "shared-in" })).map(({ name }) => name)

test("an item shared by another user can be opened, downloaded and removed", async () => {
  const { page, device, address, names } = flow
  await share(friend, device, "Given")
  await page.goto(`${address}/home/sharedIn/shared-in`)
  await row("Given").tap()
  await expect.poll(names).toEqual(["inside.txt"])
  await openMenu("inside.txt")
  await tap("Download")
  // The first "Download" opens a submenu and the second starts the download, so the wait has to
  // begin between the two taps.
  const download = page.waitForEvent("download")
  await tap("Download")
  expect(await readFile(await (await download).path(), "utf8")).toBe("in Given")

  await page.getByRole("button", { name: "Back" }).filter({ visible: true }).tap()
  await openMenu("Given")
  await tap("Remove")
  await tap("OK")
  await expect.poll(names).toEqual([])
  expect(await seenBy(device)).toEqual([])
})

test("a receiver sees a new name although the app was killed just after the renaming", async () => {
  const { page, device, address, control } = flow
  const uuid = await share(device, friend, "Draft")
  await page.goto(`${address}/home/sharedOut/shared-out`)
  // The platform stores the new name, but does not say who has the folder.
  await control("POST", "faults", { path: "item/shared", times: 0, do: { drop: true } })
  await openMenu("Draft")
  await tap("Rename")
  await page.getByRole("alertdialog").locator("input").fill("Final")
  await page.keyboard.press("Enter")
  const name = async () => (await device.cloud().getDirectory({ uuid })).metadataDecrypted.name
  await expect.poll(name).toBe("Final")
  // Unloads the app while notifications still fail. If the fault were lifted first, the running
  // app could deliver the name after all and the test would not show what a restart does.
  await page.goto("about:blank")
  await control("DELETE", "faults")
  // Confirms that the receiver was indeed left with the old name, so the change below must come
  // from the next start.
  expect(await seenBy(friend)).toEqual(["Draft"])

  await page.goto(address)
  await expect.poll(() => seenBy(friend)).toEqual(["Final"])
  // Ends this share, because the next test expects the friend to see exactly two folders.
  await device.cloud().stopSharingItem({ uuid, receiverId: friend.config.userId })
})

test("selected items are unshared, and their public links are disabled", async () => {
  const { page, device, address, names } = flow
  for (const name of ["One", "Two"]) {
    const uuid = await share(device, friend, name)
    await device.cloud().enablePublicLink({ type: "directory", uuid })
  }
  // Selects both folders, "One" through its menu and "Two" by a tap while the selection is active,
  // and applies the action to them together. It works for either list, since both show the same
  // two names.
  const endAll = async (list: string, action: string) => {
    await page.goto(`${address}/home/${list}`)
    await expect.poll(names).toEqual(["One", "Two"])
    await openMenu("One")
    await tap("Select")
    await row("Two").tap()
    await page.getByTestId("drive.header.rightView.dropdown").filter({ visible: true }).tap()
    await tap(action)
    await tap("OK")
    await expect.poll(names).toEqual([])
  }
  expect(await seenBy(friend)).toHaveLength(2)
  await endAll("sharedOut/shared-out", "Stop sharing")
  expect(await seenBy(friend)).toEqual([])
  // The links outlive the end of sharing, so the second list still holds both folders.
  await endAll("links/links", "Disable link")
  expect(await device.cloud().listPublicLinks()).toEqual([])
})
