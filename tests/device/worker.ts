import { fileAt } from "@/device/web/opfs"
import { httpPort } from "@/device/worker/http"
import { streamServer } from "@/device/worker/streamServer"
import { connectPage } from "@/device/worker/workerSide.web"
import type { NewFile } from "@/sdk/host"
import { webHost } from "@/worker/host/web"

const CHUNK = 1_048_576
const TOKEN = "0123456789abcdef"

/** The tasks that flows can send to this test worker, which replaces the app's worker. */
export type Task =
  | { do: "write"; path: string; bytes: number }
  /** Starts writing a file and leaves it open until the "finish" task. */
  | { do: "begin"; path: string }
  | { do: "finish" }
  /** Writes many files at once while the browser cleans up its memory. */
  | { do: "writeMany"; folder: string; count: number }
  | { do: "countLoads" }
  | { do: "die" }

const { files } = webHost({ api: "", chunks: "", socket: "" })
let begun: NewFile | undefined
let loads = 0

const tasks: { [K in Task["do"]]: (task: Extract<Task, { do: K }>) => unknown } = {
  async write({ path, bytes }) {
    const file = await files?.create(path)
    for (let at = 0; at < bytes; at += CHUNK) {
      await file?.write(new Uint8Array(Math.min(CHUNK, bytes - at)).fill((at / CHUNK) % 251), at)
    }
    await file?.finish()
  },
  async begin({ path }) {
    begun = await files?.create(path)
    await begun?.write(new Uint8Array([1, 2, 3]), 0)
  },
  finish: () => begun?.finish(),
  async writeMany({ folder, count }) {
    const cleaning = setInterval(() => globalThis.gc?.(), 5)
    const write = async (index: number) => (await files?.create(`${folder}/${index}`))?.finish()
    await Promise.all(Array.from({ length: count }, (_, index) => write(index)))
    clearInterval(cleaning)
  },
  countLoads: () => loads,
  die: () => self.close()
}

self.addEventListener("message", ({ data }: MessageEvent<Task | { type: "http" }>) => {
  if (!("do" in data)) return
  const run = tasks[data.do] as (task: Task) => unknown
  void Promise.resolve(run(data)).then(answer => self.postMessage({ answer }))
})

/** Streams local files. The `uuid` of a request is treated as the file's path. */
const server = streamServer(TOKEN, async ({ uuid }, index) => {
  loads++
  const file = await fileAt(uuid)
  return new Uint8Array(await file.slice(index * CHUNK, (index + 1) * CHUNK).arrayBuffer())
})

void connectPage(server).then(() => self.postMessage({ port: httpPort, token: TOKEN }))
