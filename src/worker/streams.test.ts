/*
 * Tests the worker's local HTTP server, which streams decrypted drive files to players. One
 * worker, one uploaded film and one server address are set up once and shared by the tests. The
 * sign-out test moves the worker to another account, and the tests after it still use the same
 * film and address, so both must keep working across that change.
 */
import { randomUUID } from "node:crypto"
import { writeFile } from "node:fs/promises"
import { get, type IncomingMessage, type Server } from "node:http"
import { join } from "node:path"
import { text } from "node:stream/consumers"
import { afterAll, beforeAll, expect, test } from "vitest"
import { countRequests } from "../../tests/control"
import { control, platform } from "../../tests/sdk/platform"
import { type SignedInWorker, signedInWorker } from "../../tests/worker/startWorker"
import type { HTTPServerAddress } from "./messages"
import type { DriveFile } from "./records"

const MiB = 1024 * 1024
/**
 * The phrase has 19 bytes, which do not divide 1 MiB evenly, so data shifted by 1 MiB would change
 * the text.
 */
const content = Buffer.alloc(30 * MiB, "A film of the sea. ")

let ada: SignedInWorker
let film: DriveFile
let server: HTTPServerAddress

beforeAll(async () => {
  ada = await signedInWorker()
  film = await upload("film.mp4")
  server = await ada.ask("restartHTTPServer")
})
afterAll(() => platform.close())

async function upload(name: string): Promise<DriveFile> {
  const localPath = join(ada.folder, name)
  await writeFile(localPath, content)
  const file = { name, localPath, parent: ada.sdkConfig.baseFolderUUID, size: 0, isShared: false }
  const item = await ada.ask("uploadFile", { ...file, id: randomUUID() })
  return item.type === "file" ? item : expect.unreachable("A file was uploaded.")
}

/**
 * Base64 can contain `+`, `/` and `=`, which have to be escaped in a query.
 */
const encoded = (file: object) => encodeURIComponent(Buffer.from(JSON.stringify(file)).toString("base64"))

/**
 * Resolves as soon as the headers arrive, with the body still unread. Without an agent, each
 * request has its own connection, so a stalled one cannot hold up another.
 */
function open(path: string, headers: Record<string, string> = {}): Promise<IncomingMessage> {
  return new Promise((resolve, reject) => {
    get({ host: "127.0.0.1", port: server.port, path, headers, agent: false }, resolve).on("error", reject)
  })
}

const stream = (file: object = film, range?: string) =>
  open(`/stream?auth=${server.authToken}&file=${encoded(file)}`, range ? { range } : {})

const chunkRequests = () => countRequests(control, "file/download/chunk")

test("a request with the token can read the decrypted file or a range of it", async () => {
  const whole = await stream()
  expect(whole.headers).toMatchObject({ "content-type": "video/mp4", "content-security-policy": "sandbox" })
  expect(await text(whole)).toBe(content.toString())
  // Both ends of a range are inclusive, so this asks for the four bytes around the 1 MiB mark. The
  // end of `toString` is exclusive, hence `MiB + 2` below.
  const part = await stream(film, `bytes=${MiB - 2}-${MiB + 1}`)
  expect([part.statusCode, part.headers["content-range"]]).toEqual([206, `bytes 1048574-1048577/${content.length}`])
  expect(await text(part)).toBe(content.toString("utf8", MiB - 2, MiB + 2))

  const bearer = { authorization: `Bearer ${server.authToken}` }
  // In order: the token in a header instead of the query, twice, then no token, a wrong token, an
  // unusable file record, and a range that starts just after the last byte.
  const answers = [
    await open("/ping", bearer),
    await open(`/stream?file=${encoded(film)}`, { ...bearer, range: "bytes=0-0" }),
    await open("/ping"),
    await open(`/stream?auth=guessed&file=${encoded(film)}`),
    await stream({ ...film, key: "" }),
    await stream(film, `bytes=${content.length}-`)
  ]
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([200, 206, 401, 401, 400, 416])
  answers.forEach(answer => answer.destroy())
})

test("stalled or disconnected players block neither each other nor a download", async () => {
  const before = await chunkRequests()
  // No player reads its body, so the server has to stop fetching once the buffers are full.
  // Together the 20 players must cause fewer chunk requests than one full read of the film.
  const players = await Promise.all(Array.from({ length: 20 }, (_, index) => stream(film, `bytes=${index}-`)))
  await new Promise(resolve => setTimeout(resolve, 500))
  expect((await chunkRequests()) - before).toBeLessThan(film.chunks)
  // The players are still open here. If they held on to the download capacity, this call would not
  // finish.
  await ada.ask("downloadFile", { ...film, id: "copy", destination: join(ada.folder, "copy.mp4") })
  players.forEach(player => player.destroy())
})

test("a stream that fails halfway, or whose user signs out, is aborted rather than ended normally", async () => {
  const damaged = await upload("damaged.mp4")
  // By the time the server reaches this chunk, it has already sent a success status. Only a broken
  // connection can still tell the player that the rest is missing.
  await control("POST", "chunks", { uuid: damaged.uuid, index: 20, flip: 100 })
  await expect(text(await stream(damaged))).rejects.toThrow("aborted")

  const player = await stream(film)
  const { sdkConfig } = await signedInWorker()
  // Changing to another account's configuration signs the first user out while the player is still
  // in the middle of the film.
  await ada.ask("reinitSDK", { sdkConfig, tmpPath: ada.folder })
  await expect(text(player)).rejects.toThrow("aborted")
})

test("a running server is left alone, and a dead one is restarted at the same address", async () => {
  for (let asked = 0; asked < 3; asked++) expect(await ada.ask("restartHTTPServer")).toEqual(server)
  const player = await stream(film)
  expect(await ada.ask("restartHTTPServer")).toEqual(server)
  expect(player.destroyed).toBe(false)

  // Close the server's socket, as some systems do while the app is suspended.
  const handles = (Reflect.get(process, "_getActiveHandles") as () => Partial<Server>[])()
  // The active handles are of several kinds, and `address()` may also return a string or null, so
  // both are checked before the port is compared.
  const died = handles.find(handle => {
    const address = handle.listening ? handle.address?.() : null
    return typeof address === "object" && address?.port === server.port
  })
  died?.close?.()
  // Closing a server only stops new connections. The open stream has to be ended separately.
  player.destroy()
  await expect(open("/ping")).rejects.toThrow("ECONNREFUSED")
  expect(await ada.ask("restartHTTPServer")).toEqual(server)
  // A 401 is enough to prove that the server is listening again.
  expect((await open("/ping")).statusCode).toBe(401)
  expect(await ada.ask("ping")).toBe("pong")
})

// The first two types contain characters that Node refuses in a header value, so passing them
// through would make the response fail.
test.each(["видео/mp4", "text/html\r\nX-Other: 1", ""])("the type %j is served as plain bytes", async mime => {
  // `resume` discards the body and returns the response itself.
  const { statusCode, headers } = (await stream({ ...film, mime }, "bytes=0-9")).resume()
  expect([statusCode, headers["content-type"]]).toEqual([206, "application/octet-stream"])
})
