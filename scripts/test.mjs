import { mkdirSync, readFileSync, rmSync } from "node:fs"
import { join } from "node:path"
import { SHOWCASE } from "./build.mjs"
import { install } from "./install.mjs"
import { ROOT, run } from "./run.mjs"

// npm test                  types, lint, unit tests, build, browser flows
// npm test -- --phones      also all that can be checked of the phone builds without a device
const phones = process.argv.includes("--phones")

const REPORTS = join(ROOT, ".cache/reports")
const totals = { passed: 0, failed: 0 }

await install()
rmSync(REPORTS, { recursive: true, force: true })
mkdirSync(REPORTS, { recursive: true })

await Promise.all([
  check("types", "npx", ["tsc", "--noEmit"]),
  check("types of tests and scripts", "npx", ["tsc", "--noEmit", "-p", "tsconfig.node.json"]),
  check("types of the local platform", "npx", ["tsc", "--noEmit", "-p", "localcloud"])
])
await Promise.all([
  check("lint", "npx", ["eslint", ".", "--max-warnings", "0"]),
  check("layout", "npx", ["prettier", "--check", ".", "--log-level", "warn"])
])
await tests("unit tests", "vitest.config.ts")
const built =
  (await check("build", process.execPath, ["scripts/build.mjs"])) &&
  (await check("build of the kit's test page", process.execPath, ["scripts/build.mjs"], SHOWCASE))
if (built) await flows()
if (
  phones &&
  (await check("worker and native projects for phones", process.execPath, ["scripts/phone.mjs", "prepare"]))
) {
  await Promise.all([phoneBundles(), tests("tests of the phone builds", "vitest.phones.config.ts"), screensOnPhones()])
}

// Missing translations are listed but fail nothing, because the app shows the English text instead.
process.stdout.write("\n")
await run(process.execPath, ["scripts/texts.mjs"])
process.stdout.write(`${totals.passed} passed, ${totals.failed} failed\n`)
process.exit(totals.failed === 0 ? 0 : 1)

async function flows() {
  const { findBrowser } = await import("./browser.mjs")
  const browser = await findBrowser()
  if (browser) return tests("browser flows", "vitest.flows.config.ts", { CHROMIUM: browser })
  process.stderr.write("The browser flows need Chromium: install it, or name its program in the setting CHROMIUM.\n")
  totals.failed++
}

/** Runs a command and counts it as one passed or failed check. */
async function check(name, command, args, env) {
  const start = Date.now()
  const passed = (await run(command, args, { quiet: true, env })) === 0
  totals[passed ? "passed" : "failed"]++
  process.stdout.write(`${passed ? "ok    " : "FAILED"} ${name} (${Math.round((Date.now() - start) / 1000)} s)\n`)
  return passed
}

/** Runs Vitest with a configuration and adds each of its tests to the totals. */
async function tests(name, config, env = {}) {
  const report = join(REPORTS, `${config}.json`)
  const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${report}`]
  count(name, await run("npx", ["vitest", "run", "--config", config, ...reporters], { env }), report)
}

/** Bundles the app for both phones in sequence, because Metro rewrites the built-in pages whenever it starts. */
async function phoneBundles() {
  await check("Android bundle", process.execPath, ["scripts/bundlePhone.mjs", "android", "--bytecode"])
  // The iOS bundle skips bytecode: both phones run the same engine, so the Android bundle already shows what it cannot
  // parse.
  await check("iOS bundle", process.execPath, ["scripts/bundlePhone.mjs", "ios"])
}

async function screensOnPhones() {
  const report = join(REPORTS, "jest.json")
  const code = await run("npx", ["jest", "--json", `--outputFile=${report}`], { quiet: true })
  count("screens in their phone form", code, report)
}

function count(name, code, report) {
  const { numPassedTests = 0, numFailedTests = 0 } = readReport(report)
  totals.passed += numPassedTests
  // Count at least one failure for a failed run, because a test file that cannot be loaded reports no failed test.
  totals.failed += code === 0 ? 0 : Math.max(1, numFailedTests)
  process.stdout.write(`${code === 0 ? "ok    " : "FAILED"} ${name}\n`)
}

function readReport(path) {
  try {
    return JSON.parse(readFileSync(path, "utf8"))
  } catch {
    return {}
  }
}
