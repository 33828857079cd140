/*
 * Renders the app's screens one by one against a test backend and expects each to show its data
 * without an error. A table pairs a route file with its parameters and the texts to wait for, and
 * a separate test fails when a screen has no row. From a row, the parameterised test builds an
 * address, sets what the screen depends on, and hands both address and texts to problemsAt. Two
 * more tests cover closing a note and signing out. The backend, the session and the query cache
 * are shared throughout, so signing out has to stay last.
 */
import { afterAll, beforeAll, expect, jest, test } from "@jest/globals"
import { act, screen, waitFor } from "@testing-library/react-native"
import { Image } from "expo-image"
import { router } from "expo-router"
import type { WebViewMessageEvent, WebViewProps } from "react-native-webview"
import type { Samples } from "./backend"
import { startBackend, stopBackend } from "./backendHost"
import { problemsAt, SCREEN_FILES } from "./renderApp"
import { authService } from "@/core/services/authService"
import { received } from "@/device/received"
import { chatsQueryRefetch } from "@/features/chats/queries/chats"
import { notesQueryRefetch } from "@/features/notes/queries/notes"
import { changeCameraUploadOptions } from "@/features/photos/cameraUploadState"
import { packRecord } from "@/ui/routeRecord"

/**
 * The route's file, its parameters, and a text, label, test id or native view that shows once the screen has its data.
 * Where there are several, each one is pressed to bring up the next.
 */
type Route = [file: string, open: (samples: Samples) => [params: Record<string, string>, ...shows: string[]]]

/**
 * For routes that need neither parameters nor sample data.
 */
const shows =
  (...texts: string[]) =>
  (): ReturnType<Route[1]> => [{}, ...texts]
/**
 * These routes get a whole record packed into one parameter instead of an id to look up.
 */
const preview = (driveItem: object) => ({ item: packRecord({ type: "cloud", driveItem }) })

/**
 * A file may have several rows, one for each path through it. In the second row of recents, for
 * example, the menu of letter.txt, "Info" and "Properties" are pressed in turn, and "text/plain"
 * has to appear at the end.
 */
const ROUTES: Route[] = [
  ["(auth)/index", shows("login_button")],
  ["(auth)/login", shows("Password")],
  ["(auth)/register", shows("Password")],
  ["index", shows("letter.txt")],
  ["+not-found", shows("letter.txt")],
  ["(app)/home/index", shows("letter.txt")],
  ["(app)/home/recents", shows("song.mp3")],
  ["(app)/home/recents", shows("dropdown.letter.txt", "Info", "Properties", "text/plain")],
  ["(app)/home/recents", shows("drive.list.listItem.beach.jpg", "gallery.image")],
  ["(app)/home/recents", shows("drive.list.listItem.song.mp3", "gallery.audio")],
  ["(app)/home/recents", shows("drive.list.listItem.film.mp4", "gallery.video")],
  ["(app)/home/trash", shows("old.txt")],
  ["(app)/home/favorites/[uuid]", () => [{ uuid: "favorites" }, "letter.txt"]],
  ["(app)/home/links/[uuid]", () => [{ uuid: "links" }, "letter.txt"]],
  ["(app)/home/offline/[uuid]", () => [{ uuid: "offline" }, "Available offline"]],
  ["(app)/home/sharedIn/[uuid]", () => [{ uuid: "shared-in" }, "reply.txt"]],
  ["(app)/home/sharedOut/[uuid]", () => [{ uuid: "shared-out" }, "letter.txt"]],
  ["(app)/drive/[uuid]", ({ sdkConfig }) => [{ uuid: sdkConfig.baseFolderUUID }, "Camera"]],
  ["(app)/photos/index", shows("beach.jpg")],
  ["(app)/notes/index", shows("A checklist note")],
  ["(app)/notes/[uuid]", ({ notes }) => [{ uuid: notes.text }, "WebView"]],
  ["(app)/notes/[uuid]", ({ notes }) => [{ uuid: notes.md }, "WebView"]],
  ["(app)/notes/[uuid]", ({ notes }) => [{ uuid: notes.rich }, "WebView"]],
  ["(app)/notes/[uuid]", ({ notes }) => [{ uuid: notes.checklist }, "Milk"]],
  ["noteHistory/index", ({ notes }) => [{ uuid: notes.text }, "Some words"]],
  ["noteParticipants/index", ({ notes, friend }) => [{ uuid: notes.text }, friend]],
  ["(app)/chats/index", shows("See you soon")],
  ["(app)/chats/[uuid]/participants", ({ chat, friend }) => [{ uuid: chat }, friend]],
  ["chat/[uuid]", ({ chat }) => [{ uuid: chat }, "A web page"]],
  ["textEditor", ({ text }) => [preview(text), "WebView"]],
  ["pdfPreview/index", ({ pdf }) => [preview(pdf), "PDFView"]],
  ["docxPreview/index", ({ docx }) => [preview(docx), "WebView"]],
  ["editPublicLink/index", ({ text }) => [{ item: packRecord(text) }, "Password"]],
  ["fileVersionHistory/index", ({ text }) => [{ item: packRecord(text) }, String(new Date().getFullYear())]],
  ["shareIntent/index", shows("scan.pdf")],
  ["transfers/index", shows("Transfers")],
  ["trackPlayer/index", shows("Road trip")],
  ["trackPlayer/[playlist]", ({ playlist }) => [{ playlist }, "song.mp3", "trackPlayer.toolbar"]],
  ["selectTrackPlayerPlaylists/index", () => [{ id: "1", max: "1" }, "Road trip"]],
  ["selectContacts/index", ({ friend }) => [{ id: "1", type: "all", max: "1" }, friend]],
  ["selectDriveItems/[parent]", ({ photos }) => [{ parent: photos, id: "1", type: "file", max: "1" }, "beach.jpg"]],
  ["photosSettings/index", shows("/Camera")],
  ["photosSettings/albums", shows("Holidays")],
  ["settings/index", ({ email }) => [{}, email]],
  ["settings/account", shows("settings.account.logout")],
  ["settings/personal", shows("City")],
  ["settings/appearance", shows("Appearance")],
  ["settings/advanced/index", shows("Advanced")],
  ["settings/contacts/index", ({ friend }) => [{}, friend]],
  ["settings/events/index", shows("report.docx")],
  ["settings/security/index", shows("Security")],
  ["settings/security/biometric", shows("Biometric")],
  ["settings/security/twoFactor", shows("Two")]
]

