import { basename } from "node:path"

// The type check knows everything that a current browser has, and a built-in that a phone lacks is a crash there. This
// rule allows ES2022 and the list below. Before adding to the list, find the name in Hermes, in React Native's
// Libraries/Core or in Expo's src/winter.

/**
 * Matches the TypeScript libraries whose built-ins Hermes supports. Intl is excluded, as Hermes has only part of it.
 */
const AVAILABLE_LIBRARY = /^lib\.(es5|es201\d|es202[0-2])\.(?!intl|sharedmemory)/
const MISSING_FROM_THOSE = new Set(["FinalizationRegistry"])

const AVAILABLE = new Set([
  ...["setTimeout", "clearTimeout", "setInterval", "clearInterval", "queueMicrotask", "console", "performance"],
  ...["requestAnimationFrame", "cancelAnimationFrame", "structuredClone", "atob", "btoa", "fetch"],
  ...["TextEncoder", "TextDecoder", "URL", "URLSearchParams", "Headers", "XMLHttpRequest", "WebSocket"],
  ...["AbortController", "AbortSignal", "AbortSignal.any", "AbortSignal.timeout", "AbortSignal.aborted"],
  ...["AbortSignal.addEventListener", "AbortSignal.removeEventListener"],
  ...["ReadableStream", "WritableStream", "TransformStream"],
  ...["Array.findLast", "Array.findLastIndex", "ReadonlyArray.findLast", "ReadonlyArray.findLastIndex"]
])

/** Web classes that phones implement only partly, so each member is checked. For the others, only the class name is. */
const PARTIAL_CLASSES = new Set(["AbortSignal"])

const WEB_CHECK = /Platform\.OS [!=]== "web"/

/** @type {import("eslint").Rule.RuleModule} */
export const hermes = {
  meta: {
    type: "problem",
    schema: [],
    messages: { missing: "{{name}} is not known to exist on phones. Do without it, or move this into a .web file." }
  },
  create(context) {
    const { program, getSymbolAtLocation } = context.sourceCode.parserServices

    /** Code inside a function or `if` statement that checks for the web platform is exempt. */
    const isGuarded = node =>
      context.sourceCode
        .getAncestors(node)
        .some(outer => /Function|IfStatement/.test(outer.type) && WEB_CHECK.test(context.sourceCode.getText(outer)))

    const check = node => {
      const declarations = getSymbolAtLocation(node)?.declarations ?? []
      const files = declarations.map(declaration => declaration.getSourceFile())
      const libraries = files
        .filter(file => program.isSourceFileDefaultLibrary(file))
        .map(file => basename(file.fileName))
      if (libraries.length === 0 || isGuarded(node)) return

      const owner = ownerOf(declarations[0])
      const name = owner ? `${owner}.${node.name}` : node.name
      const isWebMember = owner && libraries[0].startsWith("lib.dom") && !PARTIAL_CLASSES.has(owner)
      const isStandard = libraries.some(library => AVAILABLE_LIBRARY.test(library)) && !MISSING_FROM_THOSE.has(name)
      if (!isWebMember && !isStandard && !AVAILABLE.has(name))
        context.report({ node, messageId: "missing", data: { name } })
    }

    return {
      "MemberExpression[computed=false]": node => check(node.property),
      "Program:exit"() {
        const { through, variables } = context.sourceCode.scopeManager.globalScope
        for (const { identifier, isValueReference } of [...through, ...variables.flatMap(each => each.references)]) {
          if (isValueReference && identifier.parent.type !== "TSTypeQuery") check(identifier)
        }
      }
    }
  }
}

/** Returns the name of the interface, class object or namespace that declares a member, and nothing for a global. */
function ownerOf(declaration) {
  for (let node = declaration.parent; node; node = node.parent) if (node.name?.text) return node.name.text
}
