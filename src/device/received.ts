import { File } from "expo-file-system"
import { clearSharedPayloads, getResolvedSharedPayloadsAsync, getSharedPayloads, type SharePayload } from "expo-sharing"
import { AppState, Platform } from "react-native"
import { kv } from "./kv"
import { plainPath } from "./plainPath"

export interface ReceivedFile {
  path: string
  fileName: string
  size?: number
}

/** Holds the files that other apps have shared with this one, until `reset` is called. */
export interface ReceivedShare {
  /** Returns the same array until the files change. */
  files(): ReceivedFile[]
  subscribe(changed: () => void): () => void
  /** Keeps only these of the files. */
  keep(kept: ReceivedFile[]): void
  reset(): void
}

const NO_SHARE = "[]"
/** iOS keeps a share across restarts. This key remembers the one that the user has already been shown. */
const SHOWN_SHARE_KEY = "shownShare"

let current: ReceivedFile[] = []
/**
 * The share that was handled last. The native side keeps a share until it is cleared, and resolving it again would copy
 * its files again.
 */
let lastShare = NO_SHARE
const subscribers = new Set<() => void>()

export const received: ReceivedShare = {
  files: () => current,
  subscribe(changed) {
    subscribers.add(changed)
    return () => void subscribers.delete(changed)
  },
  keep: change,
  reset() {
    // Clearing the payloads also deletes the copies of the shared files.
    clearSharedPayloads()
    kv.delete(SHOWN_SHARE_KEY)
    lastShare = NO_SHARE
    change([])
  }
}

AppState.addEventListener("change", state => state === "active" && retryLater(checkForShare()))
retryLater(start())

/** Deletes the copies that a killed app left behind, unless this start brings a new share. */
async function start(): Promise<void> {
  const share = JSON.stringify(getSharedPayloads())
  if (share === NO_SHARE || share === kv.get(SHOWN_SHARE_KEY)) received.reset()
  else await checkForShare()
}

async function checkForShare(): Promise<void> {
  const payloads = getSharedPayloads()
  const share = JSON.stringify(payloads)
  if (share === lastShare) return
  lastShare = share
  if (Platform.OS === "ios") kv.set(SHOWN_SHARE_KEY, share)
  const copies = Platform.OS === "ios" ? iosCopies(payloads) : await androidCopies(payloads)
  // Publish the copies only if the user has not cancelled or shared something else while they were being made.
  if (share === lastShare) change(copies)
}

/**
 * Returns the copies that the iOS share extension has already made. The payloads are not resolved, because that would
 * fetch any web address among them.
 */
function iosCopies(payloads: SharePayload[]): ReceivedFile[] {
  return payloads
    .filter(({ shareType }) => shareType !== "url" && shareType !== "text")
    .map(({ value }) => {
      const path = plainPath(value)
      return { path, fileName: lastSegment(path), size: new File(value).size }
    })
}

/**
 * Resolving copies each file into a folder of its own, and would fetch a web address. A file that could not be copied
 * stays in the list, so that the upload reports it as failed instead of leaving it out silently.
 */
async function androidCopies(payloads: SharePayload[]): Promise<ReceivedFile[]> {
  if (payloads.some(({ shareType }) => shareType === "url")) return []
  return (await getResolvedSharedPayloadsAsync()).flatMap(({ contentUri, originalName, contentSize }) => {
    if (!contentUri?.startsWith("file:")) return []
    const path = plainPath(contentUri)
    return [{ path, fileName: originalName ?? lastSegment(path), size: contentSize ?? undefined }]
  })
}

function change(now: ReceivedFile[]): void {
  current = now
  for (const changed of [...subscribers]) changed()
}

/** A share that cannot be read counts as none. The next return to the app reads it again. */
function retryLater(reading: Promise<void>): void {
  reading.catch(() => (lastShare = ""))
}

function lastSegment(path: string): string {
  return path.slice(path.lastIndexOf("/") + 1)
}
