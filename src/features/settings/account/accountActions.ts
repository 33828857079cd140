import { router } from "expo-router"
import { WEB_APP_ACCOUNT_SETTINGS_URL } from "@/core/constants"
import { alerts } from "@/core/prompts/alerts"
import { askForCode, askForPassword, askForText } from "@/core/prompts/askForText"
import { confirm } from "@/core/prompts/confirm"
import { authService } from "@/core/services/authService"
import { exportTextFile } from "@/core/services/exportTextFile"
import { openURL } from "@/core/services/openURL"
import { translateMemoized } from "@/core/text/i18n"
import { sanitizeFileName } from "@/core/utils/fileNames"
import { contactName } from "@/core/utils/texts"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { image } from "@/device/image"
import { pickers } from "@/device/pickers"
import { accountQueryGet } from "@/features/account/queries/account"
import { postponeLock } from "@/features/account/useBiometricAuth"
import { changeAccount } from "../changeAccount"

/** The largest avatar, slightly below the 3 MiB that the error message names. */
const MAX_AVATAR_BYTES = 2.99 * 1024 ** 2

/** Throws if the file cannot be drawn. A browser also lets the user choose files that are not pictures. */
async function requirePicture(path: string): Promise<void> {
  const drawn = await image.resize(path, { width: 1, format: "png", quality: 1 }).catch(() => {
    throw new Error(translateMemoized("settings.account.errors.notAPicture"))
  })
  await files.remove(drawn)
}

/** The actions of the account screen. A cancelled or empty prompt ends an action without a message. */
export const accountActions = {
  async changeAvatar(): Promise<void> {
    postponeLock()
    const picture = await pickers.picture()
    if (!picture) return
    try {
      const size = await files.size(picture.path)
      if (size === null) throw new Error(`Could not find file at "${picture.path}".`)
      if (size === 0) throw new Error(`Could not get size of file at "${picture.path}".`)
      if (size > MAX_AVATAR_BYTES) throw new Error(translateMemoized("settings.account.errors.avatarLimit"))
      await requirePicture(picture.path)
      await changeAccount(() => nodeWorker.proxy("uploadAvatar", { uri: picture.path }))
    } finally {
      await files.remove(picture.path)
    }
  },

  async changeEmail(): Promise<void> {
    const email = await askForNewEmail("newEmail")
    if (!email) return
    const confirmation = await askForNewEmail("confirmEmail")
    if (!confirmation) return
    const password = await askForPassword({
      title: "settings.account.prompts.changeEmail.password.title",
      placeholder: "settings.account.prompts.changeEmail.password.placeholder"
    })
    if (!password) return
    if (email !== confirmation) return alerts.error(translateMemoized("settings.account.errors.emailsNotMatching"))
    await changeAccount(() => nodeWorker.proxy("changeEmail", { email, password }))
  },

  async changeNickname(): Promise<void> {
    const account = accountQueryGet()?.account
    const nickname = await askForText({
      title: "settings.account.prompts.updateNickname.title",
      placeholder: "settings.account.prompts.updateNickname.placeholder",
      icon: "pencil",
      defaultValue: contactName(account?.email, account?.nickName)
    })
    if (!nickname || nickname === account?.nickName) return
    await changeAccount(() => nodeWorker.proxy("updateNickname", { nickname }))
  },

  async exportData(): Promise<void> {
    const email = accountQueryGet()?.account.email ?? ""
    await exportTextFile({
      name: `${sanitizeFileName(`GDPR_Information_${email}_${Date.now()}`)}.json`,
      mime: "application/json",
      getText: async () => JSON.stringify(await nodeWorker.proxy("fetchGDPR"), null, 4)
    })
  },

  async openWebApp(): Promise<void> {
    if (await confirmAction("more")) await openURL(WEB_APP_ACCOUNT_SETTINGS_URL)
  },

  setVersioning: (enabled: boolean): Promise<void> =>
    changeAccount(() => nodeWorker.proxy("toggleVersioning", { enabled })),

  setLoginAlerts: (enabled: boolean): Promise<void> =>
    changeAccount(() => nodeWorker.proxy("toggleLoginAlerts", { enabled })),

  async deleteVersionedFiles(): Promise<void> {
    if (await confirmTwice("deleteVersionedFiles"))
      await changeAccount(() => nodeWorker.proxy("deleteAllVersionedFiles"))
  },

  async deleteEverything(): Promise<void> {
    if (await confirmTwice("deleteAllFilesAndDirectories"))
      await changeAccount(() => nodeWorker.proxy("deleteEverything"))
  },

  /**
   * Signs out, or goes to the start tab if the user cancels. After a sign-out the root stack shows the welcome screen
   * by itself.
   */
  async signOut(): Promise<void> {
    await authService.logout()
    if (!authService.getIsAuthed()) return
    // Dismiss the settings first, or a second copy of the tabs would be mounted on top of them.
    if (router.canDismiss()) router.dismissAll()
    router.replace("/")
  },

  /** Requests the account's deletion. The user stays signed in, and the platform continues the process by email. */
  async requestDeletion(): Promise<void> {
    if (!(await confirmAction("deleteAccount"))) return
    const twoFactorCode = accountQueryGet()?.settings.twoFactorEnabled
      ? await askForCode({
          title: "settings.account.prompts.2fa.title",
          placeholder: "settings.account.prompts.2fa.placeholder"
        })
      : undefined
    if (twoFactorCode === "") return
    await changeAccount(() => nodeWorker.proxy("deleteAccount", { twoFactorCode }))
  }
}

/** Returns an empty string for the current address too, since there is nothing to change then. */
async function askForNewEmail(step: "newEmail" | "confirmEmail"): Promise<string> {
  const email = await askForText({
    title: `settings.account.prompts.changeEmail.${step}.title`,
    placeholder: `settings.account.prompts.changeEmail.${step}.placeholder`,
    icon: "email"
  })
  return email === accountQueryGet()?.account.email ? "" : email
}

type Deletion = "deleteVersionedFiles" | "deleteAllFilesAndDirectories"

const confirmTwice = async (deletion: Deletion): Promise<boolean> =>
  (await confirmAction(`${deletion}1`)) && confirmAction(`${deletion}2`)

const confirmAction = (prompt: "more" | "deleteAccount" | `${Deletion}${1 | 2}`): Promise<boolean> =>
  confirm({
    title: translateMemoized(`settings.account.prompts.${prompt}.title`),
    message: translateMemoized(`settings.account.prompts.${prompt}.message`)
  })
