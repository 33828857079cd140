import { getLocales } from "expo-localization"

/** Returns the language tags that the user prefers, such as "de-DE", in order. */
export const preferredLocales = (): string[] => getLocales().map(({ languageTag }) => languageTag)
