/*
 * Tests the session service from sign-in to sign-out, with the worker's `start` and `proxy`
 * replaced by spies. Before each test the key-value store is wiped and an account is signed in, so
 * a test starts signed in with an empty call log. Tests script the worker through `answers`, then
 * check what is left in storage, which prompts are open and which API keys the worker received.
 * The service, stores and event bus are shared, so prompts and spies must be settled before a test
 * ends.
 */
import { focusManager } from "@tanstack/react-query"
import { beforeEach, expect, test, vi } from "vitest"
import { files } from "@/device/files"
import { share } from "@/device/share"
import { ANONYMOUS_SDK_CONFIG, SDK_CONFIG_STORAGE_KEY } from "../constants"
import { eventBus } from "../eventBus"
import { useAlertPromptRequest } from "../prompts/alertPrompt"
import type { Notice } from "../prompts/alerts"
import { useLoader } from "../prompts/fullScreenLoadingModal"
import { useInputPromptRequest } from "../prompts/inputPrompt"
import { persistQueries } from "../query/persistence"
import { queryClient } from "../query/queryClient"
import { queryUpdater } from "../query/queryUpdater"
import { getSDK } from "../sdk/sdk"
import { clearOnSignOut, createAccountStore } from "../storage/accountData"
import { mmkvInstance } from "../storage/mmkvInstance"
import { paths } from "../storage/paths"
import { sqlite } from "../storage/sqlite"
import { registerUnsavedData } from "../storage/unsavedData"
import { nodeWorker } from "../worker/nodeWorker"
import { assets } from "./assets"
import { authService } from "./authService"
import { fileProvider } from "./fileProvider"

const account = { ...ANONYMOUS_SDK_CONFIG, email: "a@b.c", apiKey: "key", masterKeys: ["one", "two"], userId: 42 }

/** Mocked worker functions by name. Any other function returns undefined. */
let answers: Record<string, (params: never) => unknown> = {}
vi.spyOn(nodeWorker, "start").mockResolvedValue()
/**
 * The implementation is async, so an answer that throws reaches the service as a rejected promise,
 * like a failed worker call.
 */
const proxy = vi
  .spyOn(nodeWorker, "proxy")
  .mockImplementation(async (name: string, ...[params]: unknown[]) => answers[name]?.(params as never))
/**
 * Lists the API keys passed to the worker's `reinitSDK`, in call order. Calls that were refused
 * count too, because the spy records a call before running it.
 */
const workerAccounts = () =>
  proxy.mock.calls.flatMap(([name, params]) =>
    name === "reinitSDK" ? [(params as { sdkConfig: typeof account }).sdkConfig.apiKey] : []
  )

const notices: Notice[] = []
eventBus.subscribe("notice", notice => void notices.push(notice))

const refuse = (message: string) => () => {
  throw new Error(message)
}
const credentials = { email: "a@b.c", password: "secret" }

// Login itself calls the worker, so the spy is cleared again afterwards. Counts in the tests then
// start from zero.
beforeEach(async () => {
  answers = { login: () => account }
  mmkvInstance.clearAll()
  proxy.mockClear()
  notices.length = 0
  await authService.login(credentials)
  proxy.mockClear()
})

test("signing in configures both SDK instances and survives a restart", async () => {
  expect([authService.getIsAuthed(), (await getSDK()).config.apiKey]).toEqual([true, "key"])
  // Called without arguments, `setup` reads the flag and configuration back from storage, as a new
  // start would.
  expect(await authService.setup()).toEqual({ isAuthed: true, sdkConfig: account })
  expect(workerAccounts()).toEqual(["key"])
})

