import * as language from "@codemirror/language"
import * as state from "@codemirror/state"
import * as view from "@codemirror/view"
import * as common from "@lezer/common"
import * as highlight from "@lezer/highlight"

/** What the text page and the script with the languages share. */
export interface SharedScope {
  /** Returns the packages that the script does not bring itself, see scripts/buildPages.cjs. */
  require: (name: string) => unknown
  languages?: language.LanguageDescription[]
}

const PACKAGES: Partial<Record<string, object>> = {
  "@codemirror/language": language,
  "@codemirror/state": state,
  "@codemirror/view": view,
  "@lezer/common": common,
  "@lezer/highlight": highlight
}
const scope = Object.assign(globalThis, { require: name => PACKAGES[name] } satisfies SharedScope) as SharedScope

// A script that is added later may only run with the nonce of the page's own.
const nonce = document.currentScript?.nonce

/** Finds the language for a file's name. `page` is the HTML of the page with all languages, whose script runs once. */
export function findLanguage(page: string, fileName: string): language.LanguageDescription | null {
  if (!scope.languages) {
    const script = document.createElement("script")
    script.nonce = nonce
    script.text = new DOMParser().parseFromString(page, "text/html").querySelector("script")?.text ?? ""
    document.body.append(script)
  }
  const { languages = [] } = scope
  return (
    language.LanguageDescription.matchFilename(languages, fileName) ??
    language.LanguageDescription.matchFilename(languages, fileName.toLowerCase())
  )
}
