import { create, type StateCreator, type StoreApi, type UseBoundStore } from "zustand"

const cleaners = new Set<() => void>()

/** Registers a callback that clears account data from memory at sign-out. */
export const clearOnSignOut = (clear: () => void): void => void cleaners.add(clear)

const savers = new Set<() => Promise<unknown>>()

/** The longest time that a sign-out waits for unsaved data, for example on a hanging connection. */
const MAX_SAVE_MS = 5000

/** Registers a last attempt to save what the user has entered, which is made before a sign-out deletes it. */
export const saveBeforeSignOut = (save: () => Promise<unknown>): void => void savers.add(save)

/** Resolves once every attempt has succeeded or failed, or taken too long. */
export async function saveAccountData(): Promise<void> {
  const timeout = new Promise(resolve => setTimeout(resolve, MAX_SAVE_MS))
  await Promise.race([Promise.allSettled([...savers].map(save => save())), timeout])
}

/**
 * Runs all registered callbacks, so that the next user sees nothing of the previous account. If some fail, it throws the
 * first error after the last callback.
 */
export function clearAccountData(): void {
  const failures: unknown[] = []
  for (const clear of cleaners) {
    try {
      clear()
    } catch (error) {
      failures.push(error)
    }
  }
  if (failures.length > 0) throw failures[0]
}

/** Creates a store that is reset to its initial state at sign-out. */
export function createAccountStore<State>(initializer: StateCreator<State>): UseBoundStore<StoreApi<State>> {
  const store = create(initializer)
  clearOnSignOut(() => store.setState(store.getInitialState(), true))
  return store
}
