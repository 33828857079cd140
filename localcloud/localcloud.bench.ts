/*
 * Runs the platform and a bare server as child processes and times HTTP requests against them. The
 * tests hand compare a measured function, a baseline and a limit; timed wraps a piece of work so
 * that calling the result returns its duration. newUser gives each account a platform of its own,
 * and repeat spreads requests over a fixed number of workers. The servers collect in one list and
 * run until the tests are over.
 */
import { createHash, randomBytes, randomUUID } from "node:crypto"
import { Agent, request } from "node:http"
import { join } from "node:path"
import { afterAll, test } from "vitest"
import { compare, timed } from "../tests/measure"
import { type ServerProcess, startPlatformProcess, startServerProcess } from "../tests/serverProcess"

// Checks that the local platform is not the bottleneck in the other benchmarks.

type User = Awaited<ReturnType<typeof newUser>>

const agent = new Agent({ keepAlive: true, maxSockets: 32 })
const servers: ServerProcess[] = []
afterAll(() => Promise.all(servers.map(server => server.close())))

test("chunks", async () => {
  const bare = await startServerProcess(data => [join(import.meta.dirname, "bareServer.mjs"), data])
  servers.push(bare)
  const user = await newUser()
  const body = randomBytes(1024 ** 2 + 28)
  const hash = createHash("sha512").update(body).digest("hex")
  const count = 256
  // Describes the latest upload: its UUID plus the fields that the platform answered. The next
  // upload deletes that file, and the download comparison reads it, so that comparison must come
  // after an upload.
  let stored: { uuid?: string } = {}

  const upload = (extra: object) => async () => {
    // The bare server overwrites its files, so the platform must not accumulate data either.
    if (stored.uuid) await user.call("file/delete/permanent", { uuid: stored.uuid })
    const uuid = randomUUID()
    const time = await timed(() =>
      repeat(count, 16, async index => {
        const query = queryOf({ uuid, index, parent: user.baseFolder, uploadKey: "key", ...extra })
        stored = { uuid, ...(await user.call(`file/upload/chunk?${query}`, body)) }
      })
    )()
    // Sent after the clock has stopped, so that the time covers the chunk requests alone, as it
    // does for the bare server.
    await user.call("upload/done", { ...sealedFields(uuid), rm: "rm", uploadKey: "key", chunks: count })
    return time
  }
  const bareUpload = timed(() => repeat(count, 16, index => send(`${bare.address}/${index}`, body)))
  await compare("The platform storing chunks with a hash, against a bare server", {
    limit: 3.5,
    measured: upload({ hash }),
    baseline: bareUpload
  })
  await compare("The platform storing chunks without a hash, against a bare server", {
    limit: 2.5,
    measured: upload({}),
    baseline: bareUpload
  })
  await compare("The platform serving chunks, against a bare server", {
    limit: 1.3,
    measured: timed(() =>
      repeat(count, 32, chunk => user.send(`file/download/chunk?${queryOf({ ...stored, chunk })}`))
    ),
    baseline: timed(() => repeat(count, 32, index => send(`${bare.address}/${index}`)))
  })
})

test("folders", async () => {
  const user = await newUser()
  const [small, large] = [await filledFolder(user, 1000), await filledFolder(user, 10_000)]
  for (const path of ["dir/content", "dir/download"]) {
    await compare(`The platform's ${path} of 10,000 items, against 1,000`, {
      limit: 15,
      measured: timed(() => user.call(path, { uuid: large.uuid })),
      baseline: timed(() => user.call(path, { uuid: small.uuid }))
    })
  }
})

