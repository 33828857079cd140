/*
 * These tests drive the screens for public links, version history and files that reach the app
 * through a share. The user acts on the page, while the user's other device and a second account
 * act as further clients. Results are mostly read back from the platform instead of the screen, so
 * a correct display alone does not pass. Several tests change an item elsewhere while its screen
 * is open, so the order of those steps is what they test. One flow is shared by all tests, which
 * therefore use items with different names.
 */
import sharp from "sharp"
import { afterAll, beforeAll, expect, test } from "vitest"
import { elsewhere } from "../people"
import { storedFilePaths } from "../storedFilePaths"
import { type ItemsFlow, openItems } from "./openItems"
import type {} from "@/device/web/standIn.web"

let flow: ItemsFlow
// The app puts links on the clipboard and the tests read and write it inside the page, which needs
// both permissions.
beforeAll(async () => {
  flow = await openItems()
  await flow.context.grantPermissions(["clipboard-read", "clipboard-write"])
})
afterAll(() => flow.close())

const toggle = (name: string) => flow.page.getByRole("switch", { name })

/** The link's UUID and key, from the address that "Share link" hands out. */
async function sharedLink(letter: "d" | "f"): Promise<{ uuid: string; key: string }> {
  // The notice has to appear before the clipboard is read, or the read could return what was there
  // before.
  await flow.button("Share link").tap()
  await flow.page.getByText("Copied to clipboard").waitFor()
  const address = await flow.page.evaluate(() => navigator.clipboard.readText())
  // The "#" before the key is percent-encoded as "%23" in the address. The key's 64 hex digits
  // stand for 32 bytes, which are turned back into text: "6162", for example, becomes "ab".
  const [, uuid = "", key = ""] = new RegExp(`/#/${letter}/([\\w-]{36})%23([0-9a-f]{64})$`).exec(address) ?? []
  return { uuid, key: Buffer.from(key, "hex").toString() }
}

test("a link keeps its password and its end time while other settings change", async () => {
  const { page, device, store, showList, choose, button } = flow
  const file = await store("plan.pdf", "plan")
  const visitor = (await elsewhere(flow)).cloud()
  const status = () => device.cloud().publicLinkStatus({ type: "file", uuid: file.uuid })
  const save = page.getByTestId("editPublicLink.save")
  // The button is disabled once nothing is left to save. Buttons inside an inert element are
  // skipped, because they belong to a screen that is not in use.
  const saved = () => page.locator("[data-testid='editPublicLink.save']:disabled:not([inert] *)").waitFor()
  const answer = async (placeholder: string, text: string) => {
    await page.getByPlaceholder(placeholder).fill(text)
    await button("OK").tap()
  }

  await showList()
  await choose("plan.pdf", "Share", "Public link")
  await toggle("Enabled").tap()
  await button("Edit").tap()
  // The space at the start is part of the password. The answer without it further down must be
  // refused, so trimming the input anywhere would fail the test.
  await answer("Leave empty to remove password", " open sesame")
  await button("Never").tap()
  await page.getByText("1 day").tap()
  await toggle("Download button").tap()
  await save.tap()
  await saved()
  const first = await status()
  // The status reports "notempty" in place of the password, so only a visitor's attempt with the
  // real text can show that it was kept.
  expect(first).toMatchObject({ password: "notempty", expirationText: "1d", downloadBtn: 0 })

  await toggle("Download button").tap()
  await save.tap()
  await answer("Password", "open sesame")
  await page.getByText("Wrong password.").waitFor()
  // The refused answer must not have changed anything, not even the download button.
  expect(await status()).toEqual(first)
  await save.tap()
  await answer("Password", " open sesame")
  await saved()
  // Only the download button may differ, from 0 to 1. The end time and the password mark must be
  // those of the first save.
  expect(await status()).toEqual({ ...first, downloadBtn: 1 })

  const link = await sharedLink("d")
  const { salt } = await visitor.filePublicLinkHasPassword(link)
  // The same link is tried without and then with the password, so the refusal is known to come
  // from the password and not from a wrong link.
  await expect(visitor.filePublicLinkInfo(link)).rejects.toThrow()
  expect(await visitor.filePublicLinkInfo({ ...link, password: " open sesame", salt })).toMatchObject({
    name: "plan.pdf"
  })

  await toggle("Enabled").tap()
  await button("OK").tap()
  await button("Share link").waitFor({ state: "detached" })
  expect(await status()).toMatchObject({ enabled: false })
})

