import { afterAll, test } from "vitest"
import { busyTimeMeter } from "../busyTime"
import { countRequests } from "../control"
import { openApp } from "../flow"
import { compare, report, reportRatio, sample, timed } from "../measure"
import { newChat, newPerson, openChats, write } from "./openChats"

// A chat with 5,000 loaded messages beside one with 50, and an account with 300 chats, in the built app.

const flow = await openApp()
afterAll(() => flow.close())
const { page, control } = flow
await page.addInitScript(recordMessageRenders)
await page.reload()

const ada = await newPerson(flow, "Ada")
const bob = await newPerson(flow, "Bob", ada)
await control("POST", "settings", { pageSize: 5000 })
for (let index = 0; index < 298; index++) await ada.sdk.chats().create()
const long = await filledChat("Long", 5000)
await filledChat("Short", 50)

const requestsTo = (path: string) => countRequests(control, path)

const listRequests = await requestsTo("chat/conversations")
const app = await openChats(flow, ada)
await app.row("Short").getByTestId("chats.item.unread").waitFor()
await app.row("Long").getByTestId("chats.item.unread").waitFor()

test("the list of chats", async () => {
  // The badge needs the muted chats right after the sign-in, and the screen asks for the newest list when it is opened.
  report("List requests for 300 chats", (await requestsTo("chat/conversations")) - listRequests, 2)
  const mountedRows = await page.getByTestId("chats.item").count()
  report("Unread counts requested for 300 chats", await requestsTo("chat/conversations/unread"), mountedRows)
})

test("scrolling", async () => {
  const short = await measureScrolling("Short", 50)
  const full = await measureScrolling("Long", 5000)
  reportRatio("Scrolling a chat of 5,000 messages, against 50", full.work, short.work, 1.2)
  report("Rows mounted of 5,000 messages", full.rows, short.rows)
})

test("renders", async () => {
  await app.open("Long")
  await app.message("Message 5000").tap({ trial: true })
  await app.field.tap()
  report(
    "Messages rendered by five typed letters",
    await countRenderedMessages(() => app.field.pressSequentially("hello")),
    0
  )
  const onArrival = await countRenderedMessages(async () => {
    await write(bob, long, "Incoming")
    await app.message("Incoming").waitFor()
  })
  report("Messages rendered by a new message", onArrival, 3)
})

test("opening a cached chat", async () => {
  // With all requests for messages unanswered, only the cache can fill the list.
  await control("POST", "faults", { path: "chat/messages", times: 0, do: { drop: true } })
  const opening = (name: string, newest: string) =>
    timed(async () => {
      await app.open(name)
      await app.message(newest).waitFor()
    })
  await compare("Opening a cached chat of 5,000 messages, against 50", {
    limit: 2,
    measured: opening("Long", "Incoming"),
    baseline: opening("Short", "Message 50"),
    rounds: 3,
    warmUps: 0
  })
})

async function filledChat(name: string, count: number): Promise<string> {
  const conversation = await newChat(ada, name, bob)
  for (let number = 1; number <= count; number++) await write(bob, conversation, `Message ${number}`)
  return conversation
}

/** Returns how long the page was busy during each of several scrolls, and the number of rows that stay mounted. */
async function measureScrolling(name: string, count: number): Promise<{ work: number[]; rows: number }> {
  await app.open(name)
  await app.message(`Message ${count}`).tap({ trial: true })
  const busyTime = await busyTimeMeter(page)
  const scroll = () => page.getByTestId("chat.messages").evaluate(scrollUpAndDown)
  // The first few scrolls after opening cost more, so a median of fewer would mostly show those.
  return { work: await sample(() => busyTime(scroll), 9), rows: await app.messages.count() }
}

/** Stays clear of the start of the short chat, where older messages would be requested. */
async function scrollUpAndDown(frame: Element): Promise<void> {
  const list = [...frame.querySelectorAll("div")].find(each => getComputedStyle(each).overflowY === "auto")!
  for (let step = 0; step < 100; step++) {
    list.scrollTop += step % 50 < 25 ? -20 : 20
    await new Promise(requestAnimationFrame)
  }
}

async function countRenderedMessages(action: () => Promise<void>): Promise<number> {
  await page.evaluate("renderedMessages.clear()")
  await action()
  return page.evaluate<number>("renderedMessages.size")
}

/** Uses React's hook for developer tools. A component gets new hook records whenever it renders. */
function recordMessageRenders(): void {
  interface Fiber {
    child: Fiber | null
    sibling: Fiber | null
    memoizedState: object | null
    memoizedProps: { joinsPrevious?: boolean; message?: { uuid: string } } | null
  }
  const seen = new WeakSet<object>()
  const renderedMessages = new Set<string | undefined>()
  const visit = (first: Fiber | null): void => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const { memoizedProps: props, memoizedState: hooks } = fiber
      if (props?.joinsPrevious === undefined || !hooks) visit(fiber.child)
      else if (!seen.has(hooks)) {
        seen.add(hooks)
        renderedMessages.add(props.message?.uuid)
      }
    }
  }
  Object.assign(window, {
    renderedMessages,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current)
    }
  })
}
