const { mkdirSync, readdirSync, readFileSync, writeFileSync } = require("node:fs")
const { dirname, join } = require("node:path")

const ROOT = join(__dirname, "..")

/** Lists the folders of the packages that the last bundle contains. */
const LIST = join(ROOT, ".cache/bundledPackages.json")

const folders = new Set()

/** Remembers which package a bundled file belongs to. Metro and the builder of the pages call this for every file. */
function addToNotices(path) {
  // The names of generated modules have something in front of the path.
  const realPath = path.slice(Math.max(0, path.indexOf(ROOT))).replaceAll("\\", "/")
  const [folder] = /^.*node_modules\/(@[^/]+\/)?[^/]+/.exec(realPath) ?? []
  if (folder) folders.add(folder)
}

/** Stores the list when the bundler ends, because the notices are written by another process. */
function storeListOnExit() {
  process.on("exit", () => {
    mkdirSync(dirname(LIST), { recursive: true })
    writeFileSync(LIST, JSON.stringify([...folders]))
  })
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

module.exports = { addToNotices, storeListOnExit, writeNotices }
