/*
 * Puts one marker text into both the name and the content of a file, makes the file available
 * offline, signs out and signs in as someone else. The same marker can then be searched for on the
 * screen and in the browser's storage.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { register, signIn, signOut } from "../people"
import { type DriveFlow, openDrive } from "./openDrive"

let flow: DriveFlow

beforeAll(async () => (flow = await openDrive()))
afterAll(() => flow.close())

test("the next user finds nothing of the previous one, on screen or on disk", async () => {
  const { page, device, names } = flow
  const secret = "nobody-elses-business"
  const { baseFolderUUID: parent } = device.config
  const name = `${secret}.txt`
  await device.cloud().uploadLocalFileStream({ source: new Blob([secret]).stream(), parent, name })
  await page.reload()
  await expect.poll(names).toEqual([name])
  await page.getByTestId(`drive.list.listItem.rightView.dropdown.${name}`).tap()
  await page.getByText("Download", { exact: true }).tap()
  await page.getByText("Available offline", { exact: true }).last().tap()
  // Shows that the search does find the marker while the file is stored. Without this, the empty
  // result after signing out would prove nothing.
  await expect.poll(() => filesWith(secret)).not.toEqual([])

  await signOut(flow)
  // Read once instead of polled: the data must be gone by the time `signOut` returns.
  expect(await filesWith(secret)).toEqual([])

  await signIn(flow, await register(flow))
  await page.getByText("No recents yet").waitFor()
  await page.getByText("No offline items yet").waitFor()
  await page.getByRole("tab", { name: "Drive" }).tap()
  await page.getByText("No items found").waitFor()
  expect(await page.getByText(secret).count()).toBe(0)
})

/** Returns the stored files that contain a text, including the database. */
const filesWith = (text: string) =>
  flow.page.evaluate(async text => {
    const found: string[] = []
    // Runs inside the page, where variables of the test are out of reach, so `text` is handed over
    // as an argument.
    const walk = async (folder: FileSystemDirectoryHandle, path: string): Promise<void> => {
      for await (const [name, entry] of folder.entries()) {
        if (entry.kind === "directory") await walk(entry as FileSystemDirectoryHandle, `${path}/${name}`)
        else if ((await (await (entry as FileSystemFileHandle).getFile()).text()).includes(text))
          found.push(`${path}/${name}`)
      }
    }
    await walk(await navigator.storage.getDirectory(), "")
    return found
  }, text)
