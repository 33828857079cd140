/*
 * Draws the common frame of link cards and leaves their content and press action to the caller.
 * One pressable wraps both the `above` content and the framed part, while the stripe, texts and
 * picture box sit in the inner view. Parts without content are left out.
 */
import type { ReactNode } from "react"
import { type GestureResponderEvent, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { CardPressable } from "./cardPressable"
import { useChatEmbedContainerStyle } from "./useChatEmbedContainerStyle"

interface OuterProps {
  /** The card's picture, shown in a 16:9 box below the texts. */
  children?: ReactNode
  /** Content that is shown above the card, outside its frame. */
  above?: ReactNode
  /**
   * Receives the raw event, so the caller must stop it from reaching the message, as
   * `consumingPress` does. It also applies to `above`, unless that content handles its own press.
   */
  onPress?: (event: GestureResponderEvent) => void
  /**
   * Without a colour, the stripe is `grey3` of the current colour scheme.
   */
  leftBorderColor?: string
  /**
   * An empty string counts as no title, and the same holds for the description.
   */
  title?: string
  description?: string
  /**
   * Where classes conflict, `twMerge` lets the caller's win: an `innerClassName` of "p-4" replaces
   * the default "p-2".
   */
  className?: string
  innerClassName?: string
  titleClassName?: string
  descriptionClassName?: string
  childrenClassName?: string
}

/** The frame of a link card: an accent stripe, a title, a description and a picture. */
export function Outer({ children, above, onPress, leftBorderColor, title, description, ...classes }: OuterProps) {
  const { colors } = useColorScheme()
  const containerStyle = useChatEmbedContainerStyle()
  return (
    <CardPressable className={twMerge("self-stretch", classes.className)} style={containerStyle} onPress={onPress}>
      {above}
      <View
        testID="chat.card"
        className={twMerge("mt-1 gap-2 rounded-lg border-l-2 bg-grey6 p-2", classes.innerClassName)}
        style={{ borderLeftColor: leftBorderColor ?? colors.grey3 }}
      >
        {title ? (
          <Text
            variant="subhead"
            numberOfLines={1}
            ellipsizeMode="middle"
            className={twMerge("text-link", classes.titleClassName)}
          >
            {title}
          </Text>
        ) : null}
        {description ? (
          <Text variant="footnote" numberOfLines={4} className={classes.descriptionClassName}>
            {description}
          </Text>
        ) : null}
        {children ? (
          <View className={twMerge("aspect-video overflow-hidden rounded-lg bg-background", classes.childrenClassName)}>
            {children}
          </View>
        ) : null}
      </View>
    </CardPressable>
  )
}
