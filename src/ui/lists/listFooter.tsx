import { View } from "react-native"
import { Text } from "../text"

/** The text below the last row of a list, usually the item count. */
export const ListFooter = ({ text }: { text: string }) => (
  <View className="items-center p-4">
    <Text variant="footnote" className="text-muted-foreground">
      {text}
    </Text>
  </View>
)
