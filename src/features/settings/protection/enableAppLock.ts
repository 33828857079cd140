import { askForCode } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { runtime } from "@/core/sdk/runtime"
import { fileProvider } from "@/core/services/fileProvider"
import { translateMemoized } from "@/core/text/i18n"
import { NO_WRONG_PINS, setBiometricAuth } from "@/features/account/useBiometricAuth"
import { makePinVerifier } from "@/sdk/crypto/passwords"
import { fileProviderEnabledQueryRefetch } from "../queries/fileProviderEnabled"

const MIN_PIN_LENGTH = 4
const MAX_PIN_LENGTH = 128
const DEFAULT_LOCK_AFTER_SECONDS = 300

/** Asks for a new PIN and switches the app lock on. This turns off the documents provider, which would bypass it. */
export async function enableAppLock(): Promise<void> {
  if ((await fileProvider.enabled()) && !(await confirmDisablingProvider())) return
  const pin = await askForPin("enable")
  if (!pin) return
  if (pin.length < MIN_PIN_LENGTH) throw new Error(translateMemoized("settings.biometric.errors.pinTooShort"))
  if (pin.length > MAX_PIN_LENGTH) throw new Error(translateMemoized("settings.biometric.errors.pinTooLong"))
  const confirmation = await askForPin("enableConfirm")
  if (!confirmation) return
  if (confirmation !== pin) throw new Error(translateMemoized("settings.biometric.errors.pinNotMatching"))

  await withLoader(false, async () => {
    // Hash the PIN first, so that a failure changes nothing. Then disable the provider, so that it is never on together
    // with the lock.
    const code = await makePinVerifier(runtime.crypto, pin)
    await fileProvider.disable()
    setBiometricAuth({
      enabled: true,
      code,
      lastLock: Date.now(),
      lockAfter: DEFAULT_LOCK_AFTER_SECONDS,
      pinOnly: false,
      ...NO_WRONG_PINS
    })
    await fileProviderEnabledQueryRefetch()
  })
}

const confirmDisablingProvider = (): Promise<boolean> =>
  confirm({
    title: translateMemoized("settings.biometric.prompts.fileProvider.title"),
    message: translateMemoized("settings.biometric.prompts.documentsProvider.message")
  })

const askForPin = (step: "enable" | "enableConfirm"): Promise<string> =>
  askForCode({
    title: `settings.biometric.prompts.${step}.title`,
    placeholder: `settings.biometric.prompts.${step}.placeholder`
  })
