/*
 * Draws a message with everything that belongs to its row: separators, avatar, sender, quoted
 * message, content and delivery state. Ownership, highlight and readability are derived from the
 * record and the user's id, while the placement tells how the row joins its neighbours. Gestures
 * lead out of the row: a press or a left swipe to the action sheet, a right swipe to the composer,
 * and the surrounding `ChatMessageMenu` to the context menu. The swipe moves only the card, not
 * the separators.
 */
import { memo, useMemo } from "react"
import { View } from "react-native"
import { GestureDetector } from "react-native-gesture-handler"
import Animated from "react-native-reanimated"
import { twMerge } from "tailwind-merge"
import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { contactName } from "@/core/utils/texts"
import { isUndecryptable } from "@/core/utils/undecryptable"
import { lightImpact } from "@/device/haptics"
import { Avatar } from "@/ui/avatar"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import type { ChatMessage } from "@/worker/records"
import { avatarSource } from "../chatRecords"
import { startReply, useTargetUUID } from "../composer/targets"
import { ReplacedMessageContent } from "../content/replacedMessageContent"
import { DateLabel } from "../dateLabel"
import { CardPressable } from "../embeds/cardPressable"
import { ChatMessageMenu } from "./chatMessageMenu"
import { type MessageTarget, showMessageActionSheet } from "./messageActions"
import { mentionsUser, type MessagePlacement } from "./messagePlacement"
import { ReplyTo } from "./replyTo"
import { DaySeparator, UnreadMarker } from "./separators"
import { useSwipe } from "./useSwipe"

/**
 * The width is tied to the indent of joined messages, which have no avatar: 36 plus the gap of 16
 * makes 52, which is `pl-13`. If one changes, the other must too, or the texts of a group no
 * longer line up.
 */
const AVATAR = { width: 36, height: 36 }
const FAILURE_COLOR = "#ef4444"

/**
 * Even "none" has a border, only a transparent one, so the content does not shift sideways when a
 * highlight comes or goes. The border's 2 and the 14 of `pl-3.5` together equal the 16 of `pr-4`
 * on the other side.
 */
const HIGHLIGHTS = {
  target: "border-primary bg-primary/10",
  failed: "border-red-500 bg-red-500/5",
  mention: "border-yellow-500 bg-yellow-500/5",
  none: "border-transparent"
}

interface MessageProps extends MessageTarget, MessagePlacement {
  /**
   * The user who is reading, not the sender; comparing the two decides whether the message is
   * their own.
   */
  userId: number
  /** The delivery of the message, or of an edit of it. */
  status: "pending" | "failed" | "sent"
  /** The width of the list. */
  width: number
}

/** One row of the message list. A press or a swipe to the left shows its actions, a swipe to the right replies. */
export const Message = memo(function Message({ chat, message, userId, status, width, ...placement }: MessageProps) {
  const { uuid } = message
  // The list builds a new placement object for every row it renders but spreads it into separate
  // props. `memo` can then compare the fields one by one; passed as one object, it would differ
  // each time and every row would render again.
  const { joinsPrevious, joinsNext, startsDay, startsUnread } = placement
  const hasInternet = useHasInternet()
  const isOwn = message.senderId === userId
  // Replaces the content with a notice and turns off both swipes. A press still opens the action
  // sheet.
  const undecryptable = isUndecryptable(message.message, uuid)

  const isTarget = useTargetUUID(chat.uuid) === uuid
  // Kept between renders, so a change of status or width does not search the message for mentions
  // again.
  const isMention = useMemo(() => mentionsUser(message, chat, userId), [message, chat, userId])
  // Only one highlight shows at a time. A failed message that the composer is targeting looks like
  // a target, but its failure icon stays, because that depends on the status alone.
  const highlight = isTarget ? "target" : status === "failed" ? "failed" : isMention ? "mention" : "none"

  // Nothing waits for the sheet, so errors of the chosen action are caught here and shown.
  const showActions = () => void showMessageActionSheet({ chat, message }, isOwn).catch(showError)
  const swipe = useSwipe(width, direction => {
    // Stands before the vibration, so the device gives no feedback for a swipe that does nothing.
    if (!hasInternet || undecryptable) return
    lightImpact()
    if (direction === "left") showActions()
    else startReply(chat.uuid, message)
  })
  const onPress = () => {
    // Without the check for a running swipe, a gesture that the card also reports as a press could
    // open the sheet on top of the swipe's own result.
    if (hasInternet && !swipe.isSwiping()) showActions()
  }

  // `pan-y` leaves vertical movement to the browser, so the list can still be scrolled from a row.
  // Avatar and sender line appear only on the first message of a group, which also gets the space
  // above it. A message that joins neither neighbour has the larger padding. Both pending and
  // failed messages are dimmed, and `aria-busy` tells the pending ones apart for assistive
  // technology.
  return (
    <View className={joinsPrevious ? undefined : "pt-2"}>
      {startsDay ? <DaySeparator timestamp={message.sentTimestamp} /> : null}
      {startsUnread ? <UnreadMarker /> : null}
      <GestureDetector gesture={swipe.gesture} touchAction="pan-y">
        <Animated.View style={swipe.style}>
          <ChatMessageMenu chat={chat} message={message} isOwn={isOwn}>
            <CardPressable
              testID="chat.message"
              aria-busy={status === "pending"}
              onPress={onPress}
              className={twMerge(
                "border-l-2 pr-4 pl-3.5",
                joinsPrevious || joinsNext ? "py-0.5" : "py-1",
                HIGHLIGHTS[highlight]
              )}
            >
              {message.replyTo?.uuid ? <ReplyTo chat={chat} message={message} /> : null}
              <View className={twMerge("flex-row gap-4", joinsPrevious && "pl-13")}>
                {joinsPrevious ? null : (
                  <Avatar source={avatarSource(message.senderAvatar)} style={AVATAR} className="mt-1" />
                )}
                <View className="min-w-0 flex-1">
                  {joinsPrevious ? null : <SenderLine message={message} />}
                  <View testID="chat.message.content" className={status === "sent" ? undefined : "opacity-70"}>
                    {undecryptable ? (
                      <Text variant="subhead" className="text-muted-foreground italic">
                        {translateMemoized("chats.messages.undecryptable")}
                      </Text>
                    ) : (
                      <ReplacedMessageContent
                        chat={chat}
                        message={message}
                        embedsDisabled={message.embedDisabled}
                        edited={message.edited}
                      />
                    )}
                  </View>
                  {status === "failed" ? (
                    <View
                      role="img"
                      aria-label={translateMemoized("chats.messages.notSent")}
                      className="self-start py-1"
                    >
                      <Icon name="signal-off" size={17} color={FAILURE_COLOR} />
                    </View>
                  ) : null}
                </View>
              </View>
            </CardPressable>
          </ChatMessageMenu>
        </Animated.View>
      </GestureDetector>
    </View>
  )
})

/**
 * Name and picture come from the message, not from the chat's participants, so they do not depend
 * on the sender still being a member. A long name is shortened in the middle and leaves the date
 * its room.
 */
const SenderLine = ({ message }: { message: ChatMessage }) => (
  <View className="flex-row items-baseline gap-2">
    <Text variant="heading" numberOfLines={1} ellipsizeMode="middle" className="min-w-0 shrink">
      {contactName(message.senderEmail, message.senderNickName)}
    </Text>
    <DateLabel timestamp={message.sentTimestamp} />
  </View>
)
