import { APIError } from "../api/apiError"
import { retryWhileOffline } from "./retryWhileOffline"

/**
 * Ignores the refusal of a request that creates an item if `find` shows that the item exists. Requests are repeated when
 * their response is lost, and the platform may refuse the repetition as a duplicate.
 */
export async function unlessCreated(request: Promise<unknown>, find: () => Promise<unknown>): Promise<void> {
  try {
    await request
  } catch (error) {
    if (!(error instanceof APIError)) throw error
    await retryWhileOffline(find).catch((reason: unknown) => {
      throw reason instanceof APIError ? error : reason
    })
  }
}
