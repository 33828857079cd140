import { accessSync, constants } from "node:fs"
import { delimiter, join } from "node:path"
import { run } from "./run.mjs"

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"]

/**
 * Finds a browser for the flows: CHROMIUM if set, otherwise one on PATH. As root, it installs Chromium with apt if
 * needed.
 */
export async function findBrowser() {
  const found = process.env.CHROMIUM ?? onPath()
  if (found) return found
  const mayInstall = process.getuid?.() === 0 && onPath(["apt-get"])
  if (!mayInstall) return null
  process.stdout.write("Installing Chromium for the browser flows.\n")
  const env = { DEBIAN_FRONTEND: "noninteractive" }
  await run("apt-get", ["update"], { quiet: true, env })
  await run("apt-get", ["install", "-y", "chromium"], { quiet: true, env })
  return onPath()
}

function onPath(names = NAMES) {
  const folders = (process.env.PATH ?? "").split(delimiter)
  return names.flatMap(name => folders.map(folder => join(folder, name))).find(isProgram) ?? null
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}
