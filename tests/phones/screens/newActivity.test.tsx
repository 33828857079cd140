/*
 * Plays through the ways in which the system can end an app, or just its activity, while the
 * camera or another app is in front, and checks what the next start recovers. A mocked camera
 * saves files but never answers, and rendering the app again stands for the new activity or
 * process. The tests share one backend and one set of module state, so their order matters: the
 * draft that the second one leaves in the chat is what the third waits for.
 */
import { afterAll, beforeAll, expect, jest, test } from "@jest/globals"
import { act, screen, waitFor } from "@testing-library/react-native"
import { launchCameraAsync } from "expo-image-picker"
import { DeviceEventEmitter, Platform, Settings } from "react-native"
import type { Samples } from "./backend"
import { startBackend, stopBackend } from "./backendHost"
import { problemsAt } from "./renderApp"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { AuthService, authService } from "@/core/services/authService"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { paths } from "@/core/storage/paths"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { pickers } from "@/device/pickers"
import { received } from "@/device/received"
import { NO_WRONG_PINS, setBiometricAuth } from "@/features/account/useBiometricAuth"
import { getDraft } from "@/features/chats/draft"
import { takeShots } from "@/features/drive/takeShots"

jest.mock("expo-image-picker", () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: jest.fn()
}))

const folder = `${files.cache}/ImagePicker`
/**
 * The lookahead leaves out the test ids of a row's right side, so that a row counts once.
 */
const listed = () =>
  screen.queryAllByTestId(/^drive\.list\.listItem\.(?!rightView)/).map(({ props }) => String(props.testID))

let samples: Samples

beforeAll(async () => {
  samples = await startBackend()
  authService.setSDKConfig(samples.sdkConfig)
  authService.setIsAuthed(true)
  jest.spyOn(received, "files").mockReturnValue([])
  jest.replaceProperty(pickers, "cameraTakesOneKind", false)
})
afterAll(stopBackend)

/** Lets the camera save files. Android then loses its result, so that the picker never returns. */
function loseResultAfterSaving(shots: Record<string, string>): void {
  // The files are written one after the other in the order given, so once the last exists, the
  // others are complete.
  jest.mocked(launchCameraAsync).mockImplementation(async () => {
    for (const [name, content] of Object.entries(shots)) await files.write(`${folder}/${name}`, content)
    return new Promise(() => {})
  })
}

/** Leaves what an earlier process does that was killed while it uploaded a shot. */
async function storeInterruptedUpload(name: string): Promise<void> {
  // This is the length of "An earlier picture", so the records below agree with the file on the
  // disk.
  const size = 18
  await files.write(`${paths.cameraShots()}/first.jpeg`, "An earlier picture")
  mmkvInstance.set("shot:first.jpeg", JSON.stringify({ target: { type: "folder", uuid: samples.photos }, name, size }))
  // The upload has the same folder, name and size as the record of the shot, which is still there
  // although endedAt is set. This is the state in which a shot could be uploaded twice.
  const upload = { batch: "1", total: 1, parent: samples.photos, name, size, endedAt: Date.now() }
  mmkvInstance.set("upload:1", JSON.stringify(upload))
}

// This comes first, because only the first start removes temporary files.
test("photos that were taken before the system ended the app reach their folder at the next start", async () => {
  // This file is in the picker's folder before the camera opens, so it must not be taken for one
  // of the new shots.
  await files.write(`${folder}/earlier.jpeg`, "A picture that was picked for another folder.")
  await storeInterruptedUpload("Photo-1.jpeg")
  loseResultAfterSaving({ "shot.jpeg": "A whole shot.", "copy.jpeg": "A whole", "unused.jpeg": "" })
  // The promise is not awaited, because the camera never answers in this process.
  void takeShots({ type: "folder", uuid: samples.photos })
  await waitFor(async () => expect(await files.exists(`${folder}/unused.jpeg`)).toBe(true))

  // The system may run the background task in between, which also begins by removing temporary files.
  await new AuthService().setup({ background: true })
  expect(await problemsAt(`/drive/${samples.photos}`, ["Photo-"])).toEqual([])
  await waitFor(() => expect(listed()).toHaveLength(3), { timeout: 10_000 })
  const names = listed().map(id => id.replace("drive.list.listItem.", ""))
  // Three rows remain: the interrupted upload, one new shot and the sample beach.jpg. Neither the
  // earlier file, the shorter copy nor the empty file may add a row. The pattern asks for at least
  // two characters after "Photo-", so a second "Photo-1.jpeg" would not match it. Capitals sort
  // before small letters, which puts beach.jpg last.
  expect(names.sort()).toEqual(["Photo-1.jpeg", expect.stringMatching(/^Photo-..+\.jpeg$/), "beach.jpg"])
})

test("a video that was taken while the system ended only the activity reaches its chat once, and the loader goes", async () => {
  expect(await problemsAt("/chats", ["See you soon"])).toEqual([])
  loseResultAfterSaving({ "film.mp4": "A film." })
  const taken = takeShots({ type: "chat", uuid: samples.chat })
  await waitFor(() => expect(useLoader.getState().count).toBe(1), { timeout: 10_000 })

  screen.unmount()
  expect(await problemsAt("/chats", ["Draft:"])).toEqual([])
  // The pattern allows no white space, so a draft with two links separated by a space or a line
  // break would fail.
  expect(getDraft(samples.chat)).toMatch(/^http\S+$/)
  // The call from before the unmount must settle too, with nothing to send, since the draft
  // already has the link.
  expect(await taken).toEqual([])
  expect(useLoader.getState().count).toBe(0)
})

test("after a return to the app in a new activity, no cover stays over the screens, and the file server runs again", async () => {
  // The setup keeps React Native's real AppState but gives it a silent native module, so the tests
  // emit its event themselves.
  const switchTo = (state: string) => act(() => DeviceEventEmitter.emit("appStateDidChange", { app_state: state }))
  const lastLock = Date.now()
  // The last lock is now and the next is due after 300 seconds, so the app does not lock during
  // the test. In milliseconds this is the lastLock + 300_000 expected below.
  setBiometricAuth({ enabled: true, code: "", lastLock, lockAfter: 300, pinOnly: false, ...NO_WRONG_PINS })
  expect(await problemsAt("/chats", ["Draft:"])).toEqual([])
  // The native part of an iPhone's cover depends on this.
  if (Platform.OS === "ios") expect(Settings.get("lockTime")).toBe(lastLock + 300_000)
  switchTo("background")
  expect(screen.queryByTestId("switcherCover")).not.toBeNull()

  screen.unmount()
  // The event comes while nothing is mounted, so the new screens cannot rely on hearing it.
  switchTo("active")
  // The spy starts after the event, so a call that it records was made from the new render on.
  const calls = jest.spyOn(nodeWorker, "proxy")
  expect(await problemsAt("/chats", ["Draft:"])).toEqual([])
  expect(screen.queryByTestId("switcherCover")).toBeNull()
  expect(calls).toHaveBeenCalledWith("restartHTTPServer")
})