test("a link is shared only once its new password is saved", async () => {
  const { page, store, showList, choose, button, control } = flow
  await store("salary.txt", "secret")
  const visitor = (await elsewhere(flow)).cloud()
  await showList()
  await choose("salary.txt", "Share", "Public link")
  await toggle("Enabled").tap()
  await button("Edit").tap()
  await page.getByPlaceholder("Leave empty to remove password").fill("4711")
  await button("OK").tap()

  // A known text on the clipboard shows later whether the refused attempt has copied a link.
  await page.evaluate(() => navigator.clipboard.writeText("nothing shared"))
  const refuse = { code: "internal_error", message: "The link was not changed." }
  // The refusal applies to one request, so the second tap on "Share link" can succeed.
  await control("POST", "faults", { path: "file/link/edit", times: 1, do: { refuse } })
  await button("Share link").tap()
  await page.getByText(refuse.message).waitFor()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe("nothing shared")

  // The save button is never tapped in this test. Sharing itself has to store the password first,
  // and the visitor's rejected call shows that it did.
  const link = await sharedLink("d")
  await expect(visitor.filePublicLinkInfo(link)).rejects.toThrow()
  const { salt } = await visitor.filePublicLinkHasPassword(link)
  expect(await visitor.filePublicLinkInfo({ ...link, password: "4711", salt })).toMatchObject({ name: "salary.txt" })
})

test("a folder's link opens it, and a password set on another device is not removed silently", async () => {
  const { page, device, showList, choose, button } = flow
  const uuid = await device.cloud().createDirectory({ name: "Album", parent: device.config.baseFolderUUID })
  await showList()
  await choose("Album", "Share", "Public link")
  await toggle("Enabled").tap()
  const { metadata } = await device.cloud().directoryPublicLinkInfo(await sharedLink("f"))
  expect(metadata.name).toBe("Album")

  // The password is set while the link's screen is open, so that screen still holds the state
  // without one.
  await device.cloud().editPublicLink({ type: "directory", itemUUID: uuid, password: "4711" })
  await toggle("Download button").tap()
  await page.getByTestId("editPublicLink.save").tap()
  // Cancelling the question must leave the other device's password in place.
  await button("Cancel").tap()
  expect(await device.cloud().publicLinkStatus({ type: "directory", uuid })).toMatchObject({ password: "notempty" })
})

test("versions are deleted and restored, but not once another client has changed the file", async () => {
  const { page, device, store, showList, choose, button, storedFiles, read } = flow
  // The elements are awaited one after the other, so each upload replaces the one before and the
  // fourth is the current version. Parallel uploads would leave the order open.
  const [first, second, third, fourth] = [
    await store("story.txt", "first"),
    await store("story.txt", "second"),
    await store("story.txt", "third"),
    await store("story.txt", "the fourth")
  ]
  const rowOf = ({ uuid }: { uuid: string }) => page.getByTestId(`fileVersionHistory.item.${uuid}`)
  const press = async (version: { uuid: string }, action: string, answer: string) => {
    await rowOf(version).getByRole("button", { name: action }).tap()
    await button(answer).tap()
  }
  // Sorted, because the test compares which versions exist and not their order.
  const versions = async () => (await device.cloud().fileVersions(fourth)).versions.map(({ uuid }) => uuid).sort()
  const content = async () => String(await read((await storedFiles()).find(({ name }) => name === "story.txt")!))

  await showList()
  await choose("story.txt", "Info", "Version history")
  await rowOf(fourth).getByText("Current").waitFor()
  // Cancelling must keep the second version, which is restored a few steps later.
  await press(second, "Delete", "Cancel")
  await press(first, "Delete", "OK")
  await rowOf(first).waitFor({ state: "hidden" })

  // The second version becomes the current one behind the open screen's back. Deleting it there
  // must now fail, and only the first version may be gone.
  await device.cloud().restoreFileVersion({ uuid: second.uuid, currentUUID: fourth.uuid })
  await press(second, "Delete", "OK")
  await page.getByText("This file has been changed or removed in the meantime.").waitFor()
  expect(await versions()).toEqual([second.uuid, third.uuid, fourth.uuid].sort())

  await showList()
  // Wait for the refetched size, because the cached list still shows the fourth version, which is longer.
  await flow.row("story.txt").getByText("6 Bytes").waitFor()
  await choose("story.txt", "Info", "Version history")
  await rowOf(second).getByText("Current").waitFor()
  // Reload first, so that the restore has no previous screen to return to.
  await page.reload()
  await press(third, "Restore", "OK")
  await page.getByTestId("home.avatar").waitFor()
  expect(await content()).toBe("third")
})

