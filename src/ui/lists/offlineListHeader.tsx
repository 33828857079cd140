import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { translateMemoized } from "@/core/text/i18n"
import { Text } from "../text"

/** Above the rows of a list while there is no network; the list decides when. */
export const OfflineListHeader = ({ className }: { className?: string }) => (
  <View role="status" className={twMerge("items-center justify-center bg-alert/15 p-2", className)}>
    <Text className="text-center text-destructive">{translateMemoized("offlineListHeader.title")}</Text>
  </View>
)
export default OfflineListHeader
