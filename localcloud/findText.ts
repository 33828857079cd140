import { type Platform } from "./platform"

/** A location where the searched text was found unencrypted. */
type TextLocation =
  | { in: "records"; table: string; column: string; row: number }
  | { in: "chunks"; name: string }
  | { in: "requests"; path: string; time: number }

/** Searches the database, the chunks and the request log for a text. Tests use it to detect plaintext leaks. */
export async function findText(
  { db, chunks, requests }: Platform,
  { text }: { text: string }
): Promise<{ found: TextLocation[]; dropped: boolean }> {
  const found: TextLocation[] = []
  // Also search for the JSON-escaped form, in which quotes and line breaks look different.
  const forms = [...new Set([text, JSON.stringify(text).slice(1, -1)])]
  const holds = (value: unknown) =>
    forms.some(form => (typeof value === "string" || Buffer.isBuffer(value)) && value.includes(form))

  for (const { table } of db.all<{ table: string }>(
    "SELECT name AS \"table\" FROM sqlite_master WHERE type = 'table'"
  )) {
    db.all<Record<string, unknown>>(`SELECT * FROM ${table}`).forEach((record, row) => {
      for (const column of Object.keys(record)) {
        if (holds(record[column])) found.push({ in: "records", table, column, row })
      }
    })
  }
  for (const name of chunks.names()) {
    if (holds(await chunks.read(name).catch(() => null))) found.push({ in: "chunks", name })
  }
  for (const { path, time, body } of requests.list()) if (holds(body)) found.push({ in: "requests", path, time })
  return { found, dropped: requests.dropped }
}
