/*
 * Exports the web app with source maps and prints which packages and source folders weigh most in
 * the scripts that index.html loads. Each bundle line is traced to a source file, that file to its
 * owner, and the line's length is added to the owner's weight.
 */
import { readdirSync, readFileSync } from "node:fs"
import { SourceMap } from "node:module"
import { join } from "node:path"
import { ROOT, run } from "./run.mjs"

// npm run weight: the packages and folders in the scripts that the browser loads before it draws, heaviest first.
const folder = join(ROOT, ".cache/weight")
const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" }
const args = ["expo", "export", "-p", "web", "--source-maps", "--output-dir", folder]
if ((await run("npx", args, { quiet: true, env })) !== 0) process.exit(1)

const read = path => readFileSync(join(folder, path), "utf8")
const firstScripts = [...read("index.html").matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path)
const weights = new Map()
for (const path of firstScripts) {
  const map = new SourceMap(JSON.parse(read(`${path}.map`)))
  // Split the bundle into modules, each of which Metro writes on its own line.
  read(path)
    .split("\n")
    .forEach((line, at) => {
      const name = ownerOf(sourceOfLine(map, at, line.length))
      // Counts characters without line breaks, while the totals at the end count bytes, so the two
      // can differ slightly.
      weights.set(name, (weights.get(name) ?? 0) + line.length)
    })
}
for (const [name, bytes] of [...weights].sort((a, b) => b[1] - a[1]).slice(0, 50)) {
  process.stdout.write(`${kiB(bytes).padStart(10)}  ${name}\n`)
}
const allScripts = readdirSync(folder, { recursive: true }).filter(path => path.endsWith(".js"))
process.stdout.write(`\n${sizeOf(firstScripts)} before the first picture, ${sizeOf(allScripts)} in all\n`)

function sourceOfLine(map, line, length) {
  // Tries every tenth column until one has a source. findEntry may return a mapping from an
  // earlier line, so the line is compared too.
  for (let column = 0; column < length; column += 10) {
    const { generatedLine, originalSource } = map.findEntry(line, column)
    if (generatedLine === line && originalSource) return originalSource
  }
  return ""
}

function ownerOf(source) {
  const library = /node_modules\/((?:@[^/]+\/)?[^/]+)(?!.*node_modules)/.exec(source)?.[1]
  return library ?? /src\/(features\/)?[^/]+/.exec(source)?.[0] ?? "JSON files and the bundler's own"
}

function kiB(bytes) {
  return `${Math.round(bytes / 1024)} KiB`
}

function sizeOf(paths) {
  return kiB(paths.reduce((sum, path) => sum + Buffer.byteLength(read(path)), 0))
}
