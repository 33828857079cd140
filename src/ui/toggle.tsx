import { useContext } from "react"
import { Switch, type SwitchProps } from "react-native"
import { RowName } from "./rowName"
import { useColorScheme } from "./useColorScheme"

export type ToggleProps = Pick<SwitchProps, "value" | "onValueChange" | "disabled" | "aria-label" | "testID">

/** The on/off switch. In a settings row it is named after the row. */
export function Toggle(props: ToggleProps) {
  const { colors } = useColorScheme()
  const name = useContext(RowName)
  return (
    <Switch
      aria-label={name}
      trackColor={{ true: colors.primary, false: colors.grey3 }}
      thumbColor="white"
      {...props}
    />
  )
}
