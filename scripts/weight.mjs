import { readdirSync, readFileSync, statSync } from "node:fs"
import { join } from "node:path"
import { ROOT, run } from "./run.mjs"

// npm run weight: the packages and folders behind the browser's bundle, heaviest first, by the size of their sources.
const folder = join(ROOT, ".cache/weight")
const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" }
const args = ["expo", "export", "-p", "web", "--source-maps", "--output-dir", folder]
if ((await run("npx", args, { quiet: true, env })) !== 0) process.exit(1)

const weights = new Map()
for (const file of readdirSync(folder, { recursive: true }).filter(path => path.endsWith(".map"))) {
  const { sources, sourcesContent } = JSON.parse(readFileSync(join(folder, file), "utf8"))
  sources.forEach((source, at) => {
    const name = /node_modules\/((?:@[^/]+\/)?[^/]+)(?!.*node_modules)/.exec(source)?.[1] ?? ownFolder(source)
    weights.set(name, (weights.get(name) ?? 0) + (sourcesContent?.[at]?.length ?? 0))
  })
}
for (const [name, bytes] of [...weights].sort((a, b) => b[1] - a[1]).slice(0, 40)) {
  process.stdout.write(`${String(Math.round(bytes / 1024)).padStart(6)} KiB  ${name}\n`)
}
const scripts = readdirSync(folder, { recursive: true }).filter(path => path.endsWith(".js"))
const size = scripts.reduce((sum, path) => sum + statSync(join(folder, path)).size, 0)
process.stdout.write(`\n${Math.round(size / 1024)} KiB of scripts in all, minified\n`)

function ownFolder(source) {
  return /src\/[^/]+(\/[^/]+)?/.exec(source)?.[0] ?? "the bundler's own"
}
