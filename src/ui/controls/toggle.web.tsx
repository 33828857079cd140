import { useContext } from "react"
import { Pressable, View } from "react-native"
import { RowName } from "../lists/rowName"
import { useColorScheme } from "../useColorScheme"
import type { ToggleProps } from "./toggle"

/** A switch that looks like the native one. Its touch target is 44 points high but takes less space in the layout. */
export function Toggle({ value = false, onValueChange, ...props }: ToggleProps) {
  const { colors } = useColorScheme()
  const name = useContext(RowName)
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={name}
      onPress={() => void onValueChange?.(!value)}
      className="-my-2 h-11 w-12 justify-center disabled:opacity-40"
      {...props}
    >
      <View
        className="h-7 w-12 justify-center rounded-full transition-colors duration-150"
        style={{ backgroundColor: value ? colors.primary : colors.grey3 }}
      >
        <View
          className={`ml-1 h-5 w-5 rounded-full shadow transition-transform duration-150 ${value ? "translate-x-5 bg-primary-foreground" : "bg-white"}`}
        />
      </View>
    </Pressable>
  )
}
