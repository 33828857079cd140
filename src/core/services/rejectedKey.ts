import { focusManager } from "@tanstack/react-query"
import { eventBus } from "../eventBus"
import { showError } from "../prompts/alerts"
import { usePromptsLocked } from "../prompts/prompt"

interface Account {
  logout(options: { isKeyRejected: true }): Promise<void>
  getIsAuthed(): boolean
}

/** Returns whether a request failed because the platform rejects the API key. Such an error repeats each time. */
export const isKeyRejection = ({ message }: Error): boolean => /api key not found|invalid api key/i.test(message)

/**
 * Offers to sign out when the platform rejects the API key. Queries keep failing in that state, so a user who declines
 * is not asked again until they return to the app.
 */
export function offerSignOutOnRejectedKey(account: Account): void {
  let isPromptOpen = false
  let declined = false

  eventBus.subscribe("apiKeyRefused", () => {
    // No prompt can be shown while the app is locked. The next rejected request triggers this again.
    if (isPromptOpen || declined || usePromptsLocked.getState()) return
    isPromptOpen = true
    void account
      .logout({ isKeyRejected: true })
      .catch(showError)
      .finally(() => {
        isPromptOpen = false
        declined = account.getIsAuthed()
      })
  })
  focusManager.subscribe(focused => {
    if (focused) declined = false
  })
}
