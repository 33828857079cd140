/*
 * Provides the frame and the rows that the emoji and mention suggestions share. Both of those
 * disappear with the keyboard, so a press that closed it would remove the rows as well. The frame
 * therefore spreads keepsFocus, and its scroll view passes taps on to the rows and does not
 * dismiss the keyboard when dragged.
 */
import type { ReactNode } from "react"
import { ScrollView, View } from "react-native"
import Animated, { FadeInDown, FadeOutDown } from "react-native-reanimated"
import { twMerge } from "tailwind-merge"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { keepsFocus } from "@/ui/keyboard"
import { Text } from "@/ui/text"

/**
 * Higher content scrolls inside the panel instead of pushing it further up.
 */
const MAX_ROWS_HEIGHT = 150

/** A panel above the composer with a title, a close button and optional rows. Presses on it keep the keyboard open. */
export const Panel = ({
  title,
  onClose,
  className,
  children
}: {
  title: string
  onClose: () => void
  /**
   * Merged last, so a class given here replaces a conflicting default, such as another background
   * for bg-card.
   */
  className?: string
  /**
   * Without children there is just the title bar. An empty array is truthy and still creates the
   * scroll view.
   */
  children?: ReactNode
}) => (
  <Animated.View
    entering={FadeInDown.duration(150)}
    exiting={FadeOutDown.duration(100)}
    className={twMerge("rounded-t-[6px] border-t border-separator bg-card", className)}
    {...keepsFocus}
  >
    <View className="min-h-11 flex-row items-center gap-4 pr-5 pl-4">
      <Text variant="footnote" numberOfLines={1} className="flex-1 text-muted-foreground">
        {title}
      </Text>
      <Button
        variant="plain"
        size="icon"
        aria-label={translateMemoized("chats.messages.menu.cancel")}
        onPress={onClose}
      >
        <Icon name="close" size={16} />
      </Button>
    </View>
    {children ? (
      <ScrollView style={{ maxHeight: MAX_ROWS_HEIGHT }} keyboardShouldPersistTaps="always" keyboardDismissMode="none">
        {children}
      </ScrollView>
    ) : null}
  </Animated.View>
)

export const PanelRow = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <Touchable role="button" pressDelay={100} className="min-h-11 flex-row items-center gap-2 px-4" onPress={onPress}>
    {children}
  </Touchable>
)
