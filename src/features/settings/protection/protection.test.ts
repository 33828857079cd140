/*
 * Tests that the app lock and the documents provider replace each other and that a cancelled or
 * failed switch changes neither. It also covers two-factor recovery keys that cannot be saved or
 * never arrive. Prompts are answered by the tests, while storage, the provider and the PIN hash
 * run for real except where a spy makes one step fail. Every test starts with the lock off and the
 * provider on.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest"
import { answerPrompts } from "../../../../tests/answerPrompts"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { eventBus } from "@/core/eventBus"
import { useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import { useInputPromptRequest } from "@/core/prompts/inputPrompt"
import { usePromptsLocked } from "@/core/prompts/prompt"
import { runtime } from "@/core/sdk/runtime"
import { authService } from "@/core/services/authService"
import { fileProvider } from "@/core/services/fileProvider"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { clipboard } from "@/device/clipboard"
import { files } from "@/device/files"
import { fetchData as fetchAccount } from "@/features/account/queries/account"
import { clearBiometricAuth, getBiometricAuth } from "@/features/account/useBiometricAuth"
import { checkPin, isPinVerifier } from "@/sdk/crypto/passwords"
import { setCacheBudget } from "../advanced/cacheBudget"
import { setDocumentsProviderEnabled } from "./documentsProvider"
import { enableAppLock } from "./enableAppLock"
import { keyURI, setTwoFactorEnabled } from "./twoFactorActions"

const areKeysMissing = () => mmkvInstance.getBoolean("twoFactorRecoveryKeysMissing") === true

/**
 * Both sides are read together, so that each test can show that exactly one of them is on.
 */
const state = async () => ({ lock: Boolean(getBiometricAuth()?.enabled), provider: await fileProvider.enabled() })

beforeEach(async () => {
  clearBiometricAuth()
  await fileProvider.enable(ANONYMOUS_SDK_CONFIG)
})
afterEach(() => void vi.restoreAllMocks())

// The two PINs have the shortest and the longest allowed length, 4 and 128.
test.each(["abcd", "7".repeat(128)])("a lock with a valid PIN replaces the provider (%#)", async pin => {
  // The answers are used in order: agree to lose the provider, enter the PIN, confirm it. The
  // spaces around the first entry must be dropped, or it would not equal the confirmation.
  answerPrompts(true, ` ${pin} `, pin)
  await enableAppLock()
  expect(await state()).toEqual({ lock: true, provider: false })
  const lock = getBiometricAuth()
  // The stored code is a verifier and not the PIN itself, so it is checked against the PIN instead
  // of compared with it.
  expect(lock?.enabled && isPinVerifier(lock.code) && (await checkPin(runtime.crypto, pin, lock.code))).toBe(true)
})

test.each([
  ["a cancelled question", [false, "1234", "1234"], undefined],
  ["a cancelled confirmation", [true, "1234", false], undefined],
  ["a short PIN", [true, " 123 ", "123"], "The fallback PIN must be at least 4 digits long."],
  ["a long PIN", [true, "7".repeat(129), "7".repeat(129)], "The fallback PIN must not be longer than 128 digits."],
  ["a different confirmation", [true, "abcd", "Abcd"], "The fallback PINs do not match."]
])("%s leaves the lock off and the provider on", async (_, answers, message) => {
  // " 123 " has five characters with its spaces, so its row also shows that the length is measured
  // after trimming.
  answerPrompts(...answers)
  // A cancelled prompt resolves to undefined, while an invalid PIN rejects and yields its message.
  expect(await enableAppLock().catch((error: Error) => error.message)).toBe(message)
  expect(await state()).toEqual({ lock: false, provider: true })
})

// Each row holds a function that creates the spy. A spy made up front would be undone by the
// cleanup after an earlier test.
test.each([
  ["hashing the PIN", () => vi.spyOn(runtime.crypto, "randomBytes")],
  ["deleting the provider's file", () => vi.spyOn(files, "remove")]
])("when %s fails, the lock stays off and the provider on", async (_, spyOnStep) => {
  spyOnStep().mockImplementation(() => {
    throw new Error("Broken.")
  })
  answerPrompts(true, "1234", "1234")
  await expect(enableAppLock()).rejects.toThrow("Broken.")
  expect(await state()).toEqual({ lock: false, provider: true })
})

