import { useCSSVariable } from "uniwind"

/** Returns a colour of the theme, such as "--color-primary", for use in a style. */
export const useThemeColor = (variable: string): string => useCSSVariable(variable) as string
