import { createQueryModule } from "@/core/query/createQueryModule"
import { queryClient } from "@/core/query/queryClient"
import { clearOnSignOut } from "@/core/storage/accountData"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { ChatMessage } from "@/worker/records"
import { isChatGone } from "./chats"

interface Chat {
  conversation: string
}

/** How a chat's cached messages relate to those on the platform. */
interface History {
  /** The time of the oldest message in the newest page. */
  pageStart: number
  /** The time of the newest fetched message. Events may have been missed since, so messages can be missing after it. */
  completeUntil: number
  /** Older messages from before the last fetch. Some may have been edited or deleted since. */
  outdated: Set<string>
}

const NAME = "useChatMessagesQuery"

const histories = new Map<string, History>()
/** Identifies the latest fetch of each chat. An earlier one may still be running, although the query ignores its result. */
const latestFetches = new Map<string, symbol>()
/** The open chats whose user has scrolled up from the newest message. */
const readHigherUp = new Set<string>()
clearOnSignOut(() => {
  histories.clear()
  latestFetches.clear()
  readHigherUp.clear()
})

/**
 * The messages of one conversation, in no particular order. A closed chat has its newest page. While it is open, the
 * screen adds older pages, which survive a refetch.
 */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatMessagesQuery,
  update: chatMessagesQueryUpdate,
  refetch: chatMessagesQueryRefetch,
  get: chatMessagesQueryGet,
  read: chatMessagesQueryRead
} = createQueryModule({
  name: NAME,
  hasParams: true,
  fetch: async (chat: Chat) => (isChatGone(chat.conversation) ? [] : fetchMessages(chat)),
  empty: []
})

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
  const outdated = histories.get(params.conversation)?.outdated
  const newest = outdated?.size ? visible().findLast(({ uuid }) => outdated.has(uuid)) : undefined
  if (!outdated || !newest) return false

  const end = newest.sentTimestamp
  const updates = updateCount(params)
  const page = await fetchPage({ ...params, timestamp: end + 1 })
  // An event has changed the messages in the meantime, so the page may be older than they are.
  if (updateCount(params) !== updates) return true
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

/** Fetches the newest page and joins it to the older ones, so that a refetch never moves the messages being read. */
async function fetchMessages(params: Chat): Promise<ChatMessage[]> {
  const thisFetch = Symbol()
  latestFetches.set(params.conversation, thisFetch)
  const page = await fetchPage(params)
  const fetched = [...page]
  const isHigherUp = readHigherUp.has(params.conversation)
  const completeUntil =
    histories.get(params.conversation)?.completeUntil ??
    (isHigherUp ? newestOf(chatMessagesQueryGet(params) ?? []) : -Infinity)
  // Load the messages that were missed. If the user is at the end of the chat, scrolling up loads them.
  while (isHigherUp && fetched.length > 0 && oldestOf(fetched) > completeUntil) {
    const older = await fetchPage({ ...params, timestamp: oldestOf(fetched) })
    if (older.length === 0) break
    fetched.push(...older)
  }

  // The query ignores the result of a fetch that has been cancelled by an update or replaced by another fetch.
  const isFetching = stateOf(params)?.fetchStatus === "fetching"
  if (!isFetching || latestFetches.get(params.conversation) !== thisFetch) return fetched
  const start = oldestOf(fetched)
  const known = new Set(fetched.map(({ uuid }) => uuid))
  const older = (chatMessagesQueryGet(params) ?? []).filter(
    ({ uuid, sentTimestamp }) => start <= completeUntil && sentTimestamp < start && !known.has(uuid)
  )
  histories.set(params.conversation, {
    pageStart: page.length > 0 ? oldestOf(page) : -Infinity,
    completeUntil: newestOf(page),
    outdated: new Set(older.map(({ uuid }) => uuid))
  })
  return [...older, ...fetched]
}

const fetchPage = (params: Chat & { timestamp?: number }): Promise<ChatMessage[]> =>
  nodeWorker.proxy("fetchChatMessages", params)

const oldestOf = (messages: ChatMessage[]): number =>
  messages.reduce((oldest, { sentTimestamp }) => Math.min(oldest, sentTimestamp), Infinity)

const newestOf = (messages: ChatMessage[]): number =>
  messages.reduce((newest, { sentTimestamp }) => Math.max(newest, sentTimestamp), -Infinity)

const stateOf = (params: Chat) => queryClient.getQueryState([NAME, params])

const updateCount = (params: Chat): number => stateOf(params)?.dataUpdateCount ?? 0
