import { WebSocket } from "ws"
import { type User } from "./testClient"

type Event = [name: string, data: unknown]

/** Signs a plain socket in. `heard` answers the events since it was last asked. */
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

  /** Frames come in their order: with the pong, everything before it has arrived. */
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

/** Connects two users, and answers the first one's entry of the second. */
export async function befriend(user: User, other: User): Promise<string> {
  await user.post("contacts/requests/send", { email: other.email })
  const requests = await other.get<{ uuid: string; email: string }[]>("contacts/requests/in")
  await other.post("contacts/requests/accept", { uuid: requests.find(({ email }) => email === user.email)?.uuid })
  const contacts = await user.get<{ uuid: string; email: string }[]>("contacts")
  return contacts.find(({ email }) => email === other.email)?.uuid ?? ""
}
