import type { Biometrics } from "@/device/biometrics"

/** A phone with a finger on its sensor, or without one. */
export const finger = { enrolled: false, succeeds: false }

export const biometrics: Biometrics = {
  capability: async () => ({ hasHardware: true, isEnrolled: finger.enrolled, supportedTypes: [1] }),
  authenticate: async () => finger.succeeds
}
