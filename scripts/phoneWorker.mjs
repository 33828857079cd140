import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs"
import { join } from "node:path"
import { build } from "esbuild"
import { ROOT, run, stop } from "./run.mjs"

// node scripts/phoneWorker.mjs: makes one text of the phone's worker, as its runtime wants it. The runtime itself is too
// large for the package list. Once it is here, `npm test` also runs the worker in it.

export const FOLDER = join(ROOT, ".cache/phoneWorker")

const TOOLS = { "bare-pack": "2.1.3", "bare-runtime": "1.28.5" }
const MODULES = { "bare-node-runtime": "1.5.0" }
const PHONES = ["android-arm64", "android-arm", "android-x64", "ios-arm64", "ios-arm64-simulator"]

/** Answers the script with which the worker starts. */
export async function buildWorker() {
  // Phones have no environment to read them from.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
  await build({
    absWorkingDir: ROOT,
    entryPoints: ["src/worker/main.phone.ts"],
    outfile: join(FOLDER, "engine.js"),
    bundle: true,
    minify: true,
    platform: "node",
    alias: { "@": "./src" },
    define: Object.fromEntries(settings.map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)])),
    logLevel: "error"
  })
  const script = join(FOLDER, "worker.mjs")
  const asNode = 'with { imports: "bare-node-runtime/imports" }'
  writeFileSync(script, `import "bare-node-runtime/global" ${asNode}\nimport "./engine.js" ${asNode}\n`)
  return script
}

async function install() {
  const { overrides } = JSON.parse(readFileSync(join(ROOT, "package.json"), "utf8"))
  // The text names the versions of native parts: it must be made with those that a phone's build links.
  const isLinked = existsSync(join(ROOT, "node_modules/bare-node-runtime"))
  const dependencies = isLinked ? TOOLS : { ...TOOLS, ...MODULES }
  const wanted = JSON.stringify({ private: true, dependencies, overrides })
  const list = join(FOLDER, "package.json")
  if (existsSync(list) && readFileSync(list, "utf8") === wanted) return
  mkdirSync(FOLDER, { recursive: true })
  writeFileSync(list, wanted)
  const options = ["--prefix", FOLDER, "--no-audit", "--no-fund", "--no-package-lock", "--loglevel=error"]
  if ((await run("npm", ["install", ...options])) === 0) return
  writeFileSync(list, "")
  stop("The phone's worker runtime could not be installed: see npm's message above.")
}

async function pack(script) {
  const program = join(FOLDER, "node_modules/bare-pack/bin.js")
  const hosts = PHONES.flatMap(phone => ["--host", phone])
  const out = join(FOLDER, "worker.bundle.mjs")
  if ((await run(process.execPath, [program, ...hosts, "--linked", "--out", out, script])) === 0) return
  stop("The phone's worker could not be bundled: see the messages above.")
}

if (import.meta.filename === process.argv[1]) {
  await install()
  await pack(await buildWorker())
}
