const last = new Map<string, Promise<void>>()

/** Runs tasks with the same key one after another, in the order of the calls. A failed task does not block the next. */
export function inOrder(thing: string, work: () => unknown): Promise<void> {
  const done = (last.get(thing) ?? Promise.resolve()).then(async () => void (await work()))
  const ended = done
    .catch(() => {})
    .then(() => {
      if (last.get(thing) === ended) last.delete(thing)
    })
  last.set(thing, ended)
  return done
}
