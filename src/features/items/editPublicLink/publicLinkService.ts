import { alerts } from "@/core/prompts/alerts"
import { askForPassword } from "@/core/prompts/askForText"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { inputPrompt } from "@/core/prompts/inputPrompt"
import { t } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { share } from "@/device/share"
import {
  fetchData as fetchLinkStatus,
  type ItemPublicLinkStatus,
  itemPublicLinkStatusQueryRefetch,
  openLinkOf,
  type PublicLink
} from "@/features/drive/queries/itemPublicLinkStatus"
import { createPublicLink, publicLinkURL, removePublicLinks } from "@/features/drive/service/publicLinks"
import type { DriveItem } from "@/worker/records"

/** The settings that the user has touched. An empty password removes the link's password. */
export interface LinkChanges {
  enableDownload?: boolean
  expiration?: string
  password?: string
}

/** Removes all links of the item if visitors can open it, and creates one otherwise. */
export const togglePublicLink = (status: ItemPublicLinkStatus): Promise<void> =>
  withLoader(false, async () => {
    const { item } = status
    // Fetch the status again. The shown one may be stale, and creating a link that already exists would replace it and
    // break its URL.
    const current = await fetchLinkStatus({ item })
    const wasLinked = openLinkOf(status) !== undefined
    if (wasLinked && openLinkOf(current)) await removePublicLinks(current.links)
    else if (!wasLinked && !openLinkOf(current)) await createPublicLink(current)
    await itemPublicLinkStatusQueryRefetch({ item })
  })

/** Saves the touched settings and keeps the others. Returns the changed link, or undefined if the user cancelled. */
export async function savePublicLink(item: DriveItem, changes: LinkChanges): Promise<PublicLink | undefined> {
  // Start from the link's current settings, because an edit replaces all of them and another device may have changed
  // one.
  const link = openLinkOf(await withLoader(false, () => fetchLinkStatus({ item })))
  if (!link) {
    await itemPublicLinkStatusQueryRefetch({ item })
    throw new Error(t("errors.publicLinkNoLongerExists"))
  }
  const password = changes.password ?? (link.password ? await askForPresentPassword(link) : "")
  if (password === undefined) return undefined

  await withLoader(false, async () => {
    await nodeWorker.proxy("editItemPublicLink", {
      type: link.item.type,
      itemUUID: link.item.uuid,
      linkUUID: link.uuid,
      enableDownload: changes.enableDownload ?? link.downloadButton,
      expiration: changes.expiration ?? link.expirationText,
      ...(password !== "" && { password })
    })
    await itemPublicLinkStatusQueryRefetch({ item })
  })
  return link
}

/** Returns a new password as it was typed, which is empty to remove the old one, or undefined if the user cancelled. */
export async function askForLinkPassword(): Promise<string | undefined> {
  const answer = await inputPrompt({
    title: t("editPublicLink.prompts.editPassword.title"),
    materialIcon: { name: "lock-outline" },
    prompt: {
      type: "secure-text",
      keyboardType: "default",
      defaultValue: "",
      placeholder: t("editPublicLink.prompts.editPassword.placeholder")
    }
  })
  return answer.cancelled ? undefined : answer.text
}

/**
 * Asks for the link's present password, which every change of another setting has to send again, because the platform
 * only stores its hash. Returns undefined if the user enters none, and fails if it is wrong.
 */
async function askForPresentPassword({ item, uuid }: PublicLink): Promise<string | undefined> {
  const password = await askForPassword({
    title: "editPublicLink.items.password",
    message: "editPublicLink.prompts.keepPassword",
    placeholder: "editPublicLink.items.password"
  })
  if (password === "") return undefined
  await withLoader(false, () => nodeWorker.proxy("visitPublicLink", { item, linkUUID: uuid, password }))
  return password
}

export async function sharePublicLink(link: PublicLink): Promise<void> {
  const outcome = await share.text(await publicLinkURL(link), t("editPublicLink.shareDialogTile"))
  if (outcome === "copied") alerts.normal(t("copiedToClipboard"))
}
