import { singleLine, withoutReordering } from "../text/direction"

export { isUUID } from "@/sdk/utils/isUUID"

/** Accepts "#a1b2c3", and also "#abc" if `digits` is less than six. */
export const isValidHexColor = (text: string, digits = 6): boolean =>
  /^#[0-9a-f]{6}$/i.test(text) || (digits < 6 && /^#[0-9a-f]{3}$/i.test(text))

/** Returns the first 16 digits of a text as a number. Sorting uses it to break ties by UUID. */
export const parseNumbersFromString = (text: string | undefined): number =>
  Number(text?.replace(/\D/g, "").slice(0, 16) || 0)

/** Returns the name to display for a person. */
export const contactName = (email = "", nickName = ""): string => singleLine(withoutReordering(nickName)) || email

/** Returns the index of the last `token` within the first `position` + 1 characters, or -1. */
export const findClosestIndexString = (text: string, token: string, position: number): number =>
  text.slice(0, position + 1).lastIndexOf(token)
