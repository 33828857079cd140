// Every supported browser has Intl.PluralRules.
export {}
