/*
 * Draws the platform's spinner in the theme's primary colour with a translated label; props are
 * spread last, so callers can override both.
 */
import { ActivityIndicator as NativeActivityIndicator, type ActivityIndicatorProps } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { useColorScheme } from "./useColorScheme"

export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { colors } = useColorScheme()
  return <NativeActivityIndicator aria-label={translateMemoized("loading")} color={colors.primary} {...props} />
}
