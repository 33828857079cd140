import { build } from "esbuild"
import type { Flow } from "./flow"
import type * as kvStore from "@/device/kv.web"

/** Changes what the app keeps in its key-value store, null for nothing, and starts it again. */
export async function restartWith({ page, address }: Flow, values: Record<string, string | number | boolean | null>) {
  const { outputFiles } = await build({
    absWorkingDir: new URL("..", import.meta.url).pathname,
    entryPoints: ["src/device/kv.web.ts"],
    bundle: true,
    write: false,
    format: "iife",
    globalName: "store"
  })
  // The page's policy would refuse a script tag.
  await page.evaluate(`${outputFiles[0]?.text}; void (globalThis.store = store)`)
  await page.evaluate(async changes => {
    await store.openKV()
    for (const [name, value] of Object.entries(changes)) {
      if (value === null) store.kv.delete(name)
      else store.kv.set(name, value)
    }
  }, values)
  await page.goto(address)
}

declare global {
  var store: typeof kvStore
}
