/*
 * Runs the packed worker in the phone's runtime on this computer and checks its transfers, its
 * local HTTP server and its sleep. Each test signs in, starts a runtime on a temporary folder,
 * hands it the config with reinitSDK, and then talks to it through ask. What the worker stores is
 * read back by an SDK outside it, so an error that cancels itself out within the worker still
 * shows. The tests share one platform, which is closed at the end.
 */
import { readFile, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { setTimeout as sleep } from "node:timers/promises"
import { afterAll, expect, test } from "vitest"
import { readStream, signedIn, storedFile, temporaryFolder } from "../sdk/accounts"
import { control, platform } from "../sdk/platform"
import { packForDesktop } from "./packedWorker"
import { setPlayback, sleepWithApp } from "@/device/worker/sleep"
import type { DriveFile } from "@/worker/records"

/**
 * Packing happens once for the whole file, and each test then starts its own runtime from the
 * result.
 */
const startRuntime = await packForDesktop(platform.address)
afterAll(() => platform.close())

test("the worker runs in the phone's runtime, and what it encrypts can be decrypted elsewhere", async () => {
  const sdk = await signedIn()
  const parent = sdk.config.baseFolderUUID
  // The one byte beyond 20 MiB leaves a short last piece for any chunk size that divides 20 MiB.
  const content = Buffer.alloc(20 * 1024 * 1024 + 1, "Grüße. ")
  const letter = await storedFile(sdk, "letter.txt", content)
  const folder = await temporaryFolder()
  const { ask, messages } = await startRuntime(folder)
  await ask("reinitSDK", { sdkConfig: sdk.config, tmpPath: folder })
  // The name goes into the address below as it is. A worker that decoded it would write "ä
  // 100%.txt", and reading the copy would fail.
  const copy = join(folder, "ä 100%25.txt")
  await ask("downloadFile", { ...letter, id: "1", destination: `file://${copy}` })
  expect((await readFile(copy)).equals(content)).toBe(true)
  // The size is given as 0, yet the whole content has to arrive.
  const file = { id: "2", parent, localPath: copy, name: "copy.txt", size: 0, isShared: false }
  const sent = (await ask("uploadFile", file)) as DriveFile
  expect((await readStream(sdk.cloud().downloadFileToReadableStream(sent))).equals(content)).toBe(true)

  const { port, authToken } = await ask("restartHTTPServer")
  // The first message must already carry the port and token that a later restart returns.
  expect(messages[0]).toMatchObject({ type: "ready", data: { httpPort: port, httpAuthToken: authToken } })
  const record = encodeURIComponent(Buffer.from(JSON.stringify(sent)).toString("base64"))
  const play = (range: string) =>
    fetch(`http://127.0.0.1:${port}/stream?auth=${authToken}&file=${record}`, { headers: { range } })
  // Twenty streams are opened and abandoned, as a player does when it seeks. The next request must
  // still be answered.
  const left = await Promise.all(Array.from({ length: 20 }, () => play("bytes=0-")))
  for (const { body } of left) await body?.cancel()
  const part = await play("bytes=1048570-1048579")
  // The end of a range is inclusive and that of toString is not, hence 1048579 and 1048580. These
  // ten bytes lie on both sides of 1 MiB and read ". Grüße.", with no character cut in two.
  expect([part.status, await part.text()]).toEqual([206, content.toString("utf8", 1048570, 1048580)])
})

test("a suspension in mid-upload stops all activity, and the upload completes an hour later", async () => {
  const sdk = await signedIn()
  const folder = await temporaryFolder()
  const content = Buffer.alloc(20 * 1024 * 1024 + 1, "Grüße. ")
  const localPath = join(folder, "film.mp4")
  await writeFile(localPath, content)
  const { ask, messages, suspend, resumeAnHourLater } = await startRuntime(folder)
  await ask("reinitSDK", { sdkConfig: sdk.config, tmpPath: folder })
  const server = await ask("restartHTTPServer")
  const headers = { Authorization: `Bearer ${server.authToken}` }
  const ping = () => fetch(`http://127.0.0.1:${server.port}/ping`, { headers })
  // The ping leaves a connection open, as a player would.
  await ping()

  // The platform holds these chunks' answers back, so the worker can only become idle by cutting its requests.
  await control("POST", "faults", { path: "file/upload/chunk", times: 1000, do: { reverse: true } })
  const file = { id: "1", parent: sdk.config.baseFolderUUID, localPath, name: "film.mp4", size: 0, isShared: false }
  const upload = ask("uploadFile", file)
  // More than 1 MiB has to be reported before the suspension, so that it falls in the middle of
  // the transfer.
  await expect.poll(async () => (await ask("fetchTransfers")).transfers[0]?.bytes).toBeGreaterThan(1024 * 1024)

  await suspend()
  // The server must be closed as well, including the connection left open above.
  await expect(ping()).rejects.toThrow()
  await control("DELETE", "faults")
  const countRequests = async () => (await control<{ requests: unknown[] }>("GET", "requests")).requests.length
  // The first pause lets the platform read what was sent before, and the second is longer than the pause before a retry.
  await sleep(1000)
  const requests = await countRequests()
  await sleep(1500)
  // An equal count shows that no retry was started during the sleep.
  expect(await countRequests()).toBe(requests)

  resumeAnHourLater()
  const sent = (await upload) as DriveFile
  expect((await readStream(sdk.cloud().downloadFileToReadableStream(sent))).equals(content)).toBe(true)
  // The server comes back with the same port and token, so addresses that a player already has
  // stay valid.
  expect(messages).toContainEqual({ type: "httpServer", data: server })
  expect((await ping()).status).toBe(200)
})

test("a full-screen video streams on behind the app, and until a minute after it was paused", async () => {
  const sdk = await signedIn()
  const film = await storedFile(sdk, "film.mp4", Buffer.alloc(3 * 1024 * 1024, "film"))
  const folder = await temporaryFolder()
  const { ask, idle, worklet } = await startRuntime(folder)
  await ask("reinitSDK", { sdkConfig: sdk.config, tmpPath: folder })
  const { port, authToken } = await ask("restartHTTPServer")
  const record = encodeURIComponent(Buffer.from(JSON.stringify(film)).toString("base64"))
  const stream = async () =>
    (await fetch(`http://127.0.0.1:${port}/stream?auth=${authToken}&file=${record}`).then(r => r.arrayBuffer()))
      .byteLength

  // A minute takes three seconds here.
  const suspend = (afterMs?: number) => worklet.suspend(afterMs && afterMs / 20)
  // The returned function is fed the app's states. It gets a worklet whose delays are divided by
  // 20, so 60,000 ms become 3,000.
  const follow = sleepWithApp({ ...worklet, suspend }, "active")
  // Any object can stand for a player, since it only identifies whose playback is meant.
  const player = {}
  setPlayback(player, "playing")
  follow("background")
  await sleep(1500)
  expect(await stream()).toBe(film.size)

  setPlayback(player, "paused")
  // This request comes right after the pause, well within the three seconds, and still gets the
  // whole film.
  expect(await stream()).toBe(film.size)
  await idle()
  await expect(stream()).rejects.toThrow()

  // Playing again has to wake the worker although the app is still in the background. The server
  // needs a moment, so a failed request counts as 0 bytes and is repeated.
  setPlayback(player, "playing")
  await expect.poll(() => stream().catch(() => 0)).toBe(film.size)
  // With null the player no longer counts at all, and the worker must come to rest again.
  setPlayback(player, null)
  await idle()
})
