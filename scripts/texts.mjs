/*
 * Compares the keys of each two-letter catalogue with those of English and prints what each
 * language lacks. Gaps leave the exit code alone, and keys that English lacks go unreported.
 */
import { readdirSync, readFileSync } from "node:fs"
import { join } from "node:path"
import { transformSync } from "esbuild"
import { ROOT } from "./run.mjs"

// npm run texts: the texts that each catalogue lacks. The app shows them in English.
const FOLDER = join(ROOT, "src/locales")

const languages = readdirSync(FOLDER).flatMap(name => /^([a-z]{2})\.ts$/.exec(name)?.[1] ?? [])
const english = await keysOf("en")
const gaps = []
for (const language of languages) {
  const present = new Set(await keysOf(language))
  const missing = english.filter(key => !present.has(key))
  if (missing.length > 0) gaps.push(`${language}: ${missing.join(", ")}\n`)
}
process.stdout.write(
  gaps.length > 0 ? `Texts without a translation:\n${gaps.join("")}` : "Every text is translated into every language.\n"
)

async function keysOf(language) {
  const { code } = transformSync(readFileSync(join(FOLDER, `${language}.ts`), "utf8"), { loader: "ts", format: "esm" })
  // Imported from a data URL, the catalogue has no folder to resolve relative imports against, so
  // it must not need any at run time.
  const module = await import(`data:text/javascript,${encodeURIComponent(code)}`)
  return listKeys(module.default)
}

/**
 * Flattens nested texts into dotted paths: { menu: { open: "Open" } } gives "menu.open".
 */
function listKeys(tree, path = "") {
  return Object.entries(tree).flatMap(([name, value]) =>
    typeof value === "string" ? [path + name] : listKeys(value, `${path}${name}.`)
  )
}
