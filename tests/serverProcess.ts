import { spawn } from "node:child_process"
import { once } from "node:events"
import { mkdtemp, rm } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"

export interface ServerProcess {
  address: string
  /** Stops the server and deletes its data. */
  close(): Promise<void>
}

/** Starts the local platform in a process of its own, so that it does not share a thread with what is measured. */
export function startPlatformProcess(appFolder?: string): Promise<ServerProcess> {
  const script = join(import.meta.dirname, "../scripts/localcloud.mjs")
  return startServerProcess(data => [
    script,
    "--port=0",
    `--data=${data}`,
    ...(appFolder ? [`--app=${appFolder}`] : [])
  ])
}

/** Runs a Node script with a temporary data folder, and waits until it prints its address. */
export async function startServerProcess(commandFor: (dataFolder: string) => string[]): Promise<ServerProcess> {
  const folder = await mkdtemp(join(tmpdir(), "orvex-server-"))
  const child = spawn(process.execPath, commandFor(folder), { stdio: ["ignore", "pipe", "inherit"] })
  const exited = once(child, "exit")
  const address = await new Promise<string>((resolve, reject) => {
    child.on("exit", () => reject(new Error("The server does not start.")))
    child.stdout.on("data", text => {
      const [address] = /http:\S+/.exec(String(text)) ?? []
      if (address) resolve(address)
    })
  })
  return {
    address,
    async close() {
      child.kill("SIGKILL")
      await exited
      await rm(folder, { recursive: true, force: true })
    }
  }
}
