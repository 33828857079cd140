/**
 * The platform was not reached, or its answer could not be read. Queries ask again by themselves; an action shows the
 * message and leaves it to the user.
 */
export class ConnectionError extends Error {
  // Set by hand: bundlers rename classes, and the app goes by this name.
  override name = "ConnectionError"

  constructor() {
    // No address: callers look for words in messages, and an address could hold them.
    super("The server could not be reached. Please check your internet connection and try again.")
  }
}
