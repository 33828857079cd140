import { View } from "react-native"
import { Text } from "../text"

/** Below the last row: how many there are. */
export const ListFooter = ({ text }: { text: string }) => (
  <View className="items-center p-4">
    <Text variant="footnote" className="text-muted-foreground">
      {text}
    </Text>
  </View>
)
