import { mkdirSync, readFileSync, rmSync } from "node:fs"
import { join } from "node:path"
import { install } from "./install.mjs"
import { ROOT, run } from "./run.mjs"

// npm test                  types, lint, unit tests, build, browser flows
// npm test -- --phones      the bundles for Android and iOS too
const phones = process.argv.includes("--phones")

// The test page of the kit in src/ui: the app with other routes.
const SHOWCASE = { APP_FOLDER: ".cache/showcase", ROUTES_FOLDER: "src/ui/showcase/routes" }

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
// The flows then run the worker in the phone's runtime too.
if (phones) await check("phone's worker", process.execPath, ["scripts/phoneWorker.mjs"])
const built =
  (await check("build", process.execPath, ["scripts/build.mjs"])) &&
  (await check("build of the kit's test page", process.execPath, ["scripts/build.mjs"], SHOWCASE))
if (built) await flows()
if (phones) {
  await check("Android bundle", process.execPath, ["scripts/bundlePhone.mjs", "android"])
  await check("iOS bundle", process.execPath, ["scripts/bundlePhone.mjs", "ios"])
}

process.stdout.write(`\n${totals.passed} passed, ${totals.failed} failed\n`)
process.exit(totals.failed === 0 ? 0 : 1)

async function flows() {
  const { findBrowser } = await import("./browser.mjs")
  const browser = await findBrowser()
  if (browser) return tests("browser flows", "vitest.flows.config.ts", { CHROMIUM: browser })
  process.stderr.write("The browser flows need Chromium: install it, or name its program in the setting CHROMIUM.\n")
  totals.failed++
}

/** One step that passes or fails as a whole. */
async function check(name, command, args, env) {
  const start = Date.now()
  const passed = (await run(command, args, { quiet: true, env })) === 0
  totals[passed ? "passed" : "failed"]++
  process.stdout.write(`${passed ? "ok    " : "FAILED"} ${name} (${Math.round((Date.now() - start) / 1000)} s)\n`)
  return passed
}

/** A run of vitest, whose tests count one by one. */
async function tests(name, config, env = {}) {
  const report = join(REPORTS, `${config}.json`)
  const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${report}`]
  const code = await run("npx", ["vitest", "run", "--config", config, ...reporters], { env })
  const { numPassedTests = 0, numFailedTests = 0 } = readReport(report)
  totals.passed += numPassedTests
  // A file that does not even load has no failed test.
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
