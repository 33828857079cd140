import { Button } from "../controls/button"
import type { TouchableProps } from "../controls/touchable"
import { Icon, type IconName } from "../icon"
import { useColorScheme } from "../useColorScheme"

/** An icon button in a header. It can also open a menu. */
export function HeaderButton({ icon, ...props }: TouchableProps & { icon: IconName; "aria-label": string }) {
  const { colors } = useColorScheme()
  return (
    <Button variant="plain" size="icon" {...props}>
      <Icon name={icon} color={colors.primary} />
    </Button>
  )
}
