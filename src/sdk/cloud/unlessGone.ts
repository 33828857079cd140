import { APIError } from "../api/apiError"

/** Answers false when the request came too late for its item. Every other failure stays one. */
export async function unlessGone(request: Promise<unknown>): Promise<boolean> {
  try {
    await request
    return true
  } catch (error) {
    if (error instanceof APIError && ["file_not_found", "folder_not_found"].includes(error.code)) return false
    throw error
  }
}
