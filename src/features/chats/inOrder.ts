const queueTails = new Map<string, Promise<void>>()

/** Runs tasks with the same key one after another, in the order of the calls. A failed task does not block the next. */
export function inOrder(key: string, work: () => unknown): Promise<void> {
  const done = (queueTails.get(key) ?? Promise.resolve()).then(async () => void (await work()))
  const settled = done
    .catch(() => {})
    .then(() => {
      if (queueTails.get(key) === settled) queueTails.delete(key)
    })
  queueTails.set(key, settled)
  return done
}
