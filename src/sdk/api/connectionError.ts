/**
 * The platform could not be reached, or its response could not be read. Queries retry automatically; user actions show
 * the message instead.
 */
export class ConnectionError extends Error {
  // The name is set explicitly, because minifiers rename classes and callers check it.
  override name = "ConnectionError"

  constructor() {
    // The URL is left out because callers search messages for keywords, which a URL could contain.
    super("The server could not be reached. Please check your internet connection and try again.")
  }
}
