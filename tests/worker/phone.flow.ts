/*
 * Runs the built worker as a child process in the Bare runtime and exchanges files with it.
 * Requests from `caller` pass through `lineChannel` to the child's standard input, and its
 * standard output leads back to `app.receive`. The SDK in this process uses the same account, so a
 * file sealed on one side has to open on the other. The worker needs `reinitSDK` before the first
 * transfer.
 */
import type { ChildProcessWithoutNullStreams, SpawnOptions } from "node:child_process"
import { existsSync } from "node:fs"
import { readFile, writeFile } from "node:fs/promises"
import { createRequire } from "node:module"
import { join } from "node:path"
import { afterAll, expect, test } from "vitest"
import { buildWorker, FOLDER } from "../../scripts/phoneWorker.mjs"
import { readStream, signedIn, storedFile, temporaryFolder } from "../sdk/accounts"
import { platform } from "../sdk/platform"
import { caller } from "./caller"
import { lineChannel } from "@/device/worker/lineChannel"
import type { WorkerMessage } from "@/worker/messages"
import type { DriveFile } from "@/worker/records"

afterAll(() => platform.close())

/** On a phone this leads to the app. */
const IPC = `globalThis.BareKit = {
  IPC: { on: (event, listener) => process.stdin.on(event, listener), write: bytes => process.stdout.write(bytes) }
}`

type Spawn = (options: SpawnOptions & { args: string[] }) => ChildProcessWithoutNullStreams

async function startRuntime(folder: string) {
  const script = join(FOLDER, "desktop.mjs")
  const asNode = 'with { imports: "bare-node-runtime/imports" }'
  await buildWorker()
  await writeFile(join(FOLDER, "ipc.mjs"), IPC)
  // Modules are evaluated in import order, so `BareKit` exists before the worker's code runs.
  await writeFile(
    script,
    ["bare-node-runtime/global", "./ipc.mjs", "./worker.mjs"].map(name => `import "${name}" ${asNode}`).join("\n")
  )
  // Resolution starts at the script's path, so the package is looked up from FOLDER and not from
  // this test's folder.
  const spawn = createRequire(script)("bare-runtime/spawn") as Spawn
  // Standard output carries the messages and is piped, while errors go straight to the terminal.
  const worker = spawn({
    args: [script, folder],
    stdio: ["pipe", "pipe", "inherit"],
    env: { ...process.env, EXPO_PUBLIC_PLATFORM: platform.address }
  })
  const bytes = { write: (line: Uint8Array) => worker.stdin.write(line), on: worker.stdout.on.bind(worker.stdout) }
  // `app` is assigned on the next line. That is early enough, because output from the child
  // arrives in a later turn of the event loop.
  const post = lineChannel(bytes, message => app.receive(message as WorkerMessage))
  const app = caller(post)
  return { ...app, worker }
}

test.skipIf(!existsSync(join(FOLDER, "node_modules")))(
  "the worker runs in the phone's runtime, and what it seals opens elsewhere",
  async () => {
    const sdk = await signedIn()
    const parent = sdk.config.baseFolderUUID
    const content = Buffer.alloc(20 * 1024 * 1024 + 1, "Grüße. ")
    const letter = await storedFile(sdk, "letter.txt", content)
    const folder = await temporaryFolder()
    const { ask, messages, worker } = await startRuntime(folder)
    try {
      await ask("reinitSDK", { sdkConfig: sdk.config, tmpPath: folder })
      const copy = join(folder, "ä 100%25.txt")
      await ask("downloadFile", { ...letter, id: "1", destination: `file://${copy}` })
      expect((await readFile(copy)).equals(content)).toBe(true)
      const file = { id: "2", parent, localPath: copy, name: "copy.txt", size: 0, isShared: false }
      const sent = (await ask("uploadFile", file)) as DriveFile
      expect((await readStream(sdk.cloud().downloadFileToReadableStream(sent))).equals(content)).toBe(true)

      const { port, authToken } = await ask("restartHTTPServer")
      expect(messages[0]).toMatchObject({ type: "ready", data: { httpPort: port, httpAuthToken: authToken } })
      const record = encodeURIComponent(Buffer.from(JSON.stringify(sent)).toString("base64"))
      const play = (range: string) =>
        fetch(`http://127.0.0.1:${port}/stream?auth=${authToken}&file=${record}`, { headers: { range } })
      // Twenty responses are opened and dropped unread. The server must still answer the next
      // request.
      const left = await Promise.all(Array.from({ length: 20 }, () => play("bytes=0-")))
      for (const { body } of left) await body?.cancel()
      // Both ends of a range are included, so this asks for 10 bytes: 6 before the 1 MiB mark at
      // 1048576 and 4 after it. The phrase takes 9 bytes in UTF-8 and 1048570 leaves a remainder
      // of 7, so the part reads ". Grüße." without a split character.
      const part = await play("bytes=1048570-1048579")
      expect([part.status, await part.text()]).toEqual([206, content.toString("utf8", 1048570, 1048580)])
    } finally {
      worker.kill()
    }
  }
)
