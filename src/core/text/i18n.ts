// Some phone engines lack the plural rules. Without them every text with a number is wrong.
import "intl-pluralrules"
import { createInstance } from "i18next"
import { preferredLocales } from "@/device/locale"
import type en from "@/locales/en"
import { type Language, LANGUAGES, resources } from "@/locales/resources"
import { directionOf } from "./direction"

/** "drive.header.title.selected" */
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

/** The text in the user's language, its placeholders filled. `count` also chooses between singular and plural. */
export const t = (key: TextKey, values?: TextValues): string => direction.sentence(i18n.t(key, values))

const remembered = new Map<TextKey, string>()

/** For texts without placeholders, which menus and headers ask for at every render. */
export function translateMemoized(key: TextKey): string {
  const known = remembered.get(key)
  if (known !== undefined) return known
  const text = t(key)
  remembered.set(key, text)
  return text
}

/** Only the user's first choice counts, and codes are taken as they are: whoever prefers a language we lack reads English. */
export function getLocale(): Language {
  const code = preferredLocales()[0]?.languageCode
  return LANGUAGES.find(language => language === code) ?? FALLBACK
}

export const isInitialized = (): boolean => initialized

export const waitForInitialization = (): Promise<void> => initialization

/** Texts are there as soon as this returns: other modules read some while they load. */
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
    // React Native draws plain text, so "&" must stay "&".
    interpolation: { escape: direction.value }
  })
  initialized = true
}
