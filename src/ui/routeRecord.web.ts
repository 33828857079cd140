// In a browser parameters stand in the address: in the history, and at a reload in the server's log. Records hold file
// keys, so only an id goes there. After a reload it is unknown, and the screen acts as if the parameter were missing.
const records = new Map<string, object>()

export function packRecord(record: object) {
  const id = Math.random().toString(36).slice(2)
  records.set(id, record)
  return id
}

export const unpackRecord = <T extends object>(parameter: string | undefined) =>
  (records.get(parameter ?? "") as T | undefined) ?? null
