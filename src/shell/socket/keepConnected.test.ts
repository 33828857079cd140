/*
 * Runs `keepConnected` with a real `Socket` against a test platform. The tests change the app
 * state, the network state and the sign-in from outside, then ask the platform through `control`
 * whose sockets are open, or watch a query until it has new data. They cover when a connection
 * exists, what is refetched once it opens, how attempts are spaced and how damaged frames are
 * treated. All tests share one socket, so each starts with the connection state that the one
 * before has left.
 */
import { QueryObserver } from "@tanstack/react-query"
import { afterAll, beforeEach, expect, test, vi } from "vitest"
import WebSocket, { WebSocketServer } from "ws"
import { control, newAccount, platform } from "../../../tests/sdk/platform"
import { switchTo } from "../../../tests/standIns/appState"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { useNetInfoStore } from "@/core/query/netInfo"
import { queryClient } from "@/core/query/queryClient"
import { authService } from "@/core/services/authService"
import { Socket } from "@/core/socket/socket"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { useAppStateStore } from "@/core/useAppStateStore"
import { BASE_QUERY_KEY as MESSAGES_QUERY_KEY } from "@/features/chats/queries/chatMessages"
import { BASE_QUERY_KEY as NOTE_CONTENT_QUERY_KEY } from "@/features/notes/queries/noteContent"
import { OrvexSDK } from "@/sdk"
import { setHost } from "@/sdk/host"
import { settings } from "@/settings"
import { nodeHost } from "@/worker/host/node"
import { keepConnected } from "./keepConnected"

vi.stubGlobal("WebSocket", WebSocket)
Object.assign(settings, { socket: platform.address })
// Importing the app's modules has set their own host, so replace it.
setHost(nodeHost({ address: platform.address }))

const socket = new Socket()
keepConnected(socket)
const heard: unknown[] = []
socket.events.subscribe("socketEvent", event => void heard.push(event))

const connected = () => control<string[]>("GET", "sockets")
/**
 * Opening and closing take a moment to reach the platform, so this polls until exactly these users
 * are connected. An empty list waits until nobody is.
 */
const becomes = (emails: string[]) => vi.waitFor(async () => expect(await connected()).toEqual(emails))

/**
 * Logs in with a separate SDK instance and takes over only its API key. Each call creates a new
 * account, so the returned email tells its socket from those of earlier users.
 */
async function signIn(): Promise<string> {
  const sdk = new OrvexSDK()
  const account = await newAccount()
  await sdk.login(account)
  // The key is stored before the user counts as signed in, so that it is there when the socket
  // connects.
  authService.setSDKConfig({ ...ANONYMOUS_SDK_CONFIG, apiKey: sdk.config.apiKey })
  authService.setIsAuthed(true)
  return account.email
}

beforeEach(() => {
  // This also signs out the user of the previous test; the first test relies on the same effect to
  // close a connection.
  mmkvInstance.clearAll()
  useAppStateStore.setState({ setupDone: true })
  // The array is emptied in place, because the subscriber above keeps pushing to this same one.
  heard.length = 0
})
afterAll(() => platform.close())

test("events arrive while a user is signed in and online and the app is in the foreground", async () => {
  const ada = await signIn()
  await becomes([ada])
  switchTo("background")
  await becomes([])
  switchTo("active")
  await becomes([ada])
  useNetInfoStore.setState({ hasInternet: false })
  await becomes([])
  useNetInfoStore.setState({ hasInternet: true })
  await becomes([ada])

  mmkvInstance.clearAll()
  await becomes([])
  const bob = await signIn()
  await becomes([bob])
  // Ada's event is sent first. If it still reached this socket, `heard` would hold two events and
  // the comparison below would fail.
  await control("POST", "emit", { email: ada, name: "noteNew", data: {} })
  await control("POST", "emit", { email: bob, name: "noteDeleted", data: { note: "a" } })
  await vi.waitFor(() => expect(heard).toEqual([{ type: "noteDeleted", data: { note: "a" } }]))
})

test("visible data is refetched after a lost connection, again if the platform refuses it at first", async () => {
  await signIn()
  await vi.waitFor(() => expect(socket.connected).toBe(true))
  let messages = ["one"]
  let isRefused = false
  // Refuses a single fetch and then answers normally again.
  const queryFn = async () => {
    if (!isRefused) return messages
    isRefused = false
    throw new Error("Refused.")
  }
  // Without `retry: false` the query could recover from the refusal by itself, and the test would
  // prove nothing about the reconnection.
  const shown = new QueryObserver(queryClient, { queryKey: ["messages"], queryFn, retry: false })
  const unsubscribe = shown.subscribe(() => {})
  await vi.waitFor(() => expect(shown.getCurrentResult().data).toEqual(["one"]))
  // Both values change before the connection is dropped, so the first refetch is refused and only
  // a further one can bring the second message.
  messages = ["one", "two"]
  isRefused = true
  await control("DELETE", "sockets")
  await vi.waitFor(() => expect(shown.getCurrentResult().data).toEqual(["one", "two"]), { timeout: 5000 })
  unsubscribe()
})

const LIVE_QUERIES = {
  "a chat message": [MESSAGES_QUERY_KEY, { conversation: "open" }],
  "an edited note": [NOTE_CONTENT_QUERY_KEY, { uuid: "open" }]
}

