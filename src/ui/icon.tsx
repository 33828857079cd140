import { type ComponentProps, createContext, useContext } from "react"
import MaterialCommunityIcons from "@expo/vector-icons/MaterialCommunityIcons"
import { useCSSVariable } from "uniwind"

type MaterialName = ComponentProps<typeof MaterialCommunityIcons>["name"]

/** Names that screens use but the set does not have. */
const ALIASES = {
  ellipsis: "dots-horizontal",
  "arrow.left": "arrow-left",
  "return-up-forward-outline": "share"
} satisfies Record<string, MaterialName>

export type IconName = MaterialName | keyof typeof ALIASES

/** The theme colour of icons that name none; a button gives its icons that of its label. */
export const IconColorContext = createContext("--color-foreground")

/** Decorative: the control around it carries the label. */
export function Icon({ name, size = 24, color }: { name: IconName; size?: number; color?: string }) {
  const inherited = useCSSVariable(useContext(IconColorContext)) as string
  const material = name in ALIASES ? ALIASES[name as keyof typeof ALIASES] : (name as MaterialName)
  return <MaterialCommunityIcons name={material} size={size} color={color ?? inherited} aria-hidden />
}
