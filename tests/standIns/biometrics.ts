import type { Biometrics } from "@/device/biometrics"

/** Tests set whether a fingerprint is enrolled and whether authentication succeeds. */
export const finger = { enrolled: false, succeeds: false }

export const biometrics: Biometrics = {
  capability: async () => ({ hasHardware: true, isEnrolled: finger.enrolled, supportedTypes: [1] }),
  authenticate: async () => finger.succeeds
}
