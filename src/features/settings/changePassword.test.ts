/*
 * Tests the password change end to end against a local test platform and a signed-in worker, with
 * faults injected at chosen requests. The proxy spy forwards calls to that worker, and the app's
 * SDK gets the same configuration, because changePassword uses both. Logout is mocked, so a test
 * can count the sign-outs and then log in to find out which password is valid.
 */
import { afterAll, beforeEach, expect, test, vi } from "vitest"
import { answerPrompts } from "../../../tests/answerPrompts"
import { control, platform } from "../../../tests/sdk/platform"
import { type SignedInWorker, signedInWorker } from "../../../tests/worker/startWorker"
import { reinitSDK } from "@/core/sdk/sdk"
import { authService } from "@/core/services/authService"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"
import { changePassword } from "./changePassword"

const NEW_PASSWORD = "Analytical-Engine!1"
const PATH = "user/settings/password/change"

const logout = vi.spyOn(authService, "logout").mockResolvedValue()
const proxy = vi.spyOn(nodeWorker, "proxy")
let worker: SignedInWorker

beforeEach(async () => {
  // The app's SDK has set its own host.
  setHost(nodeHost({ address: platform.address }))
  // Each test signs in anew, since an earlier one may have changed the password.
  worker = await signedInWorker()
  reinitSDK(worker.sdkConfig)
  proxy.mockImplementation(worker.ask)
  logout.mockClear()
})
afterAll(() => platform.close())

const fault = (path: string, effect: object) => control("POST", "faults", { path, times: 1, do: effect })

const change = (currentPassword = worker.password) => {
  answerPrompts(true, currentPassword, NEW_PASSWORD, NEW_PASSWORD)
  return changePassword()
}

/**
 * Tells whether a login with the password works. A rejection of any kind counts as false.
 */
const opensAccount = (password: string) =>
  worker.ask("login", { email: worker.email, password, twoFactorCode: "ZZZZZZ" }).then(
    () => true,
    () => false
  )

test.each<[string, () => unknown]>([
  ["succeeded", () => {}],
  ["lost its response", () => fault(PATH, { lose: true })],
  ["was followed by an error", () => fault("user/keyPair/update", { refuse: { code: "forbidden", message: "No." } })],
  [
    "killed the worker",
    () =>
      proxy.mockImplementationOnce(async (...call) => {
        // The worker really makes the change before the error is thrown, so sendChange finds a new
        // salt and goes on to the sign-out.
        await worker.ask(...call)
        throw new ConnectionError("Node worker is not responding.")
      })
  ]
])("a password change that %s signs the user out, and the new password is valid", async (_, prepare) => {
  await prepare()
  await change()
  expect(logout).toHaveBeenCalledOnce()
  expect(await opensAccount(NEW_PASSWORD)).toBe(true)
})

// An undefined password selects the default of change, the worker's real one, so the second case
// fails only because its request is dropped.
test.each([
  ["has the wrong password", "guessed", null, "Wrong password."],
  ["never arrives", undefined, { drop: true }, "try again"]
])("a password change that %s keeps the user signed in", async (_, currentPassword, effect, message) => {
  if (effect) await fault(PATH, effect)
  await expect(change(currentPassword)).rejects.toThrow(message)
  expect(logout).not.toHaveBeenCalled()
  expect(await opensAccount(worker.password)).toBe(true)
})

test("when the outcome of a password change cannot be found out, the user is told so", async () => {
  proxy.mockImplementationOnce(async () => {
    // The fault is set only now because sendChange must first fetch the former salt. Its second
    // fetch then fails, which leaves the outcome unknown.
    await control("POST", "faults", { path: "auth/info", times: 0, do: { drop: true } })
    throw new ConnectionError("Node worker is not responding.")
  })
  await expect(change()).rejects.toThrow("your password may have been changed")
  expect(logout).not.toHaveBeenCalled()
})
