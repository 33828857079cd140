/*
 * Reports imports that cross the layers of src/. The linted file and the import's target are both
 * turned into paths relative to src/, without a TypeScript ending, so that a leading ".." means
 * outside. The first folders of the two paths, and for features the second, then decide whether
 * the import may stay. The result is null or the key of a message.
 */
import { dirname, relative, resolve, sep } from "node:path"

const SRC = resolve(import.meta.dirname, "../../src")

/** The folders that each folder of src/ may import, besides itself. */
const MAY_IMPORT = {
  app: ["shell", "features"],
  shell: ["features", "ui", "core", "device", "locales", "settings"],
  features: ["ui", "core", "device", "locales", "settings"],
  ui: ["core", "device", "locales"],
  core: ["device", "locales", "settings"],
  worker: ["sdk", "device", "settings"],
  device: ["settings"],
  sdk: [],
  locales: [],
  settings: []
}

/** The SDK modules that app code may import directly. The SDK instance is only available through core/sdk. */
const SHARED_SDK = /^sdk\/(semaphore|utils\/(isUUID|freeName|localName)$|crypto\/|notes\/markup\/)/
const SDK_HOLDER = /^core\/sdk\//

/** A feature may import anything from the features before it, and nothing from those after it. */
const FEATURES = ["account", "contacts", "drive", "player", "items", "photos", "notes", "chats", "settings"]

/**
 * Has the form that inSrc gives to paths outside src/.
 */
const LOCAL_PLATFORM = "../localcloud/"

/** Tests and benchmarks may import anything, including the local platform. */
const IS_TEST = /\.(test|bench)$/

const MESSAGES = {
  layer:
    "Import rule: {{from}} may not import {{to}}. The layers are app → shell → features → ui → core → device, locales; worker → sdk, device; sdk → nothing.",
  shell:
    "Import rule: only app/ may import shell/. Move what {{from}} needs of {{path}} down into a feature, ui or core.",
  order: `Import rule: {{from}} may not import {{to}}. A feature imports only those before it in the list: ${FEATURES.join(", ")}.`,
  outside: "Import rule: src/ and localcloud/ share no code, and src/ imports nothing else outside itself."
}

/** @type {import("eslint").Rule.RuleModule} */
export const layers = {
  meta: { type: "problem", schema: [], messages: MESSAGES },
  create(context) {
    // Only src/ and the local platform are checked; other files get no listeners. The ending is
    // already gone here, so IS_TEST sees "list.test", not "list.test.ts".
    const file = inSrc(context.filename)
    if (!file || (file.startsWith("..") && !file.startsWith(LOCAL_PLATFORM)) || IS_TEST.test(file)) return {}
    const check = (node, source, typeOnly) => {
      // An export without "from" has no source, and a computed import() has no string to check.
      if (!source || typeof source.value !== "string") return
      const target = targetOf(context.filename, source.value)
      if (!target) return
      const problem = findViolation(file, target, typeOnly)
      if (problem)
        context.report({ node, messageId: problem, data: { from: area(file), to: area(target), path: target } })
    }
    return {
      ImportDeclaration: node => check(node, node.source, isTypeOnly(node)),
      ExportNamedDeclaration: node => check(node, node.source, node.exportKind === "type"),
      ExportAllDeclaration: node => check(node, node.source, node.exportKind === "type"),
      ImportExpression: node => check(node, node.source, false),
      "CallExpression[callee.name='require']": node => check(node, node.arguments[0], false)
    }
  }
}

/**
 * The order of the checks matters: the exceptions for the SDK, the worker's types and features
 * come before the general table, which would refuse them.
 */
function findViolation(file, target, typeOnly) {
  if (file.startsWith(LOCAL_PLATFORM)) return target.startsWith("..") ? null : "outside"
  const from = folder(file)
  const to = folder(target)
  if (target.startsWith("..")) return /assets\/|phone\/build\//.test(target) ? null : "outside"
  if (from === to && area(file) === area(target)) return null
  // The worker falls through to MAY_IMPORT, which lists the SDK. Locales fall through too and are
  // refused, even for types.
  if (to === "sdk" && from !== "sdk" && from !== "worker" && from !== "locales") {
    return typeOnly || SHARED_SDK.test(target) || SDK_HOLDER.test(file) ? null : "layer"
  }
  if (to === "worker" && typeOnly && ["core", "shell", "features"].includes(from)) return null
  // Notes (6) may import drive (2), but not the reverse. A feature missing from FEATURES has rank
  // -1, so it can neither import another feature nor be imported by one.
  if (from === "features" && to === "features") return rank(target) >= 0 && rank(target) < rank(file) ? null : "order"
  if (MAY_IMPORT[from]?.includes(to)) return null
  return to === "shell" ? "shell" : "layer"
}

const rank = path => FEATURES.indexOf(path.split("/")[1])

/**
 * The length check is needed because `every` is true for an empty list: `import "./setup"` runs
 * code and is no type import.
 */
const isTypeOnly = node =>
  node.importKind === "type" ||
  (node.specifiers.length > 0 && node.specifiers.every(specifier => specifier.importKind === "type"))

const inSrc = path =>
  relative(SRC, path)
    .split(sep)
    .join("/")
    .replace(/\.(web\.)?tsx?$/, "")

/**
 * Returns null for packages and styles, which are not checked. From features/notes/list.ts,
 * "../../ui/button" becomes "ui/button", as does "@/ui/button".
 */
function targetOf(filename, source) {
  if (source.endsWith(".css")) return null
  if (source.startsWith("@/")) return source.slice(2)
  return source.startsWith(".") ? inSrc(resolve(dirname(filename), source)) : null
}

const folder = path => path.split("/")[0]

/** Returns the top folder of a path, or the feature's folder for a feature, such as "features/notes". */
const area = path => (path.startsWith("features/") ? path.split("/").slice(0, 2).join("/") : folder(path))
