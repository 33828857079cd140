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
  itemPublicLinkStatusQueryUpdate,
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

/** Saves the touched settings and keeps the others. Returns false if the user cancelled. */
export async function savePublicLink(item: DriveItem, changes: LinkChanges): Promise<boolean> {
  // An edit replaces all settings, so the untouched ones must be the current ones.
  const link = await fetchOpenLink(item)
  const password = changes.password ?? (link.password ? await askForPresentPassword(link) : "")
  if (password === undefined) return false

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
  return true
}

/** Returns the item's link as it is now and shows it, because another device may have changed or removed it. */
async function fetchOpenLink(item: DriveItem): Promise<PublicLink> {
  const status = await withLoader(false, () => fetchLinkStatus({ item }))
  itemPublicLinkStatusQueryUpdate({ params: { item }, updater: status })
  const link = openLinkOf(status)
  if (!link) throw new Error(t("errors.publicLinkNoLongerExists"))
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

export async function sharePublicLink(item: DriveItem): Promise<void> {
  const link = await fetchOpenLink(item)
  const outcome = await share.text(await publicLinkURL(link), t("editPublicLink.shareDialogTile"))
  if (outcome === "copied") alerts.normal(t("copiedToClipboard"))
}
