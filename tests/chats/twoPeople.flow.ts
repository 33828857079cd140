/*
 * Runs two people's chat screens side by side, one browser each, against the same platform, and
 * checks that what one does shows up for the other. Gestures go through the screens, while newChat
 * and write act for a person directly. The tests share both browsers and both accounts, so each
 * test works on a chat with a name of its own. Faults set over the control endpoint make refusals
 * and held requests repeatable.
 */
import { afterAll, afterEach, beforeAll, expect, test } from "vitest"
import { type Flow, openApp, openSecondBrowser } from "../flow"
import { drag } from "../ui/drag"
import { type ChatScreens, newChat, newPerson, openChats, type Person, refuse, textsOf, write } from "./openChats"

let flow: Flow
let second: Flow
let ada: Person
let bob: Person
/** Ada's and Bob's apps. */
let a: ChatScreens
let b: ChatScreens

beforeAll(async () => {
  flow = await openApp()
  second = await openSecondBrowser(flow)
  ada = await newPerson(flow, "Ada")
  bob = await newPerson(flow, "Bob", ada)
  // Refuse requests for the account record, because sending messages must not depend on it.
  await flow.control("POST", "faults", {
    path: "user/account",
    email: ada.credentials.email,
    times: 0,
    do: { refuse: { code: "forbidden", message: "No account record." } }
  })
  ;[a, b] = await Promise.all([openChats(flow, ada), openChats(second, bob)])
})
// Faults live on the platform that all tests share, so a test failing midway would otherwise pass
// its faults on to the next one.
afterEach(() => flow.control("DELETE", "faults"))
afterAll(async () => {
  await second.close()
  await flow.close()
})

async function pickContacts(screens: ChatScreens, ...people: Person[]): Promise<void> {
  await screens.button("Select contacts").last().tap()
  for (const { credentials } of people) await screens.page.getByTestId(`contacts.item.${credentials.email}`).tap()
  await screens.button("Done").tap()
}

test("a new chat reaches the other person at once, and its name and messages only in encrypted form", async () => {
  await pickContacts(a, bob)
  await a.page.getByRole("heading", { name: "Bob" }).waitFor()
  await a.page.getByText("End-to-end encrypted chat").waitFor()
  await b.row("Ada").getByText("No messages yet").waitFor()

  await a.page.getByTestId("chat.header.menu").tap()
  await a.choose("Rename")
  await a.page.getByPlaceholder("New name").fill(" Breakfast club ")
  await a.button("OK").tap()
  await b.open("Breakfast club")

  // The first of two requests is held until the second one arrives.
  await flow.control("POST", "faults", { path: "chat/send", times: 2, do: { reverse: true } })
  await a.send("  marmalade  ")
  // The computed opacity tells a message still being sent (0.7) from a delivered one (1).
  const opacity = () =>
    a
      .message("marmalade")
      .getByTestId("chat.message.content")
      .evaluate(element => getComputedStyle(element).opacity)
  expect(await opacity()).toBe("0.7")
  expect(await a.field.inputValue()).toBe("")
  await a.field.fill("typed meanwhile")
  await b.message("marmalade").waitFor()
  // Only one message is sent, so the second request never comes. Removing the fault lets the held
  // one finish.
  await flow.control("DELETE", "faults")
  await expect.poll(opacity).toBe("1")
  // The draft was typed while the message was pending, so its completion must not clear the field.
  expect(await a.field.inputValue()).toBe("typed meanwhile")

  // Bob's app has shown both texts by now, so they have passed through the platform, and an empty
  // search result means they are not there in plain form.
  for (const text of ["marmalade", "Breakfast"]) {
    expect(await flow.control("GET", `find?text=${text}`)).toMatchObject({ found: [] })
  }
  await a.leave()
  await a.row("Breakfast club").getByText("Draft: typed meanwhile").waitFor()
})

