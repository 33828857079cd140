/*
 * Checks refreshOfflineCopies with a real worker and a second client that changes files in the
 * same base folder. Before each test, a file with the text "first" is uploaded under a fresh name
 * and marked as offline. The tests then save, rename or move it through the second client,
 * refresh, and compare the index with the stored copies. They share the worker, its mocked proxy
 * and `name`, so they must not run concurrently.
 */
import { randomUUID } from "node:crypto"
import { afterAll, beforeEach, expect, test } from "vitest"
import { control, platform } from "../../../../tests/sdk/platform"
import { signedInApp } from "../../../../tests/worker/signedInApp"
import { paths } from "@/core/storage/paths"
import { sqlite } from "@/core/storage/sqlite"
import { files } from "@/device/files"
import { fromUtf8 } from "@/sdk/crypto/bytes"
import type { DriveFile } from "@/worker/records"
import { driveService } from "../driveService"
import { driveItemsQueryGet, driveItemsQueryUpdate } from "../queries/driveItems"
import { rootList } from "./listPatches"
import { refreshOfflineCopies } from "./refreshOfflineCopies"

const { worker, proxy, cloud: otherDevice } = await signedInApp()
afterAll(() => platform.close())

const parent = worker.sdkConfig.baseFolderUUID
let name: string

/**
 * Uses the current test's name and folder, so a second call in a test saves over the file from the
 * setup.
 */
const saveElsewhere = async (text: string): Promise<DriveFile> => ({
  ...(await otherDevice.uploadLocalFileStream({ source: new Blob([text]).stream(), parent, name })),
  isShared: false,
  selected: false
})

/** Returns the texts of all offline copies, and fails if the index does not match them. */
async function offlineTexts(): Promise<string[]> {
  const copies = await files.list(paths.offlineFiles())
  const indexed = (await sqlite.offlineFiles.list()).map(({ uuid }) => `${uuid}.txt`)
  // Sorting both sides makes the order irrelevant, so this fails on a leftover copy as well as on
  // a record without one.
  expect(copies.map(copy => copy.name).sort()).toEqual(indexed.sort())
  return Promise.all(copies.map(async copy => fromUtf8(await files.read(`${paths.offlineFiles()}/${copy.name}`))))
}

beforeEach(async () => {
  // A mock implementation outlives its test, so the failing download set further down has to be
  // replaced here.
  proxy.mockImplementation(worker.ask)
  await sqlite.offlineFiles.clear()
  await paths.clearOfflineFiles()
  name = `${randomUUID()}.txt`
  await driveService.toggleItemOffline({ item: await saveElsewhere("first"), offline: true })
})

test.each([1, 0])("an offline copy follows its file (versioning: %i)", async versioningEnabled => {
  await control("POST", "data", { kind: "accounts", uuid: worker.email, set: { versioningEnabled } })
  await saveElsewhere("second")
  await refreshOfflineCopies()
  expect(await offlineTexts()).toEqual(["second"])
})

test("a file that was renamed and moved on another device is listed under its new name", async () => {
  const [item] = await sqlite.offlineFiles.list()
  if (item?.type !== "file") throw new Error("There is no offline copy.")
  // The list must be cached first, because patches skip lists that were never fetched.
  driveItemsQueryUpdate({ params: rootList("offline"), updater: [item] })
  const to = await otherDevice.createDirectory({ parent, name: randomUUID() })
  const metadata = { ...item, name: `new ${name}` }
  await otherDevice.renameFile({ uuid: item.uuid, metadata: item, name: metadata.name })
  await otherDevice.moveFile({ uuid: item.uuid, to, metadata })
  await refreshOfflineCopies()
  const renamed = [{ uuid: item.uuid, name: metadata.name, parent: to }]
  expect(await sqlite.offlineFiles.list()).toMatchObject(renamed)
  expect(driveItemsQueryGet(rootList("offline"))).toMatchObject(renamed)
  expect(await offlineTexts()).toEqual(["first"])
})

test("the former copy stays until the new one is complete", async () => {
  await saveElsewhere("second")
  // Only downloads fail. Other calls still reach the worker, so the refresh can find the newer
  // version before it fails to fetch it.
  proxy.mockImplementation((...call) =>
    call[0] === "downloadFile" ? Promise.reject(new Error("The connection was lost.")) : worker.ask(...call)
  )
  // This resolves despite the failed download, because errors for single files are caught inside.
  await refreshOfflineCopies()
  expect(await offlineTexts()).toEqual(["first"])
})

test("a new version that the user has marked too does not leave two copies", async () => {
  // With the newer UUID already in the index, the refresh skips the download and just drops the
  // former copy.
  await driveService.toggleItemOffline({ item: await saveElsewhere("second"), offline: true })
  await refreshOfflineCopies()
  expect(await offlineTexts()).toEqual(["second"])
})
