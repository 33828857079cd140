/*
 * Tests the realtime socket at the level of raw text frames, where "42" precedes a JSON array of
 * an event name and its data. connect opens a socket and consumes the two opening frames; signedIn
 * adds the exchange of the API key. The last test revokes ada's key, so tests that use it have to
 * come before.
 */
import { expect, test } from "vitest"
import { WebSocket } from "ws"
import { type User } from "./testClient"
import { setUpTwoUsers } from "./testPeople"

const { platform, ada, bob } = await setUpTwoUsers()

/** Opens a raw WebSocket whose frames can be read one at a time. */
async function connect() {
  const socket = new WebSocket(`${platform.address.replace("http", "ws")}/socket.io/?EIO=3&transport=websocket&t=1`)
  const frames: string[] = []
  let wake = () => {}
  socket.on("message", (data: Buffer) => {
    frames.push(data.toString())
    wake()
  })
  // Created at once, so that a close before anyone awaits it is not missed.
  const closed = new Promise(resolve => socket.once("close", resolve))
  const next = async () => {
    // Frames may arrive before or after this call, hence the queue. Only one call may wait at a
    // time: a second one would replace wake and leave the first waiting forever.
    while (frames.length === 0) await new Promise<void>(resolve => (wake = resolve))
    return frames.shift()
  }
  const handshake = await next()
  expect(await next()).toBe("40")
  return { send: (frame: string) => socket.send(frame), next, closed, handshake, close: () => socket.close() }
}

async function signedIn({ key }: User) {
  const socket = await connect()
  socket.send(`42["auth",${JSON.stringify({ apiKey: key })}]`)
  expect(await socket.next()).toBe('42["authed",true]')
  return socket
}

test("A client that sends a valid API key is confirmed immediately", async () => {
  const socket = await connect()
  expect(socket.handshake).toMatch(/^0\{"sid":"[^"]+","upgrades":\[\],"pingInterval":3000,"pingTimeout":20000\}$/)
  // This gets no reply, so the next frame read belongs to the "authed" check.
  socket.send("40")
  socket.send(`42["authed",${Date.now()}]`)
  expect(await socket.next()).toBe('42["authed",false]')
  socket.send(`42["auth",{"apiKey":"${ada.key}"}]`)
  expect(await socket.next()).toBe('42["authed",true]')
  socket.send("2")
  expect(await socket.next()).toBe("3")
  socket.send('42["authed",1]')
  expect(await socket.next()).toBe('42["authed",true]')
  socket.close()
})

test("A client with an invalid API key is notified and disconnected", async () => {
  const socket = await connect()
  socket.send('42["auth",{"apiKey":"quillwort"}]')
  expect(await socket.next()).toBe('42["authFailed"]')
  await socket.closed
})

test("An event reaches all connections of its receivers and nobody else, until their API key is revoked", async () => {
  const mine = [await signedIn(ada), await signedIn(ada)]
  const [theirs, nobody] = [await signedIn(bob), await connect()]
  const emit = (email: string, name: string) => platform.control("POST", "emit", { email, name, data: { note: 1 } })

  await emit(ada.email, "noteArchived")
  for (const socket of mine) expect(await socket.next()).toBe('42["noteArchived",{"note":1}]')
  await emit(bob.email, "noteRestored")
  // Frames arrive in order, so this being bob's first event shows that noteArchived did not reach
  // him.
  expect(await theirs.next()).toBe('42["noteRestored",{"note":1}]')

  await platform.control("POST", "keys/revoke", { email: ada.email })
  await emit(ada.email, "noteDeleted")
  // The sockets stay open after the revocation. Had noteDeleted been sent to them, it would be
  // read here before the reply.
  for (const socket of [...mine, nobody]) {
    socket.send('42["authed",1]')
    expect(await socket.next()).toBe('42["authed",false]')
  }
  await platform.control("DELETE", "sockets")
  await Promise.all([...mine, theirs, nobody].map(socket => socket.closed))
})
