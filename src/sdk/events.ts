type Listener<Args extends unknown[]> = (...args: Args) => void

/** `Events` gives each name the arguments of its listeners: `{ progress: [bytes: number], done: [] }`. */
export class EventEmitter<Events extends { [Name in keyof Events]: unknown[] }> {
  private readonly listeners: { [Name in keyof Events]?: Set<Listener<Events[Name]>> } = {}

  on<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): this {
    const listeners = (this.listeners[name] ??= new Set())
    listeners.add(listener)
    return this
  }

  off<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): this {
    this.listeners[name]?.delete(listener)
    return this
  }

  /** Returns whether the event had any listeners. */
  emit<Name extends keyof Events>(name: Name, ...args: Events[Name]): boolean {
    // Iterate over a copy, so that adding or removing listeners does not affect this event.
    const listeners = [...(this.listeners[name] ?? [])]
    for (const listener of listeners) listener(...args)
    return listeners.length > 0
  }
}
