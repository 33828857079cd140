/*
 * Keeps received files in memory for the browser. `receive` writes each shared content to its own
 * cache file, then publishes the list to the subscribers.
 */
import { files } from "./files"
import type { ReceivedFile, ReceivedShare } from "./received"
import { standInPhone } from "./web/standIn.web"

let current: ReceivedFile[] = []
const subscribers = new Set<() => void>()

const change = (now: ReceivedFile[]) => {
  current = now
  // Iterates over a copy, so subscribers may come or go during the calls.
  for (const changed of [...subscribers]) changed()
}

standInPhone().receive = async shared => {
  const copies = shared.map(async ({ fileName, content }) => {
    const path = `${files.cache}/${crypto.randomUUID()}`
    await files.write(path, content)
    return { path, fileName, size: new Blob([content]).size }
  })
  // Nothing is published if one write fails.
  change(await Promise.all(copies))
}

export const received: ReceivedShare = {
  files: () => current,
  subscribe(changed) {
    subscribers.add(changed)
    return () => void subscribers.delete(changed)
  },
  keep: change,
  // The removals must start before `change([])`, which empties the list of paths.
  reset() {
    // A copy that cannot be removed now is deleted with the other temporary files at the next start.
    for (const { path } of current) files.remove(path).catch(() => {})
    change([])
  }
}
