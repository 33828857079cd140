export { isUUID } from "@/sdk/utils/isUUID"

/** "#a1b2c3"; with fewer than six digits also "#abc". */
export const isValidHexColor = (text: string, digits = 6): boolean =>
  /^#[0-9a-f]{6}$/i.test(text) || (digits < 6 && /^#[0-9a-f]{3}$/i.test(text))

/** The first 16 digits of a text as one number: orders items that are equal otherwise by their uuids. */
export const parseNumbersFromString = (text: string | undefined): number =>
  Number(text?.replace(/\D/g, "").slice(0, 16) || 0)

/** How people are named in lists, chats and notes. */
export const contactName = (email?: string, nickName?: string): string => nickName || email || ""

/** Where the last `token` starts within the first position + 1 characters, or -1. */
export const findClosestIndexString = (text: string, token: string, position: number): number =>
  text.slice(0, position + 1).lastIndexOf(token)