test("a missing two-factor code is prompted for and sent trimmed", async () => {
  const codes: string[] = []
  answers.login = ({ twoFactorCode }: { twoFactorCode: string }) => {
    codes.push(twoFactorCode)
    // The service recognizes this message by a case-insensitive pattern and prompts instead of
    // showing an error.
    if (twoFactorCode === "ZZZZZZ") throw new Error("Please enter your Two Factor Authentication code.")
    return account
  }
  const login = authService.login(credentials)
  await vi.waitFor(() => expect(useInputPromptRequest.getState().request).toBeDefined())
  // The loader must be gone while the prompt is open, so the service asks for the code outside
  // `withLoader`.
  expect(useLoader.getState().count).toBe(0)
  useInputPromptRequest.getState().request?.answer({ cancelled: false, text: " 123456 " })
  expect(await login).toBe(true)
  expect([codes, notices]).toEqual([["ZZZZZZ", "123456"], []])
})

test("a sign-in that fails halfway leaves both clients signed out and nothing stored", async () => {
  // Removes what the sign-in before the test stored, so that any key found later was written by
  // the failed attempt.
  mmkvInstance.clearAll()
  answers.reinitSDK = ({ sdkConfig }: { sdkConfig: typeof account }) => {
    // Refuses only the real account, so the fallback to the anonymous configuration gets through.
    if (sdkConfig.apiKey === "key") throw new Error("No.")
  }
  expect(await authService.login(credentials)).toBe(false)
  expect([mmkvInstance.getAllKeys(), (await getSDK()).config.apiKey, workerAccounts().at(-1)]).toEqual([
    [],
    ANONYMOUS_SDK_CONFIG.apiKey,
    ANONYMOUS_SDK_CONFIG.apiKey
  ])
  expect(notices).toEqual([{ kind: "banner", text: "No." }])
})

test("signing out deletes all account data even if some steps fail, and the next start repeats it", async () => {
  // Throws on the first call only, so a repeated sign-out is not stopped by it.
  const stopPlayer = vi.fn().mockImplementationOnce(refuse("The player is ill."))
  clearOnSignOut(stopPlayer)
  const useStore = createAccountStore(() => ({ selected: "" }))
  useStore.setState({ selected: "secret.txt" })
  queryUpdater.set(["useNotesQuery"], ["note"])
  await persistQueries()
  await files.write(`${paths.offlineFiles()}/one.txt`, "x")
  await files.write(`${paths.exports()}/two.txt`, "x")
  await files.write(`${paths.cameraShots()}/three.jpg`, "x")
  await fileProvider.enable(account)
  await assets.initialize()
  answers.reinitSDK = refuse("The worker is ill.")

  // Both the player and the worker fail here, and the caller gets the worker's error.
  await expect(authService.logout({ disableAlertPrompt: true })).rejects.toThrow("The worker is ill.")
  expect(authService.getIsAuthed()).toBe(false)
  expect([queryClient.getQueryCache().getAll(), await sqlite.kvAsync.entries("")]).toEqual([[], []])
  const left = await files.list(files.documents)
  // Only the folder of built-in media may remain, because it holds nothing of the account.
  // Database entries are left out of the comparison.
  expect(left.map(({ name }) => name).filter(name => !name.includes("databases"))).toEqual(["orvexv3_assets"])
  expect([useStore.getState().selected, useLoader.getState().count]).toEqual(["", 0])
  expect([workerAccounts(), (await getSDK()).config.apiKey]).toEqual([
    [ANONYMOUS_SDK_CONFIG.apiKey],
    ANONYMOUS_SDK_CONFIG.apiKey
  ])

  answers = {}
  expect(await authService.setup()).toEqual({ isAuthed: false })
  // A signed-out `setup` returns before it configures an account, so the second worker call comes
  // from the repeated sign-out. The empty store shows that its marker is gone as well.
  expect([workerAccounts().length, mmkvInstance.getAllKeys()]).toEqual([2, []])
})

