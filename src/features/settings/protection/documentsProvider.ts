import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { authService } from "@/core/services/authService"
import { fileProvider } from "@/core/services/fileProvider"
import { translateMemoized } from "@/core/text/i18n"
import { clearBiometricAuth, getBiometricAuth } from "@/features/account/useBiometricAuth"
import { fileProviderEnabledQueryRefetch } from "../queries/fileProviderEnabled"

/** The provider shows files to other apps without asking for the PIN, so switching it on removes the app lock. */
export async function setDocumentsProviderEnabled(enabled: boolean): Promise<void> {
  if (enabled && getBiometricAuth()?.enabled && !(await confirmRemovingLock())) return
  await withLoader(false, async () => {
    if (enabled) {
      // The file is written first, so that a failure leaves the app locked.
      await fileProvider.enable(authService.getSDKConfig())
      clearBiometricAuth()
    } else {
      await fileProvider.disable()
    }
    await fileProviderEnabledQueryRefetch()
  })
}

const confirmRemovingLock = (): Promise<boolean> =>
  confirm({
    title: translateMemoized("settings.index.prompts.fileProvider.title"),
    message: translateMemoized("settings.index.prompts.documentsProvider.message")
  })
