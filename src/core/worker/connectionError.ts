/** The platform was not reached. Queries ask again by themselves; an action shows the message and leaves it to the user. */
export class ConnectionError extends Error {
  // Set by hand: bundlers rename classes, and everybody goes by this name. From the worker it comes without the class.
  override name = "ConnectionError"
}

export const isConnectionError = (error: unknown): boolean => error instanceof Error && error.name === "ConnectionError"
