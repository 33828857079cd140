import type { FolderUploadEvent, ItemsProgress } from "@/worker/messages"

/**
 * Payload types by event name. Declare an event next to the code it belongs to: `declare module "@/core/eventBus" {
 * interface AppEvents { selectContacts: … } }`
 */
export interface AppEvents {
  shareItemsProgress: ItemsProgress
  toggleItemPublicLinkProgress: ItemsProgress
  folderUpload: { id: string; event: FolderUploadEvent }
}

/** A typed event emitter. Listeners are called synchronously, before `emit` returns. */
export class EventBus<Events> {
  /** Listeners by event name. */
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

/** Lets code send events to components that it holds no reference to. */
export const eventBus = new EventBus<AppEvents>()
