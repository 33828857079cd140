import { confirm } from "@/core/prompts/confirm"
import { translateMemoized } from "@/core/text/i18n"

/** Shows one of the account's prompts that have their own button labels. */
export function confirmAccountPrompt(
  question: "exportMasterKeys" | "exportMasterKeys2" | "storageUsageOverLimit"
): Promise<boolean> {
  return confirm({
    title: translateMemoized(`alertPrompt.${question}.title`),
    message: translateMemoized(`alertPrompt.${question}.message`),
    okText: translateMemoized(`alertPrompt.${question}.okText`),
    cancelText: translateMemoized(`alertPrompt.${question}.cancelText`)
  })
}
