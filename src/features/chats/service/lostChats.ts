import { offerCopy } from "@/core/services/offerCopy"
import { clearOnSignOut } from "@/core/storage/accountData"
import { translateMemoized } from "@/core/text/i18n"
import { endEdit, getDraft, setDraft } from "../draft"
import { inOrder } from "../inOrder"
import { outbox } from "../outbox"

/** The chats that the user is leaving or deleting on this device. Their unsent texts go without a question. */
export const leavingChats = new Set<string>()
/** The chats whose unsent texts are being shown. */
const shown = new Set<string>()
clearOnSignOut(() => {
  leavingChats.clear()
  shown.clear()
})

/**
 * Deletes the texts of a chat that the user is no longer a member of. Those that were not sent are shown before, so that the
 * user can copy them. If the app is killed meanwhile, they are shown again after the next start.
 */
export async function discardTexts(conversation: string, name: string): Promise<void> {
  if (leavingChats.has(conversation) || shown.has(conversation)) return
  const unsent = [...outbox.entries(conversation).map(({ message }) => message.message), getDraft(conversation).trim()]
  const text = unsent.filter(Boolean).join("\n\n")
  if (text) {
    shown.add(conversation)
    // A second dialog would close the first one.
    await inOrder("lostChats", () => showUnsent(name, text))
    if (!shown.delete(conversation)) return
  }
  outbox.clear(conversation)
  setDraft(conversation, "")
  endEdit(conversation)
}

const showUnsent = (name: string, text: string): Promise<void> =>
  offerCopy(
    {
      title: name,
      message: `${translateMemoized("chats.prompts.noLongerMember")}\n\n${text}`,
      okText: translateMemoized("chats.messages.menu.copyText")
    },
    text
  )
