import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs"
import { dirname, join } from "node:path"
import { buildApp, SHOWCASE } from "./build.mjs"
import { install } from "./install.mjs"
import { ROOT, run, stop } from "./run.mjs"

// npm run bench                  all benchmarks, one after the other
// npm run bench -- chats notes   those whose path contains one of the words
// A missed limit is printed but is no failure. Only a benchmark that crashes changes the exit code.
const words = process.argv.slice(2)

/** A benchmark appends its figures to this file, one JSON record per line. */
const FIGURES = join(ROOT, ".cache/reports/figures.jsonl")

const all = ["localcloud", "src", "tests"]
  .flatMap(folder => readdirSync(join(ROOT, folder), { recursive: true }).map(path => `${folder}/${path}`))
  .filter(path => path.endsWith(".bench.ts"))
  .sort()
const unknown = words.find(word => !all.some(path => path.includes(word)))
if (unknown) stop(`No benchmark has "${unknown}" in its path. There are:\n${all.join("\n")}`)
const chosen = all.filter(path => words.length === 0 || words.some(word => path.includes(word)))

await install()
const { findBrowser } = await import("./browser.mjs")
const env = { CHROMIUM: (await findBrowser()) ?? "", BENCH_FIGURES: FIGURES }
if (chosen.some(path => /^tests\/(?!sdk\/|ui\/)/.test(path))) await buildApp()
if (chosen.some(path => path.startsWith("tests/ui/")))
  await run(process.execPath, ["scripts/build.mjs"], { env: SHOWCASE })

mkdirSync(dirname(FIGURES), { recursive: true })
const results = []
for (const path of chosen) results.push(await runBenchmark(path))
printSummary(results)

const crashed = results.filter(result => result.crashed).map(({ path }) => path)
if (crashed.length > 0) stop(`These benchmarks did not run to their end:\n${crashed.join("\n")}`)

async function runBenchmark(path) {
  process.stdout.write(`\n${path}\n`)
  writeFileSync(FIGURES, "")
  const start = Date.now()
  const code = await run("npx", ["vitest", "run", "--config", "vitest.bench.config.ts", path], { env })
  const lines = readFileSync(FIGURES, "utf8").split("\n").filter(Boolean)
  const seconds = Math.round((Date.now() - start) / 1000)
  return { path, seconds, crashed: code !== 0, figures: lines.map(line => JSON.parse(line)) }
}

function printSummary(results) {
  const row = ({ verdict, value, limit, what }) =>
    `${verdict.padEnd(6)} ${String(value).padStart(8)} ${String(limit).padStart(6)}  ${what}\n`
  process.stdout.write(`\n${row({ verdict: "", value: "Figure", limit: "Limit", what: "Measured" })}`)
  for (const { path, seconds, figures } of results) {
    process.stdout.write(`\n${path} (${seconds} s)\n${figures.map(row).join("")}`)
  }
  const figures = results.flatMap(result => result.figures)
  const missed = figures.filter(({ verdict }) => verdict !== "ok").length
  const seconds = results.reduce((sum, result) => sum + result.seconds, 0)
  process.stdout.write(`\n${figures.length - missed} within their limits, ${missed} missed, in ${seconds} s\n`)
}
