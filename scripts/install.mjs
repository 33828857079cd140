import { existsSync, readFileSync } from "node:fs"
import { join } from "node:path"
import { PHONE, ROOT, run, stop } from "./run.mjs"

/** Installs the packages if any is missing or outdated. This file must not import any of them. */
export async function install() {
  const [major = 0, minor = 0, patch = 0] = process.versions.node.split(".").map(Number)
  if (major < 20 || (major === 20 && (minor < 19 || (minor === 19 && patch < 4)))) {
    stop(`Orvex needs Node 20.19.4 or newer; this is ${process.versions.node}.`)
  }
  await installIn(ROOT, "Installing the packages, once. This takes a few minutes on a new machine.")
}

/** The worker's runtime on phones has a package list of its own, because it is large. */
export const installPhoneRuntime = () => installIn(PHONE, "Installing the worker's runtime for phones, once (0.6 GB).")

async function installIn(folder, announcement) {
  if (isInstalled(folder)) return
  process.stdout.write(`${announcement}\n`)
  // npm prints its own progress when it runs in a terminal.
  if ((await run("npm", ["ci", "--prefix", folder, "--no-audit", "--no-fund", "--loglevel=error"])) !== 0) {
    stop("The packages could not be installed: see npm's message above.")
  }
}

/** Compares npm's record of installed packages with the lockfile. Optional packages may be missing. */
function isInstalled(folder) {
  const list = join(folder, "node_modules/.package-lock.json")
  if (!existsSync(list)) return false
  const installed = packages(list)
  return Object.entries(packages(join(folder, "package-lock.json"))).every(
    ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version
  )
}

const packages = path => JSON.parse(readFileSync(path, "utf8")).packages
