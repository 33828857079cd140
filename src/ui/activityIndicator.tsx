import { ActivityIndicator as NativeActivityIndicator, type ActivityIndicatorProps } from "react-native"
import { useColorScheme } from "./useColorScheme"

export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { colors } = useColorScheme()
  return <NativeActivityIndicator color={colors.primary} {...props} />
}
