import { showError } from "@/core/prompts/alerts"
import type { ChatMessage } from "@/worker/records"
import {
  chatMessagesQueryGet,
  chatMessagesQueryUpdate,
  fetchMessagePage,
  refreshOutdated
} from "../queries/chatMessages"

const COOL_DOWN_MS = 3000

/**
 * Returns the callback for a list that has reached its oldest message. It loads one page at a time and then pauses. The
 * list reports its start only once, so `isAtStart` is checked again after the pause.
 */
export function createOlderMessagesLoader(conversation: string, isAtStart: () => boolean): () => void {
  let busy = false

  async function load(): Promise<void> {
    if (busy) return
    busy = true
    const start = oldestLoaded(conversation)?.uuid
    const mayHaveMore = await loadOlderPage(conversation).catch((error: unknown) => {
      showError(error)
      return false
    })
    setTimeout(() => {
      busy = false
      // A refetch may have replaced a short cached history, which had nothing before it, by the newest page.
      const isReplaced = oldestLoaded(conversation)?.uuid !== start
      if ((mayHaveMore || isReplaced) && isAtStart()) void load()
    }, COOL_DOWN_MS)
  }

  return () => void load()
}

/**
 * Returns a function that fetches the visible messages again if they may have changed unnoticed. The list calls it
 * whenever other messages come into view.
 */
export function createVisibleMessagesRefresher(
  conversation: string,
  visibleMessages: () => readonly ChatMessage[]
): () => void {
  let busy = false

  async function refresh(): Promise<void> {
    if (busy) return
    busy = true
    try {
      while (await refreshOutdated({ conversation }, visibleMessages));
      busy = false
    } catch {
      // The messages are still readable, so try again later without a notice.
      setTimeout(() => (busy = false), COOL_DOWN_MS)
    }
  }

  return () => void refresh()
}

/** Loads the page before the oldest cached message. Returns false if there are no older messages. */
async function loadOlderPage(conversation: string): Promise<boolean> {
  const params = { conversation }
  const oldest = oldestLoaded(conversation)
  if (!oldest) return false
  const page = await fetchMessagePage({ conversation, timestamp: oldest.sentTimestamp })

  const cached = chatMessagesQueryGet(params) ?? []
  // Drop the page if a refetch has replaced the list in the meantime, because adding it would leave a gap.
  if (!cached.some(({ uuid }) => uuid === oldest.uuid)) return true
  // A message that was not fetched may stand in the wrong place, so the page's version replaces it.
  const fetched = new Set(cached.flatMap(({ uuid, isFetched }) => (isFetched ? uuid : [])))
  const older = page.filter(({ uuid }) => !fetched.has(uuid))
  const added = new Set(older.map(({ uuid }) => uuid))
  if (older.length > 0) {
    chatMessagesQueryUpdate({
      params,
      updater: messages => [...older, ...messages.filter(({ uuid }) => !added.has(uuid))]
    })
  }
  return older.length > 0
}

const oldestLoaded = (conversation: string): ChatMessage | undefined =>
  chatMessagesQueryGet({ conversation })?.reduce<ChatMessage | undefined>(
    (oldest, message) => (oldest && oldest.sentTimestamp <= message.sentTimestamp ? oldest : message),
    undefined
  )
