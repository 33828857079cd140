import "@/device/pluralRules"
import { createInstance } from "i18next"
import { preferredLocales } from "@/device/locale"
import type en from "@/locales/en"
import { preferredLanguage } from "@/locales/preferredLanguage"
import { type Language, LANGUAGES, resources } from "@/locales/resources"
import { directionOf } from "./direction"

/** The dotted path of a text, such as "drive.header.title.selected". */
export type TextKey = Paths<typeof en>

type Paths<Tree> = {
  [Key in keyof Tree & string]: Tree[Key] extends string ? Key : `${Key}.${Paths<Tree[Key]>}`
}[keyof Tree & string]

export type TextValues = Readonly<Record<string, string | number>>

const NAMESPACE = "translation"
const FALLBACK: Language = "en"

const i18n = createInstance()
export default i18n

const direction = directionOf(getLocale())
let initialized = false
const initialization = initI18n()

/** Translates a key and fills its placeholders. `count` also selects the plural form. */
export const t = (key: TextKey, values?: TextValues): string => direction.sentence(i18n.t(key, values))

/** Puts the name of the item that a text is about on a line above it. */
export const withNameAbove = (name: string, text: string): string =>
  direction.sentence(`${direction.value(name)}\n\n${text}`)

const translationCache = new Map<TextKey, string>()

/** A cached `t` for texts without placeholders, which menus and headers request on every render. */
export function translateMemoized(key: TextKey): string {
  const known = translationCache.get(key)
  if (known !== undefined) return known
  const text = t(key)
  translationCache.set(key, text)
  return text
}

/** Returns the language of the app's texts. */
export function getLocale(): Language {
  return preferredLanguage(preferredLocales())
}

export const isInitialized = (): boolean => initialized

export const waitForInitialization = (): Promise<void> => initialization

/** Loads the texts synchronously, because other modules translate while they are imported. */
async function initI18n(): Promise<void> {
  await i18n.init({
    resources,
    lng: getLocale(),
    fallbackLng: FALLBACK,
    supportedLngs: LANGUAGES,
    ns: [NAMESPACE],
    defaultNS: NAMESPACE,
    nsSeparator: false,
    initAsync: false,
    // Replace HTML escaping, which plain text does not need, with direction isolation.
    interpolation: { escape: direction.value }
  })
  initialized = true
}
