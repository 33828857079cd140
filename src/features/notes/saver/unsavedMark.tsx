import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { useDraftState } from "./noteSaver"

/** Marks a note whose text could not be saved so far. It does not appear while a text is being typed and sent. */
export function UnsavedMark({ uuid }: { uuid: string }) {
  const { colors } = useColorScheme()
  const { status } = useDraftState(uuid)
  if (status !== "kept" && status !== "refused") return null
  return (
    <View testID="notes.unsaved" role="img" aria-label={translateMemoized("notes.list.unsaved")}>
      <Icon name="cloud-off-outline" color={colors.grey2} />
    </View>
  )
}
