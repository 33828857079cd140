import { clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads } from "expo-sharing"
import { AppState } from "react-native"
import { plainPath } from "./plainPath"

export interface ReceivedFile {
  path: string
  fileName: string
  size?: number
}

/** What other apps have shared with this one, until `reset`. */
export interface ReceivedShare {
  /** The same list until something changes. */
  files(): ReceivedFile[]
  subscribe(changed: () => void): () => void
  reset(): void
}

let current: ReceivedFile[] = []
/** The native side keeps a share until it is cleared, and resolving it again would copy it again. */
let seen = ""
const subscribers = new Set<() => void>()

const change = (now: ReceivedFile[]) => {
  current = now
  for (const changed of [...subscribers]) changed()
}

async function look(): Promise<void> {
  const payloads = JSON.stringify(getSharedPayloads())
  if (payloads === seen) return
  seen = payloads
  const resolved = await getResolvedSharedPayloadsAsync()
  change(
    resolved.flatMap(({ contentUri, originalName, contentSize }) => {
      if (!contentUri?.startsWith("file:")) return []
      const path = plainPath(contentUri)
      return [{ path, fileName: originalName ?? path.slice(path.lastIndexOf("/") + 1), size: contentSize ?? undefined }]
    })
  )
}

// A share that cannot be read is none. The next return to the app looks again.
const lookAgain = () => void look().catch(() => (seen = ""))

AppState.addEventListener("change", state => state === "active" && lookAgain())
lookAgain()

export const received: ReceivedShare = {
  files: () => current,
  subscribe(changed) {
    subscribers.add(changed)
    return () => void subscribers.delete(changed)
  },
  reset() {
    clearSharedPayloads()
    seen = "[]"
    change([])
  }
}
