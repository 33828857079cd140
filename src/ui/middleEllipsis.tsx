import { Text, type TextProps } from "react-native"
import { withExtensionLast } from "@/core/text/direction"

export type MiddleEllipsisProps = Omit<TextProps, "children"> & { text: string }

/** One line of text, usually a name, that is cut in the middle when it is too long. */
export const MiddleEllipsis = ({ text, ...props }: MiddleEllipsisProps) => (
  <Text {...props}>{withExtensionLast(text)}</Text>
)
