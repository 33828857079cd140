import { View } from "react-native"
import { BASE_SCREEN, Stack } from "@/ui/stack"
import { SelectDriveItemsToolbar } from "./selectDriveItemsToolbar"

/** The picker's layout: a stack of the opened folders above one shared toolbar. */
export const SelectDriveItemsLayout = () => (
  <View className="flex-1">
    <View className="flex-1">
      <Stack screenOptions={BASE_SCREEN} />
    </View>
    <SelectDriveItemsToolbar />
  </View>
)
