/** Tells whether a text is the placeholder that the SDK returns for a name or message that it could not decrypt. */
export function isUndecryptable(text: string, uuid: string): boolean {
  const marker = text.trim().toLowerCase()
  return marker.startsWith("cannot_decrypt_") && marker.endsWith(`_${uuid.toLowerCase()}`)
}
