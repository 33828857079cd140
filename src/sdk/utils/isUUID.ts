/** Returns whether a text is a UUID in the standard form with hyphens. */
export const isUUID = (text: string): boolean => /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i.test(text)
