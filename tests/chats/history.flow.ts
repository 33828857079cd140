import { expect, test } from "vitest"
import { setAppVisible } from "../gallery/helpers"
import { newChat, refuse, setUpChatsFlow, write } from "./openChats"

const { flow, ada, bob, app } = await setUpChatsFlow()

/** Fills the chat before Bob adds Ada, so that her app has to fetch the messages instead of receiving them as events. */
async function chatWith(name: string, texts: string[]): Promise<string> {
  const conversation = await newChat(bob, name)
  for (const text of texts) await write(bob, conversation, text)
  const [contact] = await bob.sdk.contacts().all()
  await bob.sdk.chats().addParticipant({ conversation, contact: contact! })
  return conversation
}

const numbered = (count: number) => Array.from({ length: count }, (_, index) => `Message ${index + 1}`)
const scrollBy = (distance: number) =>
  app.page.getByTestId("chat.messages").evaluate((frame, by) => {
    const list = [...frame.querySelectorAll("div")].find(each => getComputedStyle(each).overflowY === "auto")
    list!.scrollTop += by
  }, distance)
const topOf = async (text: string) => (await app.message(text).boundingBox())!.y

const isInView = (text: string) =>
  app.message(text).evaluateAll(rows =>
    rows.some(row => {
      const list = row.closest("[data-testid='chat.messages']")!.getBoundingClientRect()
      const { top, bottom } = row.getBoundingClientRect()
      return top >= list.top && bottom <= list.bottom
    })
  )

test("older messages stay in view while the app catches up on newer ones, and the arrow scrolls to the newest", async () => {
  const conversation = await chatWith("Long", numbered(150))
  await app.open("Long")
  await expect.poll(() => isInView("Message 150")).toBe(true)

  await expect
    .poll(
      async () => {
        await scrollBy(-2000)
        return isInView("Message 1")
      },
      { timeout: 60_000 }
    )
    .toBe(true)
  await app.button("150 new messages").waitFor()

  await setAppVisible(app.page, false)
  for (let count = 0; count < 60; count++) await write(bob, conversation, "Missed")
  await write(bob, conversation, "Newest")
  await setAppVisible(app.page, true)
  await app.button("211 new messages").waitFor()
  expect(await isInView("Message 1")).toBe(true)

  await app.button("Go to the newest message").tap()
  await expect.poll(() => isInView("Newest")).toBe(true)
  await app.button("Go to the newest message").waitFor({ state: "detached" })
})

test("new messages from others keep the scroll position and are counted, and the user's own is scrolled into view", async () => {
  const conversation = await chatWith("Busy", numbered(45))
  await app.open("Busy")
  await app.button("45 new messages").tap()
  await app.button(/new messages/).waitFor({ state: "detached" })
  await app.page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })
  await write(bob, conversation, "Followed")
  await expect.poll(() => isInView("Followed")).toBe(true)

  await scrollBy(-300)
  await expect.poll(() => isInView("Followed")).toBe(false)
  await app.message("Message 25").tap({ trial: true })
  const before = await topOf("Message 25")
  for (const text of ["One", "Two", "Three"]) await write(bob, conversation, text)
  await app.button("4 new messages").waitFor()
  expect(await topOf("Message 25")).toBeCloseTo(before, -1)

  // The field shrinks back to one line after sending, which resizes the list.
  await app.send("Mine\n1\n2\n3\n4\n5")
  await expect.poll(() => isInView("Mine 1 2 3 4 5")).toBe(true)
  await app.button(/new messages/).waitFor({ state: "detached" })
  await write(bob, conversation, "Followed again")
  await expect.poll(() => isInView("Followed again")).toBe(true)
})

test("older messages appear above those in view, also when a message that could not be sent is at the top", async () => {
  const conversation = await chatWith("Refused", ["Start"])
  await app.open("Refused")
  await refuse(flow, "chat/send")
  await app.send("Unsent")
  await app.notice("Refused chat/send.").waitFor()
  await app.page.goto("about:blank")
  for (const text of numbered(110)) await write(bob, conversation, text)

  await flow.control("POST", "faults", { path: "chat/messages", times: 0, do: { delay: 1500 } })
  await app.page.goto(`${flow.address}/chats`)
  await app.open("Refused")
  await expect.poll(() => isInView("Message 110")).toBe(true)
  await scrollBy(-10_000)
  await expect.poll(() => isInView("Unsent")).toBe(true)
  await expect.poll(() => isInView("Message 60")).toBe(true)
  expect(await isInView("Message 61")).toBe(true)
})

test("a chat is marked as read while its newest message is in view, and the banner stays until it is left", async () => {
  const conversation = await chatWith("Live", numbered(40))
  const unread = () => ada.sdk.chats().conversationUnreadCount({ conversation })
  const badge = app.row("Live").getByTestId("chats.item.unread")
  await app.open("Live")
  for (const text of ["One", "Two", "Three"]) await write(bob, conversation, text)
  await expect.poll(() => isInView("Three")).toBe(true)
  await app.leave()
  await expect.poll(unread).toBe(0)
  expect(await badge.count()).toBe(0)

  await write(bob, conversation, "Four")
  await badge.getByText("1").waitFor()
  await app.open("Live")
  await expect.poll(unread).toBe(0)
  await app.button("1 new messages").waitFor()
  await app.page.getByText("New", { exact: true }).waitFor()

  await scrollBy(-400)
  await expect.poll(() => isInView("Four")).toBe(false)
  await write(bob, conversation, "Five")
  await app.button("2 new messages").waitFor()
  await app.leave()
  await badge.getByText("1").waitFor()
  expect(await unread()).toBe(1)
})

test("the longest possible messages do not hide the message after them", async () => {
  const longest = (piece: string) => piece.repeat(Math.floor(49_121 / piece.length))
  await chatWith("Hostile", [...["\n", "`", ":", "@", ":tada:", "@everyone"].map(longest), "After"])
  await app.open("Hostile")
  await expect.poll(() => isInView("After")).toBe(true)
  await app.send("Still works")
  await expect.poll(() => isInView("Still works")).toBe(true)
})
