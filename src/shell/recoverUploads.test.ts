/*
 * Tests what happens to camera photos whose upload fails, hangs or is stopped. The worker's proxy
 * is replaced by a fake that the variables below steer, while the services, the store of kept
 * shots and the file helpers are imported unmocked. A test takes two photos, breaks the upload,
 * changes the conditions and triggers a retry by reconnecting or signing in. It then compares
 * three things: the files still kept, the uploads listed as missing and what arrived at the fake
 * worker.
 */
import { beforeEach, expect, test, vi } from "vitest"
import { driveFile } from "../../tests/driveFile"
import { uuidOf } from "../../tests/uuidOf"
import { ANONYMOUS_SDK_CONFIG } from "@/core/constants"
import { useNetInfoStore } from "@/core/query/netInfo"
import { reinitSDK } from "@/core/sdk/sdk"
import { authService } from "@/core/services/authService"
import { isSignOutUnfinished } from "@/core/services/signOut"
import { clearAccountData } from "@/core/storage/accountData"
import { keepShots, keptShotNames, type Shot, type ShotTarget } from "@/core/storage/cameraShots"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { paths } from "@/core/storage/paths"
import { registerUnsavedData, warnOfUnsavedData } from "@/core/storage/unsavedData"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { attachRecoveredShots } from "@/features/chats/composer/attachmentSheet"
import { createPhotosForAttachment } from "@/features/chats/service/attachments"
import { driveService } from "@/features/drive/driveService"
import { reasonOf, useMissingUploads } from "@/features/drive/missingUploads"
import { recoverUploads, retryShotsOnReconnect } from "./recoverUploads"

// The composer is a component.
vi.mock("@/features/chats/composer/attachmentSheet", () => ({ attachRecoveredShots: vi.fn() }))

const FOLDER = uuidOf("folder")
const ROOT = uuidOf("root")

let folderPath: string
let freeSpace: number
let failure: Error | undefined
let signedIn: { userId: number }
/** While this is a list, uploads hang. It then has the functions that reject them. */
let hanging: ((reason: Error) => void)[] | undefined
const arrived: { parent: string; name: string }[] = []

vi.spyOn(nodeWorker, "start").mockResolvedValue()
// The order of the checks matters: login, reinitSDK, the folder's path and the account are
// answered before a failure is thrown, so an outage set by a test does not break those calls.
vi.spyOn(nodeWorker, "proxy").mockImplementation(async (name: string, ...[params]: unknown[]) => {
  if (name === "login") return { ...ANONYMOUS_SDK_CONFIG, ...signedIn, apiKey: "key", baseFolderUUID: ROOT }
  // Restarting the SDK rejects the hanging uploads, which would otherwise never settle.
  if (name === "reinitSDK") return hanging?.forEach(reject => reject(new Error("Aborted")))
  if (name === "directoryUUIDToPath") return folderPath
  // With 100 already used, freeSpace is exactly what remains: 100 leaves room for both 7-byte
  // photos, 0 means a full account.
  if (name === "fetchAccount") return { account: { storage: 100, maxStorage: 100 + freeSpace } }
  if (failure) throw failure
  if (name !== "uploadFile") return undefined
  if (hanging) return new Promise((_, reject) => hanging?.push(reject))
  const { parent, name: fileName } = params as { parent: string; name: string }
  arrived.push({ parent, name: fileName })
  return driveFile(fileName, { parent })
})

// Resets the shared state except hanging and signedIn, so a test that sets hanging must clear it
// itself.
beforeEach(async () => {
  mmkvInstance.clearAll()
  clearAccountData()
  await paths.clearCameraShots()
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
  authService.setSDKConfig({ ...ANONYMOUS_SDK_CONFIG, baseFolderUUID: ROOT })
  folderPath = "/Trip"
  freeSpace = 100
  failure = undefined
  arrived.length = 0
})

/** Takes two photos at the same moment. */
async function takeTwo(target: ShotTarget): Promise<Shot[]> {
  // The size matches the seven bytes of "picture" written below.
  const taken = ["one.jpeg", "two.jpeg"].map(name => ({ path: `${files.cache}/${name}`, size: 7 }))
  for (const { path } of taken) await files.write(path, "picture")
  return keepShots(target, taken)
}

/** Takes two photos in a folder. Returns their names once the upload has ended. */
async function uploadTwo(): Promise<string[]> {
  const imagePickerAssets = await takeTwo({ type: "folder", uuid: FOLDER })
  // The rejection is swallowed because the tests judge a failed upload by what is kept and
  // missing.
  await driveService.createPhotos({ parent: FOLDER, imagePickerAssets, disableLoader: true }).catch(() => {})
  return imagePickerAssets.map(({ name }) => name)
}

const kept = async () => (await files.list(paths.cameraShots())).length
// Uploads run side by side, so they can arrive and fail in any order.
const arrivedNames = () => arrived.map(({ parent, name }) => `${parent}/${name}`).toSorted()
const missing = () =>
  useMissingUploads
    .getState()
    .missing.map(upload => [upload.name, reasonOf(upload)])
    .toSorted()

