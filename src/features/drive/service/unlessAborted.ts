import { isAborted } from "@/core/utils/isAborted"

/** Runs `work`, and returns undefined instead of throwing if the user stops its transfer. */
export async function unlessAborted<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work()
  } catch (error) {
    if (isAborted(error)) return undefined
    throw error
  }
}
