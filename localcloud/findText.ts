import { type Platform } from "./platform"

/** Where a text lies in clear that should have been sealed. */
type Place =
  | { in: "records"; table: string; column: string; row: number }
  | { in: "chunks"; name: string }
  | { in: "requests"; path: string; time: number }

/** Looks through everything that clients ever sent. */
export async function findText(
  { db, chunks, requests }: Platform,
  { text }: { text: string }
): Promise<{ found: Place[]; dropped: boolean }> {
  const found: Place[] = []
  // In JSON a text may have other quotes and breaks than it was typed with.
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
