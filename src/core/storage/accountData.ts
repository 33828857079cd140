import { create, type StateCreator, type StoreApi, type UseBoundStore } from "zustand"

const cleaners = new Set<() => void>()

/** Registers a callback that clears account data from memory at sign-out. */
export const emptyAtSignOut = (empty: () => void): void => void cleaners.add(empty)

/** Runs all registered callbacks, so that the next user sees nothing of the previous account. */
export const emptyAccountData = (): void => cleaners.forEach(empty => empty())

/** Creates a store that is reset to its initial state at sign-out. */
export function createAccountStore<State>(initializer: StateCreator<State>): UseBoundStore<StoreApi<State>> {
  const store = create(initializer)
  emptyAtSignOut(() => store.setState(store.getInitialState(), true))
  return store
}
