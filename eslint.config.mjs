/*
 * Sets the lint rules for the whole repository as a flat config, a list in which every entry whose
 * globs match a file adds to that file's settings. When two matching entries set the same rule,
 * the later one replaces its options outright, so the order of the entries matters. The import
 * order of files under tests/ depends on this: their entry comes after the general TypeScript one
 * and puts relative imports ahead of those from "@/". The repository's own two rules, hermes and
 * layers, are registered under the "orvex" prefix; layers covers all linted TypeScript, hermes a
 * narrower set of files.
 */
import js from "@eslint/js"
import reactHooks from "eslint-plugin-react-hooks"
import importSort from "eslint-plugin-simple-import-sort"
import ts from "typescript-eslint"
import { hermes } from "./scripts/lint/hermes.mjs"
import { layers } from "./scripts/lint/layers.mjs"

/**
 * Globals that SDK sources may not name. The last entry but one turns each of them into an entry
 * of no-restricted-globals, and leaves out tests and benchmarks. The rule looks at references to
 * the global itself, so an import or a local variable with the same name passes.
 */
const NO_GLOBALS = ["process", "Buffer", "crypto", "WebSocket", "window", "document", "navigator", "location"]

// One block of imports. Test helpers come before the app's modules, because they set the SDK's host while they load.
const importOrder = (...own) => ["error", { groups: [["^\\u0000", "^node:", "^react\\u0000?$", "^@?\\w", ...own]] }]

/**
 * An entry that holds nothing but ignores removes those paths from linting altogether, while
 * ignores next to files or rules narrow that one entry only. Adding any other key to the first
 * entry would therefore bring the build folders back. In the catalogue entry, the selectors catch
 * JSX text that contains a Latin letter and plain string attributes: placeholder="Search" is an
 * error, while placeholder={label} or a lone "•" passes.
 */
export default ts.config(
  {
    ignores: [
      "dist",
      ".cache",
      ".data",
      ".expo",
      "android",
      "ios",
      "phone",
      "public",
      "src/uniwind-types.d.ts",
      "expo-env.d.ts"
    ]
  },
  js.configs.recommended,
  {
    files: ["**/*.ts", "**/*.tsx"],
    extends: [ts.configs.recommendedTypeChecked],
    languageOptions: {
      parserOptions: {
        project: ["./tsconfig.json", "./tsconfig.node.json", "./localcloud/tsconfig.json"],
        tsconfigRootDir: import.meta.dirname
      }
    },
    plugins: { orvex: { rules: { hermes, layers } }, "react-hooks": reactHooks, "import-sort": importSort },
    rules: {
      "orvex/layers": "error",
      "import-sort/imports": importOrder("^\\..*/tests/", "^@/", "^\\."),
      // Whatever is printed can end up in a system log: keys, tokens, names and stream addresses must never get there.
      "no-console": "error",
      "react-hooks/rules-of-hooks": "error",
      "react-hooks/exhaustive-deps": "error",
      "@typescript-eslint/no-floating-promises": "error",
      "@typescript-eslint/no-misused-promises": ["error", { checksVoidReturn: { attributes: false } }],
      "@typescript-eslint/consistent-type-imports": ["error", { fixStyle: "inline-type-imports" }],
      "@typescript-eslint/no-unused-vars": ["error", { argsIgnorePattern: "^_", varsIgnorePattern: "^_" }],
      "@typescript-eslint/require-await": "off",
      "@typescript-eslint/no-require-imports": "off",
      "@typescript-eslint/only-throw-error": ["error", { allowThrowingUnknown: true }],
      "@typescript-eslint/prefer-promise-reject-errors": "off",
      "@typescript-eslint/restrict-template-expressions": ["error", { allowNumber: true, allowBoolean: true }]
    }
  },
  {
    // These rules apply to code that runs in the phone app, but not to code that only the worker, a built-in page or a
    // browser runs.
    files: ["src/**/*.ts", "src/**/*.tsx"],
    ignores: [
      "**/*.{web,page,test,bench,worker}.{ts,tsx}",
      "src/worker/**",
      "src/device/worker/{chunk*,http.ts}",
      "src/device/web/**",
      "src/device/pages/pageHost.ts",
      "src/features/notes/richPage/{cleanPastedHTML,formattingBar,richHTML,taskLists}.ts",
      "src/sdk/crypto/primitives-{pure,web}.ts",
      "src/ui/textPage/loadedLanguages.ts",
      "src/ui/{desktop,showcase}/**"
    ],
    rules: { "orvex/hermes": "error" }
  },
  { files: ["tests/**/*.{ts,tsx}"], rules: { "import-sort/imports": importOrder("^\\.", "^@/") } },
  {
    files: ["src/**/*.tsx"],
    ignores: ["src/ui/showcase/**"],
    rules: {
      "no-restricted-syntax": [
        "error",
        ...["JSXText[value=/[a-z]/i]", "JSXAttribute[name.name=/^(aria-label|placeholder)$/] > Literal"].map(
          selector => ({
            selector,
            message: "Users read 27 languages: what they see or hear comes from the catalogue."
          })
        )
      ]
    }
  },
  {
    files: ["src/sdk/**/*.ts"],
    ignores: ["**/*.test.ts", "**/*.bench.ts"],
    rules: {
      "no-restricted-globals": [
        "error",
        ...NO_GLOBALS.map(name => ({
          name,
          message: "The SDK runs in four runtimes: what differs between them comes from its host record."
        }))
      ]
    }
  },
  {
    files: ["**/*.mjs", "**/*.cjs", "*.js", "plugins/*.js"],
    languageOptions: {
      globals: Object.fromEntries(
        [
          "process",
          "console",
          "URL",
          "module",
          "require",
          "__dirname",
          "fetch",
          "setTimeout",
          "clearTimeout",
          "Buffer",
          "AbortSignal"
        ].map(name => [name, "readonly"])
      )
    }
  }
)
