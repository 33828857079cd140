import type { ItemsProgress } from "@/worker/messages"

/**
 * What travels on the bus. An event is declared beside the code it belongs to:
 * `declare module "@/core/eventBus" { interface AppEvents { selectContacts: … } }`
 */
export interface AppEvents {
  shareItemsProgress: ItemsProgress
  toggleItemPublicLinkProgress: ItemsProgress
}

type Listener<Name extends keyof AppEvents> = (payload: AppEvents[Name]) => void

/** Under each name only listeners for its payload. */
const listeners = new Map<keyof AppEvents, Set<(payload: never) => void>>()

/** Lets code speak to components that it holds no reference to. Listeners hear an event before `emit` returns. */
export const eventBus = {
  emit<Name extends keyof AppEvents>(name: Name, payload: AppEvents[Name]): void {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<Name>)(payload)
  },
  subscribe<Name extends keyof AppEvents>(name: Name, listener: Listener<Name>): { remove: () => void } {
    const all = listeners.get(name) ?? new Set()
    listeners.set(name, all.add(listener))
    return { remove: () => void all.delete(listener) }
  }
}
