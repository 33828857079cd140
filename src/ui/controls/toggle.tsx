/*
 * Wraps the platform's switch in theme colours and names it after the surrounding row, unless the
 * caller's props, spread last, say otherwise.
 */
import { useContext } from "react"
import { Switch, type SwitchProps } from "react-native"
import { useCSSVariable } from "uniwind"
import { RowName } from "../lists/rowName"
import { useColorScheme } from "../useColorScheme"

/**
 * The web version shares this type and spreads what it doesn't handle itself onto a `Pressable`.
 */
export type ToggleProps = Pick<SwitchProps, "value" | "onValueChange" | "disabled" | "aria-label" | "testID">

/** An on/off switch. In a settings row, the row's title is its accessible name. */
export function Toggle(props: ToggleProps) {
  const { colors } = useColorScheme()
  const name = useContext(RowName)
  // Read from the CSS variable because the palettes in `COLORS` have no entry for this colour.
  const onPrimary = useCSSVariable("--color-primary-foreground") as string
  return (
    <Switch
      aria-label={name}
      trackColor={{ true: colors.primary, false: colors.grey3 }}
      thumbColor={props.value ? onPrimary : "white"}
      {...props}
    />
  )
}
