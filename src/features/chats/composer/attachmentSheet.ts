import { translateMemoized } from "@/core/text/i18n"
import type { PickedFile } from "@/device/pickers"
import { postponeLock } from "@/features/account/useBiometricAuth"
import { takeShots } from "@/features/drive/takeShots"
import { showActionSheet } from "@/ui/menus/actionSheet"
import type { ChatMembers } from "../chatRecords"
import { chatsService } from "../chatsService"
import { getComposerText, getDraft, getEdit, setDraft } from "../draft"
import type { AttachmentLink } from "../service/attachments"
import { onComposerTextChange } from "./composerText"

const SOURCES = [
  { key: "addPhotos", icon: "camera-outline", leavesApp: true, attach: attachShots },
  {
    key: "addMedia",
    icon: "image-multiple-outline",
    leavesApp: true,
    attach: () => chatsService.uploadMediaForAttachment({})
  },
  {
    key: "addFiles",
    icon: "file-upload-outline",
    leavesApp: true,
    attach: () => chatsService.uploadFilesForAttachment({})
  },
  {
    key: "addDriveItems",
    icon: "folder-outline",
    leavesApp: false,
    attach: () => chatsService.selectDriveItemsForAttachment({})
  }
] as const

/** The chats for which files are being picked or uploaded. */
export const attaching = new Set<string>()

async function attachShots({ uuid }: ChatMembers): Promise<AttachmentLink[]> {
  return chatsService.createPhotosForAttachment({ imagePickerAssets: await takeShots({ type: "chat", uuid }) })
}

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
  attaching.add(chat.uuid)
  const attachments = await source.attach(chat).finally(() => attaching.delete(chat.uuid))
  if (attachments.length === 0) return
  const withLinks = (text: string) => appendLinks(text, attachments)
  // A slow upload must not end up in an edit that was started meanwhile.
  if (getEdit(chat.uuid)?.uuid === edited) onComposerTextChange(chat, withLinks(getComposerText(chat.uuid)))
  else setDraft(chat.uuid, withLinks(getDraft(chat.uuid)))
}

/** Uploads shots that the system kept from reaching the composer, and adds their links to the chat's draft. */
export async function attachRecoveredShots(chatUUID: string, imagePickerAssets: PickedFile[]): Promise<void> {
  const attachments = await chatsService.createPhotosForAttachment({ imagePickerAssets, disableLoader: true })
  setDraft(chatUUID, appendLinks(getDraft(chatUUID), attachments))
}

const appendLinks = (text: string, attachments: AttachmentLink[]): string =>
  [text, ...attachments.map(({ link }) => link)].filter(Boolean).join("\n")