/**
 * Goes offline first so that coming back is a change. The listener is removed at once, but a retry
 * it has started runs on, so callers wait for the result.
 */
async function reconnect(): Promise<void> {
  const stop = retryShotsOnReconnect()
  useNetInfoStore.setState({ hasInternet: false })
  useNetInfoStore.setState({ hasInternet: true })
  stop()
}

// Each row gives the path that the worker reports for the folder and the parent where the photos
// must arrive.
test.each([
  ["their folder", "/Trip", FOLDER],
  ["the drive's root if their folder was trashed", "", ROOT]
])("photos from the camera that an outage held up reach %s once the network is back", async (_, path, parent) => {
  failure = new ConnectionError()
  const names = await uploadTwo()
  expect(await kept()).toBe(2)
  expect(missing()).toEqual(
    names.toSorted().map(name => [name, "You are currently offline. Please check your internet connection."])
  )
  expect(await warnOfUnsavedData("Sign out?")).toContain(names.join(", "))

  failure = undefined
  folderPath = path
  await reconnect()
  // A second reconnection may overlap the first retry. Each photo must still arrive once, which
  // the exact list of names below checks.
  await reconnect()
  await vi.waitFor(async () => expect(await kept()).toBe(0))
  expect(arrivedNames()).toEqual(names.map(name => `${parent}/${name}`).toSorted())
  expect(missing()).toEqual([])
  expect(await warnOfUnsavedData("Sign out?")).toBe("Sign out?")
})

test("photos for a chat are attached once the network is back", async () => {
  failure = new ConnectionError()
  const uuid = uuidOf("chat")
  const shots = await takeTwo({ type: "chat", uuid })
  await expect(createPhotosForAttachment({ imagePickerAssets: shots, disableLoader: true })).rejects.toThrow()
  expect(missing()).toHaveLength(2)

  failure = undefined
  await reconnect()
  await vi.waitFor(() => expect(attachRecoveredShots).toHaveBeenCalledWith(uuid, shots))
  // The shots are no longer missing, but their files stay: they have only been handed to the
  // composer, which is a mock here.
  expect([await kept(), missing()]).toEqual([2, []])
})

test("a photo whose upload the user stops is deleted", async () => {
  // An abort without a sign-out counts as the user's decision, so nothing is kept for a retry,
  // unlike after a ConnectionError.
  failure = new Error("Aborted")
  await uploadTwo()
  expect([await kept(), missing()]).toEqual([0, []])
})

test("photos that a new password keeps from arriving are uploaded once their user has signed in again", async () => {
  const signIn = async (userId: number) => {
    signedIn = { userId }
    await authService.login({ email: "", password: "", disableLoader: true })
    await recoverUploads()
  }
  const signOut = (willReturn: boolean) =>
    authService.logout({ disableAlertPrompt: true, disableLoader: true, willReturn })
  await signIn(1)
  const imagePickerAssets = await takeTwo({ type: "folder", uuid: FOLDER })
  hanging = []
  const upload = driveService.createPhotos({ parent: FOLDER, imagePickerAssets, disableLoader: true })
  // Both uploads must have reached the worker before the sign-out, so that it interrupts them
  // midway.
  await vi.waitFor(() => expect(hanging).toHaveLength(2))
  // The photos are not named as unsaved here, since the same user is expected to return.
  expect(await warnOfUnsavedData("Change it?", true)).toBe("Change it?")
  // The app can be closed during the last attempt to save. The next start then completes the sign-out, and deletes all
  // photos that are not set aside.
  const meanwhile: unknown[] = []
  // Records the state in the middle of the sign-out. The check below expects exactly one call,
  // with the sign-out marked as unfinished and no kept shots left to delete.
  const save = async () => void meanwhile.push(isSignOutUnfinished(), keptShotNames())
  const unregister = registerUnsavedData({ save, names: () => [] })
  // The upload settles only once the sign-out restarts the SDK, so both are awaited together. It
  // must not reject, or the test fails.
  await Promise.all([signOut(true), upload])
  unregister()
  expect(meanwhile).toEqual([true, []])
  hanging = undefined

  // Another user must neither be warned about these photos nor send them, and signing out for good
  // must not delete them.
  await signIn(2)
  expect(await warnOfUnsavedData("Sign out?")).toBe("Sign out?")
  await signOut(false)
  expect([await kept(), arrived]).toEqual([2, []])

  await signIn(1)
  expect(arrivedNames()).toEqual(imagePickerAssets.map(({ name }) => `${FOLDER}/${name}`).toSorted())
  expect(await kept()).toBe(0)
})

test("while the account is full, photos from the camera stay on the device and are named, but not sent", async () => {
  failure = new ConnectionError()
  const names = await uploadTwo()
  // The outage ends but the space is gone, so the reason shown must change from being offline to
  // the storage limit.
  failure = undefined
  freeSpace = 0
  await reconnect()
  await vi.waitFor(() => expect(missing()).toEqual(names.toSorted().map(name => [name, "Storage usage over limit"])))
  expect([await kept(), arrived]).toEqual([2, []])
})
