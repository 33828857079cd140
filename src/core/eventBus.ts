import type { ItemsProgress } from "@/worker/messages"

/**
 * What travels on the bus. An event is declared beside the code it belongs to:
 * `declare module "@/core/eventBus" { interface AppEvents { selectContacts: … } }`
 */
export interface AppEvents {
  shareItemsProgress: ItemsProgress
  toggleItemPublicLinkProgress: ItemsProgress
}

/** Listeners hear an event before `emit` returns. */
export class EventBus<Events> {
  /** Under each name only listeners for its payload. */
  private readonly listeners = new Map<keyof Events, Set<(payload: never) => void>>()

  emit<Name extends keyof Events>(name: Name, payload: Events[Name]): void {
    for (const listener of [...(this.listeners.get(name) ?? [])]) {
      ;(listener as (payload: Events[Name]) => void)(payload)
    }
  }

  subscribe<Name extends keyof Events>(name: Name, listener: (payload: Events[Name]) => void): { remove: () => void } {
    const all = this.listeners.get(name) ?? new Set()
    this.listeners.set(name, all.add(listener))
    return { remove: () => void all.delete(listener) }
  }
}

/** Lets code speak to components that it holds no reference to. */
export const eventBus = new EventBus<AppEvents>()
