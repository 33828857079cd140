/*
 * Holds what playlist rows and track rows share: their height and layout, the ellipsis button and
 * the action sheet behind it.
 */
import { View } from "react-native"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { type ListItemProps, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { type ActionSheetOption, showActionSheet } from "@/ui/menus/actionSheet"
import { useTextScale } from "@/ui/useTextScale"

/** The height of a playlist's or track's row at the normal text size. */
export const LIST_ITEM_HEIGHT = 60
/**
 * The part of the row height that grows with the text. At a text scale of 1.5 a row is 60 + 40 *
 * 0.5 = 80 high, and the other 20 stay fixed.
 */
const TWO_LINES_HEIGHT = 40

export const usePlayerRowHeight = (): number => LIST_ITEM_HEIGHT + TWO_LINES_HEIGHT * (useTextScale() - 1)

export const ROW_LAYOUT = {
  ...TWO_LINE_ROW,
  variant: "full-width",
  innerClassName: "py-2.5",
  titleEllipsizeMode: "middle"
} satisfies Partial<ListItemProps>

export const ActionsButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <View className="px-4">
    <Button variant="plain" size="icon" aria-label={name} pressDelay={100} onPress={onPress}>
      <Icon name="ellipsis" />
    </Button>
  </View>
)

interface Action extends ActionSheetOption {
  run: () => Promise<void>
}

/** Shows a row's actions in a sheet and runs the chosen one. */
export async function showActions(title: string, cancelTitle: string, actions: Action[]): Promise<void> {
  // The cancel entry comes last, so its index equals `actions.length`. With three actions it is 3,
  // where `actions` has no entry, and nothing runs.
  const options: ActionSheetOption[] = [...actions, { title: cancelTitle, icon: "close", destructive: true }]
  const index = await showActionSheet({ title, options, cancelIndex: actions.length })
  await actions[index]?.run()
}
