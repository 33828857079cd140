import { create, type StateCreator, type StoreApi, type UseBoundStore } from "zustand"

const cleaners = new Set<() => void>()

/** Whatever keeps something of the account in memory says here how it is emptied, when it is created. */
export const emptyAtSignOut = (empty: () => void): void => void cleaners.add(empty)

/** The next user must not see anything of the last one. */
export const emptyAccountData = (): void => cleaners.forEach(empty => empty())

/** A small store for components and services that returns to its first state at sign-out. */
export function createAccountStore<State>(initializer: StateCreator<State>): UseBoundStore<StoreApi<State>> {
  const store = create(initializer)
  emptyAtSignOut(() => store.setState(store.getInitialState(), true))
  return store
}
