import { impactAsync, ImpactFeedbackStyle } from "expo-haptics"

/** A light tick under the finger, where the device can. */
export const lightImpact = (): void => void impactAsync(ImpactFeedbackStyle.Light).catch(() => {})
