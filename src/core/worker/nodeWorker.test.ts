/*
 * Drives a real `NodeWorker` against a fake host, with the tests playing the part of the worker.
 * The mocked module records posted requests and keeps the callbacks passed to `start`, through
 * which the helpers report readiness, answer requests by id or end the worker. A typical test
 * starts the worker, makes calls, waits a task for the requests to be posted, and then answers
 * them. Requests and the start count are reset before each test, but the transfers store is
 * shared.
 */
import { beforeEach, expect, test, vi } from "vitest"
import type { RequestMessage, WorkerMessage } from "@/worker/messages"
import type { Transfer } from "@/worker/records"
import { ANONYMOUS_SDK_CONFIG } from "../constants"
import { NodeWorker } from "./nodeWorker"
import { renewStreamURL } from "./streamURL"
import { useTransfersStore } from "./useTransfersStore"

/** A fake worker host. The tests read its requests, respond to them and simulate crashes. */
const host = vi.hoisted(() => ({
  requests: [] as RequestMessage[],
  starts: 0,
  // Does nothing until the fake `start` replaces it with the message callback of the worker
  // started last. `die` gets the exit callback in the same way.
  say: (_message: unknown): void => {},
  die: (): void => {}
}))

// Vitest moves this call above the imports, so its factory relies on `host`, which `vi.hoisted`
// creates equally early.
vi.mock("@/device/worker/workerHost", () => ({
  workerHost: {
    async start(onMessage: (message: unknown) => void, onExit: () => void) {
      host.starts++
      host.say = onMessage
      host.die = onExit
    },
    // The clone keeps each request as it was when posted, and throws if a message contains
    // something that cannot be cloned, such as a function.
    post: (message: RequestMessage) => void host.requests.push(structuredClone(message))
  }
}))

const say = (message: WorkerMessage) => host.say(message)
/**
 * Tests below rely on this port and token being the first server address that a worker learns.
 */
const ready = () => say({ type: "ready", data: { success: true, httpPort: 8080, httpAuthToken: "beef" } })
/**
 * A timer fires only after the pending promise callbacks have run, which gives the worker time to
 * start the host or post its requests.
 */
const nextTask = () => new Promise(resolve => setTimeout(resolve))
const asked = () => host.requests.map(({ data }) => data.function)
const answer = (request: RequestMessage | undefined, result?: unknown) =>
  say({ type: "response", id: request?.id ?? "", data: { success: true, result } })
const reinit = { sdkConfig: ANONYMOUS_SDK_CONFIG, tmpPath: "/tmp" }

beforeEach(() => {
  host.requests = []
  host.starts = 0
})

async function startedWorker(): Promise<NodeWorker> {
  const worker = new NodeWorker()
  const started = worker.start()
  // The host must have started before `ready` is called, or the message would go to the callback
  // of an earlier worker or to none.
  await nextTask()
  ready()
  await started
  return worker
}

test("calls made before the worker is ready start it once, and each gets its own response", async () => {
  const worker = new NodeWorker()
  const calls = [worker.proxy("chatUnread"), worker.proxy("ping")]
  await nextTask()
  expect([host.starts, host.requests.length]).toEqual([1, 0])
  ready()
  await nextTask()
  // Answering in reverse order shows that responses are matched by id and not by their sequence.
  answer(host.requests[1], "pong")
  answer(host.requests[0], 3)
  expect(await Promise.all(calls)).toEqual([3, "pong"])
})

test("an error from the worker keeps its name, message and code", async () => {
  const worker = await startedWorker()
  const call = worker.proxy("fetchNotes")
  await nextTask()
  // The code is present only in `stringified`, so the rejected error can have it only if that JSON
  // was read.
  const error = { name: "APIError", message: "No.", stack: "there", stringified: '{"code":"forbidden"}' }
  say({ type: "response", id: host.requests[0]!.id, data: { success: false, error } })
  await expect(call).rejects.toMatchObject({ name: "APIError", message: "No.", stack: "there", code: "forbidden" })
})

test("when the worker dies its calls fail with connection errors, and the next call restarts it for the same account", async () => {
  const worker = await startedWorker()
  const calls = [worker.proxy("reinitSDK", reinit), worker.proxy("fetchNotes")]
  // Handlers are attached before the worker dies, so that no rejection is reported as unhandled.
  const failures = Promise.allSettled(calls)
  await nextTask()
  host.die()
  for (const failure of await failures) {
    expect(failure).toMatchObject({ reason: { name: "ConnectionError", message: "Node worker is not responding." } })
  }
  expect(worker.buildStreamURL(video)).toBeNull()

  host.requests = []
  const next = worker.proxy("ping")
  await nextTask()
  ready()
  await nextTask()
  // The first `reinitSDK` was never answered, yet its parameters are sent again after the restart,
  // and `ping` waits until that request has succeeded.
  expect(asked()).toEqual(["reinitSDK"])
  expect(host.requests[0]!.data.params).toEqual(reinit)
  answer(host.requests[0])
  await nextTask()
  expect(asked()).toEqual(["reinitSDK", "ping"])
  answer(host.requests[1], "pong")
  expect(await next).toBe("pong")
})

