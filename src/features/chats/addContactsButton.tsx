import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { HeaderButton } from "@/ui/headers/headerButton"

/** The "+" in a header for an action that starts with the contacts picker. */
export function AddContactsButton({ action }: { action: () => Promise<void> }) {
  return (
    <HeaderButton
      icon="plus"
      aria-label={translateMemoized("selectContacts.header.selectContacts")}
      onPress={() => void action().catch(showError)}
    />
  )
}
