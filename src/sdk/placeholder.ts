/** Returns the placeholder if decryption fails, so that one unreadable text does not hide its record or the list. */
export const decryptedOr = (placeholder: string, opening: Promise<string>): Promise<string> =>
  opening.catch(() => placeholder)