test("the lock stays when switching the provider on is cancelled or its file cannot be written", async () => {
  // The first three answers switch the lock on. The fourth declines to remove it, and the fifth
  // agrees, so that the second attempt gets as far as writing the file.
  answerPrompts(true, "1234", "1234", false, true)
  await enableAppLock()
  await setDocumentsProviderEnabled(true)
  vi.spyOn(files, "write").mockRejectedValue(new Error("Disk full."))
  await expect(setDocumentsProviderEnabled(true)).rejects.toThrow("Disk full.")
  expect(await state()).toEqual({ lock: true, provider: false })
})

test("choosing a cache budget neither switches the provider off nor on", async () => {
  // The budget is set once with the provider on and once with it off, because saving it must keep
  // that choice in both cases.
  await setCacheBudget(4096)
  expect([await fileProvider.enabled(), await fileProvider.cacheBudget()]).toEqual([true, 4096])
  await setDocumentsProviderEnabled(false)
  await setCacheBudget(4096)
  // The budget of 4096 is split into 3072 for files and 1024 for thumbnails.
  expect(await fileProvider.read()).toEqual({
    providerEnabled: false,
    sdkConfig: null,
    maxCacheFilesBudget: 3072,
    maxThumbnailFilesBudget: 1024
  })
})

test("recovery keys that cannot be saved stay available despite the app lock and a failing clipboard", async () => {
  authService.setIsAuthed(true)
  vi.spyOn(nodeWorker, "proxy").mockResolvedValue("the keys")
  vi.spyOn(files, "write").mockRejectedValue(new Error("Disk full."))
  // Just the first copy fails, so the dialog with the keys has to come back once.
  const setText = vi.spyOn(clipboard, "setText").mockRejectedValueOnce(new Error("No clipboard."))
  const dialog = () => useAlertPromptRequest.getState().request

  // Not awaited yet, because it waits for the code that the next line enters.
  const switching = setTwoFactorEnabled(true)
  useInputPromptRequest.getState().request?.answer({ cancelled: false, text: "123456" })
  await switching
  // While prompts are locked the dialog must disappear, and it must return with the same keys
  // after unlocking.
  usePromptsLocked.setState(true)
  await expect.poll(dialog).toBeUndefined()
  usePromptsLocked.setState(false)
  // The first round meets the failing clipboard and the second one succeeds. After that no dialog
  // may be left.
  for (let attempt = 0; attempt < 2; attempt++) {
    await expect.poll(() => dialog()?.options.message).toBe("the keys")
    dialog()?.answer({ cancelled: false })
  }
  await expect.poll(() => setText.mock.calls).toEqual([["the keys"], ["the keys"]])
  expect(dialog()).toBeUndefined()
})

test.each([
  ["lost", new ConnectionError("No response.")],
  ["unreadable", new Error("The server sent an answer that this app cannot read.")]
])("when the response with the recovery keys is %s, the user learns how to get new ones", async (_, failure) => {
  const notices: string[] = []
  onTestFinished(eventBus.subscribe("notice", ({ text }) => void notices.push(text)).remove)
  // This is the answer for every call but the first, which the next line makes fail. The request
  // for the keys is lost, yet the account then reports that two-factor authentication is on.
  const proxy = vi.spyOn(nodeWorker, "proxy").mockResolvedValue({ account: {}, settings: { twoFactorEnabled: 1 } })
  proxy.mockRejectedValueOnce(failure)
  answerPrompts("123456")
  await setTwoFactorEnabled(true)
  expect(notices).toEqual([expect.stringContaining("off and on again")])
  expect(areKeysMissing()).toBe(true)

  // Once the account reports that two-factor authentication is off, the old keys no longer matter
  // and the mark is cleared.
  proxy.mockResolvedValue({ account: {}, settings: { twoFactorEnabled: 0 } })
  await fetchAccount()
  expect(areKeysMissing()).toBe(false)
})

test("reserved characters of the address and the key are encoded in the QR code", () => {
  // A plain "&" in the key would end the secret early, so it becomes %26. Likewise "+" becomes
  // %2B, "@" becomes %40 and "=" becomes %3D.
  expect(keyURI("a+b@c.d", "K&Y=")).toBe(
    "otpauth://totp/Orvex:a%2Bb%40c.d?secret=K%26Y%3D&issuer=Orvex&digits=6&period=30&algorithm=SHA1"
  )
})
