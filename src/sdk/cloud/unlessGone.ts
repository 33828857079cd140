import { APIError } from "../api/apiError"

const ITEM = ["file_not_found", "folder_not_found"]

/** Returns false if the request failed because its item no longer exists. Other errors are rethrown. */
export async function unlessGone(request: Promise<unknown>, codes = ITEM): Promise<boolean> {
  try {
    await request
    return true
  } catch (error) {
    if (error instanceof APIError && codes.includes(error.code)) return false
    throw error
  }
}

export const unlessLinkGone = (request: Promise<unknown>): Promise<boolean> => unlessGone(request, ["link_not_found"])
