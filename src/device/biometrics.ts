/*
 * Tells what biometric hardware the device has and asks the user to unlock with it, through
 * expo-local-authentication.
 */
import * as LocalAuthentication from "expo-local-authentication"

export interface Biometrics {
  capability(): Promise<{ hasHardware: boolean; isEnrolled: boolean; supportedTypes: number[] }>
  /** Returns true only on success. The device's PIN is not accepted as a fallback. */
  authenticate(texts: { promptMessage: string; cancelLabel: string }): Promise<boolean>
}

export const biometrics: Biometrics = {
  async capability() {
    // The three queries do not depend on each other, so they run together. If one rejects, the
    // whole call rejects.
    const [hasHardware, isEnrolled, supportedTypes] = await Promise.all([
      LocalAuthentication.hasHardwareAsync(),
      LocalAuthentication.isEnrolledAsync(),
      LocalAuthentication.supportedAuthenticationTypesAsync()
    ])
    return { hasHardware, isEnrolled, supportedTypes }
  },
  async authenticate(texts) {
    // A cancelled or failed prompt resolves with `success` false, and its reason is dropped here.
    const { success } = await LocalAuthentication.authenticateAsync({
      ...texts,
      disableDeviceFallback: true,
      fallbackLabel: ""
    })
    return success
  }
}
