import type { AlertPromptOptions } from "../prompts/alertPrompt"
import { confirm } from "../prompts/confirm"
import { usePromptsLocked } from "../prompts/prompt"
import { authService } from "./authService"
import { copyText } from "./copyText"

/**
 * Shows a text that would otherwise be lost, and copies it if the user presses OK. Reopens the dialog when copying fails,
 * or when the app lock closed it, for example while the user took notes.
 */
export async function offerCopy(prompt: AlertPromptOptions, text: string): Promise<void> {
  while (authService.getIsAuthed()) {
    if (await confirm(prompt)) {
      if (await copyText(text)) return
    } else if (usePromptsLocked.getState()) {
      await appUnlocked()
    } else {
      return
    }
  }
}

const appUnlocked = (): Promise<void> =>
  new Promise(resolve => {
    const unsubscribe = usePromptsLocked.subscribe(isLocked => {
      if (isLocked) return
      unsubscribe()
      resolve()
    })
  })
