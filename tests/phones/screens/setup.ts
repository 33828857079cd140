// Replaces what only a phone has: native modules, and the device facilities that hold data.
import "react-native-gesture-handler/jestSetup"
import { jest } from "@jest/globals"
import { View } from "react-native"

jest.mock("@/device/kv", () => jest.requireActual("../../standIns/kv"))
jest.mock("@/device/database", () => jest.requireActual("../../standIns/database"))
jest.mock("@/device/network", () => jest.requireActual("../../standIns/network"))
jest.mock("@/device/audioEngine", () => jest.requireActual("../../standIns/audioEngine"))
jest.mock("@/device/background", () => jest.requireActual("../../standIns/background"))
jest.mock("@/device/biometrics", () => jest.requireActual("../../standIns/biometrics"))
jest.mock("@/device/downloads", () => jest.requireActual("../../standIns/downloads"))
jest.mock("@/device/image", () => jest.requireActual("../../standIns/image"))
jest.mock("@/device/locale", () => jest.requireActual("../../standIns/locale"))
jest.mock("@/device/videoFrame", () => jest.requireActual("../../standIns/videoFrame"))
jest.mock("@/device/power", () => jest.requireActual("../../standIns/power"))
jest.mock("@/device/media", () => ({
  media: {
    ...jest.requireActual<{ media: object }>("../../standIns/media").media,
    // The settings screen for albums is tested by waiting for this title.
    albums: async () => [{ id: "1", title: "Holidays", assetCount: 3 }]
  }
}))
// Until a test gives it a value, files returns undefined, so tests that start the app set it
// first. The function that subscribe returns stands for the unsubscribing one.
jest.mock("@/device/received", () => ({ received: { files: jest.fn(), subscribe: () => () => {} } }))
// The rest of the module stays real. Whatever address is requested, the answer is this page, and
// the chat screen's test waits for its title in a link preview.
jest.mock("@/device/request", () => ({
  ...jest.requireActual<object>("@/device/request"),
  request: async () => ({
    status: 200,
    headers: new Headers({ "content-type": "text/html" }),
    bytes: new TextEncoder().encode('<title>A web page</title><meta name="description" content="About it">')
  })
}))
jest.mock("@/device/pages/pageText", () => ({ pageText: async () => "<html></html>" }))
// The app gets the same module from which the tests start and stop their backend, so both work
// with one instance.
jest.mock("@/device/worker/workerHost", () => jest.requireActual("./backendHost"))

jest.mock("expo-file-system", () => jest.requireActual("./fileSystem"))
jest.mock("react-native-blob-util", () => ({ ios: { excludeFromBackupKey: async () => {} } }))
// NativeEventEmitter calls addListener and removeListeners, so they must exist, but nothing is
// ever reported through them. A test changes the state by emitting the device event itself.
jest.mock("react-native/Libraries/AppState/NativeAppState", () => ({
  getConstants: () => ({ initialAppState: "active" }),
  getCurrentAppState() {},
  addListener() {},
  removeListeners() {}
}))
// React Native's preset replaces this module too, with one that reports nothing.
jest.mock("react-native/Libraries/AppState/AppState", () =>
  jest.requireActual("react-native/Libraries/AppState/AppState")
)
// It starts without settings and drops what is written, so a value that a test reads back comes
// from the JavaScript side of Settings.
jest.mock("react-native/Libraries/Settings/NativeSettingsManager", () => ({
  getConstants: () => ({ settings: {} }),
  setValues() {}
}))
jest.mock("react-native-quick-crypto", () => jest.requireActual("node:crypto"))
jest.mock("react-native-keyboard-controller", () => jest.requireActual("react-native-keyboard-controller/jest"))
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual<{ default: object }>("react-native-safe-area-context/jest/mock").default
)
// A string used as a component becomes a host node of that type. The helper that waits for texts
// also looks at node types, so a test can wait for "WebView" or "PDFView".
jest.mock("react-native-webview", () => ({ WebView: "WebView" }))
jest.mock("react-native-pdf", () => "PDFView")
jest.mock("@react-native-documents/viewer", () => ({}))
/**
 * The name must begin with "mock", because Jest's Babel plugin lifts the calls of jest.mock above
 * the other code and rejects factories that use other outside variables. Sharing one object also
 * gives the hooks the same player at every render, so effects that depend on it do not run again.
 */
const mockPlayer = { play() {}, pause() {}, addListener: () => ({ remove() {} }) }
jest.mock("expo-audio", () => ({
  setAudioModeAsync: async () => {},
  useAudioPlayer: () => mockPlayer,
  useAudioPlayerStatus: () => ({ currentTime: 0, duration: 60 })
}))
jest.mock("expo-video", () => ({ useVideoPlayer: () => mockPlayer, VideoView: "VideoView" }))
jest.mock("expo-font", () => ({ isLoaded: () => true, loadAsync: async () => {} }))

// Give views a fake size, because those of the Jest preset cannot be measured.
Object.assign(View.prototype, {
  measureInWindow: (done: (...box: number[]) => void) => done(0, 0, 390, 44),
  getBoundingClientRect: () => ({ x: 0, y: 0, left: 0, top: 0, width: 390, height: 844 })
})

// Remove the globals that Node has and a phone lacks.
for (const name of ["crypto", "MessageChannel"]) Reflect.deleteProperty(globalThis, name)

// Replace WebSocket with a stub, so that the realtime connection receives nothing.
Object.assign(globalThis, {
  WebSocket: class {
    /**
     * No handler is ever called, so a connection stays unopened, while send and close can be
     * called without an error.
     */
    send() {}
    close() {}
  }
})
