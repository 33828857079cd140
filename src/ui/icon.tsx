import { createContext, useContext } from "react"
import type { GLYPHS } from "./glyphs"
import { IconFont } from "./iconFont"
import { useThemeColor } from "./useThemeColor"

type MaterialName = keyof typeof GLYPHS

/** Maps icon names that screens use but the icon set lacks to their equivalents. */
const ALIASES = {
  ellipsis: "dots-horizontal",
  "arrow.left": "arrow-left",
  "return-up-forward-outline": "share"
} satisfies Record<string, MaterialName>

export type IconName = MaterialName | keyof typeof ALIASES

/** The CSS variable for the default icon colour. A button sets it to the colour of its label. */
export const IconColorContext = createContext("--color-foreground")

/** An icon. It is hidden from screen readers, so the surrounding control must have a label. */
export function Icon({ name, size = 24, color }: { name: IconName; size?: number; color?: string }) {
  const inherited = useThemeColor(useContext(IconColorContext))
  const material = name in ALIASES ? ALIASES[name as keyof typeof ALIASES] : (name as MaterialName)
  return <IconFont name={material} size={size} color={color ?? inherited} aria-hidden />
}