test("pictures of one name that are shared while offline all arrive once the network is back", async () => {
  const { page, context, device, showList, row, button, storedFiles, read } = flow
  const parent = await device.cloud().createDirectory({ name: "Inbox", parent: device.config.baseFolderUUID })
  // Different colours give different bytes, so the final comparison can tell which picture got
  // which name.
  const pictures = await Promise.all(
    ["red", "green", "blue"].map(background =>
      sharp({ create: { width: 32, height: 32, channels: 3, background } })
        .jpeg()
        .toBuffer()
    )
  )
  const earlier = Buffer.from("An earlier picture")
  await device.cloud().uploadLocalFileStream({ source: new Blob([earlier]).stream(), parent, name: "image.jpg" })
  await showList()
  await row("Inbox").waitFor()
  await context.setOffline(true)
  // The hidden button shows that the app has noticed the outage. Without this wait the pictures
  // could arrive while it still believes it is online.
  await page.getByTestId("drive.header.rightView.plus").waitFor({ state: "hidden" })
  await page.evaluate(
    contents =>
      globalThis.phone?.receive?.(contents.map(bytes => ({ fileName: "image.jpg", content: Uint8Array.from(bytes) }))),
    pictures.map(picture => [...picture])
  )
  await context.setOffline(false)

  await button("Upload").tap()
  await page.getByText("Inbox", { exact: true }).filter({ visible: true }).last().tap()
  await page.getByRole("button", { name: /^Select .*Inbox/ }).tap()
  await page.getByRole("heading", { name: "Save to Orvex" }).waitFor({ state: "detached" })

  // Read as soon as the screen has closed, so the uploads must be complete by then.
  const arrived = await storedFiles(parent)
  const byName = Object.fromEntries(
    await Promise.all(arrived.map(async file => [file.name, await read(file)] as const))
  )
  // The existing file keeps its name and content, and the new ones are numbered from 2 in the
  // order received. Files with equal names would collapse into one entry here and fail the
  // comparison.
  expect(byName).toEqual({
    "image.jpg": earlier,
    "image-2.jpg": pictures[0],
    "image-3.jpg": pictures[1],
    "image-4.jpg": pictures[2]
  })
  await expect
    .poll(async () => (await storedFilePaths(page)).filter(path => /temporary|^\/cache/.test(path)))
    .toEqual([])
})

test("every share opens on top of the current screen, which keeps its unsaved text", async () => {
  const { page, store, showList, row, button } = flow
  const text = page.frameLocator("iframe").locator(".cm-content")
  const shared = page.getByRole("heading", { name: "Save to Orvex" })
  const receive = (fileName: string) =>
    page.evaluate(fileName => globalThis.phone?.receive?.([{ fileName, content: "x" }]), fileName)
  await store("draft.txt", "one")
  await showList()
  await row("draft.txt").tap()
  await text.press("Control+End")
  await page.keyboard.type(" more")

  // The first share is left with the browser's back and the second with "Cancel", so both ways
  // have to lead back to the editor.
  await receive("a.txt")
  await shared.waitFor()
  await page.goBack()
  await shared.waitFor({ state: "detached" })
  await receive("b.txt")
  await page.getByText("b.txt").waitFor()
  await button("Cancel").tap()
  await shared.waitFor({ state: "detached" })
  // The typed words were never saved, so they can only be here if the editor stayed alive beneath
  // both shares.
  expect(await text.textContent()).toBe("one more")
})
