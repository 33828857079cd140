/** Access to the keystore, the store on disk, and the marker file that says whether the store is encrypted. */
export interface Storage<Store> {
  /** Returns null when there is no key, and throws when the keystore cannot be read. */
  readKey(): string | null
  /** Puts a new key into the keystore and returns it. */
  createKey(): string
  exists(): boolean
  isMarked(): boolean
  mark(): void
  open(key?: string): Store
  encrypt(store: Store, key: string): void
  remove(): void
}

/**
 * Opens the key-value store, creating or encrypting it first where needed. Only the mark tells whether a store is
 * encrypted, because opening one with the wrong key can empty it. The steps are ordered so that the next start can
 * continue after a kill.
 */
export function openEncryptedStore<Store>(storage: Storage<Store>): { store: Store; keyText: string } {
  // An unreadable keystore must not be mistaken for a missing key, so `readKey` throws before anything is changed.
  const knownKey = storage.readKey()
  const isMarked = storage.isMarked()

  if (storage.exists() && !isMarked) {
    const keyText = knownKey ?? storage.createKey()
    const store = storage.open()
    storage.encrypt(store, keyText)
    storage.mark()
    return { store, keyText }
  }

  // Delete a store that was restored without its key. It is unreadable, and a new key would make it look readable.
  if (knownKey === null && storage.exists()) storage.remove()
  const keyText = knownKey ?? storage.createKey()
  // A new store is encrypted from the start, so it can be marked as encrypted before it is opened.
  if (!isMarked) storage.mark()
  return { store: storage.open(keyText), keyText }
}
