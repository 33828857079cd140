import { focusManager } from "@tanstack/react-query"
import { eventBus } from "../eventBus"
import { showError } from "../prompts/alerts"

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
    if (asking || declined) return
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
