/*
 * Runs the drive services against the app's own query cache, stores, database and local files,
 * while the worker's `proxy` is replaced by a mock. A test puts the worker functions it needs into
 * `answers`, fills the cached lists with `show`, runs an action and reads the lists back with
 * `names`. `asked` and the mock's calls tell which requests were made, and `notices` collects what
 * the user is told. An action that opens a prompt resolves only after an answer, so such tests
 * start it without awaiting it, wait for the request in the prompt's store and answer it there.
 */
import { beforeEach, expect, test, vi } from "vitest"
import { answerPrompts } from "../../../tests/answerPrompts"
import { driveFile } from "../../../tests/driveFile"
import { uuidOf } from "../../../tests/uuidOf"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { eventBus } from "@/core/eventBus"
import { useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import type { Notice } from "@/core/prompts/alerts"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { useInputPromptRequest } from "@/core/prompts/inputPrompt"
import { queryClient } from "@/core/query/queryClient"
import { reinitSDK } from "@/core/sdk/sdk"
import { clearAccountData } from "@/core/storage/accountData"
import { cache } from "@/core/storage/cache"
import { paths } from "@/core/storage/paths"
import { sqlite } from "@/core/storage/sqlite"
import { warnOfUnsavedData } from "@/core/storage/unsavedData"
import { sortParams } from "@/core/utils/sortParams"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { type DownloadPlace, downloads } from "@/device/downloads"
import { files } from "@/device/files"
import { NameTakenError } from "@/sdk/cloud/nameTakenError"
import type { FolderUploadEvent } from "@/worker/messages"
import type { DriveFile, DriveItem, DriveListing } from "@/worker/records"
import { driveBulkService } from "./driveBulkService"
import { driveService } from "./driveService"
import { reasonOf, useMissingUploads } from "./missingUploads"
import { BASE_QUERY_KEY, directorySizeParams } from "./queries/directorySize"
import { driveItemsQueryGet, type DriveItemsQueryParams, driveItemsQueryUpdate } from "./queries/driveItems"
import { fetchFileOfflineStatus } from "./queries/fileOfflineStatus"
import { useDriveStore } from "./useDriveStore"
import { useGalleryStore } from "./useGalleryStore"

/**
 * Has the form of a UUID, by which a folder is told from the root of a list, whose parent is a
 * name such as "links".
 */
const FOLDER = "00000000-0000-4000-8000-000000000001"
const folder: DriveItemsQueryParams = { parent: FOLDER, of: "drive", receiverId: 0 }
/**
 * The second argument is for roots whose parent differs from the list's name, such as "shared-out"
 * for `sharedOut`.
 */
const root = (of: DriveListing, parent: string = of): DriveItemsQueryParams => ({ of, parent, receiverId: 0 })

/**
 * The UUID follows from the name, which lets expectations compute it with `uuidOf`. `fields` come
 * last and override the defaults.
 */
const file = (name: string, fields: Partial<DriveFile> = {}): DriveFile =>
  driveFile(name, { parent: FOLDER, size: 4, favorited: false, version: 2, key: "key", ...fields })

/** The mocked worker functions by name. Any other function returns undefined. */
let answers: Record<string, (params: never) => unknown> = {}
/**
 * Looks up `answers` at each call, so a test can add or replace functions at any time. Being
 * async, it turns an exception thrown by an answer into a rejection, as a failed request would be.
 */
const proxy = vi
  .spyOn(nodeWorker, "proxy")
  .mockImplementation(async (name: string, ...[params]: unknown[]) => answers[name]?.(params as never))
const asked = () => proxy.mock.calls.map(([name]) => name)

const notices: Notice[] = []
eventBus.subscribe("notice", notice => void notices.push(notice))

const show = (params: DriveItemsQueryParams, ...items: DriveItem[]) => driveItemsQueryUpdate({ params, updater: items })
/**
 * Gives undefined for a list that was never filled and an empty array for one without items. Tests
 * rely on this difference.
 */
const names = (params: DriveItemsQueryParams) => driveItemsQueryGet(params)?.map(({ name }) => name)

/**
 * The answer writes a real file, because the copy on disk is checked later. It stays in `answers`
 * for the rest of the test.
 */
const keepOffline = async (item: DriveFile) => {
  answers.downloadFile = ({ destination }: { destination: string }) => files.write(destination, "text")
  await driveService.toggleItemOffline({ item, offline: true })
}

// Clears the lists, the account's data, the database and the offline files, so that no test sees
// another's items. `mockClear` forgets the recorded calls but keeps the implementation.
beforeEach(async () => {
  answers = {}
  queryClient.clear()
  clearAccountData()
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
  await sqlite.clearAsync()
  await paths.clearOfflineFiles()
  proxy.mockClear()
  // Emptied in place, because the subscriber keeps adding to this same array.
  notices.length = 0
})

test("a rename shows in every list, the gallery and the selection, and keeps the extension", async () => {
  // Only the last part counts as the extension: the prompt offers "report.final", and the answer "
  // summary " is trimmed and becomes "summary.pdf".
  const item = file("report.final.pdf")
  show(folder, item, file("b"))
  show(root("recents"), item)
  useGalleryStore.getState().open({
    items: [{ itemType: "cloudItem", previewType: "pdf", data: { item, queryParams: folder } }],
    initialUUIDOrURI: item.uuid
  })
  useDriveStore.getState().setSelectedItems([item])
  // Not awaited yet, because it ends only after the prompt below is answered.
  const renamed = driveService.renameItem({ item, queryParams: folder })
  await vi.waitFor(() => expect(useInputPromptRequest.getState().request).toBeDefined())
  const { request } = useInputPromptRequest.getState()
  expect(request?.options.prompt.defaultValue).toBe("report.final")
  request?.answer({ cancelled: false, text: " summary " })
  await renamed
  expect(names(folder)).toEqual(["summary.pdf", "b"])
  expect(names(root("recents"))).toEqual(["summary.pdf"])
  expect(useGalleryStore.getState().items).toMatchObject([{ data: { item: { name: "summary.pdf" } } }])
  expect(useDriveStore.getState().selectedItems).toMatchObject([{ name: "summary.pdf" }])
  // A list that was never fetched must not be created by a patch, or it would look complete.
  expect(names(root("links"))).toBeUndefined()
})

test("a rejected action changes nothing and hides the loader", async () => {
  const item = file("a")
  show(folder, item)
  answers.renameFile = () => Promise.reject(new Error("Taken."))
  await expect(driveService.renameItem({ item, queryParams: folder, newName: "b" })).rejects.toThrow("Taken.")
  // A count of 0 means that the loader was released in spite of the rejection.
  expect([names(folder), useLoader.getState().count]).toEqual([["a"], 0])
})

test("favouriting adds an item to both favourites lists and unfavouriting removes it, while it stays in its folder", async () => {
  const item = file("a")
  // The favourites are cached under two keys: as a list of their own and as a "folder" of the
  // drive named "favorites". Both must be patched.
  const favorites = [root("favorites"), root("drive", "favorites")]
  show(folder, item)
  // Creates both lists empty, since an action does not add items to a list that was never fetched.
  favorites.forEach(list => show(list))
  await driveService.toggleItemFavorite({ item, queryParams: folder })
  expect(favorites.map(names)).toEqual([["a"], ["a"]])
  const [favorited] = driveItemsQueryGet(folder) ?? []
  expect(favorited?.favorited).toBe(true)
  // Passes the patched item, because the toggle starts from the item's own state. The first `item`
  // still has `favorited: false` and would be made a favourite again.
  await driveService.toggleItemFavorite({ item: favorited!, queryParams: favorites[1] })
  expect(favorites.map(names)).toEqual([[], []])
  expect(driveItemsQueryGet(folder)).toMatchObject([{ name: "a", favorited: false }])
})

test("a moved item leaves its folder but stays in the lists that span folders", async () => {
  const item = file("a")
  show(folder, item)
  show(root("recents"), item)
  // The action is started from the recents, yet the item must also leave the cached list of its
  // folder.
  await driveService.moveItem({ item, queryParams: root("recents"), parent: "there" })
  expect(names(folder)).toEqual([])
  expect(driveItemsQueryGet(root("recents"))).toMatchObject([{ parent: "there" }])

  const sharedOut = root("sharedOut", "shared-out")
  // In the list of shares the parent is the list's root and not the folder that holds the file.
  const shared = { ...item, parent: "shared-out", isShared: true }
  // `currentItemOf` takes a file in this list as current only if this answers true. Otherwise it
  // would look for a newer version, for which there is no answer here.
  answers.isCurrentFileVersion = () => true
  show(sharedOut, shared)
  await driveService.moveItem({ item: shared, queryParams: sharedOut, parent: "there" })
  expect(names(sharedOut)).toEqual(["a"])
})

test("disabling a link that another device has disabled removes it from the list", async () => {
  const item = file("a")
  show(root("links"), item)
  answers.filePublicLinkStatus = () => ({ enabled: false })
  // `isCurrentFileVersion` has no answer and there are no versions, so `currentVersionOf` finds no
  // successor and `currentItemOf` falls back on the row's own item.
  answers.fetchFileVersions = () => ({ versions: [] })
  answers.fetchCloudItems = () => []
  await driveService.disableItemPublicLink({ item, queryParams: root("links"), disableAlertPrompt: true })
  expect(names(root("links"))).toEqual([])
  // The link's status is already disabled, so no request to toggle it may follow.
  expect(asked()).not.toContain("toggleItemPublicLink")
})

test("an offline copy follows the file's current name and is deleted with the file", async () => {
  const item = file("a.txt")
  show(root("offline"))
  await keepOffline(item)
  // Changes the extension too, because the local copy is named after the UUID and the extension:
  // "<uuid>.txt" must become "<uuid>.md".
  await driveService.renameItem({ item, newName: "a.md" })
  const status = await fetchFileOfflineStatus(item)
  expect(status).toEqual({ exists: true, path: `${paths.offlineFiles()}/${item.uuid}.md` })
  expect(await files.list(paths.offlineFiles())).toMatchObject([{ name: `${item.uuid}.md` }])
  expect(names(root("offline"))).toEqual(["a.md"])
  // The name passed here has no extension, but the copy is still found as ".md". The lookup must
  // therefore not build the path from the name it is given.
  expect(await driveService.itemExistsOffline({ ...item, name: "renamed elsewhere" })).toEqual(status)

  await driveService.trashItem({ item: { ...item, name: "a.md" }, disableAlertPrompt: true })
  // Both the copy on disk and its row in the database must be gone, or one would be left without
  // the other.
  expect([await files.list(paths.offlineFiles()), await sqlite.offlineFiles.list()]).toEqual([[], []])
  expect([await fetchFileOfflineStatus(item), names(root("offline"))]).toEqual([{ exists: false }, []])
})

test("a file renamed during the download of its offline copy is listed under its new name, and a trashed one is not", async () => {
  // The third file is not trashed itself, but lies in the folder `outer`, which is.
  const [renamed, trashed, inTrashed] = [file("a"), file("b"), file("c", { parent: "outer" })]
  const outer: DriveItem = { ...file("outer"), type: "directory", uuid: "outer", color: null }
  show(root("offline"))
  const releases: (() => void)[] = []
  answers.downloadFile = async ({ destination }: { destination: string }) => {
    // Holds each download until the test releases it, so that the rename and the removals happen
    // while all three are under way.
    await new Promise<void>(resolve => releases.push(resolve))
    await files.write(destination, "text")
  }
  const kept = [renamed, trashed, inTrashed].map(item => driveService.toggleItemOffline({ item, offline: true }))
  // Without this wait, the changes below could come before the downloads have begun, and the test
  // would miss the case it is for.
  await vi.waitFor(() => expect(releases).toHaveLength(3))
  await driveService.renameItem({ item: renamed, newName: "a.md" })
  for (const item of [trashed, outer]) await driveService.trashItem({ item, disableAlertPrompt: true })
  releases.forEach(release => release())
  // All three promises must resolve: trashing a file during its download is no failure of the
  // download.
  await Promise.all(kept)
  expect(names(root("offline"))).toEqual(["a.md"])
  expect(await sqlite.offlineFiles.list()).toMatchObject([{ name: "a.md" }])
  // The download began under the name "a", without an extension, but the finished copy has that of
  // the new name. The copies of the two other files must not be left behind.
  expect(await files.list(paths.offlineFiles())).toMatchObject([{ name: `${renamed.uuid}.md` }])
})

test("removing a folder deletes the offline copies of its contents and no others", async () => {
  const folderIn = (parent: string, uuid: string): DriveItem => ({
    ...file(uuid),
    type: "directory",
    uuid,
    parent,
    color: null
  })
  show(root("offline"))
  // This cached list is what places `inner` in `outer`. The file "deep" names only `inner` as its
  // parent, so its copy is found by following two levels.
  show({ ...folder, parent: "outer" }, folderIn("outer", "inner"))
  for (const [name, parent] of [
    ["deep", "inner"],
    ["beside", FOLDER]
  ] as const) {
    await keepOffline(file(name, { parent }))
  }
  await driveService.trashItem({ item: folderIn(FOLDER, "outer"), disableAlertPrompt: true })
  expect(names(root("offline"))).toEqual(["beside"])
  // The copy's name is the bare UUID, since the name "beside" has no extension.
  expect(await files.list(paths.offlineFiles())).toMatchObject([{ name: uuidOf("beside") }])
})

test("when an upload partly fails, the uploaded files are listed and counted before the error shows, and no copy remains", async () => {
  // Two names that differ only in case stand side by side. The upload of "a.txt" must replace the
  // exact match and leave "A.TXT" alone.
  show(folder, file("old"), file("A.TXT"), file("a.txt"))
  answers.uploadFile = ({ name }: { name: string }) => {
    if (name === "refused") throw new Error("Your storage is full.")
    // The error that the upload finally reports must be the one about storage and not this one.
    if (name === "stopped") throw new Error("Aborted")
    return { ...file(name), uuid: `new ${name}` }
  }
  const picked = await Promise.all(
    ["a.txt", "refused", "stopped", "a.txt"].map(async (name, i) => {
      // The index names the local copy, because two of the picked files have the same name and
      // would overwrite each other.
      const path = `${paths.temporaryUploads()}/${i}`
      await files.write(path, "text")
      return { path, name, size: 4 }
    })
  )
  const upload = driveService.uploadFiles({ parent: FOLDER, queryParams: folder, documentPickerAssets: picked })
  await expect(upload).rejects.toThrow("Your storage is full.")
  // The first "a.txt" replaces the listed one, and the second, picked in the same upload, becomes
  // "a-2.txt" so that it does not replace the first.
  expect(names(folder)).toEqual(["old", "A.TXT", "a.txt", "a-2.txt"])
  // Four files were picked and two failed, so the notice counts 2.
  expect(notices).toEqual([{ kind: "toast", text: "2 items uploaded" }])
  // The copies of the refused and the stopped file must be deleted as well.
  expect(await files.list(paths.temporaryUploads())).toEqual([])
})

test("an empty folder is refused as such, and a folder is listed once it exists and names each file that is missing", async () => {
  show(folder)
  const uploadFolder = (names: string[]) =>
    driveService.uploadDirectory({
      parent: FOLDER,
      queryParams: folder,
      disableQueryRefetch: true,
      selectedDirectory: {
        name: "Trip",
        async copyTo(path) {
          // Creates the folder even when `names` is empty, so the refusal is about a folder that
          // exists but contains no files.
          files.ensureFolder(path)
          for (const name of names) await files.write(`${path}/${name}`, "text")
        }
      }
    })
  await expect(uploadFolder([])).rejects.toThrow("Selected directory is empty.")
  // A refused folder must leave nothing behind that counts as waiting or missing.
  expect(useMissingUploads.getState()).toEqual({ waiting: 0, missing: [] })

  // Plays the worker: it reports progress as events under the upload's id. Of three files, "a"
  // succeeds, "b" fails with its own error and "c" never ends before the call itself fails.
  answers.uploadDirectory = async ({ id }: { id: string }) => {
    const report = (event: FolderUploadEvent) => eventBus.emit("folderUpload", { id, event })
    report({ type: "filesFound", files: ["a", "b", "c"].map(path => ({ path, size: 4 })) })
    report({ type: "folderExists", uuid: uuidOf("Trip") })
    // Checked before any file has ended: the row must appear as soon as the folder exists.
    expect(names(folder)).toEqual(["Trip"])
    // While files are still waiting, the question before signing out must name the folder.
    expect(await warnOfUnsavedData("Sign out?")).toMatch(/^Sign out\?\n\n.*: Trip$/)
    report({ type: "fileEnded", path: "a" })
    // The text shown to the user is chosen by the code in `stringified`, so "Storage usage over
    // limit" is expected below and not "Full.".
    const error = { name: "APIError", message: "Full.", stringified: JSON.stringify({ code: "storage_full" }) }
    report({ type: "fileEnded", path: "b", error })
    throw new Error("The worker has ended.")
  }
  // Counts "b" and "c" and gives the reason of the first missing file.
  const failed = "2 of 3 files could not be uploaded. Storage usage over limit"
  await expect(uploadFolder(["a", "b", "c"])).rejects.toThrow(failed)
  const { waiting, missing } = useMissingUploads.getState()
  expect([waiting, ...missing.map(({ name }) => name)]).toEqual([0, "Trip/b", "Trip/c"])
  // "b" keeps its own reason, while "c", which had none, gets the error that ended the whole
  // upload.
  expect(missing.map(reasonOf)).toEqual(["Storage usage over limit", "The worker has ended."])
  // Missing files of an upload that has ended no longer hold up a sign-out, so the question is
  // unchanged.
  expect(await warnOfUnsavedData("Sign out?")).toBe("Sign out?")
})

test("an upload replaces a file whose name differs only in Unicode normalisation, and stays a favourite", async () => {
  // Here "é" is an "e" followed by the combining accent U+0301, while the uploaded name has the
  // single character U+00E9. They look the same but are unequal as strings until normalised.
  const former = file("Cafe\u0301.txt", { favorited: true })
  // Has the uploaded name in another folder, so it must stay in the favourites. Matching by name
  // alone would replace it too.
  const elsewhere = file("Caf\u00e9.txt", { parent: "elsewhere", favorited: true })
  show(folder, former)
  show(root("favorites"), former, elsewhere)
  // The uploaded file comes back with `favorited: false`, so the expected true can only be taken
  // over from the former file.
  answers.uploadFile = ({ name }: { name: string }) => file(name, { uuid: uuidOf("new") })
  const path = `${paths.temporaryUploads()}/picked`
  await files.write(path, "text")
  const documentPickerAssets = [{ path, name: "Caf\u00e9.txt", size: 4 }]
  await driveService.uploadFiles({ parent: FOLDER, queryParams: folder, documentPickerAssets })
  const successor = { uuid: uuidOf("new"), favorited: true }
  expect(driveItemsQueryGet(folder)).toMatchObject([successor])
  expect(driveItemsQueryGet(root("favorites"))).toMatchObject([successor, elsewhere])
})

test("a renamed folder opens under its new title", async () => {
  const item: DriveItem = { ...file("Old"), type: "directory", color: null }
  await driveService.renameItem({ item, newName: "New" })
  // A folder's title is looked up by UUID in this cache, so a rename must update it along with the
  // lists.
  expect(cache.directoryUUIDToName.get(item.uuid)).toBe("New")
})

// The UUID becomes part of a local path, where "../auth" would lead out of the folder for offline
// files. It must be refused before the worker is asked for anything.
test.each(["../auth", "..", ""])("a file with the UUID %j is never downloaded into a local path", async uuid => {
  await expect(keepOffline(file("a", { uuid }))).rejects.toThrow("invalid UUID")
  expect(asked()).toEqual([])
})

/** Records what is saved, and how often the user is asked for a place. */
function recordDownloads() {
  const saved: [kind: "file" | "folder", name: string, content: string[]][] = []
  const place: DownloadPlace = {
    // Reads the text at the time of saving, because the temporary copy is deleted after the
    // download.
    saveFile: async (path, name) => void saved.push(["file", name, [await files.text(path)]]),
    // Sorted, so that expectations do not depend on the order in which the folder is listed.
    saveFolder: async (path, name) =>
      void saved.push(["folder", name, (await files.list(path)).map(({ name }) => name).sort()])
  }
  return { saved, choosePlace: vi.spyOn(downloads, "choosePlace").mockResolvedValue(place) }
}

test("a selection is downloaded together, folders as a whole, and what is missing in one is named", async () => {
  // The name cannot be used as a local one: "/" and ":" are each replaced by "_", which gives
  // ".._Trip_ 1".
  const trip: DriveItem = { ...file("a"), type: "directory", name: "../Trip: 1", color: null, size: 0 }
  answers.getDirectoryTree = () => ({ "/": trip, "/ä.txt": file("ä.txt"), "/ö.txt": file("ö.txt") })
  // Writes one of the two files and reports the other as missing, which is a partial success and
  // not a rejection.
  answers.downloadDirectory = async ({ destination }: { destination: string }) => {
    await files.write(`${destination}/ä.txt`, "deep")
    return { missing: ["/ö.txt"], total: 2 }
  }
  answers.downloadFile = ({ destination }: { destination: string }) => files.write(destination, "text")
  const { saved, choosePlace } = recordDownloads()
  const shown = answerPrompts()
  // Both the folder and the file "empty" have size 0. The folder is downloaded all the same, while
  // the file is left out.
  await driveBulkService.downloadItems({ items: [file("Köln.jpg"), trip, file("empty", { size: 0 })] })
  // Sorted, because the downloads run in parallel and may be saved in either order.
  expect(saved.sort()).toEqual([
    ["file", "Köln.jpg", ["text"]],
    ["folder", ".._Trip_ 1", ["ä.txt"]]
  ])
  expect(choosePlace).toHaveBeenCalledTimes(1)
  expect(shown).toMatchObject([{ message: "1 of 2 files could not be downloaded:\n\nö.txt" }])
  expect(await files.list(paths.temporaryDownloads())).toEqual([])

  // Null stands for a cancelled choice. Neither the bulk action nor the single one may then send a
  // request.
  choosePlace.mockResolvedValue(null)
  proxy.mockClear()
  await driveBulkService.downloadItems({ items: [trip] })
  await driveService.downloadItem({ item: trip })
  expect(asked()).toEqual([])
})

test("a selection in the trash is downloaded without its empty folders, which the platform does not list there", async () => {
  const trash = root("trash")
  const empty: DriveItem = { ...file("empty"), type: "directory", color: null, size: 0 }
  // Puts the folder's size into the cache as if it had been requested. The key must be built with
  // `sortParams` like that of the size query, or the entry would not be found.
  queryClient.setQueryData([BASE_QUERY_KEY, sortParams(directorySizeParams(empty, trash))], { size: 0 })
  answers.downloadFile = ({ destination }: { destination: string }) => files.write(destination, "text")
  const { saved } = recordDownloads()
  await driveBulkService.downloadItems({ items: [file("letter.txt"), empty], queryParams: trash })
  expect(saved).toEqual([["file", "letter.txt", ["text"]]])
})

test("a new text file never replaces an existing one", async () => {
  const stored = new Set(["Notes.txt"])
  // Refuses a taken name only if the caller asks for that, so the test fails if `createTextFile`
  // leaves out the flag. The name "Notes" collides because it is completed to "Notes.txt".
  answers.uploadFile = ({ name, onlyIfNameIsFree }: { name: string; onlyIfNameIsFree?: boolean }) => {
    if (onlyIfNameIsFree && stored.has(name)) throw new NameTakenError()
    return file(name)
  }
  const created = driveService.createTextFile({ parent: FOLDER, name: "Notes" })
  await expect(created).rejects.toThrow("A file with the same name already exists in this directory.")
})

test("unsharing from one of two receivers keeps the row for the other", async () => {
  const receivers = [1, 2].map(id => ({ id, email: `${id}@b.c` }))
  // A row stands for all receivers of an item but shows one of them, here the first.
  const item = file("a", { isShared: true, receiverId: 1, receiverEmail: "1@b.c", receivers })
  const list = root("sharedOut", "shared-out")
  show(list, item)
  await driveService.removeItemSharedOut({ item, queryParams: list, disableAlertPrompt: true })
  const [left] = driveItemsQueryGet(list) ?? []
  // The second receiver has moved up into the row's own fields. The next removal reads them, so
  // they must match the remaining entry in `receivers`.
  expect(left).toMatchObject({ receiverId: 2, receiverEmail: "2@b.c", receivers: [receivers[1]] })
  await driveService.removeItemSharedOut({ item: left!, queryParams: list, disableAlertPrompt: true })
  expect(names(list)).toEqual([])
})

test("the bulk action stops sharing with every receiver of a row", async () => {
  const receivers = [1, 2, 3].map(id => ({ id, email: `${id}@b.c` }))
  const item = file("a", { isShared: true, receiverId: 1, receivers })
  const list = root("sharedOut", "shared-out")
  show(list, item)
  await driveBulkService.removeSharedOutItems({ items: [item], queryParams: list, disableAlertPrompt: true })
  // The row shows receiver 1 only, yet there must be one request for each of the three.
  expect(proxy.mock.calls).toEqual([1, 2, 3].map(receiverId => ["stopSharingItem", { uuid: item.uuid, receiverId }]))
  expect(names(list)).toEqual([])
})

test("a folder created inside a shared folder can be unshared immediately", async () => {
  // A folder within the shares: the parent is a UUID, and `receiverId` says whose share is open.
  const list = { ...folder, of: "sharedOut", receiverId: 7 } as const
  const uuid = uuidOf("New")
  show(list)
  answers.createDirectory = () => uuid
  // `createDirectory` answers with a UUID only. The fetched item adds the receiver, without which
  // the removal below could not name receiver 7.
  answers.fetchCloudItems = () => [{ ...file("New"), type: "directory", isShared: true, receiverId: 7 }]
  await driveService.createDirectory({ parent: FOLDER, queryParams: list, name: "New" })
  const [item] = driveItemsQueryGet(list) ?? []
  await driveService.removeItemSharedOut({ item: item!, queryParams: list, disableAlertPrompt: true })
  expect(proxy.mock.lastCall).toEqual(["stopSharingItem", { uuid, receiverId: 7 }])
})

/**
 * Each row has the single action, the bulk action, the worker functions for a file and for a
 * folder, and the parameters sent besides the UUID. `as const` keeps the names as literals, so
 * that they can index the services.
 */
const removals = [
  ["trashItem", "trashItems", "trashFile", "trashDirectory", {}],
  ["deleteItemPermanently", "deleteItemsPermanently", "deleteFile", "deleteDirectory", { unlessRestored: true }]
] as const

async function answerPrompt(cancelled: boolean): Promise<void> {
  // The request appears only some time after the action was started, so answering at once would
  // reach no prompt.
  await vi.waitFor(() => expect(useAlertPromptRequest.getState().request).toBeDefined())
  useAlertPromptRequest.getState().request?.answer({ cancelled })
}

test.each(removals)(
  "%s and %s remove nothing on Cancel, and otherwise call %s and %s",
  async (single, bulk, ofFile, ofFolder, options) => {
    const directory: DriveItem = { ...file("directory"), type: "directory", color: null }
    const [first, second] = [file("first"), file("second")]
    show(folder, first, second, directory, file("left"))
    const removeAll = async (cancelled: boolean) => {
      // Action and answer run together, because awaiting the action first would wait forever for
      // an answer. The bulk action follows separately, so that each prompt gets its own answer.
      await Promise.all([driveService[single]({ item: first, queryParams: folder }), answerPrompt(cancelled)])
      await Promise.all([
        driveBulkService[bulk]({ items: [second, directory], queryParams: folder }),
        answerPrompt(cancelled)
      ])
    }

    await removeAll(true)
    // After Cancel, the worker was not called and the list is unchanged, so the second round can
    // use the same items.
    expect([asked(), names(folder)]).toEqual([[], ["first", "second", "directory", "left"]])

    await removeAll(false)
    // Compares the complete list of calls, so a duplicate request or one of the wrong kind would
    // fail. The bulk action must choose the function for each item by its type.
    expect(proxy.mock.calls).toEqual([
      [ofFile, { uuid: first.uuid, ...options }],
      [ofFile, { uuid: second.uuid, ...options }],
      [ofFolder, { uuid: directory.uuid, ...options }]
    ])
    expect(names(folder)).toEqual(["left"])
  }
)

test("the question before trashing one item names it", async () => {
  const item = file("only.txt")
  show(folder, item)
  // A bulk action on one item must ask the same question as the single action, and not one with a
  // count.
  for (const trash of [
    () => driveService.trashItem({ item, queryParams: folder }),
    () => driveBulkService.trashItems({ items: [item], queryParams: folder })
  ]) {
    const trashed = trash()
    await vi.waitFor(() => expect(useAlertPromptRequest.getState().request?.options.message).toMatch(/^only\.txt\s/))
    useAlertPromptRequest.getState().request?.answer({ cancelled: true })
    await trashed
  }
})

test("a bulk action is confirmed once and updates the lists in a few batches", async () => {
  const items = Array.from({ length: 500 }, (_, i) => file(String(i)))
  show(folder, ...items, file("left"))
  // Counts the writes to cached queries. The subscription starts after `show`, so that filling the
  // list is not included.
  let changes = 0
  queryClient.getQueryCache().subscribe(event => {
    if (event.type === "updated" && event.action.type === "success") changes++
  })
  // Spreads the ends of the 500 requests over up to a second. Updating the list after each one
  // would give about 500 changes.
  answers.trashFile = () => new Promise(resolve => setTimeout(resolve, Math.random() * 1000))
  const trashed = driveBulkService.trashItems({ items, queryParams: folder })
  // One question for all items contains their number, and the single answer below is enough for
  // the whole action.
  await vi.waitFor(() => expect(useAlertPromptRequest.getState().request?.options.message).toContain("500"))
  useAlertPromptRequest.getState().request?.answer({ cancelled: false })
  await trashed
  expect(names(folder)).toEqual(["left"])
  expect(changes).toBeLessThan(10)
})
