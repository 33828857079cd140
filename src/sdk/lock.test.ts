import { afterAll, afterEach, expect, test, vi } from "vitest"
import { control, type Credentials, newAccount, platform } from "../../tests/sdk/platform"
import { OrvexSDK } from "./orvexSDK"

afterAll(() => platform.close())
afterEach(() => vi.useRealTimers())

async function signedIn(credentials: Credentials): Promise<OrvexSDK> {
  const sdk = new OrvexSDK()
  await sdk.login(credentials)
  return sdk
}

interface LockRequest {
  account: string
  body: { type: string; resource: string; uuid: string }
}

/** Returns the requests that the platform received for the drive's lock. */
async function requests(email: string) {
  const { requests } = await control<{ requests: LockRequest[] }>("GET", "requests?path=user/lock")
  const own = requests.filter(({ account, body }) => account === email && body.resource === "drive-write")
  return { types: own.map(({ body }) => body.type), uuids: own.map(({ body }) => body.uuid) }
}

test("however many tasks overlap under one lock, the platform sees one acquisition and one release", async () => {
  const credentials = await newAccount()
  const { driveWrite } = (await signedIn(credentials))._locks
  const seen = (...types: string[]) => expect.poll(async () => (await requests(credentials.email)).types).toEqual(types)
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] })

  let finish = () => {}
  const work = new Promise<void>(resolve => (finish = resolve))
  const tasks = Array.from({ length: 50 }, (_, index) =>
    driveWrite.hold(() => (index % 5 === 0 ? driveWrite.hold(() => work) : work))
  )
  await seen("acquire")
  vi.advanceTimersByTime(5000)
  await seen("acquire", "refresh")
  vi.advanceTimersByTime(5000)
  await seen("acquire", "refresh", "refresh")
  vi.advanceTimersByTime(2000)
  finish()
  await Promise.all(tasks)
  vi.advanceTimersByTime(60_000)
  await seen("acquire", "refresh", "refresh", "release")
})

test("after a failed release the next task acquires the lock again", async () => {
  const credentials = await newAccount()
  const { driveWrite } = (await signedIn(credentials))._locks
  await driveWrite.acquire()
  const refuse = { code: "forbidden", message: "You are not allowed to do this." }
  await control("POST", "faults", { path: "user/lock", email: credentials.email, times: 2, do: { refuse } })
  await expect(driveWrite.release()).rejects.toThrow(refuse.message)
  // A second release succeeds, because this instance already considers the lock released.
  await driveWrite.release()

  await driveWrite.hold(async () => {})
  await driveWrite.hold(async () => {})
  const { types, uuids } = await requests(credentials.email)
  expect(types).toEqual(["acquire", "release", "release", "acquire", "release", "acquire", "release"])
  expect(uuids[3]).toBe(uuids[0])
  expect(uuids[5]).not.toBe(uuids[0])
})

test("a task waits while another device holds the lock, and continues when that device is gone", async () => {
  const credentials = await newAccount()
  const [gone, waiting] = [await signedIn(credentials), await signedIn(credentials)]
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] })
  await gone._locks.driveWrite.acquire()

  let acquired = false
  const task = waiting._locks.driveWrite.hold(async () => void (acquired = true))
  await expect.poll(async () => (await requests(credentials.email)).types).toEqual(["acquire", "acquire"])
  expect(acquired).toBe(false)
  await control("POST", "settings", { clockOffset: 16_000 })
  await task
  expect(acquired).toBe(true)
})

test("a lock that another device took over during an outage is not shared with new tasks", async () => {
  const credentials = await newAccount()
  const [offline, other] = [await signedIn(credentials), await signedIn(credentials)]
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] })
  await offline._locks.driveWrite.acquire()
  await control("POST", "settings", { clockOffset: 32_000 })
  await other._locks.driveWrite.acquire()
  vi.advanceTimersByTime(5000)
  await expect.poll(async () => (await requests(credentials.email)).types.at(-1)).toBe("refresh")

  const order: string[] = []
  const task = offline._locks.driveWrite.hold(async () => void order.push("new task"))
  await expect.poll(async () => (await requests(credentials.email)).types.at(-1)).toBe("acquire")
  order.push("other device is done")
  await other._locks.driveWrite.release()
  await task
  expect(order).toEqual(["other device is done", "new task"])
})

test("a lock that could not be refreshed in time is acquired again before another task shares it", async () => {
  const credentials = await newAccount()
  const { driveWrite } = (await signedIn(credentials))._locks
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval", "Date"] })
  await driveWrite.hold(async () => {
    vi.setSystemTime(Date.now() + 16_000)
    await driveWrite.hold(async () => {})
  })
  expect((await requests(credentials.email)).types).toEqual(["acquire", "acquire", "release"])
})

test("a long series of short tasks lets a waiting device go first", async () => {
  const credentials = await newAccount()
  const [busy, waiting] = [await signedIn(credentials), await signedIn(credentials)]
  const { driveWrite } = busy._locks
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval", "performance"] })
  const order: string[] = []
  const shortTask = () =>
    driveWrite.hold(async () => {
      driveWrite.linger()
      order.push("task")
    })
  await driveWrite.acquire()
  const other = waiting._locks.driveWrite.hold(async () => void order.push("other device"))
  await expect.poll(async () => (await requests(credentials.email)).types).toEqual(["acquire", "acquire"])

  vi.advanceTimersByTime(10_001)
  await shortTask()
  await driveWrite.release()
  await Promise.all([shortTask(), other])
  expect(order).toEqual(["task", "other device", "task"])
})
