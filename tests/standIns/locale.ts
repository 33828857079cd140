/**
 * Gives American English as the only preferred language.
 */
export const preferredLocales = (): string[] => ["en-US"]
