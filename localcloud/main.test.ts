/*
 * Runs the real program as a child process on a temporary data folder and observes it from
 * outside, through its output, exit code, files and HTTP answers. The tests cover conflicting
 * starts and shutdown, the switch for the test controls, and a kill in the middle of writes. run
 * adds each process to a shared list, which the cleanup after each test kills. For the crash test,
 * sendUntilKilled records the acknowledged writes that the restarted process is checked against.
 */
import { type ChildProcess, spawn } from "node:child_process"
import { randomBytes, randomUUID } from "node:crypto"
import { once } from "node:events"
import { mkdtemp, readdir, rm } from "node:fs/promises"
import { networkInterfaces, tmpdir } from "node:os"
import { join } from "node:path"
import { afterEach, beforeEach, expect, test } from "vitest"
import { clientOf, newFile, type User } from "./testClient"

const PROGRAM = join(import.meta.dirname, "../scripts/localcloud.mjs")

let folder: string
let running: ChildProcess[]
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "localcloud-"))
  running = []
})
afterEach(async () => {
  for (const program of running) program.kill("SIGKILL")
  // kill returns before the process is gone, so the removal may collide with its last writes and
  // is retried.
  await rm(folder, { recursive: true, force: true, maxRetries: 5 })
})

/** Starts the server process and returns its first output, and its address if it started. */
async function run(port: string, data: string, CONTROL = "1") {
  const program = spawn(process.execPath, [PROGRAM, `--port=${port}`, `--data=${data}`], {
    env: { ...process.env, CONTROL }
  })
  running.push(program)
  const said = await new Promise<string>(resolve => {
    // A failed start speaks on stderr and a successful one on stdout, so whichever stream is first
    // settles the promise.
    for (const stream of [program.stdout, program.stderr]) stream.once("data", text => resolve(String(text).trim()))
  })
  const [, address = ""] = /^Orvex runs at (http:\S+)/.exec(said) ?? []
  // After a failed start the address is empty, and the substitute URL, which has no port, makes
  // the port an empty string too.
  return { program, said, address, port: new URL(address || "http://x").port }
}

test("A second process on the same folder or port reports why it cannot start, and the first keeps running", async () => {
  const { address, port, program } = await run("0", folder)
  for (const [second, reason] of [
    [await run("0", folder), `The data folder ${folder} is in use: another local platform runs on it.`],
    [await run(port, join(folder, "other")), `Port ${port} is taken by another program.`]
  ] as const) {
    expect(second.said).toBe(reason)
    // If the process has already ended, its exit event is over and waiting for it would hang, so
    // the stored exit code is tried first. It is null while the process runs.
    expect(second.program.exitCode ?? (await once(second.program, "exit"))[0]).toBe(1)
  }
  expect((await fetch(address)).status).toBe(200)

  const outside = Object.values(networkInterfaces())
    .flat()
    .find(each => each?.family === "IPv4" && !each.internal)
  // The server must not be reachable through the machine's network address. A machine without one
  // skips this check.
  if (outside) await expect(fetch(`http://${outside.address}:${port}`)).rejects.toThrow()

  // An open connection must not delay the shutdown.
  program.kill("SIGINT")
  // Code 0 without a signal shows that the program handled SIGINT itself; the default handling
  // would give null and "SIGINT".
  expect(await once(program, "exit")).toEqual([0, null])
})

test("The test controls are served only when they are enabled", async () => {
  for (const [setting, status] of [
    ["", 404],
    ["1", 200]
  ] as const) {
    // Each process gets its own data folder, because the first one still runs and holds its folder
    // when the second starts.
    const { address } = await run("0", join(folder, String(status)), setting)
    expect((await fetch(`${address}/control/data/accounts`)).status).toBe(status)
  }
})

test("Killing the process loses no acknowledged write and leaves no stray files", async () => {
  let { program, port, address } = await run("0", folder)
  const { user } = clientOf(address)
  const ada = await user("ada")
  const chat = randomUUID()
  await ada.post("chat/conversations/create", { uuid: chat, metadata: "key", ownerMetadata: "key" })
  const messages: string[] = []

  for (const name of ["first", "second", "third"]) {
    const uuid = randomUUID()
    const chunks = Array.from({ length: 200 }, () => randomBytes(20_000))
    const answered = await sendUntilKilled(ada, uuid, chunks, { chat, messages, kill: () => program.kill("SIGKILL") })
    expect(answered.size).toBeGreaterThan(0)
    ;({ program, port, address } = await run(port, folder))

    expect((await readdir(join(folder, "chunks"))).filter(file => file.endsWith(".part"))).toEqual([])
    const stored = await ada.post<{ uuid: string }[]>("chat/messages", {
      conversation: chat,
      timestamp: Date.now() + 1
    })
    // Compares only the last 50 because a response holds 50 messages by default. Extra messages
    // and their order do not matter.
    expect(stored.map(message => message.uuid)).toEqual(expect.arrayContaining(messages.slice(-50)))

    // After the restart, the API key is still valid and the upload can be resumed.
    for (const [index, bytes] of chunks.entries()) {
      if (!answered.has(index)) await ada.sendChunk({ uuid, index, parent: ada.baseFolder }, bytes)
    }
    // Sends chunk 0 once more to get the fields that the download query needs. The repeat must not
    // add a file, as the final count of 600 confirms.
    const place = await ada.sendChunk({ uuid, index: 0, parent: ada.baseFolder }, chunks[0])
    await ada.post("upload/done", { ...newFile(uuid, name), chunks: chunks.length })
    for (const [chunk, bytes] of chunks.entries()) {
      const query = new URLSearchParams({ uuid, ...place, chunk: String(chunk) })
      const response = await fetch(`${address}/v3/file/download/chunk?${query.toString()}`, {
        headers: { Authorization: `Bearer ${ada.key}` }
      })
      expect(bytes.equals(Buffer.from(await response.arrayBuffer()))).toBe(true)
    }
  }
  expect(await readdir(join(folder, "chunks"))).toHaveLength(3 * 200)
}, 60_000)

/** Sends 16 chunks at a time alongside chat messages, and returns which chunks were acknowledged. */
async function sendUntilKilled(
  { sendChunk, post, baseFolder }: User,
  uuid: string,
  chunks: Buffer[],
  { chat, messages, kill }: { chat: string; messages: string[]; kill: () => void }
): Promise<Set<number>> {
  const answered = new Set<number>()
  const waiting = chunks.entries()
  const sendChunks = async () => {
    for (const [index, bytes] of waiting) {
      await sendChunk({ uuid, index, parent: baseFolder }, bytes)
      answered.add(index)
      // The size grows by one per acknowledged chunk, so this is true exactly once. It leaves up
      // to 120 of the 200 chunks for the resumed upload.
      if (answered.size === 80) kill()
    }
  }
  const sendMessages = async () => {
    for (;;) {
      const message = randomUUID()
      await post("chat/send", { conversation: chat, uuid: message, message: "sealed", replyTo: "" })
      messages.push(message)
    }
  }
  // The kill makes pending requests fail, which is also what ends the endless message loop.
  // allSettled accepts those failures and waits until no sender is active.
  await Promise.allSettled([sendMessages(), ...Array.from({ length: 16 }, sendChunks)])
  return answered
}
