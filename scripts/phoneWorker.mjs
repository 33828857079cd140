import { writeFileSync } from "node:fs"
import { join } from "node:path"
import { build } from "esbuild"
import { PHONE, ROOT, run, stop } from "./run.mjs"

const PHONES = ["android-arm64", "android-arm", "android-x64", "ios-arm64", "ios-arm64-simulator"]

/** Packs the worker into the one string that the app hands to the phone's runtime. */
export async function packWorker() {
  const folder = join(PHONE, "build")
  const hosts = PHONES.flatMap(phone => ["--host", phone])
  await pack(await buildWorker(folder), [...hosts, "--linked", "--out", join(folder, "worker.bundle.json")])
}

/** Builds the worker in a folder below phone/, where its imports resolve, and returns the path of its entry script. */
export async function buildWorker(folder, env = process.env) {
  // Phones have no environment variables at run time, so the settings are compiled into the worker.
  const settings = Object.entries(env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
  const { metafile } = await build({
    absWorkingDir: ROOT,
    entryPoints: ["src/worker/main.phone.ts"],
    inject: ["src/worker/host/suspendableTimers.ts"],
    outfile: join(folder, "engine.js"),
    bundle: true,
    metafile: true,
    minify: true,
    platform: "node",
    alias: { "@": "./src" },
    define: Object.fromEntries(settings.map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)])),
    logLevel: "error"
  })
  writeFileSync(join(folder, "sources.json"), JSON.stringify(Object.keys(metafile.inputs)))
  const script = join(folder, "worker.mjs")
  const asNode = 'with { imports: "bare-node-runtime/imports" }'
  writeFileSync(script, `import "bare-node-runtime/global" ${asNode}\nimport "./engine.js" ${asNode}\n`)
  return script
}

export async function pack(script, options) {
  const program = join(PHONE, "node_modules/bare-pack/bin.js")
  if ((await run(process.execPath, [program, "--base", PHONE, ...options, script])) === 0) return
  stop("The phone's worker could not be packed: see the messages above.")
}
