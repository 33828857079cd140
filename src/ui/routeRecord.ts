/** A record as a route parameter: its JSON text. */
export const packRecord = (record: object) => JSON.stringify(record)

/** Null for a parameter that is missing or damaged. */
export function unpackRecord<T extends object>(parameter: string | undefined): T | null {
  try {
    return JSON.parse(parameter ?? "null") as T | null
  } catch {
    return null
  }
}
