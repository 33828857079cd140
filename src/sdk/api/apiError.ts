/** The platform refused. Its message reaches the user as it is; callers branch on the code. */
export class APIError extends Error {
  // Set by hand: bundlers rename classes, and the app goes by this name.
  override name = "APIError"
  readonly code: string

  constructor({ code, message }: { code: string; message: string }) {
    super(message)
    this.code = code
  }
}
