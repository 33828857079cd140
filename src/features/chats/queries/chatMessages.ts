import { createQueryModule } from "@/core/query/createQueryModule"
import { queryClient } from "@/core/query/queryClient"
import { refetchMissed, retryRefused } from "@/core/query/refetchMissed"
import { clearOnSignOut } from "@/core/storage/accountData"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatMessage } from "@/worker/records"
import { isChatGone } from "./chats"
import { addedSince, changeCount, withChangesSince } from "./messageChanges"

interface Chat {
  conversation: string
}

/** A message in the cache. */
export type CachedMessage = ChatMessage & {
  /**
   * Set on messages that were fetched. Others arrived as events, and more may have been missed before them. So a chat's
   * history is complete up to its newest fetched message. Messages that earlier versions stored lack this mark.
   */
  isFetched?: boolean
  /**
   * Set on the user's own messages until the platform's time of them is known. If the response to a first attempt was lost,
   * the message stands anywhere between this time and its `sentTimestamp`.
   */
  writtenAt?: number
}

type Updater = (messages: CachedMessage[]) => CachedMessage[]

/** How a chat's cached messages relate to those on the platform. */
interface History {
  /** The time of the oldest message in the newest page. */
  pageStart: number
  /** Older messages from before the last fetch. Some may have been edited or deleted since. */
  outdated: Set<string>
}

const NAME = "useChatMessagesQuery"
/** A fixed time, because a device whose clock is behind would leave out the newest messages. */
const AFTER_ALL_MESSAGES = Date.UTC(2100, 0)

const histories = new Map<string, History>()
/** Identifies the latest fetch of each chat. An earlier one may still be running, although the query ignores its result. */
const latestFetches = new Map<string, symbol>()
/** The updates since the result of a fetch was returned, while the query has not stored it yet. */
const unstored = new Map<string, Updater[]>()
/** The open chats whose user has scrolled up from the newest message. */
const readHigherUp = new Set<string>()
clearOnSignOut(() => {
  histories.clear()
  latestFetches.clear()
  unstored.clear()
  readHigherUp.clear()
})

const query = createQueryModule({
  name: NAME,
  hasParams: true,
  fetch: async (chat: Chat) => {
    if (isChatGone(chat.conversation)) return []
    try {
      return await fetchMessages(chat)
    } catch (error) {
      // The events that follow would leave a gap in the messages.
      if (!isConnectionError(error)) retryRefused({ queryKey: [NAME, chat], exact: true })
      throw error
    }
  },
  empty: [],
  fetchMergesUpdates: true
})

/**
 * The messages of one conversation, in no particular order. A closed chat has its newest page. While it is open, the
 * screen adds older pages, which survive a refetch.
 */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatMessagesQuery,
  refetch: chatMessagesQueryRefetch,
  get: chatMessagesQueryGet,
  read: chatMessagesQueryRead
} = query

/** Updates the cached messages. The updater may be called twice. */
export function chatMessagesQueryUpdate({
  params,
  updater
}: {
  params: Chat
  updater: Updater | CachedMessage[]
}): void {
  query.update({ params, updater })
  if (updater instanceof Function && isFetching(params)) unstored.get(params.conversation)?.push(updater)
}

export function setReadHigherUp({ conversation }: Chat, isHigherUp: boolean): void {
  if (isHigherUp) readHigherUp.add(conversation)
  else readHigherUp.delete(conversation)
}

/** Drops the older pages of a chat that is being closed. */
export function keepNewestPage(params: Chat): void {
  setReadHigherUp(params, false)
  const pageStart = histories.get(params.conversation)?.pageStart ?? -Infinity
  const isOlder = ({ sentTimestamp }: ChatMessage) => sentTimestamp < pageStart
  if (chatMessagesQueryGet(params)?.some(isOlder)) {
    chatMessagesQueryUpdate({ params, updater: messages => messages.filter(message => !isOlder(message)) })
  }
}

/** Fetches the page of visible messages again if any of them may have changed unnoticed. Returns whether it did. */
export async function refreshOutdated(params: Chat, visible: () => readonly ChatMessage[]): Promise<boolean> {
  const history = histories.get(params.conversation)
  const outdated = history?.outdated
  const newest = outdated?.size ? visible().findLast(({ uuid }) => outdated.has(uuid)) : undefined
  if (!outdated || !newest) return false

  const end = newest.sentTimestamp
  const page = await fetchMessagePage({ ...params, timestamp: end + 1 })
  // The chat has been fetched again in the meantime, so the page may be older than its messages or no longer join them.
  if (histories.get(params.conversation) !== history) return true
  const start = page.length > 0 ? oldestOf(page) : -Infinity
  const isReplaced = ({ sentTimestamp }: ChatMessage) => sentTimestamp >= start && sentTimestamp <= end
  chatMessagesQueryUpdate({
    params,
    updater: messages => {
      for (const { uuid } of messages.filter(isReplaced)) outdated.delete(uuid)
      return [...messages.filter(message => !isReplaced(message)), ...page]
    }
  })
  return true
}

