/*
 * Lets a second user, Bob, send names with control characters and line breaks to the signed-in
 * user, and checks how the page displays them. Bob must be an accepted contact first, since the
 * conversation is created with all of his contacts. The last part turns to a right-to-left file
 * name and measures where its extension is drawn.
 */
import { afterAll, expect, test } from "vitest"
import { openApp } from "../flow"
import { elsewhere, registerAndSignIn } from "../people"

const flow = await openApp()
afterAll(() => flow.close())

/**
 * U+202E reverses the display of what follows, so that "gpj.exe" would look like "exe.jpg" and the
 * program would pass for a picture.
 */
const DISGUISED = "holiday \u202egpj.exe"
const HEBREW = "דוח שנתי 2024.txt"

test("names that other people chose neither hide their ending nor what follows them", async () => {
  const { page, address } = flow
  const ada = await elsewhere(flow, await registerAndSignIn(flow))
  const bob = await elsewhere(flow)
  await bob.user().updateNickname({ nickname: "Bob\nAlexander\nSmith-Miller" })
  await bob.contacts().sendRequest({ email: ada.config.email })
  const [request] = await ada.contacts().incomingRequests()
  await ada.contacts().acceptRequest({ uuid: request!.uuid })

  const upload = (sdk: typeof ada, name: string) =>
    sdk.cloud().uploadLocalFileStream({ source: new Blob(["text"]).stream(), parent: sdk.config.baseFolderUUID, name })
  const { uuid } = await upload(bob, DISGUISED)
  const { metadataDecrypted: metadata } = await bob.cloud().getFile({ uuid })
  await bob.cloud().shareItemsToUser({ files: [{ uuid, metadata }], directories: [], email: ada.config.email })
  await page.goto(`${address}/home/sharedIn/shared-in`)
  const row = page.getByTestId(`drive.list.listItem.${DISGUISED}`).filter({ visible: true })
  await row.waitFor()
  // The text on the screen lacks the override character, although the test ID above still contains
  // it.
  expect(await row.innerText()).toContain("holiday gpj.exe")

  const conversation = await bob.chats().create({ contacts: await bob.contacts().all() })
  await bob.chats().sendMessage({ conversation, message: "See you soon", replyTo: "" })
  await page.goto(`${address}/chats`)
  await page.getByText("Bob").first().waitFor()
  // The line breaks in the nickname must have become spaces, with the message following on the
  // same line.
  expect(await page.getByTestId("screen.tabs").innerText()).toContain("Bob Alexander Smith-Miller: See you soon")

  const name = await page.getByText(/^Bob/).first().boundingBox()
  // A name that kept its line breaks would take up three lines and be taller than this.
  expect(name?.height).toBeLessThan(30)

  await upload(ada, HEBREW)
  await page.goto(`${address}/drive/${ada.config.baseFolderUUID}`)
  await page.getByTestId(`drive.list.listItem.${HEBREW}`).filter({ visible: true }).tap()
  const title = page.getByRole("heading", { level: 1 }).filter({ hasText: "2024" })
  await title.waitFor()
  // The extension is at the right end, after the name.
  const extensionIsLast = await title.evaluate(element => {
    // Both parts are looked up in the first text node, so the title must not be split over several
    // nodes.
    const node = document.createTreeWalker(element, NodeFilter.SHOW_TEXT).nextNode() as Text
    const placeOf = (part: string) => {
      const range = document.createRange()
      range.setStart(node, node.data.indexOf(part))
      range.setEnd(node, node.data.indexOf(part) + part.length)
      return range.getBoundingClientRect().left
    }
    // Without a direction of its own for the extension, a name that starts in Hebrew could show
    // "txt" at the left end.
    return placeOf("txt") > placeOf("דוח")
  })
  expect(extensionIsLast).toBe(true)
})
