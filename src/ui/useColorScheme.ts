/*
 * Derives the light or dark state from the theme that Uniwind reports and changes it through
 * Uniwind too, so no second copy of the scheme is kept here. Every theme other than "dark" counts
 * as light.
 */
import { useMemo } from "react"
import { Uniwind, useUniwind } from "uniwind"
import { COLORS, type Palette } from "./colors"

export type ColorScheme = "light" | "dark"

export interface ColorSchemeState {
  colorScheme: ColorScheme
  isDarkColorScheme: boolean
  colors: Palette
  setColorScheme: (scheme: ColorScheme) => void
  toggleColorScheme: () => void
}

/** Returns the current colour scheme and its palette. It follows the device's setting until it is overridden. */
export function useColorScheme(): ColorSchemeState {
  const { theme } = useUniwind()
  // While the theme stays the same, renders get the same object, so it can be used in dependency
  // lists.
  return useMemo(() => {
    const isDarkColorScheme = theme === "dark"
    return {
      colorScheme: isDarkColorScheme ? "dark" : "light",
      isDarkColorScheme,
      colors: isDarkColorScheme ? COLORS.dark : COLORS.light,
      setColorScheme: scheme => Uniwind.setTheme(scheme),
      toggleColorScheme: () => Uniwind.setTheme(isDarkColorScheme ? "light" : "dark")
    }
  }, [theme])
}
