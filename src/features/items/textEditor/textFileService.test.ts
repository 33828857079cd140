import { randomUUID } from "node:crypto"
import { beforeEach, expect, test, vi } from "vitest"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { useNetInfoStore } from "@/core/query/netInfo"
import { reinitSDK } from "@/core/sdk/sdk"
import { t } from "@/core/text/i18n"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import type { DriveFile, UploadFileParams } from "@/worker/records"
import { saveTextFile } from "./textFileService"

const parent = randomUUID()
const newVersion = () => ({ type: "file", uuid: randomUUID(), name: "diary.txt", parent }) as DriveFile

let current: { file: DriveFile; text: string }
let losesAnswer: boolean

const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(async (operation: string, ...[params]: unknown[]) => {
  if (operation === "isCurrentFileVersion") return (params as DriveFile).uuid === current.file.uuid
  if (operation === "fetchFileLocation") return current.file
  current = { file: newVersion(), text: await files.text((params as UploadFileParams).localPath) }
  if (losesAnswer) throw new ConnectionError()
  return current.file
})

beforeEach(() => {
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
  useNetInfoStore.setState({ hasInternet: true })
  current = { file: newVersion(), text: "Monday" }
  losesAnswer = false
})

test("an outdated version cannot be saved over the current one", async () => {
  const former = current.file
  await saveTextFile(await saveTextFile(former, "Tuesday"), "Wednesday")
  await expect(saveTextFile(former, "Monday, edited")).rejects.toThrow("changed or removed")
  expect(current.text).toBe("Wednesday")
})

test("a file that was renamed and moved while it was open is saved where it is now", async () => {
  const opened = current.file
  const moved = { name: "journal.txt", parent: randomUUID() }
  current.file = { ...opened, ...moved }
  await saveTextFile(opened, "Tuesday")
  expect(proxy).toHaveBeenLastCalledWith("uploadFile", expect.objectContaining(moved))
})

test("a save whose response was lost does not block the next one", async () => {
  const { file } = current
  losesAnswer = true
  await expect(saveTextFile(file, "Tuesday")).rejects.toThrow(ConnectionError)
  losesAnswer = false
  await saveTextFile(file, "Wednesday")
  expect(current.text).toBe("Wednesday")
})

test("losing the network before the upload ends the save at once", async () => {
  proxy.mockImplementationOnce(() => new Promise(() => {}))
  const saving = saveTextFile(current.file, "Tuesday")
  useNetInfoStore.setState({ hasInternet: false })
  await expect(saving).rejects.toThrow(t("errors.youAreOffline"))
})
