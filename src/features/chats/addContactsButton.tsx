import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"

/** The "+" in a header for an action that starts with the contacts picker. */
export function AddContactsButton({ action }: { action: () => Promise<void> }) {
  const { colors } = useColorScheme()
  return (
    <Button
      aria-label={translateMemoized("selectContacts.header.selectContacts")}
      variant="plain"
      size="icon"
      onPress={() => void action().catch(showError)}
    >
      <Icon name="plus" color={colors.primary} />
    </Button>
  )
}
