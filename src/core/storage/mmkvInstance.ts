import { useCallback, useMemo, useSyncExternalStore } from "react"
import { kv, type Value } from "@/device/kv"

/** Synchronous storage for settings and small records. Records are stored as JSON. */
export const mmkvInstance = {
  getString: (key: string) => as("string", kv.get(key)),
  getNumber: (key: string) => as("number", kv.get(key)),
  getBoolean: (key: string) => as("boolean", kv.get(key)),
  /** Returns a record that is stored as JSON, or undefined if it is missing or cannot be parsed. */
  getRecord: <T extends object>(key: string) => parseRecord<T>(as("string", kv.get(key))),
  set: (key: string, value: Value) => kv.set(key, value),
  delete: (key: string) => kv.delete(key),
  /** Deletes all keys and notifies the subscribers. */
  clearAll: () => kv.clear(),
  getAllKeys: () => kv.names()
}
export default mmkvInstance

type Stored<T> = [value: T | undefined, set: (value: T | undefined) => void]

export const useStoredString = (key: string): Stored<string> => useStored(key, mmkvInstance.getString)
export const useStoredNumber = (key: string): Stored<number> => useStored(key, mmkvInstance.getNumber)
export const useStoredBoolean = (key: string): Stored<boolean> => useStored(key, mmkvInstance.getBoolean)

/** A hook for a record that is stored as JSON. A record that cannot be parsed counts as missing. */
export function useStoredRecord<T extends object>(key: string): Stored<T> {
  const [text, setText] = useStoredString(key)
  const record = useMemo(() => parseRecord<T>(text), [text])
  const set = useCallback((value: T | undefined) => setText(value && JSON.stringify(value)), [setText])
  return [record, set]
}

/** Returns a value that is read from a key's entry. Re-renders only when that value changes. */
export function useStoredValue<T extends Value>(key: string, read: (key: string) => T | undefined): T | undefined {
  const subscribe = useCallback((changed: () => void) => kv.subscribe(name => name === key && changed()), [key])
  return useSyncExternalStore(subscribe, () => read(key))
}

function useStored<T extends Value>(key: string, read: (key: string) => T | undefined): Stored<T> {
  const value = useStoredValue(key, read)
  const set = useCallback((next: T | undefined) => (next === undefined ? kv.delete(key) : kv.set(key, next)), [key])
  return [value, set]
}

function parseRecord<T extends object>(text: string | undefined): T | undefined {
  if (!text) return undefined
  try {
    const record: unknown = JSON.parse(text)
    return typeof record === "object" && record !== null ? (record as T) : undefined
  } catch {
    return undefined
  }
}

interface Types {
  string: string
  number: number
  boolean: boolean
}

/** Returns a stored value if it has the expected type, and undefined otherwise. */
const as = <Type extends keyof Types>(type: Type, value: Value | undefined): Types[Type] | undefined =>
  typeof value === type ? (value as Types[Type]) : undefined
