/*
 * Holds key-value pairs in a map. Setting, deleting and clearing all go through one function,
 * which removes the key if the value is undefined and then tells the subscribers its name.
 */
import type { KeyValueStore, Value } from "@/device/kv"

const values = new Map<string, Value>()
const subscribers = new Set<(name: string) => void>()

const change = (name: string, value?: Value): void => {
  if (value === undefined) values.delete(name)
  else values.set(name, value)
  // Looping over a copy keeps a subscriber that is added meanwhile from hearing of this change.
  for (const changed of [...subscribers]) changed(name)
}

export const kv = {
  keyText: "a".repeat(32),
  get: name => values.get(name),
  set: change,
  delete: name => change(name),
  clear: () => [...values.keys()].forEach(name => change(name)),
  names: () => [...values.keys()],
  subscribe(changed) {
    subscribers.add(changed)
    return () => void subscribers.delete(changed)
  }
} satisfies KeyValueStore