/** Fetches a page of messages: the newest ones, or those before `timestamp`. */
export async function fetchMessagePage({
  conversation,
  timestamp = AFTER_ALL_MESSAGES
}: Chat & { timestamp?: number }): Promise<CachedMessage[]> {
  const start = changeCount()
  const page = await nodeWorker.proxy("fetchChatMessages", { conversation, timestamp })
  return withChangesSince(
    start,
    page.map(message => ({ ...message, isFetched: true }))
  )
}

/** Fetches the newest page and joins it to the older ones, so that a refetch never moves the messages being read. */
async function fetchMessages(params: Chat): Promise<CachedMessage[]> {
  const thisFetch = Symbol()
  latestFetches.set(params.conversation, thisFetch)
  const start = changeCount()
  const page = await fetchMessagePage(params)
  const fetched = [...page]
  const completeUntil = endOfCompletePart(chatMessagesQueryGet(params) ?? [])
  // Load the messages that were missed. If the user is at the end of the chat, scrolling up loads them.
  while (readHigherUp.has(params.conversation) && fetched.length > 0 && oldestOf(fetched) > completeUntil) {
    const older = await fetchMessagePage({ ...params, timestamp: oldestOf(fetched) })
    if (older.length === 0) break
    fetched.push(...older)
  }

  // The query ignores the result of a fetch that has been cancelled or replaced by another one.
  if (!isFetching(params) || latestFetches.get(params.conversation) !== thisFetch) return fetched
  // An empty response means that the chat has no messages, so every later one follows it.
  const fetchedStart = fetched.length > 0 ? oldestOf(fetched) : -Infinity
  const known = new Set(fetched.map(({ uuid }) => uuid))
  const others = (chatMessagesQueryGet(params) ?? []).filter(({ uuid }) => !known.has(uuid))
  const older = others.filter(({ sentTimestamp }) => fetchedStart <= completeUntil && sentTimestamp < fetchedStart)
  const added = addedSince(start)
  const newer = others.filter(({ uuid, sentTimestamp }) => added.has(uuid) && sentTimestamp >= fetchedStart)
  histories.set(params.conversation, {
    pageStart: page.length > 0 ? oldestOf(page) : -Infinity,
    outdated: new Set(older.map(({ uuid }) => uuid))
  })
  repeatUpdatesSoon(params)
  // An own message that was delivered meanwhile may stand before the page, because its first attempt had arrived.
  if (newer.some(({ writtenAt = Infinity }) => writtenAt < newestOf(fetched))) {
    setTimeout(() => refetchMissed({ queryKey: [NAME, params], exact: true }))
  }
  // An event may have changed the first page while the others were loading.
  return [...older, ...withChangesSince(start, fetched), ...newer]
}

/** The query stores the result of a fetch a moment after it was returned. Updates in between are repeated afterwards. */
function repeatUpdatesSoon(params: Chat): void {
  const updates: Updater[] = []
  unstored.set(params.conversation, updates)
  setTimeout(() => {
    if (unstored.get(params.conversation) !== updates) return
    unstored.delete(params.conversation)
    for (const updater of updates) query.update({ params, updater })
  })
}

/** Returns the time up to which no message is missing among the cached ones, and each of them is in its place. */
function endOfCompletePart(cached: CachedMessage[]): number {
  const fetched = cached.filter(({ isFetched }) => isFetched)
  return cached.reduce(
    (end, { writtenAt = Infinity }) => Math.min(end, writtenAt),
    fetched.length > 0 ? newestOf(fetched) : oldestOf(cached)
  )
}

const oldestOf = (messages: ChatMessage[]): number =>
  messages.reduce((oldest, { sentTimestamp }) => Math.min(oldest, sentTimestamp), Infinity)

const newestOf = (messages: ChatMessage[]): number =>
  messages.reduce((newest, { sentTimestamp }) => Math.max(newest, sentTimestamp), -Infinity)

const isFetching = (params: Chat): boolean => queryClient.getQueryState([NAME, params])?.fetchStatus === "fetching"
