import { languages } from "@codemirror/language-data"
import type { SharedScope } from "./loadedLanguages"

// This page is never shown. Its script runs within the text page.
Object.assign(globalThis, { languages } satisfies Pick<SharedScope, "languages">)
