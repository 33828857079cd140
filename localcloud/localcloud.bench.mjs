/*
 * Starts servers as child processes and loads them over HTTP from this one, so that both sides of
 * a ratio carry the same client cost. Three benchmarks run one after the other: chunk transfers
 * against a bare server, folder listings by size, and additions to a small and a large search
 * index. They sign in on platforms of their own, fill them, collect times through timed over
 * several rounds and hand them to report. start records the processes in a shared list for the
 * final cleanup.
 */
import { spawn } from "node:child_process"
import { createHash, randomBytes, randomUUID } from "node:crypto"
import { mkdtempSync, rmSync } from "node:fs"
import { Agent, request } from "node:http"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { performance } from "node:perf_hooks"
import { URLSearchParams } from "node:url"

// node localcloud/localcloud.bench.mjs: checks that the local platform is not the bottleneck in transfer benchmarks.
// Each figure is a ratio of two medians from the same run, so it is comparable across machines.

const ROUNDS = 7
const folder = mkdtempSync(join(tmpdir(), "localcloud-bench-"))
/**
 * 32 sockets match the highest concurrency used below, so no request has to queue for a
 * connection.
 */
const agent = new Agent({ keepAlive: true, maxSockets: 32 })
const programs = []

try {
  await chunks()
  await folders()
  await searchIndex()
} finally {
  // Killed first, since a running server could still write into the folder while it is being
  // removed.
  for (const program of programs) program.kill("SIGKILL")
  rmSync(folder, { recursive: true, force: true })
  agent.destroy()
}

async function chunks() {
  const bare = await start(join(import.meta.dirname, "bareServer.mjs"), join(folder, "bare"))
  const user = await signedIn(await platform("chunks"))
  const bodies = Array.from({ length: 256 }, () => randomBytes(1024 ** 2 + 28))
  // Computed before any timing starts, so that the client's SHA-512 work does not count as upload
  // time.
  const hashes = bodies.map(body => createHash("sha512").update(body).digest("hex"))
  const times = { bareUp: [], up: [], upHashed: [], bareDown: [], down: [] }

  const upload = async hashed => {
    const uuid = randomUUID()
    // Each answer overwrites this and the last one to arrive is kept. Its fields later go into the
    // download query unchanged.
    let place
    const time = await timed(16, bodies, async (body, index) => {
      const hash = hashed ? { hash: hashes[index] } : {}
      const query = new URLSearchParams({ uuid, index, parent: user.baseFolder, uploadKey: "key", ...hash })
      place = await user.send("POST", `file/upload/chunk?${query}`, body)
    })
    const sealed = { name: "name", nameHashed: uuid, size: "size", mime: "mime", metadata: uuid, rm: "rm" }
    await user.post("upload/done", { uuid, ...sealed, version: 2, uploadKey: "key", chunks: bodies.length })
    return { time, uuid, place }
  }

  // The measurements alternate within a round, so that a slow phase of the machine affects both
  // sides of a ratio. The downloads read what the same round uploaded.
  for (let round = 0; round < ROUNDS; round++) {
    times.bareUp.push(await timed(16, bodies, (body, index) => send(bare, "POST", `/${index}`, body)))
    const hashed = await upload(true)
    times.upHashed.push(hashed.time)
    const { time, uuid, place } = await upload(false)
    times.up.push(time)
    times.bareDown.push(await timed(32, bodies, (_, index) => send(bare, "GET", `/${index}`)))
    times.down.push(
      await timed(32, bodies, (_, chunk) =>
        user.bytes(`file/download/chunk?${new URLSearchParams({ uuid, ...place, chunk })}`)
      )
    )
    // Without this, 512 more chunks would pile up in the platform each round, while the bare
    // server reuses the same paths.
    for (const file of [uuid, hashed.uuid]) await user.post("file/delete/permanent", { uuid: file })
  }
  report("256 chunks up, with hash, to a bare server", times.upHashed, times.bareUp, 2)
  report("256 chunks up, without hash, to a bare server", times.up, times.bareUp, 1.5)
  report("256 chunks down, to a bare server", times.down, times.bareDown, 1.3)
}

async function folders() {
  const user = await signedIn(await platform("folders"))
  const small = await filledFolder(user, 1000)
  const large = await filledFolder(user, 10_000)
  for (const path of ["dir/content", "dir/download"]) {
    const times = { small: [], large: [] }
    for (let round = 0; round < ROUNDS; round++) {
      times.small.push(await timed(1, [small], ({ uuid }) => user.post(path, { uuid })))
      times.large.push(await timed(1, [large], ({ uuid }) => user.post(path, { uuid })))
    }
    // Ten times the items may take 15 times as long: room for noise above linear growth, but far
    // below the factor of 100 that quadratic growth would give.
    report(`${path} of 10,000 items, to 1,000`, times.large, times.small, 15)
  }
}

