import { useRef, useState, type ReactNode } from "react"
import { View, useWindowDimensions, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native"
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { LegendList, type LegendListRef } from "@legendapp/list/react-native"
import { Icon } from "./icon"
import { Touchable } from "./touchable"

/**
 * The message list, upright: the oldest message comes first in `messages`, and older ones are put in front.
 * It opens at the newest, follows new messages while it stands at the end and keeps its place otherwise.
 */
export function ChatList<T extends { uuid: string }>({
  messages,
  renderMessage,
  onOldestReached,
  scrollToEndLabel
}: {
  messages: T[]
  renderMessage: (message: T, previous: T | undefined, next: T | undefined) => ReactNode
  onOldestReached: () => void
  scrollToEndLabel: string
}) {
  const list = useRef<LegendListRef>(null)
  const { height } = useWindowDimensions()
  const [farFromEnd, setFarFromEnd] = useState(false)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    setFarFromEnd(contentSize.height - layoutMeasurement.height - contentOffset.y > height)
  }
  // Several steps, because the heights on the way are only estimates until their rows have been drawn.
  const scrollToEnd = async () => {
    for (let step = 0; step < 5; step++) {
      await list.current?.scrollToEnd({ animated: false })
      await new Promise(resolve => setTimeout(resolve, 50))
    }
  }

  return (
    <View className="flex-1">
      <LegendList
        ref={list}
        data={messages}
        keyExtractor={message => message.uuid}
        renderItem={({ item, index }) => renderMessage(item, messages[index - 1], messages[index + 1])}
        estimatedItemSize={64}
        recycleItems={false}
        drawDistance={Math.floor(height / 4)}
        alignItemsAtEnd
        initialScrollAtEnd
        maintainScrollAtEnd
        maintainScrollAtEndThreshold={0.01}
        maintainVisibleContentPosition={{ data: true, size: true }}
        onStartReached={onOldestReached}
        onStartReachedThreshold={0.2}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={{ flex: 1 }}
        contentContainerStyle={{ paddingBottom: 8 }}
      />
      {farFromEnd ? (
        <Animated.View
          entering={FadeIn.duration(150)}
          exiting={FadeOut.duration(150)}
          className="absolute right-4 bottom-4"
        >
          <Touchable
            role="button"
            aria-label={scrollToEndLabel}
            pressDelay={100}
            className="h-11 w-11 items-center justify-center rounded-full border border-border bg-card"
            onPress={scrollToEnd}
          >
            <Icon name="arrow-down" />
          </Touchable>
        </Animated.View>
      ) : null}
    </View>
  )
}
