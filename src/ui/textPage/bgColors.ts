/** The colour behind the text page while it shows source text ("normal") or rendered Markdown. */
export const bgColors = {
  normal: { light: "#FAFAFA", dark: "#2E3236" },
  markdown: { light: "#ffffff", dark: "#0d1118" }
} as const
