import { useCallback, useEffect, useMemo, useRef, useState } from "react"
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native"
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { eventBus } from "@/core/eventBus"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { keepsFocus } from "@/ui/keyboard"
import { RecyclingList, type RecyclingListRef } from "@/ui/lists/recyclingList"
import { useDimensions } from "@/ui/useDimensions"
import type { ChatMessage } from "@/worker/records"
import type { ChatMembers } from "../chatRecords"
import { hasSuggestions, useChatsStore } from "../useChatsStore"
import { Message } from "./message"
import { firstUnreadOf, placementOf } from "./messagePlacement"
import { createOlderMessagesLoader } from "./olderMessages"
import type { Unsent } from "./useMessages"
import { useViewedMessages } from "./useViewedMessages"

/** Older messages are loaded when the list is scrolled to within this fraction of its height from the top. */
const START_THRESHOLD = 0.2
const ESTIMATED_ROW_HEIGHT = 48
/** Leaves room for the banner above the oldest message and for the typing indicator below the newest. */
const CONTENT_PADDING = { paddingTop: 52, paddingBottom: 24 }

interface MessageListProps {
  chat: ChatMembers
  /** The messages to show, oldest first. */
  messages: ChatMessage[]
  unsent: Unsent
  /** The read mark above which messages are old. */
  lastFocus: number | null
  /** Whether the chat is marked as read when its newest message is in view. */
  marksAsRead: boolean
  userId: number
  isPreview: boolean
}

/**
 * Opens at the newest message and follows new ones while it is at its end; otherwise it keeps its position. The list is
 * not inverted, because an inverted list scrolls the wrong way in browsers.
 */
export function MessageList({ chat, messages, unsent, lastFocus, marksAsRead, userId, isPreview }: MessageListProps) {
  const list = useRef<RecyclingListRef>(null)
  /** Set by the user's own message and cleared by the next scroll gesture. */
  const staysAtEnd = useRef(false)
  const { width, height } = useDimensions().window
  const hasInternet = useHasInternet()
  const [isFarFromEnd, setIsFarFromEnd] = useState(false)
  const isComposing = useChatsStore(
    state => Boolean(state.replyToMessage[chat.uuid]) || hasSuggestions(state, chat.uuid)
  )

  const loadOlder = useMemo(
    () =>
      createOlderMessagesLoader(chat.uuid, () => {
        const state = list.current?.getState()
        return state !== undefined && state.scroll <= state.scrollLength * START_THRESHOLD
      }),
    [chat.uuid]
  )

  const onView = useViewedMessages(list, {
    conversation: chat.uuid,
    messages,
    isOpen: !isPreview,
    marksAsRead,
    endMargin: CONTENT_PADDING.paddingBottom
  })

  useEffect(() => {
    const subscription = eventBus.subscribe("chatMessageComposed", ({ conversation }) => {
      if (conversation !== chat.uuid) return
      staysAtEnd.current = true
      void list.current?.scrollToEnd({ animated: false })
    })
    return () => subscription.remove()
  }, [chat.uuid])

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    setIsFarFromEnd(contentSize.height - layoutMeasurement.height - contentOffset.y > height)
    onView()
  }

  // A message that could not be sent stands above the loaded messages until its time is reached. If the list kept its place,
  // the older pages would appear below it, where the user has already read.
  const keepPosition = useMemo(
    () => ({ data: true, size: true, shouldRestorePosition: ({ uuid }: ChatMessage) => unsent.get(uuid) !== "failed" }),
    [unsent]
  )
  const firstUnread = useMemo(() => firstUnreadOf(messages, { lastFocus, userId }), [messages, lastFocus, userId])
  const renderItem = useCallback(
    ({ item, index, data }: { item: ChatMessage; index: number; data: readonly ChatMessage[] }) => (
      <Message
        chat={chat}
        message={item}
        userId={userId}
        status={unsent.get(item.uuid) ?? "sent"}
        width={width}
        {...placementOf(data, index, firstUnread)}
      />
    ),
    [chat, userId, unsent, width, firstUnread]
  )

  return (
    <>
      <RecyclingList
        ref={list}
        data={messages}
        keyExtractor={keyOf}
        renderItem={renderItem}
        // Re-render the rows when their neighbours change. `Message` is memoised, so only those with changed props do
        // any work.
        extraData={renderItem}
        estimatedItemSize={ESTIMATED_ROW_HEIGHT}
        alignItemsAtEnd
        initialScrollAtEnd
        maintainScrollAtEnd
        maintainScrollAtEndThreshold={0.01}
        // If a message arrives while the list is still opening, the list would stay there and not follow the next ones.
        onLoad={() => void list.current?.scrollToEnd({ animated: false })}
        maintainVisibleContentPosition={keepPosition}
        onStartReached={hasInternet && !isPreview ? loadOlder : undefined}
        onStartReachedThreshold={START_THRESHOLD}
        onScroll={onScroll}
        onUserScroll={() => (staysAtEnd.current = false)}
        // The composer shrinks after sending, which the list mistakes for the user scrolling up.
        onLayout={() => {
          if (staysAtEnd.current) void list.current?.scrollToEnd({ animated: false })
        }}
        scrollEventThrottle={16}
        keyboardDismissMode={isComposing ? "interactive" : "on-drag"}
        keyboardShouldPersistTaps={isComposing ? "handled" : "always"}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={CONTENT_PADDING}
      />
      {isFarFromEnd && !isComposing && !isPreview ? (
        <Animated.View
          entering={FadeIn.duration(150)}
          exiting={FadeOut.duration(150)}
          className="absolute right-4 bottom-4"
          {...keepsFocus}
        >
          <Touchable
            role="button"
            aria-label={translateMemoized("chats.messages.goToNewest")}
            className="h-11 w-11 items-center justify-center rounded-full border border-border bg-card"
            onPress={() => void list.current?.scrollToEnd({ animated: false })}
          >
            <Icon name="arrow-down" />
          </Touchable>
        </Animated.View>
      ) : null}
    </>
  )
}

const keyOf = ({ uuid }: ChatMessage): string => uuid
