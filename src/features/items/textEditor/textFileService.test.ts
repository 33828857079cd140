/*
 * Tests saving from the text editor against a signed-in worker, while a second client of the same
 * account plays another device. Each test opens a fresh "diary.txt" containing "Monday", then
 * changes, moves or deletes it elsewhere or breaks the connection. What counts in the end is which
 * files exist and which text each holds.
 */
import { randomUUID } from "node:crypto"
import { afterAll, beforeEach, expect, test } from "vitest"
import { readStream } from "../../../../tests/sdk/accounts"
import { platform } from "../../../../tests/sdk/platform"
import { signedInApp } from "../../../../tests/worker/signedInApp"
import { useNetInfoStore } from "@/core/query/netInfo"
import { authService } from "@/core/services/authService"
import { t } from "@/core/text/i18n"
import { ConnectionError } from "@/core/worker/connectionError"
import type { DriveFile } from "@/worker/records"
import { saveTextFile } from "./textFileService"

const { worker, proxy, cloud: otherDevice } = await signedInApp()
// The service looks up the drive's root through `authService`, which needs the same account as the
// worker.
authService.setSDKConfig(worker.sdkConfig)
afterAll(() => platform.close())

let folder: string
let opened: DriveFile

const newFolder = () => otherDevice.createDirectory({ parent: worker.sdkConfig.baseFolderUUID, name: randomUUID() })

/**
 * Uploading under the same name in the same folder makes this the current version of the diary.
 */
const saveElsewhere = (text: string) =>
  otherDevice.uploadLocalFileStream({ source: new Blob([text]).stream(), parent: folder, name: "diary.txt" })

/** Returns the text of each file in the folder, by name. */
async function textsIn(uuid: string): Promise<Record<string, string>> {
  const texts: Record<string, string> = {}
  for (const item of await otherDevice.listDirectory({ uuid })) {
    if (item.type === "file")
      texts[item.name] = String(await readStream(otherDevice.downloadFileToReadableStream(item)))
  }
  return texts
}

/** Saves the opened file over a connection that breaks either before the upload arrives or right after it. */
async function saveAndFail(text: string, { arrives }: { arrives: boolean }): Promise<void> {
  // Every other request still reaches the worker, so only the upload is affected. With `arrives`,
  // the file is stored before the error is thrown, as when just the response is lost.
  proxy.mockImplementation(async (...call) => {
    if (call[0] !== "uploadFile") return worker.ask(...call)
    if (arrives) await worker.ask(...call)
    throw new ConnectionError()
  })
  await expect(saveTextFile(opened, text)).rejects.toThrow(ConnectionError)
  proxy.mockImplementation(worker.ask)
}

beforeEach(async () => {
  // A test may leave its own implementation or the offline state behind.
  proxy.mockImplementation(worker.ask)
  useNetInfoStore.setState({ hasInternet: true })
  folder = await newFolder()
  opened = { ...(await saveElsewhere("Monday")), isShared: false, selected: false }
})

test("text that was typed into an outdated version is saved beside the current one", async () => {
  const { file } = await saveTextFile(opened, "Tuesday")
  await saveTextFile(file, "Wednesday")
  // `opened` is still the "Monday" version. The successful save has cleared the list of
  // unconfirmed ones, so nothing links this text to the current file.
  const separate = await saveTextFile(opened, "Monday, edited")
  expect(separate).toMatchObject({ file: { name: "diary-2.txt" }, separatePath: "diary-2.txt" })
  // The separate file is itself a current version, so saving it again replaces it in place.
  expect(await saveTextFile(separate.file, "Monday, edited twice")).not.toHaveProperty("separatePath")
  expect(await textsIn(folder)).toEqual({ "diary.txt": "Wednesday", "diary-2.txt": "Monday, edited twice" })
})

test("the text of a file that was deleted in the meantime is saved under its name again", async () => {
  await otherDevice.deleteFile(opened)
  // The old name is free again, so no number is added.
  await saveTextFile(opened, "Tuesday")
  expect(await textsIn(folder)).toEqual({ "diary.txt": "Tuesday" })
})