for (const [change, queryKey] of Object.entries(LIVE_QUERIES)) {
  test(`${change} that was sent just before the socket connected is fetched`, async () => {
    // No socket opens in the background, so the query can be set up before there is a connection.
    switchTo("background")
    await signIn()
    let texts = ["one"]
    const shown = new QueryObserver(queryClient, { queryKey, queryFn: async () => texts })
    const unsubscribe = shown.subscribe(() => {})
    switchTo("active")
    await shown.refetch()
    // Proves that the refetch ended before the socket was open. The text added next can therefore
    // only arrive through another fetch.
    expect(socket.connected).toBe(false)
    texts = ["one", "two"]
    await vi.waitFor(() => expect(shown.getCurrentResult().data).toEqual(["one", "two"]), { timeout: 5000 })
    unsubscribe()
  })
}

test("a chat message is fetched although the first fetch is still running when the socket connects", async () => {
  switchTo("background")
  await signIn()
  let texts = ["one"]
  const queryFn = async () => {
    // The answer is taken before the wait, so a fetch that began before the change returns the old
    // texts, even though it ends after the socket has connected.
    const answer = texts
    await vi.waitFor(() => expect(socket.connected).toBe(true))
    return answer
  }
  const shown = new QueryObserver(queryClient, { queryKey: [MESSAGES_QUERY_KEY, { conversation: "new" }], queryFn })
  const unsubscribe = shown.subscribe(() => {})
  texts = ["one", "two"]
  switchTo("active")
  await vi.waitFor(() => expect(shown.getCurrentResult().data).toEqual(texts), { timeout: 5000 })
  unsubscribe()
})

test("a lost connection is reopened immediately, and a refused one with increasing delays", async () => {
  const email = await signIn()
  await becomes([email])
  const states: string[] = []
  const subscription = socket.events.subscribe("state", state => void states.push(state))
  await control("DELETE", "sockets")
  // The exact list also shows that no failed attempt came between the loss and the new connection.
  await vi.waitFor(() => expect(states).toEqual(["disconnected", "connected"]), { timeout: 500 })

  vi.useFakeTimers({ toFake: ["setTimeout", "Date"] })
  // Each attempt ends at once in another disconnection and never touches the network, so the time
  // between attempts consists of the delays alone.
  const opened = vi.spyOn(socket, "connect").mockImplementation(() => socket.disconnect())
  socket.disconnect()
  // The delays add up to 10.5 seconds for the first six attempts. After two more, they stay at 30 seconds.
  for (const [passed, attempts] of [
    [499, 0],
    [1, 1],
    [10_000, 6],
    [24_000, 8],
    [29_999, 8],
    [1, 9],
    [60_000, 11]
  ] as const) {
    // `passed` is added to the time already elapsed, and `attempts` is the running total. After
    // 499 ms there is no attempt and 1 ms later there is one, so the first delay is 500 ms. In the
    // last step, 60 seconds hold two delays of 30, which takes the total from 9 to 11.
    await vi.advanceTimersByTimeAsync(passed)
    expect(opened).toHaveBeenCalledTimes(attempts)
  }
  opened.mockRestore()
  vi.useRealTimers()
  subscription.remove()
})

test("malformed frames are ignored, and an unresponsive connection is closed", async () => {
  // With port 0 the system picks a free port, which is known only once the server is listening.
  const server = new WebSocketServer({ port: 0, host: "127.0.0.1" })
  await new Promise(resolve => server.once("listening", resolve))
  const { port } = server.address() as { port: number }
  const received: string[] = []
  const client = new Promise<WebSocket>(resolve => server.once("connection", resolve))
  // The address is not set back afterwards, so this has to remain the last test that connects.
  Object.assign(settings, { socket: `http://127.0.0.1:${port}/path` })
  authService.setSDKConfig({ ...ANONYMOUS_SDK_CONFIG, apiKey: "k".repeat(32) })
  // The clock is replaced before connecting, so that the timers the socket starts run on the fake
  // one.
  vi.useFakeTimers({ toFake: ["setTimeout", "setInterval"] })
  socket.connect()
  const platformSide = await client
  platformSide.on("message", (data: Buffer) => received.push(data.toString()))
  const say = (...frames: string[]) => frames.forEach(frame => platformSide.send(frame))

  say("0{", '0"x"', "0null", '0{"pingInterval":"often"}', "42", "42[]", "42{}", "42[1]", "4", "41", '42["authed",7]')
  // The test's key has 32 characters and is not a valid API key, so the client does not send it.
  say('42["authed",false]', '42["alone"]', '42["many",1,2]')
  // The exact match shows that neither the malformed frames nor the `authed` ones were passed on
  // as events. Of several arguments only the first is kept, so `1,2` arrives as `1`.
  await vi.waitFor(() => expect(heard).toEqual([{ type: "alone" }, { type: "many", data: 1 }]))
  expect(received).toEqual(["40", expect.stringMatching(/^42\["authed",\d+\]$/)])
  await vi.advanceTimersByTimeAsync(3000)
  // `slice(2)` leaves out the two frames that were checked above.
  await vi.waitFor(() => expect(received.slice(2)).toEqual(["2", expect.stringMatching(/^42\["authed",/)]))

  // Listens before the clock moves, so that the closing cannot be missed. The server has not
  // answered the client's last frames, which is what makes the connection unresponsive.
  const closed = new Promise(resolve => platformSide.on("close", resolve))
  await vi.advanceTimersByTimeAsync(15_000)
  await closed
  vi.useRealTimers()
  server.close()
})