const SHARED_FILES = ["scan.pdf", "photo.jpg"].map(fileName => ({ path: `/shared/${fileName}`, fileName, size: 5 }))

let samples: Samples

// The config has to be set before setup signs in with it, and the lists are fetched only after
// that. The camera upload folder set here is the "/Camera" that the row of photosSettings waits
// for.
beforeAll(async () => {
  samples = await startBackend()
  authService.setSDKConfig(samples.sdkConfig)
  changeCameraUploadOptions({ enabled: true, remote: { uuid: samples.photos, path: "/Camera" } })
  // The screens of a note or a chat expect it in the cached list.
  await authService.setup({ isAuthed: true })
  await Promise.all([notesQueryRefetch(), chatsQueryRefetch()])
})
afterAll(stopBackend)

test("the table has a row for every screen", () => {
  // Comparing with an empty list, rather than checking a boolean, makes a failure print the names
  // of the screens without a row.
  expect(SCREEN_FILES.filter(file => !ROUTES.some(([listed]) => listed === file))).toEqual([])
})

test.each(ROUTES)("%s renders on a phone", async (file, open) => {
  // The samples exist only after beforeAll, while test.each reads the table earlier. This is why a
  // row holds a function instead of finished parameters.
  const [params, ...expected] = open(samples)
  // A parameter that is part of the path is left out of the query. For selectDriveItems/[parent],
  // the parent goes into the path and id, type and max remain:
  // "selectDriveItems/<uuid>?id=1&type=file&max=1".
  const query = new URLSearchParams(Object.entries(params).filter(([name]) => !file.includes(`[${name}]`)))
  // Only the first bracketed name is filled in, so a route with two would need more here. A final
  // "index" is dropped, since it is not part of an address: "(app)/home/index" becomes
  // "(app)/home", and "index" alone becomes the root.
  const path = file.replace(/\[(\w+)\]/, (_, name: string) => params[name]!).replace(/\/?index$/, "")
  // Shared files are offered to the share screen alone. Other rows get an empty list, because a
  // mock without a value would return undefined.
  jest.spyOn(received, "files").mockReturnValue(file.startsWith("shareIntent") ? SHARED_FILES : [])
  // The screens under (auth) need a signed-out app. The flag is set anew for each row, and since
  // the last row is a settings screen, the tests below start signed in.
  authService.setIsAuthed(!file.startsWith("(auth)"))

  expect(await problemsAt(`/${path}?${query.toString()}`, expected)).toEqual([])
})

test("a screen waits for the last report of its page before it closes, but not for ever", async () => {
  expect(await problemsAt("/notes", ["A text note", "WebView"])).toEqual([])
  // The setup replaces WebView by a plain string, so the page is found by that string and its
  // props can be called directly.
  const page = () => screen.UNSAFE_queryByType("WebView" as never)
  const data = JSON.stringify({ type: "report", message: {} })
  // The report tells the screen that its page is alive and has something to say, as a real page
  // would while the user types.
  await act(async () => (page()?.props as WebViewProps).onMessage?.({ nativeEvent: { data } } as WebViewMessageEvent))
  act(() => router.back())
  // The page must outlive the step back, since its last report may still be on the way.
  expect(page()).not.toBeNull()
  // No page runs behind the string, so that report never comes, and the screen has to give up
  // waiting by itself. The long timeout leaves room for its own time limit.
  await waitFor(() => expect(page()).toBeNull(), { timeout: 60_000 })
})

// This comes last, because it ends the session that the screens above need.
test("signing out empties the system's image caches, which hold decrypted pictures", async () => {
  // Both methods are native, so they get a result here and only the calls are checked.
  const clearDisk = jest.spyOn(Image, "clearDiskCache").mockResolvedValue(true)
  const clearMemory = jest.spyOn(Image, "clearMemoryCache").mockResolvedValue(true)
  await authService.logout({ disableAlertPrompt: true, disableLoader: true })
  expect(clearDisk).toHaveBeenCalled()
  expect(clearMemory).toHaveBeenCalled()
})
