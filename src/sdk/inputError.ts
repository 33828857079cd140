/** What the user entered cannot be used. The code says why; the app has a text for each. */
export class InputError extends Error {
  // The name is set explicitly, because minifiers rename classes.
  override name = "InputError"

  constructor(
    readonly code: "invalid_name" | "name_taken" | "too_large" | "wrong_password",
    message: string
  ) {
    super(message)
  }
}
