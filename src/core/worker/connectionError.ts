/** The platform could not be reached. Queries retry automatically, while actions show the error to the user. */
export class ConnectionError extends Error {
  // The name is set explicitly, because bundlers rename classes and errors from the worker keep only their name.
  override name = "ConnectionError"
}

export const isConnectionError = (error: unknown): boolean => error instanceof Error && error.name === "ConnectionError"

/** The worker has ended before it answered. The next call starts it again, so queries retry as after an outage. */
export class WorkerEndedError extends ConnectionError {
  constructor() {
    super("Node worker is not responding.")
  }
}
