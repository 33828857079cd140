/*
 * Saves a file twice under one name from a second client and then works on the row of the former
 * version, as the lists of links and shares still show it. Each test adds the former version to
 * one of these lists, saves again, and makes changes through the row. The row is read from the
 * query cache and the drive is fetched again, so that both the app's state and the platform's are
 * checked.
 */
import { randomUUID } from "node:crypto"
import { afterAll, expect, test } from "vitest"
import { platform } from "../../../tests/sdk/platform"
import { signedInApp } from "../../../tests/worker/signedInApp"
import { signedInWorker } from "../../../tests/worker/startWorker"
import { sqlite } from "@/core/storage/sqlite"
import type { DriveFile } from "@/worker/records"
import { driveService } from "./driveService"
import { startBulkAction } from "./header/useHeaderMenu"
import { driveItemsQueryGet, driveItemsQueryUpdate, fetchData as fetchDriveItems } from "./queries/driveItems"
import { rootList } from "./service/listPatches"

const { worker, cloud: otherDevice } = await signedInApp()
const receiver = await signedInWorker()
afterAll(() => platform.close())

const parent = worker.sdkConfig.baseFolderUUID

const save = (name: string, text: string): Promise<DriveFile> =>
  otherDevice
    .uploadLocalFileStream({ source: new Blob([text]).stream(), parent, name })
    .then(file => ({ ...file, isShared: false, selected: false }))

const inDrive = async (uuid: string) =>
  (await fetchDriveItems({ parent, of: "drive", receiverId: 0 })).find(item => item.uuid === uuid)

/**
 * The keys are names of lists, since they are also passed to `rootList` to select the list under
 * test.
 */
const lists = {
  links: (item: DriveFile) => worker.ask("toggleItemPublicLink", { item, enable: true, linkUUID: "" }),
  sharedOut: (item: DriveFile) =>
    worker.ask("shareItems", {
      files: [{ uuid: item.uuid, parent, metadata: item }],
      directories: [],
      email: receiver.sdkConfig.email
    })
}

for (const [of, add] of Object.entries(lists)) {
  test(`a file that was saved again can still be changed and trashed in the list "${of}"`, async () => {
    const name = `${randomUUID()}.txt`
    const former = await save(name, "former")
    await add(former)
    // The texts have 6 and 7 bytes, so the size of 7 expected below identifies the current
    // version.
    const current = await save(name, "current")
    const queryParams = rootList(of as keyof typeof lists)
    driveItemsQueryUpdate({ params: queryParams, updater: await fetchDriveItems(queryParams) })
    // Looks for the former UUID, under which the list keeps the row even after changes to the
    // current version.
    const row = () => driveItemsQueryGet(queryParams)?.find(({ uuid }) => uuid === former.uuid)

    startBulkAction("bulkMakeAvailableOffline", queryParams, { selectedItems: [row()!], setSelectedItems() {} })
    // The selected row has the former UUID, but the copy must be of the current version. Polling
    // is needed because the bulk action is not awaited.
    await expect.poll(() => sqlite.offlineFiles.list()).toMatchObject([{ uuid: current.uuid }])

    await driveService.renameItem({ item: row()!, queryParams, newName: `new ${name}` })
    await driveService.toggleItemFavorite({ item: row()!, queryParams })
    expect(row()).toMatchObject({ name: `new ${name}`, favorited: true })
    // With the former version's key, the file would be unreadable.
    expect(await inDrive(current.uuid)).toMatchObject({
      name: `new ${name}`,
      favorited: true,
      key: current.key,
      size: 7
    })

    await driveService.trashItem({ item: row()!, queryParams, disableAlertPrompt: true })
    expect([row(), await inDrive(current.uuid)]).toEqual([undefined, undefined])
  })
}
