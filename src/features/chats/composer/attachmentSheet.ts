import { translateMemoized } from "@/core/text/i18n"
import { postponeLock } from "@/features/account/useBiometricAuth"
import { showActionSheet } from "@/ui/menus/actionSheet"
import type { ChatMembers } from "../chatRecords"
import { chatsService } from "../chatsService"
import { getComposerText, getDraft, getEdit, setDraft } from "../draft"
import { onComposerTextChange } from "./composerText"

const SOURCES = [
  { key: "addPhotos", icon: "camera-outline", leavesApp: true, attach: chatsService.createPhotosForAttachment },
  { key: "addMedia", icon: "image-multiple-outline", leavesApp: true, attach: chatsService.uploadMediaForAttachment },
  { key: "addFiles", icon: "file-upload-outline", leavesApp: true, attach: chatsService.uploadFilesForAttachment },
  { key: "addDriveItems", icon: "folder-outline", leavesApp: false, attach: chatsService.selectDriveItemsForAttachment }
] as const

/** Lets the user choose files and appends their public links to the composer's text, one per line. */
export async function openAttachmentSheet(chat: ChatMembers): Promise<void> {
  const chosen = await showActionSheet({
    options: [
      ...SOURCES.map(({ key, icon }) => ({ title: translateMemoized(`chats.input.attachment.options.${key}`), icon })),
      { title: translateMemoized("chats.input.attachment.options.cancel"), icon: "close", destructive: true }
    ],
    cancelIndex: SOURCES.length
  })
  const source = SOURCES[chosen]
  if (!source) return
  if (source.leavesApp) postponeLock()
  const edited = getEdit(chat.uuid)?.uuid
  const attachments = await source.attach({})
  if (attachments.length === 0) return
  const withLinks = (text: string) => [text, ...attachments.map(({ link }) => link)].filter(Boolean).join("\n")
  // A slow upload must not end up in an edit that was started meanwhile.
  if (getEdit(chat.uuid)?.uuid === edited) onComposerTextChange(chat, withLinks(getComposerText(chat.uuid)))
  else setDraft(chat.uuid, withLinks(getDraft(chat.uuid)))
}