test("a sign-out that keeps failing does not sign out the next user", async () => {
  const clear = vi.spyOn(sqlite, "clearAsync").mockRejectedValue(new Error("The disk is full."))
  await expect(authService.logout({ disableAlertPrompt: true })).rejects.toThrow("The disk is full.")
  expect(await authService.login(credentials)).toBe(true)
  // One call comes from the logout and one from the `setup` inside the login, which tries to
  // finish the sign-out and ignores the failure. The login then forgets the unfinished sign-out,
  // or the next `setup` would report a signed-out user.
  expect(clear).toHaveBeenCalledTimes(2)
  expect(await authService.setup()).toMatchObject({ isAuthed: true })
  clear.mockRestore()
})

test("a sign-out that was interrupted is completed at the next start, which sends nothing", async () => {
  const save = vi.fn().mockResolvedValue(undefined)
  registerUnsavedData({ save, names: () => [] })
  await files.write(`${paths.offlineFiles()}/one.txt`, "x")
  // A promise that never settles holds the sign-out at the worker step, as if the app had ended
  // there.
  answers.reinitSDK = () => new Promise(() => {})
  void authService.logout({ disableAlertPrompt: true, disableLoader: true })
  await vi.waitFor(() => expect(workerAccounts()).toHaveLength(1))
  answers = {}

  // A background start leaves the sign-out unfinished but already reports a signed-out user. The
  // normal start after it completes the deletion.
  expect(await authService.setup({ background: true })).toEqual({ isAuthed: false })
  expect(await authService.setup()).toEqual({ isAuthed: false })
  expect([mmkvInstance.getAllKeys(), await files.list(paths.offlineFiles())]).toEqual([[], []])
  // The single call belongs to the interrupted sign-out. Completing it must not save again.
  expect(save).toHaveBeenCalledTimes(1)
})

test("a rejected API key prompts once and says why, and again when the user returns to the app", async () => {
  const asked = () => useAlertPromptRequest.getState().request
  for (let i = 0; i < 3; i++) eventBus.emit("apiKeyRefused", undefined)
  await vi.waitFor(() => expect(asked()?.options.message).toMatch(/password was changed/))
  asked()?.answer({ cancelled: true })
  await new Promise(resolve => setTimeout(resolve))
  eventBus.emit("apiKeyRefused", undefined)
  // Gives an unwanted prompt time to appear before its absence is checked.
  await new Promise(resolve => setTimeout(resolve))
  expect(asked()).toBeUndefined()
  // The focus manager notifies its listeners only on a change, so focus has to be lost before it
  // can return.
  focusManager.setFocused(false)
  focusManager.setFocused(true)
  eventBus.emit("apiKeyRefused", undefined)
  await vi.waitFor(() => expect(asked()).toBeDefined())
  asked()?.answer({ cancelled: true })
})

test("the file of exported keys is deleted after it has been shared", async () => {
  // The content is checked during sharing, because the file no longer exists once the export
  // resolves.
  const shared = vi.spyOn(share, "file").mockImplementation(async path => {
    expect(await files.text(path)).toBe(
      "_VALID_ORVEX_MASTERKEY_one@42_VALID_ORVEX_MASTERKEY_|_VALID_ORVEX_MASTERKEY_two@42_VALID_ORVEX_MASTERKEY_"
    )
  })
  const path = await authService.exportMasterKeys()
  expect(path).toMatch(/\/a@b\.c\.masterKeys\.txt$/)
  expect(shared).toHaveBeenCalledWith(path, "text/plain", "a@b.c.masterKeys.txt")
  expect(await files.exists(path!)).toBe(false)
})

test("corrupt stored data never prevents the app from starting", async () => {
  // Parsing this throws, so the anonymous configuration is returned. The login flag is stored
  // separately and stays true.
  mmkvInstance.set(SDK_CONFIG_STORAGE_KEY, "{rubbish")
  await files.write(paths.fileProviderAuthFile(), "rubbish")
  expect(await authService.setup()).toMatchObject({ isAuthed: true, sdkConfig: ANONYMOUS_SDK_CONFIG })
  expect([await fileProvider.read(), await fileProvider.enabled(), await fileProvider.cacheBudget()]).toEqual([
    null,
    false,
    1024 ** 3
  ])
})
