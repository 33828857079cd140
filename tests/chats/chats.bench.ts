import { afterAll, bench, describe } from "vitest"
import { openApp } from "../flow"
import { newChat, newPerson, openChats, write } from "./openChats"

// npx vitest bench --run --config vitest.flows.config.ts tests/chats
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

const report = (line: string) => process.stdout.write(`${line}\n`)
const requestsTo = async (path: string) =>
  (await control<{ requests: unknown[] }>("GET", `requests?path=${path}`)).requests.length

const listRequests = await requestsTo("chat/conversations")
const app = await openChats(flow, ada)
await app.row("Short").getByTestId("chats.item.unread").waitFor()
await app.row("Long").getByTestId("chats.item.unread").waitFor()
report(`300 chats: ${(await requestsTo("chat/conversations")) - listRequests} list request (limit 1)`)
report(
  `300 chats: ${await requestsTo("chat/conversations/unread")} unread counts requested ` +
    `(limit: the ${await page.getByTestId("chats.item").count()} mounted rows)`
)

const session = await flow.context.newCDPSession(page)
await session.send("Performance.enable")
const short = await measureScrolling("Short", 50)
const full = await measureScrolling("Long", 5000)
report(`Scrolling 5,000 messages: ${(full.work / short.work).toFixed(2)} times the work of 50 (limit 1.2)`)
report(`Mounted rows: ${full.rows} of 5,000 and ${short.rows} of 50 (should be equal)`)

await app.field.tap()
const onTyping = await countRenderedMessages(() => app.field.pressSequentially("hello"))
report(`Five typed letters render ${onTyping} messages (limit 0)`)
const onArrival = await countRenderedMessages(async () => {
  await write(bob, long, "Incoming")
  await app.message("Incoming").waitFor()
})
report(`A new message renders ${onArrival} messages (limit 3)`)

// With all requests for messages unanswered, only the cache can fill the list.
await control("POST", "faults", { path: "chat/messages", times: 0, do: { drop: true } })

describe("opening a cached chat without a response from the platform", () => {
  for (const [name, newest] of Object.entries({ Short: "Message 50", Long: "Incoming" })) {
    const open = async () => {
      await app.open(name)
      await app.message(newest).waitFor()
    }
    bench(name, open, { time: 0, iterations: 5, warmupTime: 0, warmupIterations: 1 })
  }
})

async function filledChat(name: string, count: number): Promise<string> {
  const conversation = await newChat(ada, name, bob)
  for (let number = 1; number <= count; number++) await write(bob, conversation, `Message ${number}`)
  return conversation
}

/** Returns the median time in which the page was busy during a scroll, and the number of rows it leaves mounted. */
async function measureScrolling(name: string, count: number): Promise<{ work: number; rows: number }> {
  await app.open(name)
  await app.message(`Message ${count}`).tap({ trial: true })
  const busyTime = async () =>
    (await session.send("Performance.getMetrics")).metrics.find(metric => metric.name === "TaskDuration")?.value ?? 0
  const times: number[] = []
  for (let run = 0; run < 9; run++) {
    const before = await busyTime()
    await page.getByTestId("chat.messages").evaluate(scrollUpAndDown)
    times.push((await busyTime()) - before)
  }
  return { work: times.sort((a, b) => a - b)[4]!, rows: await app.messages.count() }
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
    memoizedProps: { isUnsent?: boolean; message?: { uuid: string } } | null
  }
  const seen = new WeakSet<object>()
  const renderedMessages = new Set<string | undefined>()
  const visit = (first: Fiber | null): void => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const { memoizedProps: props, memoizedState: hooks } = fiber
      if (props?.isUnsent === undefined || !hooks) visit(fiber.child)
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
