import type { Biometrics } from "./biometrics"
import { report, standInPhone } from "./web/standIn.web"

const FINGERPRINT = 1

export const biometrics: Biometrics = {
  async capability() {
    const { biometrics } = standInPhone()
    // Without a `biometrics` setting, the phone has no hardware, enrolment or types.
    return {
      hasHardware: biometrics !== undefined,
      isEnrolled: biometrics?.enrolled ?? false,
      supportedTypes: biometrics ? [FINGERPRINT] : []
    }
  },
  async authenticate() {
    const { biometrics } = standInPhone()
    const success = Boolean(biometrics?.enrolled && biometrics.succeeds)
    if (success) report({ what: "unlocked" })
    return success
  }
}
