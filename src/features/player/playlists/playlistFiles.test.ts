/*
 * Tests how `readPlaylists` treats damaged files, lost connections and failed downloads, with a
 * mocked worker in place of the cloud. Each test fills `folder`, from which the mock answers both
 * the folder listings and the downloads. The downloads still write real temporary files, so their
 * removal can be checked too.
 */
import { randomUUID } from "node:crypto"
import { beforeEach, expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { eventBus } from "@/core/eventBus"
import { reinitSDK } from "@/core/sdk/sdk"
import { paths } from "@/core/storage/paths"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { CannotOpenError } from "@/sdk/crypto/cannotOpenError"
import { readPlaylists } from "./playlistFiles"

/** The content of each file in the playlists folder by name, or the error that its download fails with. */
let folder: Record<string, string | Error>

// Folders have their name as UUID, so `parent` tells which level is listed: an unknown parent
// counts as the base folder and yields `.orvex`, which yields `playlists`, which yields the files.
// Every operation except a download is answered as a listing. No folder needs creating, because
// both are found at the first look.
vi.spyOn(nodeWorker, "proxy").mockImplementation(async (operation: string, ...[params]: unknown[]) => {
  const { parent, name, destination } = params as { parent: string; name: string; destination: string }
  if (operation === "downloadFile") {
    const content = folder[name]!
    if (content instanceof Error) throw content
    return files.write(destination, content)
  }
  if (parent === ".orvex") return [{ type: "directory", uuid: "playlists", name: "playlists" }]
  if (parent !== "playlists") return [{ type: "directory", uuid: ".orvex", name: ".orvex" }]
  // The name doubles as the file's UUID, so the tests can expect file names in `fileUUID`.
  return Object.entries(folder).map(([name, text]) => ({ type: "file", uuid: name, name, size: String(text).length }))
})

/**
 * `fields` come last and override the defaults. `JSON.stringify` drops a field that is undefined,
 * which is how a test leaves out `created`.
 */
const playlist = (name: string, fields = {}) =>
  JSON.stringify({ name, uuid: randomUUID(), created: 1, updated: 2, files: [], ...fields })

/**
 * This is not emptied between tests, so the exact comparison in the last test also fails if an
 * earlier test shows a notice.
 */
const notices: string[] = []
eventBus.subscribe("notice", ({ text }) => void notices.push(text))

beforeEach(() => reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" }))

test("invalid playlist files are skipped, and unknown keys are kept", async () => {
  const valid = `${randomUUID()}.json`
  // The name is checked first: the part before the first dot must be a UUID, so a leading blank
  // disqualifies a file, while the ending is trimmed and lowercased, so ".JSON " passes. The
  // content comes next, where a single incomplete track rejects the whole playlist.
  folder = {
    [valid]: playlist("valid", { colour: "red", fileUUID: "outdated" }),
    [`${randomUUID()}.JSON `]: playlist("capitals"),
    [` ${randomUUID()}.json`]: playlist("leading blank"),
    [`${randomUUID()}.txt`]: playlist("other extension"),
    "notes.json": playlist("no uuid"),
    [`${randomUUID()}.json`]: "a shopping list",
    [`${randomUUID()}.json`]: playlist("missing field", { created: undefined }),
    [`${randomUUID()}.json`]: playlist("incomplete track", { files: [{ uuid: "u", name: "a.mp3" }] }),
    [`${randomUUID()}.json`]: new CannotOpenError()
  }
  // The array must match in length as well, so this also proves that the other files were left
  // out. The "outdated" `fileUUID` in the content loses to that of the file it was read from.
  expect(await readPlaylists()).toMatchObject([{ name: "valid", colour: "red", fileUUID: valid }, { name: "capitals" }])
  expect(await files.list(paths.temporaryDownloads())).toEqual([])
})

test("a lost connection fails the whole read instead of shortening the list", async () => {
  folder = { [`${randomUUID()}.json`]: playlist("valid"), [`${randomUUID()}.json`]: new ConnectionError() }
  await expect(readPlaylists()).rejects.toThrow(ConnectionError)
})

test("playlists that cannot be downloaded now keep their former version, and the reason is shown", async () => {
  const [unchanged, changed, added] = [randomUUID(), randomUUID(), randomUUID()]
  folder = {
    [`${unchanged}.json`]: playlist("unchanged", { uuid: unchanged }),
    [`${changed}.json`]: playlist("changed", { uuid: changed })
  }
  // With "older" as its `fileUUID`, this entry no longer matches the listed file and has to be
  // downloaded again, whereas "unchanged" still matches and is not.
  const cached = (await readPlaylists()).map(known =>
    known.uuid === changed ? { ...known, fileUUID: "older" } : known
  )

  const isFull = new Error("ENOSPC: no space left on device")
  folder = { [`${unchanged}.json`]: isFull, [`${changed}.json`]: isFull, [`${added}.json`]: isFull }
  // Two downloads fail here: "changed" falls back to its cached version and "added" has none, so
  // it is missing. Only the first failure is shown, hence one notice.
  expect(await readPlaylists(cached)).toEqual(cached)
  expect(notices).toEqual(["Not enough local disk space available."])
  // Without cached playlists nothing is left to return, so the error is thrown instead of an empty
  // list.
  await expect(readPlaylists()).rejects.toThrow(isFull)
})
