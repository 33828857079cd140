import { browser } from "@/device/browser"
import { showError } from "../prompts/alerts"
import { translateMemoized } from "../text/i18n"

/** Opens a URL outside the app, and shows an error if that fails. */
export async function openURL(url: string): Promise<void> {
  try {
    if (!(await browser.open(url))) throw new Error(translateMemoized("errors.cannotOpenURL"))
  } catch (error) {
    showError(error)
  }
}
