import { type ChildProcess, fork } from "node:child_process"
import { once } from "node:events"
import { join } from "node:path"
import { setTimeout as sleep } from "node:timers/promises"
import { expect, vi } from "vitest"
import { signedIn, temporaryFolder } from "../sdk/accounts"
import { control, platform } from "../sdk/platform"
import { seededNumbers } from "../sdk/seededNumbers"
import { buildProgram } from "../services/buildProgram"
import type { Command, MemberSetup, ShownMessage } from "./memberApp"
import type { OrvexSDK } from "@/sdk"

const NAMES = ["Ada", "Bob", "Cleo"]
/** So small that the messages missed during an interruption do not always fit into one page. */
const PAGE_SIZE = 5
const MESSAGES = 12
/** While an app is away, the others write more than a page. */
const ABSENCE_MS = 2000

export const buildMember = (): Promise<string> => buildProgram(join(import.meta.dirname, "memberProcess.ts"))

/** Lets three members write at once over a bad line, with apps that are killed at random, until all show the same. */
export async function writeAtOnce(program: string, seed: number): Promise<void> {
  await control("POST", "settings", { pageSize: PAGE_SIZE })
  const below = seededNumbers(seed)
  const people = await Promise.all(NAMES.map(signedIn))
  const conversation = await newChat(people)
  const members = await Promise.all(people.map(sdk => openMember(program, sdk, conversation)))
  const deleted = new Set<string>()
  let writing = members.length

  async function write(index: number): Promise<string[]> {
    const texts = Array.from({ length: MESSAGES }, (_, number) => `${NAMES[index]} ${number + 1}`)
    for (const text of texts) {
      await members[index]!.ask({ text })
      await sleep(below(500))
      // The platform may refuse this too.
      if (below(4) === 0) await changeEarlierMessage(index).catch(() => {})
      if (below(8) === 0) await members[index]!.restart({ awayFor: below(2) * ABSENCE_MS, scrollsUp: below(2) === 0 })
    }
    writing--
    return texts
  }

  /** Edits or deletes one of the latest messages on another device of its sender, who has seen it arrive. */
  async function changeEarlierMessage(index: number): Promise<void> {
    const sdk = people[index]!
    const screen = await members[index]!.ask({})
    const arrived = new Set(screen.flatMap(({ text, status }) => (status === "sent" ? text : [])))
    const latest = await sdk.chats().messages({ conversation })
    const own = latest.filter(({ senderId, message }) => senderId === sdk.config.userId && arrived.has(message))
    const message = own[below(own.length || 1)]
    if (!message) return
    if (below(2) === 0) {
      deleted.add(withoutEdits(message.message))
      await sdk.chats().deleteMessage(message)
    } else await sdk.chats().editMessage({ ...message, message: `${message.message}!` })
  }

  async function injectFaults(): Promise<void> {
    const refuse = { code: "forbidden", message: "Refused." }
    while (writing > 0) {
      const effects = [{ delay: below(1500) }, { cut: true }, { lose: true }, { drop: true }, { refuse }]
      const { email } = people[below(people.length)]!.config
      const path = ["chat/*", "chat/send", "chat/messages", "chat/conversations"][below(4)]!
      if (below(4) === 0) await control("DELETE", `sockets?email=${email}`)
      else await control("POST", "faults", { path, email, times: 1, do: effects[below(effects.length)] })
      await sleep(below(300))
    }
  }

  try {
    const [, ...written] = await Promise.all([injectFaults(), ...members.map((_, index) => write(index))])
    const compare = async () => {
      const texts = await allTexts(people[0]!, conversation)
      const screens = await Promise.all(members.map(member => member.ask({})))
      const failed = new Set(screens.flat().flatMap(({ status, text }) => (status === "failed" ? text : [])))
      for (const [index, screen] of screens.entries()) {
        const others = screen.filter(({ status }) => status !== "failed")
        // The older pages are loaded only when the user scrolls up.
        const loaded = texts.slice(-Math.max(others.length, PAGE_SIZE))
        expect(others, `on the screen of ${NAMES[index]}`).toEqual(loaded.map(text => ({ text, status: "sent" })))
      }
      const sent = texts.map(withoutEdits)
      const arrived = (own: string[]) =>
        own.filter(text => sent.includes(text) || !(failed.has(text) || deleted.has(text)))
      expect(written.map(own => sent.filter(text => own.includes(text)))).toEqual(written.map(arrived))
    }
    // A refused fetch is tried again after up to half a minute, and a lost connection too.
    await vi.waitFor(compare, { timeout: 180_000, interval: 100 })
  } finally {
    for (const member of members) member.kill()
  }
}

const withoutEdits = (text: string): string => text.replace(/!+$/, "")

/** Returns the texts that the platform has for a chat, oldest first. */
async function allTexts(sdk: OrvexSDK, conversation: string): Promise<string[]> {
  const texts: string[] = []
  for (let timestamp: number | undefined; ;) {
    const page = await sdk.chats().messages({ conversation, timestamp })
    if (page.length === 0) return texts
    page.sort((a, b) => a.sentTimestamp - b.sentTimestamp)
    texts.unshift(...page.map(({ message }) => message))
    timestamp = page[0]!.sentTimestamp
  }
}

async function newChat([owner, ...others]: OrvexSDK[]): Promise<string> {
  if (!owner) throw new Error("A chat needs an owner.")
  for (const other of others) {
    await owner.contacts().sendRequest({ email: other.config.email })
    for (const request of await other.contacts().incomingRequests()) await other.contacts().acceptRequest(request)
  }
  return owner.chats().create({ contacts: await owner.contacts().all() })
}

/** Starts a member's app. It keeps its stored data when it is killed and started again. */
async function openMember(program: string, sdk: OrvexSDK, conversation: string) {
  const folder = await temporaryFolder()
  const setup: Omit<MemberSetup, "scrollsUp"> = {
    address: platform.address,
    sdkConfig: sdk.config,
    conversation,
    settingsFile: join(folder, "settings.json")
  }
  const env = { ...process.env, TMPDIR: folder, TEST_DATABASE: join(folder, "database") }

  async function start(scrollsUp = false): Promise<ChildProcess> {
    const app = fork(program, [JSON.stringify({ ...setup, scrollsUp })], { env })
    await once(app, "message")
    return app
  }
  let app = await start()
  return {
    async ask(command: Command): Promise<ShownMessage[]> {
      app.send(command)
      const [messages] = (await once(app, "message")) as [ShownMessage[]]
      return messages
    },
    kill: () => void app.kill("SIGKILL"),
    async restart({ awayFor, scrollsUp }: { awayFor: number; scrollsUp: boolean }): Promise<void> {
      app.kill("SIGKILL")
      await sleep(awayFor)
      app = await start(scrollsUp)
    }
  }
}
