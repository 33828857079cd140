import { impactAsync, ImpactFeedbackStyle } from "expo-haptics"

/** Gives light haptic feedback on devices that support it. */
export const lightImpact = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {})
