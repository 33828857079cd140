import { create, type StateCreator, type StoreApi, type UseBoundStore } from "zustand"

const cleaners = new Set<() => void>()

/** Registers a callback that clears account data from memory at sign-out. */
export const clearOnSignOut = (clear: () => void): void => void cleaners.add(clear)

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
