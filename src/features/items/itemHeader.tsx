import { LargeTitleHeader, type LargeTitleHeaderProps } from "@/ui/headers/largeTitleHeader"
import { useColorScheme } from "@/ui/useColorScheme"

/** The header of the screens that show one file: the title beside the back arrow, on the card colour. */
export function ItemHeader(props: Pick<LargeTitleHeaderProps, "title" | "rightView">) {
  const { colors } = useColorScheme()
  return <LargeTitleHeader materialPreset="inline" backgroundColor={colors.card} {...props} />
}
