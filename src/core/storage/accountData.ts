import { create, type StateCreator, type StoreApi, type UseBoundStore } from "zustand"

const cleaners = new Set<() => void>()

/** Registers a callback that clears account data from memory at sign-out. */
export const clearOnSignOut = (clear: () => void): void => void cleaners.add(clear)

/** Runs all registered callbacks, so that the next user sees nothing of the previous account. */
export const clearAccountData = (): void => cleaners.forEach(clear => clear())

/** Creates a store that is reset to its initial state at sign-out. */
export function createAccountStore<State>(initializer: StateCreator<State>): UseBoundStore<StoreApi<State>> {
  const store = create(initializer)
  clearOnSignOut(() => store.setState(store.getInitialState(), true))
  return store
}
