/*
 * Builds the router's light and dark themes from the app's palettes, with the same fonts in both.
 * Card and text colours are passed separately because their source differs: the light card is
 * card, the dark one grey6.
 */
import type { ComponentProps } from "react"
import type { ThemeProvider } from "expo-router"
import { COLORS, type Palette } from "@/ui/colors"
import type { ColorScheme } from "@/ui/useColorScheme"

type Theme = NonNullable<ComponentProps<typeof ThemeProvider>["value"]>

const fonts = {
  regular: { fontFamily: "sans-serif", fontWeight: "normal" },
  medium: { fontFamily: "sans-serif-medium", fontWeight: "normal" },
  bold: { fontFamily: "sans-serif", fontWeight: "600" },
  heavy: { fontFamily: "sans-serif", fontWeight: "700" }
} as const

/** The theme for the views that the router renders itself. */
export const NAV_THEME: Record<ColorScheme, Theme> = {
  light: { dark: false, colors: colorsOf(COLORS.light, COLORS.light.card, COLORS.black), fonts },
  dark: { dark: true, colors: colorsOf(COLORS.dark, COLORS.dark.grey6, COLORS.white), fonts }
}

/**
 * Must stay a hoisted function declaration, because NAV_THEME above calls it while the module
 * loads.
 */
function colorsOf({ background, grey5, destructive, primary }: Palette, card: string, text: string): Theme["colors"] {
  return { background, border: grey5, card, notification: destructive, primary, text }
}
