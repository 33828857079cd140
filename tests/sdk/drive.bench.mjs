import { spawn } from "node:child_process"
import { mkdtempSync, rmSync } from "node:fs"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { build } from "esbuild"
import { ROOT } from "../../scripts/run.mjs"

// node tests/sdk/drive.bench.mjs: measures the SDK's overhead in transfers and listings, and its peak memory use.
// Each figure compares two medians from the same run, so it is comparable across machines.

const ROUNDS = 5
const folder = mkdtempSync(join(tmpdir(), "orvex-drive-bench-"))
const work = join(ROOT, ".cache/driveWork.mjs")
await build({
  entryPoints: [join(import.meta.dirname, "driveWork.ts")],
  outfile: work,
  bundle: true,
  packages: "external",
  platform: "node",
  format: "esm",
  target: "node20",
  logLevel: "warning"
})

const platform = spawn(
  "node",
  [join(ROOT, "scripts/localcloud.mjs"), "--port=0", `--data=${join(folder, "platform")}`],
  {
    stdio: ["ignore", "pipe", "inherit"]
  }
)
try {
  const address = await new Promise((found, fail) => {
    platform.on("exit", () => fail(new Error("The platform does not start.")))
    platform.stdout.on("data", data => {
      const line = /Orvex runs at (\S+)/.exec(String(data))
      if (line) found(line[1])
    })
  })
  /** @param {string[]} args */
  const run = (...args) => output("node", [work, address, join(folder, "files"), ...args])

  process.stdout.write(await run("times"))
  // Each measurement runs in a new process, because a process's peak memory cannot be reset.
  const [small, large] = [await run("store", "128"), await run("store", "1024")]
  for (const way of ["upload", "download", "stream"]) {
    /** @type {Record<"small" | "large", number[]>} */
    const peaks = { small: [], large: [] }
    for (let round = 0; round < ROUNDS; round++) {
      peaks.small.push(Number(await run(way, small)))
      peaks.large.push(Number(await run(way, large)))
    }
    const more = median(peaks.large) - median(peaks.small)
    process.stdout.write(`memory, ${way} of 1 GiB: ${Math.round(more)} MiB more than for 128 MiB (limit 64)\n`)
  }
} finally {
  platform.removeAllListeners("exit")
  platform.kill()
  rmSync(folder, { recursive: true, force: true })
}

/** @param {number[]} values */
function median(values) {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0
}

/**
 * @param {string} command
 * @param {string[]} args
 * @returns {Promise<string>}
 */
function output(command, args) {
  return new Promise((done, fail) => {
    const child = spawn(command, args, { stdio: ["ignore", "pipe", "inherit"] })
    let text = ""
    child.stdout.on("data", data => (text += data))
    child.on("close", code => (code === 0 ? done(text) : fail(new Error(`Ended with code ${code}.`))))
  })
}
