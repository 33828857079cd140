/*
 * Covers the two screens on which a target is picked for an item: contacts for sharing and folders
 * for moving. Other users and the second device act through SDKs, which prepare the data and
 * confirm the result apart from what the app displays. The tests share one signed-in user, and
 * each creates the files that it needs.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { elsewhere } from "../people"
import { drag } from "../ui/drag"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

const openMenu = (name: string) =>
  flow.page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).filter({ visible: true }).tap()

async function shareWithContacts(name: string): Promise<void> {
  const { page } = flow
  await openMenu(name)
  // "Share" appears twice: the first opens a submenu, the second, inside it, leads to the
  // contacts. Waiting for "Public link" makes sure that the submenu is there, so that `last()`
  // does not hit the first entry again.
  await page.getByText("Share", { exact: true }).tap()
  await page.getByText("Public link").waitFor()
  await page.getByText("Share", { exact: true }).last().tap()
}

test("a file can be shared with a newly added contact", async () => {
  const { page, device, names } = flow
  const friend = await elsewhere(flow)
  const { email } = friend.config
  const { baseFolderUUID: parent } = device.config
  await device.cloud().uploadLocalFileStream({ source: new Blob(["for you"]).stream(), parent, name: "letter.txt" })
  await page.reload()
  await expect.poll(names).toEqual(["letter.txt"])

  await shareWithContacts("letter.txt")
  await page.getByText("No contacts yet").waitFor()
  await page.getByRole("button", { name: "Send contact request" }).tap()
  // The spaces around the address are deliberate. The request must reach the friend all the same,
  // or there would be none to accept below.
  await page.getByPlaceholder("Orvex email address").fill(` ${email} `)
  await page.getByRole("button", { name: "OK" }).tap()
  await page.getByText(`Contact request sent to ${email}`).waitFor()
  // The loading modal blocks touches until it has faded out.
  await page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })
  await friend.contacts().acceptRequest((await friend.contacts().incomingRequests())[0]!)

  const contact = page.getByTestId(`contacts.item.${email}`)
  // The request was accepted outside the app, so the contact list is pulled down to load the new
  // contact.
  await drag(page, { from: [200, 300], to: [200, 520] })
  await contact.tap()
  await page.getByRole("button", { name: "Done" }).tap()
  await page.getByText("letter.txt shared").waitFor()
  const [received] = await friend.cloud().listDirectorySharedIn({ uuid: "shared-in" })
  expect(received?.name).toBe("letter.txt")

  await shareWithContacts("letter.txt")
  await page.getByTestId(`contacts.item.menu.${email}`).tap()
  await page.getByText("Block", { exact: true }).tap()
  await page.getByRole("button", { name: "OK" }).tap()
  await contact.waitFor({ state: "detached" })
  expect((await device.contacts().blocked()).map(blocked => blocked.email)).toEqual([email])
})

test("a file is moved three folders down, and the app returns to the shared folder that it came from", async () => {
  const { page, device, address, names } = flow
  const cloud = device.cloud()
  const friend = await elsewhere(flow)
  let parent = device.config.baseFolderUUID
  const shared = await cloud.createDirectory({ parent, name: "Shared" })
  // Each folder is created inside the one before, so `parent` ends as the uuid of "Three", where
  // the file is looked for at the end.
  for (const name of ["One", "Two", "Three"]) parent = await cloud.createDirectory({ parent, name })
  await cloud.uploadLocalFileStream({ source: new Blob(["text"]).stream(), parent: shared, name: "moved.txt" })
  await cloud.shareItemsToUser({
    files: [],
    directories: [{ uuid: shared, metadata: { name: "Shared" } }],
    email: friend.config.email
  })
  // The folder is entered through the list of shared items rather than the Drive tab. The app has
  // to come back to this very address after the move.
  await page.goto(`${address}/home/sharedOut/shared-out`)
  await page.getByTestId("drive.list.listItem.Shared").tap()
  await expect.poll(names).toEqual(["moved.txt"])
  const before = page.url()

  await openMenu("moved.txt")
  await page.getByText("Move", { exact: true }).tap()
  for (const name of ["One", "Two", "Three"]) {
    await page.getByTestId(`selectDriveItems.item.${name}`).tap()
    // The button's label follows the folder that is open in the picker. Waiting for it ensures
    // that the next tap looks for its folder one level deeper.
    await page.getByText(`Select ${name}`).waitFor()
  }
  await page.getByText("Select Three").tap()
  await page.getByTestId("selectDriveItems.toolbar.submit").waitFor({ state: "detached" })
  await expect.poll(names).toEqual([])
  expect(page.url()).toBe(before)
  expect((await cloud.listDirectory({ uuid: parent })).map(({ name }) => name)).toEqual(["moved.txt"])
})
