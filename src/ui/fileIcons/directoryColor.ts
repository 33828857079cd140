import { isValidHexColor } from "@/core/utils/texts"

export const DEFAULT_DIRECTORY_COLOR = "#85BCFF"

const WORDS = new Map([
  ["blue", "#037aff"],
  ["gray", "#8f8e93"],
  ["green", "#33c759"],
  ["purple", "#af52de"],
  ["red", "#ff3b30"]
])

/** What the platform keeps is one of five words or a hexadecimal colour; anything else is drawn in the default one. */
export function directoryColorToHex(color?: string | null): string {
  if (!color) return DEFAULT_DIRECTORY_COLOR
  const named = WORDS.get(color) ?? (color.includes("#") ? color : DEFAULT_DIRECTORY_COLOR)
  const hex = named.toLowerCase()
  return isValidHexColor(hex) ? hex : DEFAULT_DIRECTORY_COLOR
}

/** Darker for a factor above 1, lighter below. */
export function shadeColor(hex: string, factor: number): string {
  const channels = hex.replace("#", "").match(/../g) ?? []
  const shaded = channels.map(channel => Math.min(255, Math.floor(parseInt(channel, 16) / factor + 0.5)))
  return `#${shaded.map(channel => channel.toString(16).padStart(2, "0")).join("")}`
}