test("a swipe to the right replies, and the reply is highlighted for the person who is answered", async () => {
  await write(bob, await newChat(ada, "Replies", bob), "Tea or coffee?")
  await Promise.all([a.open("Replies"), b.open("Replies")])
  const question = a.message("Tea or coffee?")
  // A trial tap does not tap. It waits until the message is visible and has stopped moving, so the
  // box measured next is still right when the drag begins.
  await question.tap({ trial: true })
  const { y, height } = (await question.boundingBox())!
  await drag(a.page, { from: [100, y + height / 2], to: [300, y + height / 2] })
  await a.page.getByText("Replying to Bob").waitFor()
  expect(await a.page.getByRole("menu").count()).toBe(0)

  await a.send("Tea")
  await a.page.getByText("Replying to Bob").waitFor({ state: "detached" })
  const barColor = (screens: ChatScreens) =>
    screens.message("Tea").evaluate(element => getComputedStyle(element).borderLeftColor)
  for (const screens of [a, b]) await screens.message("Tea").getByText("@Bob: Tea or coffee?").waitFor()
  // A fully transparent bar means no highlight: Ada wrote the reply, and Bob is the one answered.
  expect(await barColor(a)).toBe("rgba(0, 0, 0, 0)")
  expect(await barColor(b)).not.toBe("rgba(0, 0, 0, 0)")
})

test("a chat's row shows who is typing, then the message and a badge unless the chat is muted", async () => {
  await newChat(ada, "Typing", bob)
  await Promise.all([a.open("Typing"), b.leave()])
  const row = b.row("Typing")
  await row.waitFor()
  await expect
    .poll(async () => {
      // Each attempt presses the key again, because a typing notice may lapse before the row is
      // read.
      await a.field.press("m")
      return row.textContent()
    })
    .toContain("Ada typing...")
  await a.send("Good morning")
  await row.getByText("Ada: Good morning").waitFor()
  const badge = row.getByTestId("chats.item.unread")
  await expect.poll(() => badge.textContent()).toBe("1")

  await row.click({ button: "right" })
  // The preview shows the message without marking it as read.
  await b.message("Good morning").waitFor()
  // The menu still offering this entry shows that the preview left the chat unread, so the badge
  // below disappears because of the muting.
  await b.page.getByRole("menu").getByText("Mark as read").waitFor()
  await b.choose("Muted")
  await badge.waitFor({ state: "detached" })
})

test("if one of two added contacts is refused, the other one joins and can read the earlier messages", async () => {
  const newcomers = [await newPerson(flow, "Cleo", ada), await newPerson(flow, "Dan", ada)]
  const conversation = await newChat(ada, "Growing", bob)
  await write(ada, conversation, "Before you came")
  await a.leave()
  await a.row("Growing").click({ button: "right" })
  await a.choose("Participants")
  // Ada and Bob are both in the chat, so the count leaves out the person looking. With one
  // newcomer it becomes 2.
  await a.page.getByText("1 Participant").waitFor()

  await refuse(flow, "chat/conversations/participants/add")
  await pickContacts(a, ...newcomers)
  await a.notice("Refused chat/conversations/participants/add.").waitFor()
  await a.page.getByText("2 participants").waitFor()
  const listed = await a.page.getByTestId("chats.participant").allTextContents()
  // Which of the two is refused is not fixed, so the list has to tell who joined.
  const joined = newcomers.filter(({ credentials }) => listed.join().includes(credentials.email))
  expect(joined).toHaveLength(1)
  expect(await textsOf(joined[0]!, conversation)).toEqual(["Before you came"])
  await a.button("Back").last().tap()
})

test("an open chat survives a refused chat list, and closes once for both when it is deleted", async () => {
  const conversation = await newChat(ada, "Short-lived", bob)
  await Promise.all([a.open("Short-lived"), b.open("Short-lived")])
  await refuse(flow, "chat/conversations", 0)
  // The rename comes from outside the screens and makes Ada's app ask for the list, which is
  // refused.
  await ada.sdk.chats().editConversationName({ conversation, name: "Renamed" })
  await a.notice("Refused chat/conversations.").waitFor()
  await a.send("Still here")
  await b.message("Still here").waitFor()
  await flow.control("DELETE", "faults")

  await a.notice("Refused").waitFor({ state: "detached" })
  await a.page.getByTestId("chat.header.menu").tap()
  await a.choose("Delete")
  await a.button("OK").tap()
  for (const { page, field, row } of [a, b]) {
    await field.waitFor({ state: "detached" })
    await row("Still here").waitFor({ state: "detached" })
    await expect.poll(() => new URL(page.url()).pathname).toBe("/chats")
    expect(await page.getByTestId("screen.tabs").count()).toBe(1)
  }
})
