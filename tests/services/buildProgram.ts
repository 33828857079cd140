import { basename, join } from "node:path"
import { build } from "vite"
import config from "../../vitest.config"

/** Bundles a program that runs the app's modules in Node. It is started often, so it must not be compiled every time. */
export async function buildProgram(entry: string): Promise<string> {
  const name = basename(entry, ".ts")
  // The bundle must be in the project, where Node finds the packages.
  const outDir = join(import.meta.dirname, "../../.cache", name)
  await build({
    configFile: false,
    resolve: config.resolve,
    logLevel: "warn",
    publicDir: false,
    build: { ssr: entry, outDir, emptyOutDir: true, target: "node20" }
  })
  return join(outDir, `${name}.mjs`)
}
