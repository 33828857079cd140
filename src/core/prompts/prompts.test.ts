/*
 * Checks what happens when prompts, loaders and notices overlap or the app is locked, and which
 * text an error turns into. Nothing is rendered: the tests read requests and counts from the
 * stores, answer requests directly, and collect the texts of `notice` events. The stores are
 * shared by the tests here, so a request, loader count or lock left behind would affect the tests
 * that follow.
 */
import { expect, test } from "vitest"
import { eventBus } from "../eventBus"
import { t } from "../text/i18n"
import { alertPrompt, useAlertPromptRequest } from "./alertPrompt"
import { alerts, showError } from "./alerts"
import { fullScreenLoadingModal, useLoader, withLoader } from "./fullScreenLoadingModal"
import { usePromptsLocked } from "./prompt"

test("a prompt is cancelled when a newer one replaces it, and late answers are ignored", async () => {
  const first = alertPrompt({ title: "First" })
  // Keep the first request now, because the second one takes its place in the store.
  const displaced = useAlertPromptRequest.getState().request
  const second = alertPrompt({ title: "Second" })
  expect(await first).toEqual({ cancelled: true })
  // The first promise is already settled and its request is no longer in the store, so this answer
  // must not close the second dialog.
  displaced?.answer({ cancelled: false })
  expect(useAlertPromptRequest.getState().request?.options.title).toBe("Second")
  useAlertPromptRequest.getState().request?.answer({ cancelled: false })
  expect(await second).toEqual({ cancelled: false })
  expect(useAlertPromptRequest.getState().request).toBeUndefined()
})

test("the loader stays visible until every action has finished or failed", async () => {
  const shown = () => useLoader.getState().count > 0
  // A hide without a matching show must not lower the count. At -1, the outer loader would raise
  // it only to 0, and `shown` would be false while the action runs.
  fullScreenLoadingModal.hide()
  const inner = withLoader(false, async () => {
    await withLoader(false, async () => {
      throw new Error("No.")
    }).catch(() => {})
    // The failed inner action has given back its own share of the count, but the outer action
    // still holds one.
    expect(shown()).toBe(true)
    return "done"
  })
  expect(await inner).toBe("done")
  expect(shown()).toBe(false)
  await withLoader(true, async () => expect(shown()).toBe(false))
})

test("while the app is locked only the lock's notices show, and an error is shown after unlocking", () => {
  const shown: string[] = []
  eventBus.subscribe("notice", ({ text }) => void shown.push(text))
  usePromptsLocked.setState(true)
  alerts.error("Secret.pdf could not be uploaded.")
  alerts.normal("Divorce papers created")
  alerts.error("Incorrect PIN.", { byLock: true })
  expect(shown).toEqual(["Incorrect PIN."])
  usePromptsLocked.setState(false)
  // The error was held back until now, while the normal notice is dropped for good.
  expect(shown).toEqual(["Incorrect PIN.", "Secret.pdf could not be uploaded."])
})

const errors: Record<string, [error: Error, shown: string | undefined]> = {
  "what the server refuses": [named("APIError", "This e-mail address is taken."), "This e-mail address is taken."],
  "a refusal with a text of its own": [
    Object.assign(named("APIError", "Eine Datei dieses Namens gibt es schon."), { code: "name_taken" }),
    t("errors.nameTaken")
  ],
  "a full account": [
    Object.assign(named("APIError", "Storage quota exceeded."), { code: "storage_full" }),
    t("alertPrompt.storageUsageOverLimit.title")
  ],
  "an outage": [named("ConnectionError", "fetch failed"), t("errors.youAreOffline")],
  "a full browser store": [named("QuotaExceededError", "Failed to execute 'write'."), t("errors.notEnoughDiskSpace")],
  "a full phone": [new Error("write failed: ENOSPC (No space left on device)"), t("errors.notEnoughDiskSpace")],
  "a fault in the code": [named("TypeError", "t.filter is not a function"), t("listEmpty.error")],
  "a native module's error": [Object.assign(new Error("Call rejected."), { code: "ERR_X" }), t("listEmpty.error")],
  "a cancelled action": [new Error("Aborted"), undefined]
}
for (const [what, [error, expected]] of Object.entries(errors)) {
  test(`${what} is reported in plain words of the user's language`, () => {
    const shown: string[] = []
    const subscription = eventBus.subscribe("notice", ({ text }) => void shown.push(text))
    showError(error)
    subscription.remove()
    expect(shown).toEqual(expected === undefined ? [] : [expected])
  })
}

/**
 * Must stay a function declaration, because `errors` calls it while the module loads, before a
 * `const` down here would be initialised.
 */
function named(name: string, message: string): Error {
  return Object.assign(new Error(message), { name })
}
