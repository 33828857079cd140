import { View } from "react-native"
import { BASE_SCREEN, Stack } from "@/ui/stack"
import { SelectDriveItemsToolbar } from "./selectDriveItemsToolbar"

/** The folders that the user has opened, above one toolbar for them all. */
export const SelectDriveItemsLayout = () => (
  <View className="flex-1">
    <View className="flex-1">
      <Stack screenOptions={BASE_SCREEN} />
    </View>
    <SelectDriveItemsToolbar />
  </View>
)
