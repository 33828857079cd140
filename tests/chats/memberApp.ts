import { QueryObserver } from "@tanstack/react-query"
import WebSocket from "ws"
import { connectApp, signInApp } from "../services/connectApp"
import { keepSettings } from "../services/keepSettings"
import { queryClient } from "@/core/query/queryClient"
import { restoreQueries } from "@/core/query/restoreQueries"
import { socket } from "@/core/socket/useSocket"
import { useAppStateStore } from "@/core/useAppStateStore"
import { sendComposerMessage } from "@/features/chats/composer/sendComposerMessage"
import { createTypingNotifier } from "@/features/chats/composer/typingNotifier"
import { setComposerText } from "@/features/chats/draft"
import { createOlderMessagesLoader, createVisibleMessagesRefresher } from "@/features/chats/messages/olderMessages"
import { outbox, withOutbox } from "@/features/chats/outbox"
import * as messages from "@/features/chats/queries/chatMessages"
import * as chats from "@/features/chats/queries/chats"
import { keepSending } from "@/features/chats/service/delivery"
import { settings } from "@/settings"
import { keepConnected } from "@/shell/socket/keepConnected"
import { socketEventListener } from "@/shell/socket/socketEventListener"
import type { SDKConfig } from "@/worker/records"

export interface MemberSetup {
  address: string
  sdkConfig: SDKConfig
  conversation: string
  /** The file that keeps the key-value store. */
  settingsFile: string
  /** Whether the user scrolls up as soon as the chat opens, and keeps reading there. */
  scrollsUp: boolean
}

/** What the test sends to the process, which replies with the messages on the screen. */
export interface Command {
  /** A message to write, if any. */
  text?: string
}

export interface ShownMessage {
  text: string
  status: "sent" | "pending" | "failed"
}

/** Runs the app in Node with one chat open. The screens are left out, but everything below them is real. */
export async function openChat(setup: MemberSetup): Promise<void> {
  const { address, sdkConfig, conversation, settingsFile, scrollsUp } = setup
  const params = { conversation }
  const shown = (): ShownMessage[] => {
    const confirmed = messages.chatMessagesQueryGet(params) ?? []
    outbox.removeArrived(conversation, confirmed)
    return withOutbox(confirmed, outbox.entries(conversation)).map(({ uuid, message }) => ({
      text: message,
      status: outbox.find(conversation, uuid)?.status ?? "sent"
    }))
  }

  Object.assign(globalThis, { WebSocket })
  Object.assign(settings, { socket: address })
  keepSettings(settingsFile)
  connectApp(address)
  await Promise.all([signInApp(sdkConfig), restoreQueries()])

  socket.events.subscribe("socketEvent", event => void socketEventListener(event, conversation))
  keepConnected(socket)
  keepSending()
  show([chats.BASE_QUERY_KEY], () => chats.fetchData())
  show([messages.BASE_QUERY_KEY, params], () => messages.fetchData(params))
  useAppStateStore.setState({ setupDone: true })

  // The whole chat fits on this screen, so its start and all its messages are always in view.
  const loadOlder = createOlderMessagesLoader(conversation, () => true)
  const refreshOutdated = createVisibleMessagesRefresher(conversation, () =>
    [...(messages.chatMessagesQueryGet(params) ?? [])].sort((a, b) => a.sentTimestamp - b.sentTimestamp)
  )
  const scroll = () => {
    messages.setReadHigherUp(params, scrollsUp)
    if (scrollsUp) loadOlder()
    refreshOutdated()
  }
  scroll()

  const typing = createTypingNotifier(conversation)
  process.on("message", ({ text }: Command) => {
    if (text !== undefined) {
      setComposerText(conversation, text)
      void sendComposerMessage(conversation, typing).catch(() => {})
    }
    scroll()
    process.send?.(shown())
  })
  process.send?.("ready")
}

/** Keeps a query up to date as a screen that shows it does. */
function show(queryKey: unknown[], queryFn: () => Promise<unknown>): void {
  new QueryObserver(queryClient, { queryKey, queryFn }).subscribe(() => {})
}
