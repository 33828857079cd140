/*
 * Bundles the backend script, runs it as a child process and passes the app's worker messages to
 * and from it. startBackend must have resolved before the app starts the host, since both use the
 * same child process.
 */
import { type ChildProcess, execFileSync, fork } from "node:child_process"
import { once } from "node:events"
import type { Samples } from "./backend"
import { files } from "@/device/files"
import type { WorkerHost } from "@/device/worker/workerHost"

let backend: ChildProcess

/** Connects the app to the worker in the backend's process. */
export const workerHost: WorkerHost = {
  async start(onMessage) {
    backend.on("message", message => onMessage(JSON.parse(JSON.stringify(message))))
    backend.send("start")
  },
  post: message => void backend.send(message as object)
}

export async function startBackend(): Promise<Samples> {
  // Each platform has its own bundle, so that parallel runs do not overwrite each other's.
  const script = `.cache/screensBackend.${process.env.EXPO_OS}.mjs`
  const options = ["--bundle", "--platform=node", "--format=esm", "--packages=external", "--log-level=error"]
  execFileSync("npx", ["esbuild", "tests/phones/screens/backend.ts", `--outfile=${script}`, ...options])
  backend = fork(script, [files.cache])
  const [samples] = (await once(backend, "message")) as [Samples]
  return samples
}

export const stopBackend = (): void => void backend.kill()