test("a response requested for one account is not delivered after switching to another", async () => {
  const worker = await startedWorker()
  // This call gets no answer, and the empty handler keeps a rejection of it from failing the test
  // run.
  void worker.proxy("reinitSDK", { ...reinit, sdkConfig: { ...ANONYMOUS_SDK_CONFIG, apiKey: "a" } }).catch(() => {})
  const notes = worker.proxy("fetchNotes")
  await nextTask()
  const next = worker.proxy("reinitSDK", reinit)
  // The second `reinitSDK` is still unanswered here, so the request to switch is enough to abort
  // the older call.
  await expect(notes).rejects.toThrow("Aborted")
  answer(host.requests.at(-1))
  await next
})

test("a failed start rejects all waiting calls, and the next call tries again", async () => {
  const worker = new NodeWorker()
  const waiting = Promise.allSettled([worker.start(), worker.proxy("ping")])
  await nextTask()
  say({ type: "ready", data: { success: false, error: { name: "Error", message: "No room.", stringified: "{}" } } })
  expect((await waiting).map(({ status }) => status)).toEqual(["rejected", "rejected"])
  expect(worker.ready).toBe(false)
  const again = worker.start()
  await nextTask()
  ready()
  await again
  // Two starts in total mean that the two waiting calls shared the first one.
  expect([host.starts, worker.ready]).toEqual([2, true])
})

const video = {
  mime: "video/mp4",
  size: 5,
  uuid: "u",
  bucket: "b",
  key: "schlüssel",
  version: 2,
  chunks: 1,
  region: "r",
  name: "film.mp4"
}

test("a stream URL contains the current server address and only the file fields that the server needs", async () => {
  const worker = await startedWorker()
  say({ type: "httpServer", data: { port: 9090, authToken: "cafe" } })
  const url = new URL(worker.buildStreamURL(video)!)
  expect([url.origin, url.pathname, url.searchParams.get("auth")]).toEqual(["http://127.0.0.1:9090", "/stream", "cafe"])
  const { name: _, ...file } = video
  // The "ü" in the key checks that the text is encoded as UTF-8 before base64. The name is left
  // out of the URL.
  expect(JSON.parse(Buffer.from(url.searchParams.get("file")!, "base64").toString())).toEqual(file)
  // Port 0 means that no server can be reached, so there is no URL to build.
  say({ type: "httpServer", data: { port: 0, authToken: "cafe" } })
  expect(worker.buildStreamURL(video)).toBeNull()
})

test("subscribers are notified only when the server changes, and can then renew an old stream URL", async () => {
  const worker = await startedWorker()
  const old = worker.buildStreamURL(video)!
  const renewed: (string | null)[] = []
  worker.httpServer.subscribe(server => renewed.push(renewStreamURL(server, old)))
  // This repeats the address from `ready`, so it must not notify. Only the change to 9090 and the
  // end of the worker add entries to `renewed`.
  say({ type: "httpServer", data: { port: 8080, authToken: "beef" } })
  say({ type: "httpServer", data: { port: 9090, authToken: "cafe" } })
  const current = worker.buildStreamURL(video)
  const foreign = "https://example.test/stream?auth=x&file=y"
  // A URL that does not belong to the stream server comes back unchanged.
  expect(renewStreamURL(worker.httpServer.getState(), foreign)).toBe(foreign)
  host.die()
  expect(renewed).toEqual([current, null])
})

test("transfer reports replace the list, and unknown messages are ignored", async () => {
  await startedWorker()
  const transfer: Transfer = {
    id: "one",
    type: "uploadFile",
    itemType: "file",
    name: "a",
    size: 2,
    bytes: 1,
    state: "started",
    finishedTimestamp: 0
  }
  say({
    type: "transfers",
    data: { transfers: [transfer], finishedTransfers: [], speed: 1, remaining: 1, progress: 50 }
  })
  // These go through `host.say` because the typed helper would not accept them. One has a known
  // type but no data, and the earlier report must survive them all.
  for (const strange of [{ type: "later", data: {} }, { type: "transfers" }, null, "text"]) host.say(strange)
  expect(useTransfersStore.getState()).toMatchObject({ transfers: [transfer], progress: 50 })
})