test("the search index", async () => {
  /** Adds 10,000 entries for 20 new files, and returns how long that request took. */
  async function addEntries(user: User): Promise<number> {
    const { files } = await filledFolder(user, 20)
    // 500 times 32 random bytes give 32,000 hexadecimal characters, which the pattern cuts into
    // 500 hashes of 64. Each of the 20 files gets the same 500, which makes 10,000 entries.
    const hashes = randomBytes(500 * 32)
      .toString("hex")
      .match(/.{64}/g)!
    const items = files.flatMap(uuid => hashes.map(hash => ({ hash, uuid, type: "file" })))
    return timed(() => user.call("search/add", { items }))()
  }
  const [small, large] = [await newUser(), await newUser()]
  for (let count = 0; count < 10; count++) await addEntries(small)
  // 500 requests of 10,000 entries make the 5 million, as the 10 requests above make the 100,000.
  for (let count = 0; count < 500; count++) await addEntries(large)
  await compare("The platform's search/add into 5 million entries, against 100,000", {
    limit: 3,
    // Each run leaves another 10,000 entries behind. That is 0.2% of the large index but 10% of
    // the small one, so the baseline's index grows noticeably with the number of runs.
    measured: () => addEntries(large),
    baseline: () => addEntries(small)
  })
})

/** Calls `action` with each index below `count`, at most `concurrency` at a time. */
async function repeat(count: number, concurrency: number, action: (index: number) => Promise<unknown>): Promise<void> {
  let next = 0
  const work = async () => {
    // The index is taken and raised before the await gives up control, so two workers cannot get
    // the same one. Workers beyond count find nothing left and end at once.
    while (next < count) await action(next++)
  }
  await Promise.all(Array.from({ length: concurrency }, work))
}

async function filledFolder(user: User, count: number): Promise<{ uuid: string; files: string[] }> {
  const uuid = randomUUID()
  await user.call("dir/create", { uuid, name: "name", nameHashed: uuid, parent: user.baseFolder })
  const files = Array.from({ length: count }, () => randomUUID())
  await repeat(count, 16, index => user.call("upload/empty", { ...sealedFields(files[index]!), parent: uuid }))
  return { uuid, files }
}

/**
 * The UUID doubles as the hashed name, so that files in one folder do not clash by name.
 */
function sealedFields(uuid: string): object {
  return {
    uuid,
    name: "name",
    nameHashed: uuid,
    size: "size",
    mime: "mime",
    metadata: `${uuid} ${"x".repeat(400)}`,
    version: 2
  }
}

/** Starts a platform and signs in a new user on it. */
async function newUser() {
  const platform = await startPlatformProcess()
  servers.push(platform)
  // sendAsUser reads this variable on each request. Registration and login therefore go out with
  // an empty key, and later calls carry the key from the login.
  let apiKey = ""
  const sendAsUser = (path: string, body?: Buffer) =>
    send(`${platform.address}/v3/${path}`, body, { Authorization: `Bearer ${apiKey}` })
  async function call(path: string, body?: object): Promise<Record<string, string>> {
    // A buffer goes out as raw bytes and any other object as JSON. Without a body, send makes it a
    // GET request.
    const answer = await sendAsUser(path, !body || Buffer.isBuffer(body) ? body : Buffer.from(JSON.stringify(body)))
    const { data, error } = JSON.parse(answer.toString()) as { data: Record<string, string>; error?: Error }
    if (error) throw new Error(`${path}: ${error.message}`)
    return data
  }
  const account = { email: "bench@orvex.test", password: "password", authVersion: 2 }
  await call("register", { ...account, salt: "salt" })
  apiKey = (await call("login", { ...account, twoFactorCode: "ZZZZZZ" })).apiKey!
  return { baseFolder: (await call("user/baseFolder")).uuid, call, send: sendAsUser }
}

function send(url: string, body?: Buffer, headers = {}): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    const sent = request(url, { method: body ? "POST" : "GET", agent, headers }, response => {
      // There is no return here: the listeners below still read the body, which frees the socket
      // for reuse, and the later resolve has no effect on the rejected promise.
      if (response.statusCode !== 200) reject(new Error(`${url} answered ${response.statusCode ?? "nothing"}.`))
      const pieces: Buffer[] = []
      response.on("data", (piece: Buffer) => pieces.push(piece))
      response.on("end", () => resolve(Buffer.concat(pieces)))
      response.on("error", reject)
    })
    sent.on("error", reject).end(body)
  })
}

/**
 * Joins the pairs without escaping, so { uuid: "a", index: 3 } becomes uuid=a&index=3. Values must
 * not contain characters with a meaning in a query, such as & or %.
 */
function queryOf(values: Record<string, unknown>): string {
  return Object.entries(values)
    .map(pair => pair.join("="))
    .join("&")
}
