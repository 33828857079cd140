/** Serialises an object as a route parameter. Percent signs are escaped, because the router would decode them. */
export const packRecord = (record: object): string => JSON.stringify(record).replaceAll("%", "\\u0025")

/** Parses a parameter made by `packRecord`. Returns null if it is missing or malformed. */
export function unpackRecord<T extends object>(parameter: string | undefined): T | null {
  try {
    const record: unknown = JSON.parse(parameter ?? "null")
    return typeof record === "object" ? (record as T | null) : null
  } catch {
    return null
  }
}
