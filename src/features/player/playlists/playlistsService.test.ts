/*
 * Runs `playlistsService` against a test platform through a signed-in worker, to check edits that
 * collide with changes made elsewhere. Calling `updatePlaylist` directly plays the other device,
 * because it changes the stored file but not the query cache. The tests share one platform and run
 * in order, so playlists left by one are still there in the next, and later tests pick theirs out
 * by name.
 */
import { randomUUID } from "node:crypto"
import { afterAll, expect, test, vi } from "vitest"
import { platform } from "../../../../tests/sdk/platform"
import { signedInWorker } from "../../../../tests/worker/startWorker"
import { queryClient } from "@/core/query/queryClient"
import { reinitSDK } from "@/core/sdk/sdk"
import { authService } from "@/core/services/authService"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"
import { BASE_QUERY_KEY, playlistsQueryGet, playlistsQueryUpdate } from "../queries/playlists"
import { readPlaylists, updatePlaylist } from "./playlistFiles"
import { playlistsService } from "./playlistsService"

// The prompts answer at once, so `createPlaylist` makes a playlist called "New" and deletions are
// confirmed. Vitest hoists these mocks above the imports.
vi.mock("@/core/prompts/askForText", () => ({ askForText: () => Promise.resolve("New") }))
vi.mock("@/core/prompts/confirm", () => ({ confirm: () => Promise.resolve(true) }))

// Loading the app's modules has pointed the SDK at the default address.
setHost(nodeHost({ address: platform.address }))
const worker = await signedInWorker()
authService.setSDKConfig(worker.sdkConfig)
reinitSDK(worker.sdkConfig)
/**
 * App code that calls `nodeWorker` reaches the test worker through this spy. Tests that replace
 * the implementation must put `worker.ask` back, or the following calls would still get theirs.
 */
const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(worker.ask)
afterAll(() => platform.close())

const uuid = randomUUID()
const storage = { mime: "audio/mpeg", size: 1, bucket: "b", key: "k", version: 2, chunks: 1, region: "r" }
const files = ["a.mp3", "b.mp3", "c.mp3"].map(name => ({ ...storage, uuid: randomUUID(), name, playlist: uuid }))

test("an edit keeps the tracks that were added elsewhere, and a playlist that was deleted there does not come back", async () => {
  const playlist = { uuid, name: "Walk", created: 1, updated: 1, files: files.slice(0, 2) }
  await updatePlaylist(playlist)
  playlistsQueryUpdate({ updater: await readPlaylists() })

  await updatePlaylist({ ...playlist, files })
  // The `playlist` passed in and the cache both know only a and b, while the stored file has a, b
  // and c. Removing a must leave b and c, so the edit has to start from the stored file.
  await playlistsService.removeTrack(playlist, files[0]!)
  const [saved] = await readPlaylists()
  expect(saved?.files).toEqual(files.slice(1))
  expect(playlistsQueryGet()).toEqual([saved])

  await worker.ask("deleteFile", { uuid: saved!.fileUUID })
  await expect(playlistsService.removeTrack(playlist, files[1]!)).rejects.toThrow("no longer exists")
  // The refused edit must also drop the playlist from the cache, not just leave the platform
  // unchanged.
  expect([await readPlaylists(), playlistsQueryGet()]).toEqual([[], []])
})

test("a playlist created after the list could not be fetched does not hide the others", async () => {
  await updatePlaylist({ uuid: randomUUID(), name: "Old", created: 1, updated: 1, files: [] })
  queryClient.clear()
  const queryFn = () => Promise.reject(new ConnectionError())
  // `prefetchQuery` swallows the error, which leaves a failed query without data. A list built
  // from that alone would hold "New" but not "Old".
  await queryClient.prefetchQuery({ queryKey: [BASE_QUERY_KEY], queryFn, retry: false })
  await playlistsService.createPlaylist("trackPlayer")
  const names = playlistsQueryGet()?.map(({ name }) => name)
  expect(names?.sort()).toEqual(["New", "Old"])
})

test("an edit that was held up by an outage keeps what another device has changed meanwhile", async () => {
  const playlist = { uuid, name: "Run", created: 1, updated: 1, files }
  await updatePlaylist(playlist)
  proxy.mockImplementation(async (...call) => {
    if (call[0] === "uploadFile") {
      // Restoring the spy first keeps the upload inside `updatePlaylist` from landing here again
      // and recursing without end.
      proxy.mockImplementation(worker.ask)
      await updatePlaylist({ ...playlist, files: files.slice(1) })
    }
    return worker.ask(...call)
  })
  await playlistsService.removeTrack(playlist, files[2]!)
  const saved = (await readPlaylists()).find(({ name }) => name === "Run")
  // The other device removed a and this one removes c, so only b may remain. Saving the a and b
  // worked out before the outage would bring a back.
  expect(saved?.files).toEqual([files[1]])
})

test("a playlist that was changed elsewhere is deleted, although its new file cannot be downloaded", async () => {
  const playlist = { uuid, name: "Swim", created: 1, updated: 1, files }
  await updatePlaylist(playlist)
  playlistsQueryUpdate({ updater: await readPlaylists() })
  await updatePlaylist({ ...playlist, files: [] })
  // A plain error is not a connection error, so `readPlaylists` would fall back to the cached
  // version, whose `fileUUID` is out of date by now. The deletion has to find the current file
  // without its content.
  proxy.mockImplementation((...call) =>
    call[0] === "downloadFile" ? Promise.reject(new Error("Refused")) : worker.ask(...call)
  )
  await playlistsService.deletePlaylist(playlist)
  // The check itself downloads the remaining playlists, so downloads must work again.
  proxy.mockImplementation(worker.ask)
  const remaining = [await readPlaylists(), playlistsQueryGet()!]
  expect(remaining.flat().filter(({ name }) => name === "Swim")).toEqual([])
})
