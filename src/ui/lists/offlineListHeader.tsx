import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { translateMemoized } from "@/core/text/i18n"
import { Text } from "../text"

/** The offline notice above the rows of a list. The caller decides when to show it. */
export const OfflineListHeader = ({ className }: { className?: string }) => (
  <View role="status" className={twMerge("items-center justify-center bg-alert p-2", className)}>
    <Text className="text-center text-white">{translateMemoized("offlineListHeader.title")}</Text>
  </View>
)
export default OfflineListHeader
