import { afterAll } from "vitest"
import { WebSocket } from "ws"
import { testPlatform, type User } from "./testClient"

type Event = [name: string, data: unknown]

/** Starts a platform with two users for all tests of a file, and closes it after the last one. */
export async function setUpTwoUsers() {
  const platform = await testPlatform()
  afterAll(() => platform.close())
  return { platform, ada: await platform.user("ada"), bob: await platform.user("bob") }
}

/** Opens an authenticated WebSocket. `heard` returns the events received since its previous call. */
export async function listen(address: string, { key }: User): Promise<{ heard: () => Promise<Event[]> }> {
  const socket = new WebSocket(`${address.replace("http", "ws")}/socket.io/?EIO=3&transport=websocket&t=${Date.now()}`)
  let events: Event[] = []
  let answered = () => {}
  socket.on("message", (data: Buffer) => {
    const frame = data.toString()
    if (frame.startsWith("42")) events.push(JSON.parse(frame.slice(2)) as Event)
    if (frame === "3") answered()
  })
  await new Promise(open => socket.once("open", open))
  socket.send(`42["auth",{"apiKey":"${key}"}]`)

  /** Pings and waits for the pong. Frames arrive in order, so all earlier events have been received by then. */
  async function heard(): Promise<Event[]> {
    const pong = new Promise<void>(resolve => (answered = resolve))
    socket.send("2")
    await pong
    const last = events.filter(([name]) => name !== "authed")
    events = []
    return last
  }
  await heard()
  return { heard }
}

/** Makes two users contacts and returns the UUID of `other` in the contact list of `user`. */
export async function befriend(user: User, other: User): Promise<string> {
  await user.post("contacts/requests/send", { email: other.email })
  const requests = await other.get<{ uuid: string; email: string }[]>("contacts/requests/in")
  await other.post("contacts/requests/accept", { uuid: requests.find(({ email }) => email === user.email)?.uuid })
  const contacts = await user.get<{ uuid: string; email: string }[]>("contacts")
  return contacts.find(({ email }) => email === other.email)?.uuid ?? ""
}
