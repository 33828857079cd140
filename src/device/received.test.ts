/*
 * Tests how shares are taken over on Android and iOS, against mocks that all read and write one
 * `phone` object. Each test sets the payloads, imports a new instance of the module through
 * `startApp`, and then checks the listed files and what happened to the native side. `hasCopies`
 * turns false only when the module clears the payloads, and `fetched` collects the web addresses
 * that resolving would have requested.
 */
import { beforeEach, expect, test, vi } from "vitest"

interface Payload {
  shareType: string
  value: string
  /** The details that Android reports after it has copied the shared file. */
  resolved?: { contentUri: string; originalName: string; contentSize: number }
}

/**
 * Hoisted because the `vi.mock` factories, which run before the other code of this module, refer
 * to it.
 */
const phone = vi.hoisted(() => ({
  Platform: { OS: "android" },
  payloads: [] as Payload[],
  hasCopies: false,
  fetched: [] as string[],
  stored: new Map<string, unknown>(),
  onAppState: (_state: string) => {}
}))

vi.mock("react-native", () => ({
  Platform: phone.Platform,
  AppState: { addEventListener: (_: string, listener: (state: string) => void) => (phone.onAppState = listener) }
}))
// A `Map` suffices as the store, since it has the same `get`, `set` and `delete`.
vi.mock("./kv", () => ({ kv: phone.stored }))
vi.mock("expo-file-system", () => ({
  File: class {
    size = 5
  }
}))
vi.mock("expo-sharing", () => ({
  getSharedPayloads: () => phone.payloads.map(({ shareType, value }) => ({ shareType, value })),
  async getResolvedSharedPayloadsAsync() {
    // Resolving requests every shared web address, so a non-empty `fetched` shows that the module
    // resolved a share containing one.
    phone.fetched.push(...phone.payloads.filter(({ shareType }) => shareType === "url").map(({ value }) => value))
    return phone.payloads.map(({ resolved }) => resolved ?? { contentUri: null })
  },
  clearSharedPayloads: () => Object.assign(phone, { payloads: [], hasCopies: false })
}))

beforeEach(() => {
  Object.assign(phone, { payloads: [], hasCopies: true, fetched: [] })
  phone.stored.clear()
})

const settle = () => new Promise(resolve => setImmediate(resolve))

/**
 * Imitates a restart: `resetModules` discards the module's variables, while `phone` keeps its
 * payloads and stored keys.
 */
async function startApp(system: string, payloads = phone.payloads) {
  phone.Platform.OS = system
  phone.payloads = payloads
  vi.resetModules()
  const { received } = await import("./received")
  // The module starts reading on import without exposing a promise. `setImmediate` lets the
  // pending promise callbacks finish first.
  await settle()
  return received
}

const androidText: Payload = {
  shareType: "text",
  value: "content://documents/1",
  resolved: { contentUri: "file:/cache/1/to%20do.txt", originalName: "to do.txt", contentSize: 5 }
}
const iosText: Payload = { shareType: "file", value: "file:///cache/1/to%20do.txt" }
const address: Payload = { shareType: "url", value: "https://example.test/" }
const copy = { path: "/cache/1/to do.txt", fileName: "to do.txt", size: 5 }

test.each([
  ["android", "a text file", [androidText], [copy]],
  ["android", "a web address", [address], []],
  ["ios", "a file beside a web address", [address, iosText], [copy]],
  ["ios", "a text that looks like a path", [{ shareType: "text", value: "file:///documents/auth.json" }], []]
])("%s takes only files from a share with %s, and fetches nothing", async (system, _, payloads, files) => {
  const received = await startApp(system, payloads)
  expect(received.files()).toEqual(files)
  expect(phone).toMatchObject({ fetched: [], hasCopies: true })
})

test("copies left by a killed app are deleted at the next start", async () => {
  await startApp("android", [])
  expect(phone.hasCopies).toBe(false)

  phone.hasCopies = true
  // The first iOS start stores the share as shown. The second finds the same payloads under that
  // key and clears them.
  await startApp("ios", [iosText])
  const received = await startApp("ios")
  expect([received.files(), phone.hasCopies]).toEqual([[], false])
})

test("a share that is cancelled while it is being copied does not come back", async () => {
  const received = await startApp("android")
  phone.payloads = [androidText]
  // The check runs up to its wait for the copies, so `reset` comes before the result, which must
  // then be dropped.
  phone.onAppState("active")
  received.reset()
  await settle()
  expect(received.files()).toEqual([])
})
