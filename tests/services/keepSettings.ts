import { existsSync, readFileSync, renameSync, writeFileSync } from "node:fs"
import { kv } from "@/device/kv"

/** Restores the key-value store of the last process, and writes every change to disk at once, as phones do. */
export function keepSettings(path: string): void {
  if (existsSync(path)) {
    const stored = JSON.parse(readFileSync(path, "utf8")) as [string, string][]
    for (const [name, value] of stored) kv.set(name, value)
  }
  kv.subscribe(() => {
    writeFileSync(`${path}.new`, JSON.stringify(kv.names().map(name => [name, kv.get(name)])))
    renameSync(`${path}.new`, path)
  })
}
