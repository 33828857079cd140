/*
 * Runs the socket against a local platform over real WebSocket connections, and against fake
 * sockets where timing or a refusal matters. Each test installs its own host with `setHost` before
 * it connects, because the socket asks the host for its address and for `openSocket` at every
 * attempt. The shared `socket` variable lets the hook after each test stop pending reconnects.
 */
import { afterAll, afterEach, expect, test, vi } from "vitest"
import WebSocket from "ws"
import { control, newAccount, platform } from "../../../tests/sdk/platform"
import { nodeHost } from "../../worker/host/node"
import { type OpenSocket, setHost } from "../host"
import { OrvexSDK } from "../orvexSDK"
import { Socket, type SocketEvent } from "./socket"

/**
 * Adapts a `ws` connection to the host's interface. Messages arrive as buffers, so they are turned
 * into text before the socket sees them.
 */
const openSocket: OpenSocket = (url, on) => {
  const socket = new WebSocket(url)
  socket.on("open", () => on.open())
  socket.on("message", (data: Buffer) => on.message(data.toString()))
  socket.on("error", error => on.error(error))
  socket.on("close", () => on.close())
  return { send: text => socket.send(text), close: () => socket.close() }
}

let socket: Socket
afterEach(() => socket.disconnect())
afterAll(() => platform.close())

/** Creates a socket that records its events. */
function listening() {
  socket = new Socket()
  const heard: (string | SocketEvent)[] = []
  for (const name of ["connected", "disconnected", "socketAuthed", "authFailed"] as const) {
    socket.on(name, () => heard.push(name))
  }
  socket.on("socketEvent", event => heard.push(event))
  return heard
}

async function signedIn() {
  const { email, password } = await newAccount()
  const sdk = new OrvexSDK()
  await sdk.login({ email, password })
  return { email, apiKey: sdk.config.apiKey }
}

test("the platform's events arrive, also after it has closed the connection", async () => {
  setHost(nodeHost({ address: platform.address, openSocket }))
  const { email, apiKey } = await signedIn()
  const heard = listening()
  socket.connect({ apiKey })
  // This second call must do nothing: the first attempt is still under way, so just one
  // "connected" is heard.
  socket.connect({ apiKey })
  await expect.poll(() => heard).toEqual(["connected", "socketAuthed"])
  const emit = (name: string, data: unknown = {}) => control("POST", "emit", { email, name, data })
  await emit("file-rename", { uuid: "a" })
  await emit("fileRename", { uuid: "b" })
  await emit("trash-empty")
  // An unknown name has no entry in `EVENT_TYPES` and is dropped, so the list below has no trace
  // of it.
  await emit("nobodyKnowsThis")

  await fetch(`${platform.address}/control/sockets?email=${email}`, { method: "DELETE" })
  // Eight entries are two from signing in, three known events and three from losing and restoring
  // the connection.
  await expect.poll(() => heard).toHaveLength(8)
  expect(heard).toEqual([
    "connected",
    "socketAuthed",
    { type: "fileRename", data: { uuid: "a" } },
    { type: "fileRename", data: { uuid: "b" } },
    { type: "trashEmpty" },
    "disconnected",
    "connected",
    "socketAuthed"
  ])

  await control("POST", "keys/revoke", { email })
  await fetch(`${platform.address}/control/sockets`, { method: "DELETE" })
  await expect.poll(() => heard.at(-1)).toBe("authFailed")
  // The wait is longer than the first reconnect delay of 1000 ms, so a retry after the refusal
  // would show up here.
  await new Promise(resolve => setTimeout(resolve, 1200))
  expect(heard.at(-1)).toBe("authFailed")
  expect(socket.isConnected()).toBe(false)
})

test("reconnecting to an unreachable platform backs off, and does not throw without an error listener", async () => {
  vi.useFakeTimers()
  let attempts = 0
  // This fake socket reports an error but never a close event.
  const unreachable: OpenSocket = (_url, on) => {
    attempts++
    // The error has to come after this function has returned, because the handlers compare the
    // current connection with the returned one.
    queueMicrotask(() => on.error(new Error("unreachable")))
    return { send() {}, close() {} }
  }
  setHost(nodeHost({ address: "https://orvex.test", openSocket: unreachable }))
  socket = new Socket()
  socket.connect({ apiKey: "k".repeat(32) })
  // Each delay is 1.5 times the one before. One millisecond early there is no new attempt, and the
  // last millisecond brings it.
  for (const [failed, delay] of [1000, 1500, 2250].entries()) {
    await vi.advanceTimersByTimeAsync(delay - 1)
    expect(attempts).toBe(failed + 1)
    await vi.advanceTimersByTimeAsync(1)
    expect(attempts).toBe(failed + 2)
  }
  vi.useRealTimers()
})

test("no connection is opened with an invalid API key", () => {
  const opened = vi.fn<OpenSocket>()
  setHost(nodeHost({ address: platform.address, openSocket: opened }))
  socket = new Socket()
  // 31 characters is one short of the minimum, while the 32 below are just enough.
  socket.connect({ apiKey: "k".repeat(31) })
  expect(opened).not.toHaveBeenCalled()
  socket.connect({ apiKey: "k".repeat(32) })
  expect(opened.mock.lastCall?.[0]).toMatch(/^ws:\/\/127.0.0.1:\d+\/socket.io\/\?EIO=3&transport=websocket&t=\d+$/)
})
