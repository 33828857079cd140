const { execFileSync } = require("node:child_process")
const { mkdirSync, readdirSync, readFileSync, writeFileSync } = require("node:fs")
const { dirname, join } = require("node:path")
const { parseArgs } = require("node:util")

const ROOT = join(__dirname, "..")

/** Lists the folders of the packages that the last bundle contains. */
const LIST = join(ROOT, ".cache/bundledPackages.json")

/** Lists the files from which the phone's worker was built. */
const WORKER_SOURCES = join(ROOT, "phone/build/sources.json")

const folders = new Set()

/** Remembers which package a bundled file belongs to. Metro and the builder of the pages call this for every file. */
function addToNotices(path) {
  // The names of generated modules have something in front of the path. For source maps, Metro also passes relative paths.
  const start = path.indexOf(ROOT)
  if (start < 0) return
  const [folder] = /^.*node_modules\/(@[^/]+\/)?[^/]+/.exec(path.slice(start).replaceAll("\\", "/")) ?? []
  if (folder) folders.add(folder)
}

/**
 * Stores the list when the bundler ends, because another process writes the notices of the browser build. Those of an app
 * for phones are put beside its bundle.
 */
function finishOnExit() {
  process.on("exit", code => {
    if (code !== 0) return
    const app = nativeBuild()
    if (app) addNativePackages(app.platform)
    mkdirSync(dirname(LIST), { recursive: true })
    writeFileSync(LIST, JSON.stringify([...folders]))
    if (app) writeNotices(join(app.folder, "licences.txt"))
  })
}

/**
 * Returns the folder whose files Gradle or Xcode puts into the app, or nothing if neither has started the bundler. They
 * also bundle a release that "expo run" has bundled before.
 */
function nativeBuild() {
  const text = { type: "string" }
  const options = { platform: text, "bundle-output": text, "assets-dest": text }
  const { platform, "bundle-output": bundle, "assets-dest": assets } = parseArgs({ strict: false, options }).values
  if (!bundle) return undefined
  // Gradle makes resources of the assets, and accepts no text file among them.
  return { platform, folder: platform === "android" ? dirname(bundle) : assets }
}

/** Adds the packages of the worker and its runtime, and those of which the app contains only native code. */
function addNativePackages(platform) {
  for (const path of JSON.parse(readFileSync(WORKER_SOURCES, "utf8"))) addToNotices(join(ROOT, path))
  const runtime = JSON.parse(readFileSync(join(ROOT, "phone/package-lock.json"), "utf8")).packages
  for (const [path, { dev, optional }] of Object.entries(runtime)) {
    if (!dev && !optional) addToNotices(join(ROOT, "phone", path))
  }
  for (const command of ["resolve", "react-native-config"]) {
    const args = ["expo-modules-autolinking", command, "-p", platform, "--json"]
    const linked = execFileSync("npx", args, { cwd: ROOT, encoding: "utf8" })
    for (const [path] of linked.matchAll(/[^"]*node_modules[^"]*/g)) addToNotices(path)
  }
}

/** Writes the licences of all packages in the last bundle to a text file. Equal texts are written once. */
function writeNotices(file) {
  const owners = new Map()
  for (const folder of JSON.parse(readFileSync(LIST, "utf8"))) {
    const { name, version, license = "" } = JSON.parse(readFileSync(join(folder, "package.json"), "utf8"))
    const text = textsIn(folder) || `Licence: ${license}`
    owners.set(text, [...(owners.get(text) ?? []), `${name} ${version}`])
  }
  const sections = [...owners].map(([text, names]) => `${names.sort().join("\n")}\n\n${text}\n`).sort()
  writeFileSync(file, [readFileSync(join(ROOT, "NOTICES.txt"), "utf8"), ...sections].join(`\n${"=".repeat(80)}\n\n`))
}

function textsIn(folder) {
  return readdirSync(folder)
    .filter(name => /^(licen[cs]e|copying|notice)/i.test(name) && /^[^.]*(\.(md|markdown|txt|mit))?$/i.test(name))
    .sort()
    .map(name => readFileSync(join(folder, name), "utf8").trim())
    .join("\n\n")
}

module.exports = { addToNotices, finishOnExit, writeNotices }
