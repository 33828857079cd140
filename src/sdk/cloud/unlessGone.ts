import { APIError } from "../api/apiError"

const ITEM_NOT_FOUND_CODES = ["file_not_found", "folder_not_found"]

/** Returns false if the request failed because its item no longer exists. Other errors are rethrown. */
export async function unlessGone(request: Promise<unknown>, codes = ITEM_NOT_FOUND_CODES): Promise<boolean> {
  try {
    await request
    return true
  } catch (error) {
    if (error instanceof APIError && codes.includes(error.code)) return false
    throw error
  }
}

export const unlessShareEnded = (request: Promise<unknown>): Promise<boolean> =>
  unlessGone(request, ["share_not_found"])

export const unlessLinkGone = (request: Promise<unknown>): Promise<boolean> => unlessGone(request, ["link_not_found"])
