import type { Page } from "playwright-core"
import { afterAll, afterEach } from "vitest"
import { type Flow, openApp } from "../flow"
import { type Credentials, elsewhere, register, signIn } from "../people"
import type { OrvexSDK } from "@/sdk"

export interface Person {
  credentials: Credentials
  /** An SDK that is signed in as the same user, acting as a second device. */
  sdk: OrvexSDK
}

/** Registers a user with a nickname who has `contacts` as contacts. */
export async function newPerson(flow: Flow, nickname: string, ...contacts: Person[]): Promise<Person> {
  const credentials = await register(flow)
  const sdk = await elsewhere(flow, credentials)
  await sdk.user().updateNickname({ nickname })
  // Mark the keys as exported, so that the export reminder does not interrupt the test.
  await sdk.user().didExportMasterKeys()
  for (const contact of contacts) {
    await contact.sdk.contacts().sendRequest({ email: credentials.email })
    for (const request of await sdk.contacts().incomingRequests()) await sdk.contacts().acceptRequest(request)
  }
  return { credentials, sdk }
}

/** Creates a chat through the SDK and returns its uuid. */
export async function newChat(owner: Person, name: string, ...members: Person[]): Promise<string> {
  const contacts = (await owner.sdk.contacts().all()).filter(({ email }) =>
    members.some(member => member.credentials.email === email)
  )
  const conversation = await owner.sdk.chats().create({ contacts })
  await owner.sdk.chats().editConversationName({ conversation, name })
  return conversation
}

export const write = ({ sdk }: Person, conversation: string, message: string): Promise<string> =>
  sdk.chats().sendMessage({ conversation, message, replyTo: "" })

/** Returns the texts that the platform has for a chat, oldest first. */
export const textsOf = async ({ sdk }: Person, conversation: string): Promise<string[]> =>
  (await sdk.chats().messages({ conversation }))
    .sort((a, b) => a.sentTimestamp - b.sentTimestamp)
    .map(({ message }) => message)

/** Lets the platform refuse requests to `path`. With `times` 0 it does so until the faults are deleted. */
export const refuse = (flow: Flow, path: string, times = 1): Promise<unknown> =>
  flow.control("POST", "faults", { path, times, do: { refuse: { code: "forbidden", message: `Refused ${path}.` } } })

/** Signs in, opens the chats tab and waits until realtime events arrive. */
export async function openChats(flow: Flow, { credentials }: Person): Promise<ChatScreens> {
  await signIn(flow, credentials)
  await flow.page.getByRole("tab", { name: "Chats" }).tap()
  await untilConnected(flow, credentials)
  return chatScreens(flow.page)
}

/** Opens Ada's app, with Bob as her contact, for all tests of a file. Faults are removed after each test. */
export async function setUpChatsFlow() {
  const flow = await openApp()
  afterEach(() => flow.control("DELETE", "faults"))
  afterAll(() => flow.close())
  const ada = await newPerson(flow, "Ada")
  const bob = await newPerson(flow, "Bob", ada)
  return { flow, ada, bob, app: await openChats(flow, ada) }
}

export async function untilConnected(flow: Flow, { email }: Credentials): Promise<void> {
  while (!(await flow.control<string[]>("GET", "sockets")).includes(email)) await flow.page.waitForTimeout(50)
}

export type ChatScreens = ReturnType<typeof chatScreens>

function chatScreens(page: Page) {
  const field = page.getByPlaceholder("Type a message")
  const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).filter({ visible: true })
  const row = (name: string) => page.getByTestId("chats.item").filter({ hasText: name })
  const messages = page.getByTestId("chat.message")
  const message = (text: string) =>
    messages.filter({ has: page.getByTestId("chat.message.content").getByText(text, { exact: true }) })
  const choose = (name: string) => page.getByRole("menu").getByText(name, { exact: true }).tap()

  async function leave(): Promise<void> {
    if ((await field.count()) > 0) await button("Back").last().tap()
    await field.waitFor({ state: "detached" })
  }

  return {
    page,
    field,
    button,
    row,
    messages,
    message,
    /** Presses an entry of the open menu or action sheet. */
    choose,
    leave,
    notice: (text: string) => page.getByRole("alert").filter({ hasText: text }),
    /** Opens a chat from the list, after leaving the open one. */
    async open(name: string): Promise<void> {
      await leave()
      await row(name).tap()
      await field.waitFor()
    },
    async send(text: string): Promise<void> {
      await field.fill(text)
      await button("Send").tap()
    },
    async act(text: string, action: string): Promise<void> {
      await message(text).tap()
      await choose(action)
    }
  }
}
