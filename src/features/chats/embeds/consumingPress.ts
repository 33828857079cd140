import type { GestureResponderEvent } from "react-native"

/** Makes a card's press handler. The press must not reach the message, which would open its action sheet. */
export const consumingPress = (action?: () => void) => (event: GestureResponderEvent) => {
  event.stopPropagation()
  action?.()
}
