import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Icon } from "../icon"
import { useColorScheme } from "../useColorScheme"
import { Touchable, type TouchableProps } from "./touchable"

/** The checkbox at the start of a list row in selection mode. */
export function Checkbox({ checked, className, ...props }: Omit<TouchableProps, "children"> & { checked: boolean }) {
  const { colors } = useColorScheme()
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      {...props}
      // A 44-point touch target around an 18-point box. The negative margin cancels the extra space in the layout.
      className={twMerge("-m-[13px] h-11 w-11 items-center justify-center rounded-full disabled:opacity-50", className)}
    >
      <View
        className={twMerge(
          "h-[18px] w-[18px] items-center justify-center rounded-[4px] border border-muted-foreground",
          checked && "border-0 bg-primary"
        )}
      >
        {checked ? <Icon name="check" size={16} color={colors.background} /> : null}
      </View>
    </Touchable>
  )
}
