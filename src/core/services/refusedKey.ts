import { focusManager } from "@tanstack/react-query"
import { eventBus } from "../eventBus"
import { showError } from "../prompts/alerts"
import { useOnlyLockAsks } from "../prompts/prompt"

interface Account {
  logout(): Promise<void>
  getIsAuthed(): boolean
}

/**
 * Asks whether to sign out when the platform refuses the account's key. Every query fails then, and some ask again every
 * few seconds: whoever declines is asked again when they come back to the app.
 */
export function askOnRefusedKey(account: Account): void {
  let asking = false
  let declined = false

  eventBus.subscribe("apiKeyRefused", () => {
    // Under the app lock nobody could answer. The next refusal comes soon.
    if (asking || declined || useOnlyLockAsks.getState()) return
    asking = true
    void account
      .logout()
      .catch(showError)
      .finally(() => {
        asking = false
        declined = account.getIsAuthed()
      })
  })
  focusManager.subscribe(focused => {
    if (focused) declined = false
  })
}
