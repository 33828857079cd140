/*
 * Runs the account actions against a mocked worker proxy with scripted prompt answers, and checks
 * which worker calls go out, what the caches hold afterwards and which notices appear. The actions
 * read the current account from the query cache, while a refetch gets its account from the proxy,
 * so beforeEach gives both the same one. The proxy spy, the notice list and the cache are shared,
 * so a test sets up its own replies after that reset. The last cases check the text of the storage
 * usage.
 */
import { beforeEach, expect, test, vi } from "vitest"
import { answerPrompts } from "../../../../tests/answerPrompts"
import { cases } from "../../../../tests/cases"
import { eventBus } from "@/core/eventBus"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { authService } from "@/core/services/authService"
import { paths } from "@/core/storage/paths"
import { t } from "@/core/text/i18n"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { share } from "@/device/share"
import { accountQueryGet, accountQueryUpdate } from "@/features/account/queries/account"
import type { AccountData } from "@/worker/records"
import { storageUsage } from "../storageUsage"
import { accountActions } from "./accountActions"
import { editPersonalField } from "./personalFields"

const accountWith = (settings: Partial<AccountData["settings"]> = {}): AccountData => ({
  account: {
    email: "ada@example.test",
    nickName: "Ada",
    avatarURL: "",
    storage: 0,
    maxStorage: 1,
    didExportMasterKeys: true,
    personal: { city: "London" }
  },
  settings: {
    twoFactorEnabled: 0,
    twoFactorKey: "KEY",
    versioningEnabled: false,
    loginAlertsEnabled: false,
    versionedStorage: 0,
    ...settings
  }
})

const proxy = vi.spyOn(nodeWorker, "proxy")
/**
 * The refetch after a change also goes through the proxy, so it is left out here. What remains is
 * the name and arguments of each call that an action made to change something.
 */
const changes = () => proxy.mock.calls.filter(([name]) => name !== "fetchAccount")
const notices: string[] = []
eventBus.subscribe("notice", ({ text }) => void notices.push(text))

beforeEach(() => {
  proxy.mockReset().mockResolvedValue(accountWith())
  notices.length = 0
  accountQueryUpdate({ updater: accountWith() })
})

const actions = { ...accountActions, editCity: () => editPersonalField("city") }

test.each([
  ["changeEmail", [" b@c.d ", "b@c.d", " pass "], [["changeEmail", { email: "b@c.d", password: " pass " }]]],
  ["changeEmail", ["ada@example.test", "ada@example.test", "pass"], []],
  ["changeEmail", ["b@c.d", "x@c.d", "pass"], []],
  ["changeNickname", [" Countess "], [["updateNickname", { nickname: "Countess" }]]],
  ["changeNickname", ["Ada "], []],
  ["editCity", ["London "], []],
  ["editCity", [" "], []],
  ["deleteVersionedFiles", [true, true], [["deleteAllVersionedFiles"]]],
  ["deleteVersionedFiles", [true, false], []],
  ["deleteEverything", [false, true], []],
  ["requestDeletion", [true], [["deleteAccount", {}]]],
  ["requestDeletion", [false], []]
] as const)("%s answered with %j sends %j", async (action, answers, expected) => {
  answerPrompts(...answers)
  await actions[action]()
  // toEqual ignores undefined properties, so the { twoFactorCode: undefined } sent without
  // two-factor matches the {} in the table.
  expect(changes()).toEqual(expected)
})

test.each([
  ["accepted", undefined, "b@c.d"],
  ["applied without a response", new ConnectionError("No response."), "b@c.d"],
  ["refused", new Error("Wrong password."), "ada@example.test"]
])("after an email change that was %s, the stored configuration has the account's address", async (_, error, email) => {
  const config = { ...authService.getSDKConfig(), email: "ada@example.test", apiKey: "key" }
  authService.setSDKConfig(config)
  authService.setIsAuthed(true)
  const { account, settings } = accountWith()
  proxy.mockResolvedValue({ account: { ...account, email }, settings })
  // The one-time rejection is used up by the changeEmail call, so the refetch that follows gets
  // the account set above.
  if (error) proxy.mockRejectedValueOnce(error)
  answerPrompts("b@c.d", "b@c.d", "pass")
  await accountActions.changeEmail()
  expect(authService.getSDKConfig()).toEqual({ ...config, email })
})

test("with two-factor on, the account's deletion is requested only with a code", async () => {
  accountQueryUpdate({ updater: accountWith({ twoFactorEnabled: 1 }) })
  // The answers serve both calls in turn: " " trims to an empty code and ends the first, and the
  // second sends "123456".
  answerPrompts(true, " ", true, " 123456 ")
  await accountActions.requestDeletion()
  await accountActions.requestDeletion()
  expect(changes()).toEqual([["deleteAccount", { twoFactorCode: "123456" }]])
})

test("after a lost response the screen shows what the platform has", async () => {
  proxy.mockResolvedValue(accountWith({ versioningEnabled: true })).mockRejectedValueOnce(new Error("No response."))
  await accountActions.setVersioning(true)
  expect([notices, accountQueryGet()?.settings.versioningEnabled]).toEqual([["No response."], true])
})

test("offline, a change ends with one notice and without the loader", async () => {
  // Every call is rejected here, not just the first, so no refetch can replace the cached account.
  proxy.mockRejectedValue(new ConnectionError("Offline."))
  await accountActions.setLoginAlerts(true)
  expect([notices, useLoader.getState().count, accountQueryGet()]).toEqual([
    [t("errors.youAreOffline")],
    0,
    accountWith()
  ])
})

test("the exported data is deleted when sharing it fails", async () => {
  vi.spyOn(share, "file").mockRejectedValueOnce(new Error("No sheet."))
  await expect(accountActions.exportData()).rejects.toThrow("No sheet.")
  expect(await files.list(paths.exports())).toEqual([])
})

// 1024 / 3072 gives 33.33%, and a maximum of 0 must not show the result of a division by zero.
cases("the storage usage has two decimals, also without a maximum", storageUsage, [
  [{ storage: 1024, maxStorage: 3072 }, "1 KiB used of 3 KiB (33.33%)"],
  [{ storage: 1024, maxStorage: 0 }, "1 KiB used of 0 Bytes (0.00%)"]
])
