/*
 * Runs `openEncryptedStore` on an in-memory phone, whose key, mark and store the fake storage
 * changes in place. Each run clones its starting state, since the tests share one table.
 */
import { expect, test } from "vitest"
import { openEncryptedStore, type Storage } from "./openEncryptedStore"

interface Store {
  key?: string
  content: string
}

interface Phone {
  key?: string
  marked?: boolean
  store?: Store
}

/** Like the real store, this one loses its content when it is opened with the wrong key. */
const storageOf = (phone: Phone): Storage<Store> => ({
  readKey: () => phone.key ?? null,
  createKey: () => (phone.key = crypto.randomUUID()),
  exists: () => phone.store !== undefined,
  isMarked: () => phone.marked === true,
  mark: () => (phone.marked = true),
  open(key) {
    phone.store ??= { key, content: "" }
    // A plain store has no key, so opening it with one damages it too.
    if (phone.store.key !== key) phone.store.content = "damaged"
    return phone.store
  },
  encrypt: (store, key) => (store.key = key),
  remove: () => delete phone.store
})

const fail = (): never => {
  throw new Error("Failed.")
}

const encrypted = { marked: true, store: { key: "old", content: "account" } }
const plain = { store: { content: "account" } }

const starts: [string, Phone, content: string][] = [
  ["a key and an encrypted store", { key: "old", ...encrypted }, "account"],
  ["a key that outlived an uninstall", { key: "old" }, ""],
  ["a key and a plain store", { key: "old", ...plain }, "account"],
  ["a plain store and no key", plain, "account"],
  ["nothing", {}, ""],
  ["an encrypted store that was restored without its key", encrypted, ""]
]

test.each(starts)("a start with %s ends with an encrypted store, also after a kill", (_, before, content) => {
  // A kill is simulated by a step that throws before it has any effect. Killed at "encrypt", a
  // plain store keeps its content and stays unmarked, so the second start encrypts it again.
  for (const killedAt of [undefined, "remove", "createKey", "open", "encrypt"]) {
    const phone = structuredClone(before)
    try {
      openEncryptedStore({ ...storageOf(phone), ...(killedAt && { [killedAt]: fail }) })
    } catch (error) {
      // Only the uninterrupted run must not throw. A start that never reaches the failing step
      // simply completes.
      if (!killedAt) throw error
    }
    const { store, keyText } = openEncryptedStore(storageOf(phone))

    // Content that reads "damaged" here would reveal an opening with the wrong key.
    expect(store, killedAt).toEqual({ key: keyText, content })
    // A key that existed before must survive, not be replaced.
    expect(phone, killedAt).toMatchObject({ key: before.key ?? keyText, marked: true })
  }
})

test.each(starts)("an unreadable keystore changes nothing on a phone with %s", (_, before) => {
  const phone = structuredClone(before)
  expect(() => openEncryptedStore({ ...storageOf(phone), readKey: fail })).toThrow("Failed.")
  expect(phone).toEqual(before)
})
