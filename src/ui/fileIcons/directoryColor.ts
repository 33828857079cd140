import { isValidHexColor } from "@/core/utils/texts"

export const DEFAULT_DIRECTORY_COLOR = "#85BCFF"

const NAMED_COLORS = new Map([
  ["blue", "#037aff"],
  ["gray", "#8f8e93"],
  ["green", "#33c759"],
  ["purple", "#af52de"],
  ["red", "#ff3b30"]
])

/**
 * Converts a stored folder colour, one of five names or a hex value, to hex. Anything else gives the default colour.
 */
export function directoryColorToHex(color?: string | null): string {
  if (!color) return DEFAULT_DIRECTORY_COLOR
  const named = NAMED_COLORS.get(color) ?? (color.includes("#") ? color : DEFAULT_DIRECTORY_COLOR)
  const hex = named.toLowerCase()
  return isValidHexColor(hex) ? hex : DEFAULT_DIRECTORY_COLOR
}

/** Darkens a hex colour for a factor above 1 and lightens it for a factor below 1. */
export function shadeColor(hex: string, factor: number): string {
  const channels = hex.replace("#", "").match(/../g) ?? []
  const shaded = channels.map(channel => Math.min(255, Math.floor(parseInt(channel, 16) / factor + 0.5)))
  return `#${shaded.map(channel => channel.toString(16).padStart(2, "0")).join("")}`
}
