import { clipboard } from "@/device/clipboard"
import { alerts, showError } from "../prompts/alerts"
import { type TextKey, translateMemoized } from "../text/i18n"

/** Copies a text and shows a notice. Returns false if that failed, after showing the error. */
export async function copyText(text: string, notice: TextKey = "copiedToClipboard"): Promise<boolean> {
  try {
    await clipboard.setText(text)
    alerts.normal(translateMemoized(notice))
    return true
  } catch (error) {
    showError(error)
    return false
  }
}
