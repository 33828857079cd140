/** The platform rejected a request. The message is shown to the user unchanged; callers branch on the code. */
export class APIError extends Error {
  // The name is set explicitly, because minifiers rename classes and callers check it.
  override name = "APIError"
  readonly code: string

  constructor({ code, message }: { code: string; message: string }) {
    super(message)
    this.code = code
  }

  /** Whether the platform no longer accepts the API key, so that every other request would be rejected too. */
  get rejectsKey(): boolean {
    return ["api_key_not_found", "invalid_api_key"].includes(this.code)
  }
}
