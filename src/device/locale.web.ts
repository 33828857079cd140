/** Expo's function also looks up number formats and calendars for every locale, which delays the start. */
export const preferredLocales = (): readonly string[] =>
  navigator.languages.length > 0 ? navigator.languages : [navigator.language]
