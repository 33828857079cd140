import { randomBytes } from "node:crypto"
import { afterAll, expect, test, vi } from "vitest"
import { openApp, openSecondBrowser } from "../flow"
import { seededNumbers } from "../sdk/seededNumbers"
import { type ChatScreens, newChat, newPerson, openChats, refuse, textsOf } from "./openChats"

const MESSAGES = 3
const seed = Number(process.env.SEED ?? randomBytes(4).readUInt32LE())
const below = seededNumbers(seed)
const pause = (limit: number) => new Promise(resolve => setTimeout(resolve, below(limit)))

const flow = await openApp()
const browsers = [flow, await openSecondBrowser(flow), await openSecondBrowser(flow)]
afterAll(async () => {
  for (const browser of browsers.reverse()) await browser.close()
})

/** Returns a screen's messages from top to bottom, without those that were refused, and these apart. */
async function shownBy({ messages }: ChatScreens): Promise<{ sent: string[]; refused: string[] }> {
  const rows = await messages.evaluateAll(elements =>
    elements
      .map(element => ({
        top: element.getBoundingClientRect().top,
        isRefused: element.querySelector("[aria-label='Not sent']") !== null,
        text: `${element.querySelector("[data-testid='chat.message.content']")?.textContent}${element.ariaBusy === "true" ? " (pending)" : ""}`
      }))
      // The list keeps the rows that it does not need above the screen.
      .filter(({ top }) => top >= 0)
      .sort((one, other) => one.top - other.top)
  )
  const textsThat = (isRefused: boolean) => rows.filter(row => row.isRefused === isRefused).map(({ text }) => text)
  return { sent: textsThat(false), refused: textsThat(true) }
}

async function injectFaults(isOver: () => boolean): Promise<void> {
  while (!isOver()) {
    const effects = [{ delay: below(1500) }, { cut: true }, { lose: true }, { drop: true }]
    const kind = below(8)
    if (kind === 0) await flow.control("DELETE", "sockets")
    else if (kind === 1) await refuse(flow, "chat/send")
    else await flow.control("POST", "faults", { path: "chat/*", times: 1, do: effects[below(effects.length)] })
    await pause(300)
  }
  await flow.control("DELETE", "faults")
}

async function write(app: ChatScreens, name: string): Promise<string[]> {
  const texts = Array.from({ length: MESSAGES }, (_, index) => `${name} ${index + 1}`)
  for (const text of texts) {
    await app.send(text)
    if (below(10) > 0) await pause(700)
    else {
      await app.page.reload()
      await app.field.waitFor()
    }
  }
  return texts
}

test(`three people who write at once over a bad line see the same messages, in the order of writing (SEED=${seed})`, async () => {
  const ada = await newPerson(flow, "Ada")
  const bob = await newPerson(flow, "Bob", ada)
  const cleo = await newPerson(flow, "Cleo", ada)
  const conversation = await newChat(ada, "Crowd", bob, cleo)
  const apps = await Promise.all([ada, bob, cleo].map((person, index) => openChats(browsers[index]!, person)))
  for (const app of apps) {
    // Tall enough for all messages, because the list renders only those in view.
    await app.page.setViewportSize({ width: 390, height: 2400 })
    await app.open("Crowd")
  }

  let isOver = false
  const faults = injectFaults(() => isOver)
  const written = await Promise.all(apps.map((app, index) => write(app, ["Ada", "Bob", "Cleo"][index]!)))
  isOver = true
  await faults

  const compare = async () => {
    const stored = await textsOf(ada, conversation)
    const screens = await Promise.all(apps.map(shownBy))
    expect(screens.map(({ sent }) => sent)).toEqual(apps.map(() => stored))
    const refused = screens.flatMap(screen => screen.refused)
    const accepted = written.map(texts => texts.filter(text => !refused.includes(text)))
    expect(written.map(texts => stored.filter(text => texts.includes(text)))).toEqual(accepted)
  }
  await vi.waitFor(compare, { timeout: 60_000, interval: 300 })
})
