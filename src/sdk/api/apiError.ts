/** The platform rejected a request. The message is shown to the user unchanged; callers branch on the code. */
export class APIError extends Error {
  // Set explicitly, because minifiers rename classes and callers check this name.
  override name = "APIError"
  readonly code: string

  constructor({ code, message }: { code: string; message: string }) {
    super(message)
    this.code = code
  }
}
