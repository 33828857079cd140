/** A record as a route parameter: its JSON text. The router decodes what looks like an escape, so there must be none. */
export const packRecord = (record: object): string => JSON.stringify(record).replaceAll("%", "\\u0025")

/** Null for a parameter that is missing or damaged. */
export function unpackRecord<T extends object>(parameter: string | undefined): T | null {
  try {
    const record: unknown = JSON.parse(parameter ?? "null")
    return typeof record === "object" ? (record as T | null) : null
  } catch {
    return null
  }
}
