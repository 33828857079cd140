/*
 * Tests the platform's server over HTTP, with a small web app folder on disk: the files it serves,
 * the faults it simulates, its text search, its request log and its reset. The tests share one
 * platform and the user ada, so records and log entries carry over from test to test, while faults
 * are cleared before each one. The reset test has to stay last, because it deletes the account
 * that ada's key belongs to.
 */
import { mkdir, mkdtemp, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest"
import { testPlatform, type User } from "./testClient"

let folder: string
let platform: Awaited<ReturnType<typeof testPlatform>>
let ada: User
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), "localcloud-"))
  const appFolder = join(folder, "app")
  await mkdir(appFolder)
  // This file lies next to the app folder, so the request for /..%2fsecret.txt names a file that
  // exists. Without it, that 404 would prove nothing.
  await writeFile(join(folder, "secret.txt"), "secret")
  for (const [name, content] of Object.entries({
    "index.html": "<app>",
    "sw.js": "worker",
    "core.wasm": "0123456789"
  })) {
    await writeFile(join(appFolder, name), content)
  }
  platform = await testPlatform({ appFolder })
  ada = await platform.user("ada")
})
afterAll(async () => {
  await platform.close()
  await rm(folder, { recursive: true })
})
// A fault with 0 times stays until it is deleted, so it would otherwise spill over into the next
// test.
beforeEach(() => platform.control("DELETE", "faults"))

const fault = (path: string, times: number, effect: Record<string, unknown>) =>
  platform.control("POST", "faults", { path, times, do: effect })

// /drive/x has no file but gets the index page, while /missing.js, /stream and /local/x get a 404
// rather than HTML with status 200.
test.each([
  ["/", 200, "text/html; charset=utf-8", "no-cache"],
  ["/drive/x", 200, "text/html; charset=utf-8", "no-cache"],
  ["/sw.js", 200, "text/javascript; charset=utf-8", "no-cache"],
  ["/core.wasm", 200, "application/wasm", null],
  ["/missing.js", 404, "text/plain; charset=utf-8", null],
  ["/stream?token=x", 404, "text/plain; charset=utf-8", null],
  ["/local/x", 404, "text/plain; charset=utf-8", null],
  ["/..%2fsecret.txt", 404, "text/plain; charset=utf-8", null]
])("A request for the web app's %s gets status %i", async (path, status, type, cacheControl) => {
  const { headers, ...response } = await fetch(platform.address + path).then(answer => ({
    status: answer.status,
    headers: answer.headers
  }))
  expect({ ...response, type: headers.get("Content-Type"), cache: headers.get("Cache-Control") }).toEqual({
    status,
    type,
    cache: cacheControl
  })
})

// The file has ten bytes at offsets 0 to 9, and both ends of a range count: 2-4 gives three bytes.
// An end past the file is cut to 9, a start at 10 gets a 416, and an unknown unit is ignored,
// which gives the whole file.
test.each([
  ["bytes=2-4", 206, "234"],
  ["bytes=7-", 206, "789"],
  ["bytes=-2", 206, "89"],
  ["bytes=8-99", 206, "89"],
  ["bytes=10-", 416, ""],
  ["lines=1-2", 200, "0123456789"]
])("A request for the range %s gets status %i", async (range, status, body) => {
  const response = await fetch(`${platform.address}/core.wasm`, { headers: { Range: range } })
  expect([response.status, await response.text()]).toEqual([status, body])
})

test("A fault affects the given number of requests, and a request whose response is lost still takes effect", async () => {
  const lock = { uuid: "11111111-1111-4111-8111-111111111111", type: "acquire", resource: "auth" }
  const holder = async () => (await platform.control<unknown[]>("GET", "data/locks")).length
  await fault("user/*", 1, { drop: true })
  await expect(ada.post("user/lock", lock)).rejects.toThrow()
  // A dropped request has no effect, so no lock exists yet. Its fault is used up by now, so the
  // next post meets only the lose fault.
  expect(await holder()).toBe(0)
  await fault("user/lock", 1, { lose: true })
  await expect(ada.post("user/lock", lock)).rejects.toThrow()
  expect(await holder()).toBe(1)
  await fault("*", 1, { cut: true })
  await expect(ada.get("user/account")).rejects.toThrow()
  await fault("*", 1, { refuse: { code: "not_today", message: "Not today." } })
  await expect(ada.get("user/account")).rejects.toMatchObject({ code: "not_today", message: "Not today." })
  expect(await ada.get("user/info")).toEqual({ id: ada.id })
})

test("The reverse fault sends responses in reverse order", async () => {
  await fault("dir/present", 4, { reverse: true })
  const answered: number[] = []
  const answers: Promise<unknown>[] = []
  for (const position of [0, 1, 2, 3]) {
    // Not awaited, because this reply comes after those to later posts: waiting for it at position
    // 0 would stall the loop.
    answers.push(ada.post("dir/present", { uuid: ada.baseFolder }).then(() => answered.push(position)))
    // Wait for each request to arrive, so that their order is fixed.
    await expect
      .poll(() => platform.control("GET", "requests?path=dir/present"))
      .toHaveProperty("requests.length", position + 1)
  }
  await Promise.all(answers)
  expect(answered).toEqual([3, 2, 1, 0])
})

test("A simulated outage also affects the connectivity probe, and ends when its fault is removed", async () => {
  await fault("*", 0, { drop: true })
  await expect(fetch(platform.address)).rejects.toThrow()
  await expect(ada.get("user/info")).rejects.toThrow()
  // Control requests are exempt even from a "*" fault, or the outage could not be ended.
  await platform.control("DELETE", "faults")
  expect((await fetch(platform.address, { method: "HEAD" })).status).toBe(200)
})

test("The plain-text search finds an unencrypted text wherever a client stored it", async () => {
  // JSON writes these quotes as \", so a search of the raw request text for the word would find
  // nothing.
  const word = 'a "clear" word'
  const uuid = await ada.addFolder(word, ada.baseFolder)
  await ada.sendChunk({ uuid: "22222222-2222-4222-8222-222222222222", index: 0, parent: uuid }, `…${word}…`)
  await expect(ada.post("dir/exists", { parent: word, nameHashed: "" })).rejects.toThrow()
  const { found } = await platform.control<{ found: { in: string; path?: string }[] }>(
    "GET",
    `find?text=${encodeURIComponent(word)}`
  )
  // The upload's route is absent, since the log keeps only the size and hash of a chunk. The
  // refused dir/exists request is found, because its body is logged too.
  expect(new Set(found.map(place => place.path ?? place.in))).toEqual(
    new Set(["records", "chunks", "dir/create", "dir/exists"])
  )
})

test("The request log lists unknown fields and keeps bodies unchanged", async () => {
  await ada.post("user/publicKey", { email: ada.email, emial: "?" })
  const { requests } = await platform.control<{ requests: unknown[] }>("GET", "requests?path=user/publicKey")
  expect(requests.at(-1)).toMatchObject({
    account: ada.email,
    status: 200,
    body: { email: ada.email, emial: "?" },
    ignored: ["emial"]
  })
})

test("A reset deletes all data, and the platform keeps running", async () => {
  await ada.addFile("forgotten", ada.baseFolder)
  await fault("*", 0, { delay: 1 })
  await platform.control("POST", "reset")
  // The key is unknown now, not merely revoked, because its account is gone.
  await expect(ada.get("user/info")).rejects.toMatchObject({ code: "api_key_not_found" })
  const again = await platform.user("ada")
  expect(await again.post("dir/content", { uuid: "recents" })).toEqual({ folders: [], uploads: [] })
})
