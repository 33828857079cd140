import type { Biometrics } from "./biometrics"
import { report, standIn } from "./web/standIn.web"

const FINGERPRINT = 1

export const biometrics: Biometrics = {
  async capability() {
    const { biometrics } = standIn()
    return {
      hasHardware: biometrics !== undefined,
      isEnrolled: biometrics?.enrolled ?? false,
      supportedTypes: biometrics ? [FINGERPRINT] : []
    }
  },
  async authenticate() {
    const { biometrics } = standIn()
    const success = Boolean(biometrics?.enrolled && biometrics.succeeds)
    if (success) report({ what: "unlocked" })
    return success
  }
}
