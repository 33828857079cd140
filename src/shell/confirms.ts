/*
 * Asks one of three fixed questions in an alert prompt and resolves to false only if it is
 * cancelled. The question selects all four texts, for example alertPrompt.exportMasterKeys.title.
 */
import { alertPrompt } from "@/core/prompts/alertPrompt"
import { translateMemoized } from "@/core/text/i18n"

/** A question that the catalogue has all texts for. */
export async function confirms(
  question: "exportMasterKeys" | "exportMasterKeys2" | "storageUsageOverLimit"
): Promise<boolean> {
  const { cancelled } = await alertPrompt({
    title: translateMemoized(`alertPrompt.${question}.title`),
    message: translateMemoized(`alertPrompt.${question}.message`),
    okText: translateMemoized(`alertPrompt.${question}.okText`),
    cancelText: translateMemoized(`alertPrompt.${question}.cancelText`)
  })
  return !cancelled
}
