import { spawn } from "node:child_process"
import { once } from "node:events"
import { chmod, writeFile } from "node:fs/promises"
import { join } from "node:path"
import type { Duplex } from "node:stream"
import { onTestFinished } from "vitest"
import { buildWorker, pack } from "../../scripts/phoneWorker.mjs"
import { PHONE } from "../../scripts/run.mjs"
import { caller } from "../worker/caller"
import { lineChannel } from "@/device/worker/lineChannel"
import type { WorkerMessage } from "@/worker/messages"

const FOLDER = join(PHONE, "build/desktop")
const RUNTIME = join(PHONE, "node_modules/bare-runtime-linux-x64/bin/bare")

/** What the phone provides inside the worker's thread. Its clocks jump ahead by an hour during each suspension. */
const PHONE_SIDE = `
import "bare-node-runtime/global"
import fs from "bare-fs"
import Pipe from "bare-pipe"

const input = new Pipe(0)
const output = new Pipe(1)
globalThis.BareKit = { IPC: { on: (event, listener) => input.on(event, listener), write: bytes => output.write(bytes) } }

let skipped = 0
for (const clock of [Date, performance]) {
  const now = clock.now.bind(clock)
  clock.now = () => now() + skipped
}
Bare.on("suspend", () => [input, output].forEach(pipe => pipe.unref()))
Bare.on("resume", () => [input, output].forEach(pipe => pipe.ref()))
Bare.on("idle", () => {
  skipped += 3600000
  fs.writeSync(3, "idle")
})
`

/** Runs the packed worker in a thread, and suspends or resumes it on the test's command. */
const MAIN_THREAD = `
import fs from "bare-fs"
import Pipe from "bare-pipe"

const bundle = ${JSON.stringify(join(FOLDER, "worker.bundle"))}
const thread = new Bare.Thread(bundle, { source: fs.readFileSync(bundle) })
// Commands that are sent in quick succession can arrive together.
new Pipe(3).on("data", commands => {
  for (const command of commands.toString().trim().split("\\n")) {
    const [method, ...values] = JSON.parse(command)
    thread[method](...values)
  }
})
`

/** Packs the worker as for a phone, but with this computer's native add-ons. Returns the function that starts it. */
export async function packForDesktop(platform: string) {
  await buildWorker(FOLDER, { ...process.env, EXPO_PUBLIC_PLATFORM: platform })
  const [entry, main] = [join(FOLDER, "entry.mjs"), join(FOLDER, "main.mjs")]
  await writeFile(join(FOLDER, "phoneSide.mjs"), PHONE_SIDE)
  await writeFile(entry, 'import "./phoneSide.mjs"\nimport "./worker.mjs"\n')
  await writeFile(main, MAIN_THREAD)
  await pack(entry, ["--offload-addons", "--out", join(FOLDER, "worker.bundle")])
  await chmod(RUNTIME, 0o755)

  return async (documents: string) => {
    const runtime = spawn(RUNTIME, [main, documents], { stdio: ["pipe", "pipe", "inherit", "pipe"] })
    onTestFinished(() => void runtime.kill("SIGKILL"))
    const [input, output, commands] = [0, 1, 3].map(fd => runtime.stdio[fd]) as [Duplex, Duplex, Duplex]
    const bytes = { write: (line: Uint8Array) => input.write(line), on: output.on.bind(output) }
    const post = lineChannel(bytes, message => app.receive(message as WorkerMessage))
    const app = caller(post)
    const command = (...call: [method: string, value?: number]) => void commands.write(`${JSON.stringify(call)}\n`)
    const idle = () => once(commands, "data", { signal: AbortSignal.timeout(15_000) })
    return {
      ...app,
      /** The worker as the app's side of the runtime controls it. */
      worklet: { suspend: (afterMs = -1) => command("suspend", afterMs), resume: () => command("resume") },
      idle,
      /** Resolves when the worker has become idle. */
      suspend: async () => {
        command("suspend")
        await idle()
      },
      resumeAnHourLater: () => command("resume")
    }
  }
}
