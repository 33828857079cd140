/** The server could not be reached. Queries retry automatically, while actions show the error to the user. */
export class ConnectionError extends Error {
  // The name is set explicitly, because bundlers rename classes and errors from the worker keep only their name.
  override name = "ConnectionError"
}

export const isConnectionError = (error: unknown): boolean => error instanceof Error && error.name === "ConnectionError"