test("the text of a file whose folder was trashed or deleted is saved in the drive's root, also after a failed save", async () => {
  const root = worker.sdkConfig.baseFolderUUID
  // Leaves an unconfirmed save that points to the folder, which must not stop the next save once
  // the folder is gone.
  await saveAndFail("Tuesday", { arrives: false })
  await otherDevice.trashDirectory({ uuid: folder })
  const first = await saveTextFile(opened, "Tuesday")
  // The path is given instead of the bare name because the text has left its folder.
  expect(first).toMatchObject({ file: { name: "diary.txt", parent: root }, separatePath: "Drive/diary.txt" })
  await otherDevice.deleteDirectory({ uuid: folder })
  // "diary.txt" in the root is now taken by the previous save, hence "diary-2.txt".
  await saveTextFile(opened, "Monday, edited")
  expect(await textsIn(root)).toEqual({ "diary.txt": "Tuesday", "diary-2.txt": "Monday, edited" })
})

test("a file that was renamed and moved while it was open is saved where it is now, also after a failed save", async () => {
  await saveAndFail("Tuesday", { arrives: false })
  const to = await newFolder()
  // The move is given the new name, so that it does not bring back the old one.
  const metadata = { ...opened, name: "journal.txt" }
  await otherDevice.renameFile({ uuid: opened.uuid, metadata: opened, name: metadata.name })
  await otherDevice.moveFile({ uuid: opened.uuid, to, metadata })
  await saveTextFile(opened, "Tuesday")
  expect([await textsIn(folder), await textsIn(to)]).toEqual([{}, { "journal.txt": "Tuesday" }])
})

test("a save whose response was lost does not block the following ones", async () => {
  await saveAndFail("Tuesday", { arrives: true })
  // This attempt replaces the "Tuesday" version and fails. The third save must still recognise
  // "Tuesday" as its own, which is why all failed attempts are remembered and not just the last.
  await saveAndFail("Wednesday", { arrives: false })
  await saveTextFile(opened, "Thursday")
  expect(await textsIn(folder)).toEqual({ "diary.txt": "Thursday" })
})

test.each([{ arrives: false }, { arrives: true }])(
  "repeating a failed save does not replace what another device has saved since (first attempt arrived: $arrives)",
  async failure => {
    await saveAndFail("Tuesday", failure)
    // "Holiday" and "Tuesday" are both 7 bytes long, so only the modification time tells the other
    // device's version from the failed save.
    await saveElsewhere("Holiday")
    await saveTextFile(opened, "Tuesday")
    expect(await textsIn(folder)).toEqual({ "diary.txt": "Holiday", "diary-2.txt": "Tuesday" })
  }
)

test("text that another device saves during the upload is not replaced", async () => {
  // The other device saves after the current version was located but before the upload is passed
  // on. The worker then rejects the upload, and the second attempt finds a free name.
  proxy.mockImplementation(async (...call) => {
    if (call[0] === "uploadFile") {
      // Restore the worker first, so that the second upload does not trigger another save.
      proxy.mockImplementation(worker.ask)
      await saveElsewhere("Holiday")
    }
    return worker.ask(...call)
  })
  expect(await saveTextFile(opened, "Tuesday")).toMatchObject({ separatePath: "diary-2.txt" })
  expect(await textsIn(folder)).toEqual({ "diary.txt": "Holiday", "diary-2.txt": "Tuesday" })
})

test("losing the network before the upload ends the save at once", async () => {
  // The first request never settles, so the rejection can come only from the change of network
  // state.
  proxy.mockImplementationOnce(() => new Promise(() => {}))
  const saving = saveTextFile(opened, "Tuesday")
  // `saveTextFile` has already subscribed to the network state, because it runs synchronously up
  // to its first request.
  useNetInfoStore.setState({ hasInternet: false })
  await expect(saving).rejects.toThrow(t("errors.youAreOffline"))
})
