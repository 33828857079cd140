/*
 * Runs the link service against the test platform, with one worker for the owner and a second one
 * that opens links as a visitor. Every test starts with a new file and a new folder, so links do
 * not carry over. The tests switch links through the service, read the status again and, where
 * access matters, let the visitor try the address. Changes by another device are imitated by
 * calling `cloud` directly or by passing on an outdated status.
 */
import { randomUUID } from "node:crypto"
import { afterAll, beforeEach, expect, test, vi } from "vitest"
import { answerPrompts } from "../../../../tests/answerPrompts"
import { control, platform } from "../../../../tests/sdk/platform"
import { signedInApp } from "../../../../tests/worker/signedInApp"
import { signedInWorker } from "../../../../tests/worker/startWorker"
import { share } from "@/device/share"
import {
  fetchData as fetchLinkStatus,
  openLinkOf,
  type PublicLink
} from "@/features/drive/queries/itemPublicLinkStatus"
import type { DriveItem } from "@/worker/records"
import { savePublicLink, sharePublicLink, togglePublicLink } from "./publicLinkService"

const { worker, cloud } = await signedInApp()
const visitor = await signedInWorker()
const parent = worker.sdkConfig.baseFolderUUID
afterAll(() => platform.close())

let file: DriveItem
let folder: DriveItem

/**
 * Uploading under a name that is already taken gives the file a new version with its own UUID,
 * which the second test relies on.
 */
const save = async (name: string, text: string): Promise<DriveItem> => ({
  ...(await cloud.uploadLocalFileStream({ source: new Blob([text]).stream(), parent, name })),
  isShared: false,
  selected: false
})

beforeEach(async () => {
  file = await save(`${randomUUID()}.txt`, "first")
  const uuid = await cloud.createDirectory({ parent, name: randomUUID() })
  // Creating a directory yields only its UUID, so the full record is looked up in the parent's
  // listing.
  folder = (await worker.ask("fetchCloudItems", { parent, of: "drive", receiverId: 0 })).find(
    item => item.uuid === uuid
  )!
})

/**
 * Fetches the status right before toggling, so successive calls for one item alternate between on
 * and off.
 */
const toggle = async (item: DriveItem) => togglePublicLink(await fetchLinkStatus({ item }))

async function openLink(item: DriveItem): Promise<PublicLink> {
  const link = openLinkOf(await fetchLinkStatus({ item }))
  return link ?? expect.unreachable("The item has no link.")
}

/** Whether somebody without an account can open the link with this password. */
const admits = ({ item, uuid: linkUUID }: PublicLink, password?: string): Promise<boolean> =>
  visitor.ask("visitPublicLink", { item, linkUUID, password }).catch(() => false)

// An empty answer counts as cancelling, so saving returns false. A wrong one makes the check of
// the password fail, which the test's `catch` also turns into false.
test.each([
  { answer: "", saved: false },
  { answer: "wrong", saved: false },
  { answer: "4711", saved: true }
])("a link's password survives another change when the user enters $answer", async ({ answer, saved }) => {
  // One answer for each of the two items. The first save of each brings its own password and does
  // not prompt.
  answerPrompts(answer, answer)
  for (const item of [file, folder]) {
    await toggle(item)
    await savePublicLink(item, { password: "4711" })
    expect(await savePublicLink(item, { enableDownload: false }).catch(() => false)).toBe(saved)
    const link = await openLink(item)
    // A new link offers the download, so the button is gone only if the second save went through.
    expect(link.downloadButton).toBe(!saved)
    // In all three cases the link must still demand its password: "4711" opens it and an empty one
    // does not.
    expect([await admits(link, "4711"), await admits(link, "")]).toEqual([true, false])
  }
})

test("a file's link is shown, changed and removed after the file has been saved again", async () => {
  await toggle(file)
  const second = await save(file.name, "second")
  const link = await openLink(second)
  // The link stays attached to the version it was created for, so edits have to address
  // `link.item` and not the item that was passed in.
  expect(link.item.uuid).toBe(file.uuid)
  await savePublicLink(second, { enableDownload: false })
  expect(await openLink(second)).toEqual({ ...link, downloadButton: false })

  // Gives the newer version a link of its own. From here on the file has two, the one of the
  // current version is preferred, and switching off has to remove both.
  await cloud.enablePublicLink({ type: "file", uuid: second.uuid })
  expect((await openLink(second)).item.uuid).toBe(second.uuid)
  const { links } = await fetchLinkStatus({ item: second })
  expect(links).toHaveLength(2)
  await toggle(second)
  expect(await Promise.all(links.map(link => admits(link)))).toEqual([false, false])

  // The former version must not be published again, even if its own row was opened.
  await toggle(file)
  expect((await openLink(file)).item.uuid).toBe(second.uuid)
})

test("an expired link counts as switched off, and switching on creates a new address", async () => {
  for (const item of [file, folder]) {
    await toggle(item)
    await savePublicLink(item, { expiration: "1h" })
    const expired = await openLink(item)
    // Lets the link expire on the platform itself, so the test need not wait for the hour to pass.
    await control("POST", "data", { kind: "links", uuid: expired.uuid, set: { expiration: 1 } })
    await expect(savePublicLink(item, { enableDownload: false })).rejects.toThrow("no longer exists")
    await toggle(item)
    const renewed = await openLink(item)
    expect(renewed.uuid).not.toBe(expired.uuid)
    expect([await admits(renewed), await admits(expired)]).toEqual([true, false])
  }
})

test("switching on keeps a link that another device has created in the meantime", async () => {
  // This status still says that there is no link. When it is used below, the service finds one in
  // the fresh status, so it neither creates nor removes anything.
  const outdated = await fetchLinkStatus({ item: file })
  await toggle(file)
  const link = await openLink(file)
  await togglePublicLink(outdated)
  expect(await openLink(file)).toEqual(link)
})

test("the address that is shared belongs to the present link, and one that another device removed is not shared", async () => {
  const shareText = vi.spyOn(share, "text")
  await toggle(file)
  const former = await openLink(file)
  // Removes the link without the service, as another device would. Sharing must notice this before
  // the share dialog opens.
  await cloud.disablePublicLink({ type: "file", itemUUID: file.uuid, linkUUID: former.uuid })
  await expect(sharePublicLink(file)).rejects.toThrow("no longer exists")
  expect(shareText).not.toHaveBeenCalled()

  await cloud.enablePublicLink({ type: "file", uuid: file.uuid })
  await sharePublicLink(file)
  // The shared text has to contain the UUID of the second link, not that of `former`.
  expect(shareText.mock.lastCall?.[0]).toContain((await openLink(file)).uuid)
})
