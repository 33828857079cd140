import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { Icon } from "../icon"
import { useColorScheme } from "../useColorScheme"
import { Touchable, type TouchableProps } from "./touchable"

/** The box before the rows of a list in which something is selected. */
export function Checkbox({ checked, className, ...props }: Omit<TouchableProps, "children"> & { checked: boolean }) {
  const { colors } = useColorScheme()
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      {...props}
      // 44 points to hit around a box of 18, whose place in the row stays that small.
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
