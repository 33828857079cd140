import { build } from "esbuild"
import type { Flow } from "./flow"
import type * as kvStore from "@/device/kv.web"

/** Writes values to the app's key-value store and reloads the app. A null value deletes the key. */
export async function restartWith({ page, address }: Flow, values: Record<string, string | number | boolean | null>) {
  const { outputFiles } = await build({
    absWorkingDir: new URL("..", import.meta.url).pathname,
    entryPoints: ["src/device/kv.web.ts"],
    bundle: true,
    write: false,
    format: "iife",
    globalName: "store"
  })
  // Evaluate the bundle, because the page's Content Security Policy would block a script tag.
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