async function searchIndex() {
  const [small, large] = [await signedIn(await platform("small")), await signedIn(await platform("large"))]
  // Splits 10,000 entries evenly over the files, so 20 files get 500 hashes each. The number of
  // files must divide 10,000, because Array.from drops a fractional length. The items exist before
  // the clock starts.
  const addTo = async (user, files) => {
    const items = files.flatMap(uuid =>
      Array.from({ length: 10_000 / files.length }, () => ({
        hash: randomBytes(32).toString("hex"),
        uuid,
        type: "file"
      }))
    )
    return timed(1, [items], () => user.post("search/add", { items }))
  }
  const filled = async (user, count) => {
    // At 500 entries per file, 5,000,000 entries need 10,000 files, which go out as 500 requests
    // of 20 files.
    const { files } = await filledFolder(user, count / 500)
    for (let start = 0; start < files.length; start += 20) await addTo(user, files.slice(start, start + 20))
  }
  await filled(small, 100_000)
  await filled(large, 5_000_000)
  const times = { small: [], large: [] }
  for (let round = 0; round < ROUNDS; round++) {
    // The inner await creates the 20 files before addTo starts its clock. Each round also grows
    // the index by 10,000 entries, so the small one ends at 170,000 after 7 rounds.
    times.small.push(await addTo(small, (await filledFolder(small, 20)).files))
    times.large.push(await addTo(large, (await filledFolder(large, 20)).files))
  }
  report("search/add into 5 million entries, to 100,000", times.large, times.small, 3)
  const find = await timed(1, [0], () => large.post("search/find", { hashes: ["nowhere"] }))
  process.stdout.write(`search/find among 10,000 items with 5 million entries: ${find.toFixed(0)} ms\n`)
}

function report(what, times, others, limit) {
  const [time, other] = [median(times), median(others)]
  const verdict = time / other <= limit ? "ok" : "TOO SLOW"
  process.stdout.write(
    `${verdict}  ${what}: ${(time / other).toFixed(2)} times (limit ${limit}; ${time.toFixed(1)} and ${other.toFixed(1)} ms)\n`
  )
}

/**
 * Sorts the array in place, with a comparator because the default order compares strings, and
 * takes the middle: index 3 of 7. An even count would give the upper of the two middle values.
 */
function median(times) {
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)]
}

async function timed(concurrency, items, action) {
  const start = performance.now()
  // The workers share this one iterator, so no item is handled twice: with 16 workers and 256
  // items, indexes 0 to 15 start at once and whichever worker finishes first takes 16.
  const waiting = items.entries()
  const work = async () => {
    for (const [index, item] of waiting) await action(item, index)
  }
  await Promise.all(Array.from({ length: concurrency }, work))
  return performance.now() - start
}

async function filledFolder(user, count) {
  const uuid = randomUUID()
  await user.post("dir/create", { uuid, name: "name", nameHashed: uuid, parent: user.baseFolder })
  const files = Array.from({ length: count }, () => randomUUID())
  const sealed = "x".repeat(400)
  await timed(16, files, file =>
    user.post("upload/empty", {
      uuid: file,
      name: "name",
      nameHashed: file,
      size: "size",
      parent: uuid,
      mime: "mime",
      metadata: `${file} ${sealed}`,
      version: 2
    })
  )
  return { uuid, files }
}

async function signedIn(address) {
  const account = { email: "bench@orvex.test", password: "password", authVersion: 2 }
  // send resolves whatever the HTTP status is, so a refusal is recognised by the error field in
  // the JSON answer.
  const call = async (key, method, path, body) => {
    const answer = await send(address, method, `/v3/${path}`, body, { Authorization: `Bearer ${key}` })
    const { data, error } = JSON.parse(answer)
    if (error) throw new Error(`${path}: ${error.message}`)
    return data
  }
  await call("", "POST", "register", JSON.stringify({ ...account, salt: "salt" }))
  const { apiKey } = await call("", "POST", "login", JSON.stringify({ ...account, twoFactorCode: "ZZZZZZ" }))
  const { uuid: baseFolder } = await call(apiKey, "GET", "user/baseFolder")
  return {
    baseFolder,
    send: (method, path, body) => call(apiKey, method, path, body),
    post: (path, body) => call(apiKey, "POST", path, JSON.stringify(body)),
    bytes: path => send(address, "GET", `/v3/${path}`, undefined, { Authorization: `Bearer ${apiKey}` })
  }
}

function send(address, method, path, body, headers = {}) {
  return new Promise((resolve, reject) => {
    const length = body === undefined ? {} : { "Content-Length": Buffer.byteLength(body) }
    const sent = request(address + path, { method, agent, headers: { ...headers, ...length } }, response => {
      const pieces = []
      response.on("data", piece => pieces.push(piece))
      response.on("end", () => resolve(Buffer.concat(pieces)))
      response.on("error", reject)
    })
    sent.on("error", reject)
    sent.end(body)
  })
}

function platform(name) {
  return start(join(import.meta.dirname, "../scripts/localcloud.mjs"), "--port=0", `--data=${join(folder, name)}`)
}

/** Starts a server process and returns the address that it prints. */
async function start(...command) {
  const program = spawn(process.execPath, command, { stdio: ["ignore", "pipe", "inherit"] })
  // Listed before the address is known, so that the cleanup also reaches a process that is still
  // starting.
  programs.push(program)
  return new Promise(resolve => {
    // The listener stays attached after the address is found and keeps draining the pipe, which
    // could otherwise fill up and block the server. Further calls of resolve have no effect.
    program.stdout.on("data", text => {
      const [address] = /http:\S+/.exec(String(text)) ?? []
      if (address) resolve(address)
    })
  })
}
