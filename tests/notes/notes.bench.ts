import type { Page } from "playwright-core"
import { afterAll, test } from "vitest"
import { compare, type Measurement, report, timed } from "../measure"
import { answer, backToList, choose, editor, type NotesFlow, openNotes, row, storeNote, typeAtEnd } from "./openNotes"

// What the list and the checklist cost in the built app: times as ratios, renders and sorts as counts.

const flows: NotesFlow[] = []
afterAll(() => Promise.all(flows.map(flow => flow.close())))

const small = await accountWith(100)
const { page, device } = small

// The list is fetched again after a start and whenever the socket reports a change.
const refetched = () => page.waitForResponse("**/v3/notes").then(() => page.waitForTimeout(1500))

await page.addInitScript(installCounters)
await Promise.all([refetched(), page.reload()])

test("a refetch", async () => {
  report(
    "Rows rendered by a refetch of the same notes",
    await rendersOf(page, "notes.list.content", () =>
      Promise.all([refetched(), small.control("POST", "emit", { email: small.user.email, name: "noteNew", data: {} })])
    ),
    0
  )
})

test("typing in a note", async () => {
  await storeNote(device, "Diary")
  await row(page, "Diary").tap()
  await page.waitForTimeout(2000)
  const requestsBefore = await noteRequests()
  await Promise.all([refetched(), typeAtEnd(page, "One pause in typing")])
  const requests = (await noteRequests()).slice(requestsBefore.length)
  // The text is read before it is saved, and again when its edit is announced.
  for (const [path, limit] of Object.entries({ "notes/content/edit": 1, notes: 1, "notes/content": 2 })) {
    report(`Requests to ${path} for one pause in typing`, requests.filter(each => each === path).length, limit)
  }
  report(
    "Rows rendered by an own save",
    await rendersOf(page, "notes.list.content", () => Promise.all([refetched(), backToList(page)])),
    1
  )
})

test("opening a note", async () => {
  for (const type of ["text", "code", "rich"] as const) await storeNote(device, type, "<p>Hello</p>", type)
  for (const type of ["text", "code"]) {
    await compare(`Opening a ${type} note, against a rich one`, {
      limit: 1.1,
      measured: opening(type),
      baseline: opening("rich")
    })
  }
})

test("typing in a checklist", async () => {
  await storeNote(device, "Packing", '<ul data-checked="false"><li>Row</li></ul>'.repeat(500), "checklist")
  await row(page, "Packing").tap()
  await page.getByTestId("notes.checklist.field").nth(3).tap()
  await page.waitForTimeout(1000)
  report(
    "Rows of a checklist of 500 rendered by a key press",
    await rendersOf(page, "notes.checklist.field", () => page.keyboard.type("x")),
    1
  )
  await backToList(page)
})

test("trashing many notes", async () => {
  await addNotes(small, 98)
  await Promise.all([refetched(), page.reload()])
  for (const entry of ["Select all", "Trash"]) {
    await page.getByTestId("notes.header.menu").tap()
    await choose(page, entry)
  }
  await page.evaluate(() => (counters.sorts = 0))
  await answer(page)
  while ((await device.notes().trashed()).length < 200) await page.waitForTimeout(500)
  await page.waitForTimeout(1500)
  report("Sorts of the list while 200 notes are trashed", await page.evaluate(() => counters.sorts), 20)
})

test("starting in the notes tab", async () => {
  // The SDK of this process talks to one platform at a time, so each account is filled before the next is opened.
  const hundred = await accountWith(100)
  const large = await accountWith(5000)
  await compare("Starting with 5,000 cached notes, against 100", {
    limit: 2,
    measured: starting(large),
    baseline: starting(hundred),
    warmUps: 0
  })
})

/** Measures the time from the tap on a note until its editor shows the text. */
function opening(title: string): Measurement {
  return async () => {
    const time = await timed(async () => {
      await row(page, title).tap()
      await editor(page).getByText("Hello").waitFor()
    })()
    await backToList(page)
    return time
  }
}

async function accountWith(count: number): Promise<NotesFlow> {
  const flow = await openNotes()
  flows.push(flow)
  await flow.page.goto("about:blank")
  await addNotes(flow, count)
  await open(flow)
  // Wait until the list has been cached on disk.
  await flow.page.waitForTimeout(3000)
  return flow
}

async function addNotes({ device }: NotesFlow, count: number): Promise<void> {
  for (let made = 0; made < count; made += 100) {
    const titles = Array.from({ length: Math.min(100, count - made) }, (_, index) => `Note ${made + index}`)
    await Promise.all(titles.map(title => device.notes().create({ title })))
  }
}

async function open({ page, address }: NotesFlow): Promise<void> {
  await page.goto(`${address}/notes`)
  await page.getByTestId("notes.list.content").first().waitFor()
}

function starting(flow: NotesFlow): Measurement {
  return async () => {
    const time = await timed(() => open(flow))()
    // A page that stayed open would refetch its list during the other account's measurement.
    await flow.page.goto("about:blank")
    return time
  }
}

async function noteRequests(): Promise<string[]> {
  const { requests } = await small.control<{ requests: { path: string }[] }>("GET", "requests?path=notes*")
  return requests.map(({ path }) => path)
}

/** How many different elements with this test id React rendered anew during `action`. */
async function rendersOf(page: Page, testID: string, action: () => Promise<unknown>): Promise<number> {
  await page.evaluate(() => counters.rendered.clear())
  await action()
  await page.waitForTimeout(300)
  return page.evaluate(id => [...counters.rendered].filter(({ dataset }) => dataset.testid === id).length, testID)
}

declare global {
  var counters: { rendered: Set<HTMLElement>; sorts: number }
}

/** Runs in the page before the app. React reports every commit to the hook of its developer tools, in any build. */
function installCounters(): void {
  interface Fiber {
    child: Fiber | null
    sibling: Fiber | null
    stateNode: unknown
    memoizedProps: object
  }
  globalThis.counters = { rendered: new Set(), sorts: 0 }
  const known = new WeakSet<object>()
  const visit = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      if (fiber.stateNode instanceof HTMLElement && !known.has(fiber.memoizedProps)) {
        known.add(fiber.memoizedProps)
        counters.rendered.add(fiber.stateNode)
      }
      visit(fiber.child)
    }
  }
  Reflect.set(globalThis, "__REACT_DEVTOOLS_GLOBAL_HOOK__", {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current)
  })
  Array.prototype.sort = new Proxy(Array.prototype.sort, {
    apply(sort, list: unknown[], compare: unknown[]) {
      if (list[0] instanceof Object && "pinned" in list[0]) counters.sorts++
      return Reflect.apply(sort, list, compare) as unknown
    }
  })
}
