import type { CatalogueModule, readCatalogue as PhoneForm } from "./catalogues"
import en from "./en"
import type { Language } from "./resources"

// Each language is a script of its own, so that a first visit loads one of them and not all. The Service Worker keeps them.
const SCRIPTS = {
  de: () => import("./de"),
  fr: () => import("./fr"),
  id: () => import("./id"),
  it: () => import("./it"),
  ja: () => import("./ja"),
  ko: () => import("./ko"),
  nl: () => import("./nl"),
  no: () => import("./no"),
  pl: () => import("./pl"),
  pt: () => import("./pt"),
  ro: () => import("./ro"),
  ru: () => import("./ru"),
  sv: () => import("./sv"),
  th: () => import("./th"),
  uk: () => import("./uk"),
  ur: () => import("./ur"),
  vi: () => import("./vi"),
  zh: () => import("./zh"),
  es: () => import("./es"),
  hi: () => import("./hi"),
  hu: () => import("./hu"),
  cs: () => import("./cs"),
  da: () => import("./da"),
  bn: () => import("./bn"),
  fi: () => import("./fi"),
  he: () => import("./he")
} satisfies Record<Exclude<Language, "en">, () => Promise<CatalogueModule>>

const loaded = new Map<string, CatalogueModule>()

/** Call before the app's modules load: they read texts at once. If the script cannot be loaded, the app speaks English. */
export async function loadCatalogue(chosen: Language): Promise<void> {
  const script = Object.entries(SCRIPTS).find(([language]) => language === chosen)
  if (script) loaded.set(script[0], await script[1]().catch(() => ({ default: en })))
}

export const readCatalogue: typeof PhoneForm = language => loaded.get(language)?.default ?? en
