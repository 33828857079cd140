/** Returns whether a transfer failed because the user stopped it. */
export const isStopped = (error: unknown): boolean => error instanceof Error && /aborted/i.test(error.message)

/** Runs `work`, and returns undefined instead of throwing if the user stops its transfer. */
export async function unlessStopped<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work()
  } catch (error) {
    if (isStopped(error)) return undefined
    throw error
  }
}
