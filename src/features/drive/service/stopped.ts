/** Whether the user stopped the transfer that failed. */
export const isStopped = (error: unknown): boolean => error instanceof Error && /aborted/i.test(error.message)

/** An action whose transfer the user stops ends quietly, and without a result. */
export async function unlessStopped<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work()
  } catch (error) {
    if (isStopped(error)) return undefined
    throw error
  }
}
