import { createHash } from "node:crypto"
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs"
import { join, resolve } from "node:path"
import { drawEmojis } from "./emojiPictures.mjs"
import { writeNotices } from "./packageNotices.cjs"
import { writePagePolicy } from "./pagePolicy.mjs"
import { ROOT, run, stop } from "./run.mjs"

/** The output folder of the web build. It is configurable, so that two builds can exist side by side. */
export const APP_FOLDER = resolve(ROOT, process.env.APP_FOLDER ?? "dist")

/** The settings that build the UI kit's test page, which is the app with other routes. */
export const SHOWCASE = { APP_FOLDER: ".cache/showcase", ROUTES_FOLDER: "src/ui/showcase/routes" }

const SOURCES = [
  "src",
  "assets",
  "public",
  "index.web.ts",
  "app.json",
  "app.config.js",
  "babel.config.js",
  "metro.config.js",
  "package-lock.json",
  "tsconfig.json",
  "scripts/build.mjs",
  "scripts/buildPages.cjs",
  "scripts/buildSw.mjs",
  "scripts/packageNotices.cjs",
  "scripts/pagePolicy.mjs"
]

/** Builds the web app, unless nothing has changed since the last time. */
export async function buildApp() {
  await drawEmojis()
  const mark = join(APP_FOLDER, ".sources")
  const sources = fingerprint()
  if (existsSync(mark) && readFileSync(mark, "utf8") === sources) return
  process.stdout.write("Building the app.\n")
  rmSync(APP_FOLDER, { recursive: true, force: true })
  const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" }
  const exported =
    (await run("npx", ["expo", "export", "-p", "web", "--output-dir", APP_FOLDER], { quiet: true, env })) === 0
  if (exported) {
    writePagePolicy(APP_FOLDER)
    writeNotices(join(APP_FOLDER, "licences.txt"))
    compileFirstScriptsEagerly()
  }
  const built = exported && (await run(process.execPath, ["scripts/buildSw.mjs", APP_FOLDER], { quiet: true })) === 0
  if (!built) stop("The app could not be built: see the messages above.")
  writeFileSync(mark, sources)
}

/**
 * Chromium compiles a function when it is first called, on the page's thread, and caches only what was compiled while the
 * script itself ran. The app starts later than that, so every start would compile it again. With this hint the whole script
 * is compiled in the background while it downloads, and cached. Other browsers ignore it.
 */
function compileFirstScriptsEagerly() {
  for (const [, script] of readFileSync(join(APP_FOLDER, "index.html"), "utf8").matchAll(/<script src="([^"]+)"/g)) {
    const path = join(APP_FOLDER, script)
    writeFileSync(path, `//# allFunctionsCalledOnLoad\n${readFileSync(path, "utf8")}`)
  }
}

function fingerprint() {
  const hash = createHash("sha256")
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith("EXPO_PUBLIC_") || name === "ROUTES_FOLDER") hash.update(`${name}=${value}\n`)
  }
  for (const path of SOURCES.flatMap(filesIn)) {
    hash.update(`${path}\n`).update(readFileSync(join(ROOT, path)))
  }
  return hash.digest("hex")
}

function filesIn(path) {
  if (!existsSync(join(ROOT, path))) return []
  if (statSync(join(ROOT, path)).isFile()) return [path]
  return readdirSync(join(ROOT, path), { recursive: true, withFileTypes: true })
    .filter(file => file.isFile() && !/\.(test|bench)\.tsx?$|\.page\.html$|^sw\.js$/.test(file.name))
    .map(file => join(file.parentPath, file.name).slice(ROOT.length + 1))
    .sort()
}

if (import.meta.filename === process.argv[1]) await buildApp()
