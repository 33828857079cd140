import { join } from "node:path"
import { build } from "esbuild"
import { ROOT, run, stop } from "./run.mjs"

const BUNDLE = join(ROOT, ".cache/localcloud.mjs")

/**
 * Runs the local platform in this process, so that whatever ends the one ends the other.
 * @param {{ port: number, data?: string, app?: string }} options
 */
export async function startPlatform({ port, data, app }) {
  const options = Object.entries({ port, data, app }).filter(([, value]) => value !== undefined)
  process.argv = [...process.argv.slice(0, 2), ...options.map(([name, value]) => `--${name}=${value}`)]
  await bundlePlatform()
  await import(BUNDLE)
}

/** Exits with the reason if the data folder is in use or of another version. */
export async function checkData(data) {
  await bundlePlatform()
  if ((await run(process.execPath, [BUNDLE, "--check", `--data=${data}`])) === 0) return
  stop("To use another folder, run DATA=.data/new npm start")
}

export async function bundlePlatform() {
  await build({
    entryPoints: [join(ROOT, "localcloud/main.ts")],
    outfile: BUNDLE,
    bundle: true,
    packages: "external",
    platform: "node",
    format: "esm",
    target: "node20",
    sourcemap: "inline",
    logLevel: "warning"
  })
}

// npm run localcloud -- --port 8080 --data .data --app dist
if (import.meta.filename === process.argv[1]) {
  await bundlePlatform()
  await import(BUNDLE)
}
