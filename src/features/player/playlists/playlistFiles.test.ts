import { randomUUID } from "node:crypto"
import { beforeEach, expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { reinitSDK } from "@/core/sdk/sdk"
import { paths } from "@/core/storage/paths"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { readPlaylists } from "./playlistFiles"

/** The content of each file in the playlists folder by name, or the error that its download fails with. */
let folder: Record<string, string | Error>

vi.spyOn(nodeWorker, "proxy").mockImplementation(async (operation: string, ...[params]: unknown[]) => {
  const { parent, name, destination } = params as { parent: string; name: string; destination: string }
  if (operation === "downloadFile") {
    const content = folder[name]!
    if (content instanceof Error) throw content
    return files.write(destination, content)
  }
  if (parent === ".orvex") return [{ type: "directory", uuid: "playlists", name: "playlists" }]
  if (parent !== "playlists") return [{ type: "directory", uuid: ".orvex", name: ".orvex" }]
  return Object.entries(folder).map(([name, text]) => ({ type: "file", uuid: name, name, size: String(text).length }))
})

const playlist = (name: string, fields = {}) =>
  JSON.stringify({ name, uuid: randomUUID(), created: 1, updated: 2, files: [], ...fields })

beforeEach(() => reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" }))

test("invalid playlist files are skipped, and unknown keys are kept", async () => {
  const valid = `${randomUUID()}.json`
  folder = {
    [valid]: playlist("valid", { colour: "red", fileUUID: "outdated" }),
    [`${randomUUID()}.JSON `]: playlist("capitals"),
    [` ${randomUUID()}.json`]: playlist("leading blank"),
    [`${randomUUID()}.txt`]: playlist("other extension"),
    "notes.json": playlist("no uuid"),
    [`${randomUUID()}.json`]: "a shopping list",
    [`${randomUUID()}.json`]: playlist("missing field", { created: undefined }),
    [`${randomUUID()}.json`]: playlist("incomplete track", { files: [{ uuid: "u", name: "a.mp3" }] }),
    [`${randomUUID()}.json`]: new Error("The data could not be decrypted.")
  }
  expect(await readPlaylists()).toMatchObject([{ name: "valid", colour: "red", fileUUID: valid }, { name: "capitals" }])
  expect(await files.list(paths.temporaryDownloads())).toEqual([])
})

test("a lost connection fails the whole read instead of shortening the list", async () => {
  folder = { [`${randomUUID()}.json`]: playlist("valid"), [`${randomUUID()}.json`]: new ConnectionError() }
  await expect(readPlaylists()).rejects.toThrow(ConnectionError)
})
