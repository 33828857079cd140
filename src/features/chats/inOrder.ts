const last = new Map<string, Promise<void>>()

/** Runs the work on one thing in the order in which it came, whatever becomes of each. */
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
