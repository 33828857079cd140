import { browser } from "@/device/browser"
import { showError } from "../prompts/alerts"
import { translateMemoized } from "../text/i18n"

/** Leaves the app for a page. Tells its failures itself. */
export async function openURL(url: string): Promise<void> {
  try {
    if (!(await browser.open(url))) throw new Error(translateMemoized("errors.cannotOpenURL"))
  } catch (error) {
    showError(error)
  }
}
