/**
 * Returns whether an action failed because the user stopped it or signed out. The worker makes sure that no other error
 * contains this word, not even with the name of a file (`src/worker/errors.ts`).
 */
export const isAborted = (error: unknown): boolean => error instanceof Error && /aborted/i.test(error.message)
