import { fork } from "node:child_process"
import { once } from "node:events"
import { mkdir, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { temporaryFolder } from "../sdk/accounts"
import { buildProgram } from "../services/buildProgram"
import type { Asset } from "@/device/media"
import type { SDKConfig } from "@/worker/records"

/** The longest time that a phone may take to save its photos. It may have to wait for a lock of a killed one. */
const PATIENCE_MS = 60_000

export interface StoredPhoto extends Asset {
  album: string
  /** The contents that the photo has had, the present one last. */
  versions: string[]
}

export interface PhoneSetup {
  address: string
  sdkConfig: SDKConfig
  /** The UUID of the camera upload folder. */
  remote: string
  albums: string[]
  assets: StoredPhoto[]
}

export const buildPhone = (): Promise<string> => buildProgram(join(import.meta.dirname, "phoneProcess.ts"))

/** A phone whose storage outlives its processes. */
export async function newPhone(program: string, setup: Omit<PhoneSetup, "assets">) {
  const folder = await temporaryFolder()
  const temporary = join(folder, "tmp")
  await mkdir(temporary)
  const assets: StoredPhoto[] = []
  return {
    assets,
    /** Runs camera upload until all photos are saved, or kills the phone that many milliseconds after its start. */
    async run(killAfter?: number): Promise<void> {
      await writeFile(join(folder, "setup.json"), JSON.stringify({ ...setup, assets }))
      const env = { ...process.env, TMPDIR: temporary, TEST_DATABASE: join(folder, "database") }
      const phone = fork(program, [folder], { env })
      const exit = once(phone, "exit")
      phone.once("message", () => setTimeout(() => phone.kill("SIGKILL"), killAfter ?? PATIENCE_MS))
      const [code, signal] = (await exit) as [number | null, string | null]
      if (code || (signal && killAfter === undefined)) throw new Error("The phone does not save all of its photos.")
    }
  }
}
