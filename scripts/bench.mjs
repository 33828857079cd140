import { readdirSync } from "node:fs"
import { join } from "node:path"
import { install } from "./install.mjs"
import { ROOT, run, stop } from "./run.mjs"

// npm run bench             all benchmarks, one after the other
// npm run bench -- chats    those whose path contains the word
// A missed limit is printed but is no failure. Only a benchmark that crashes changes the exit code.
const [word = ""] = process.argv.slice(2)

const all = ["localcloud", "src", "tests"]
  .flatMap(folder => readdirSync(join(ROOT, folder), { recursive: true }).map(path => `${folder}/${path}`))
  .filter(path => /\.bench\.(ts|mjs)$/.test(path))
  .sort()
const chosen = all.filter(path => path.includes(word))
if (chosen.length === 0) stop(`No benchmark has "${word}" in its path. There are:\n${all.join("\n")}`)

await install()
const { findBrowser } = await import("./browser.mjs")
const env = { CHROMIUM: (await findBrowser()) ?? "" }
if (chosen.some(isInBrowser)) await (await import("./build.mjs")).buildApp()

const crashed = []
for (const path of chosen) {
  process.stdout.write(`\n${path}\n`)
  const config = isInBrowser(path) ? "vitest.flows.config.ts" : "vitest.config.ts"
  const code = path.endsWith(".mjs")
    ? await run(process.execPath, [path], { env })
    : await run("npx", ["vitest", "bench", "--run", "--config", config, path], { env })
  if (code !== 0) crashed.push(path)
}
if (crashed.length > 0) stop(`These benchmarks did not run to their end:\n${crashed.join("\n")}`)

function isInBrowser(path) {
  return path.startsWith("tests/") && path.endsWith(".ts")
}
