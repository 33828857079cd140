import { files } from "./files"
import type { ReceivedFile, ReceivedShare } from "./received"
import { standIn } from "./web/standIn.web"

let current: ReceivedFile[] = []
const subscribers = new Set<() => void>()

const change = (now: ReceivedFile[]) => {
  current = now
  for (const changed of [...subscribers]) changed()
}

standIn().receive = async shared => {
  const received = shared.map(({ fileName, text }) => ({
    path: `${files.cache}/${crypto.randomUUID()}`,
    fileName,
    size: new Blob([text]).size,
    text
  }))
  for (const { path, text } of received) await files.write(path, text)
  change(received.map(({ path, fileName, size }) => ({ path, fileName, size })))
}

export const received: ReceivedShare = {
  files: () => current,
  subscribe(changed) {
    subscribers.add(changed)
    return () => void subscribers.delete(changed)
  },
  reset: () => change([])
}
