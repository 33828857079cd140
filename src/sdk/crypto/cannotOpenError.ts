/**
 * Decryption failed because of a wrong key, damaged data or an unknown format. Never treat this as an empty text:
 * saving that would lose data.
 */
export class CannotOpenError extends Error {
  // The name is set explicitly, because minifiers rename classes and callers check it.
  override name = "CannotOpenError"

  constructor() {
    super("The data could not be decrypted.")
  }
}
