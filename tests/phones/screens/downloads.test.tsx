/*
 * Downloads a mixed selection from the real worker in the backend process and compares what
 * reaches the device. On iOS the files go to a picked folder, on Android to a media store that a
 * map stands in for. File system calls go to a local substitute, so contents can be read back and
 * compared.
 */
import type fs from "node:fs"
import { afterAll, beforeAll, expect, jest, test } from "@jest/globals"
import { Directory, File, Paths } from "expo-file-system"
import type mime from "mime"
import { Platform } from "react-native"
import type { Samples } from "./backend"
import { startBackend, stopBackend } from "./backendHost"
import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { driveBulkService } from "@/features/drive/driveBulkService"

jest.mock("expo-file-system", () => jest.requireActual("./fileSystem"))
/**
 * Jest moves mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockMediaStore = new Map<string, string>()
jest.mock("react-native-blob-util", () => ({
  ios: { excludeFromBackupKey: async () => {} },
  MediaCollection: {
    async copyToMediaStore(entry: Record<"parentFolder" | "name" | "mimeType", string>, _: string, path: string) {
      const { readFileSync } = jest.requireActual<typeof fs>("node:fs")
      const types = jest.requireActual<{ default: typeof mime }>("mime").default
      // Like the system, this adds an extension to a name that does not fit the type.
      const added = types.getType(entry.name) === entry.mimeType ? "" : `.${types.getExtension(entry.mimeType)}`
      mockMediaStore.set(`${entry.parentFolder}/${entry.name}${added}`, readFileSync(path, "utf8"))
    }
  }
}))
// Registering the real modules here overrides any mock that the shared setup may have for these
// paths.
jest.mock("@/device/files", () => jest.requireActual("@/device/files"))
jest.mock("@/device/downloads", () => jest.requireActual("@/device/downloads"))

let samples: Samples

beforeAll(async () => {
  // The backend must run first: its samples hold the configuration for signing in, and the worker
  // host needs its process.
  samples = await startBackend()
  authService.setSDKConfig(samples.sdkConfig)
  await authService.setup({ isAuthed: true })
})
afterAll(stopBackend)

/** Returns the content of each file by its path below the folder. */
async function contentOf(folder: string, below = ""): Promise<Record<string, string>> {
  // Keys are paths relative to the first folder, such as "/Camera/beach.jpg". A folder adds only
  // its files, so an empty one leaves no trace.
  const contents: Record<string, string> = {}
  for (const { name, kind } of await files.list(folder + below)) {
    const path = `${below}/${name}`
    if (kind === "folder") Object.assign(contents, await contentOf(folder, path))
    else contents[path] = await files.text(folder + path)
  }
  return contents
}

test("a selection arrives in one place, under the names that it has in the drive", async () => {
  const chosen = new Directory(Paths.cache, "iCloud Drive")
  chosen.create()
  // Occupies the name of a selected file, so the download must move to "letter-2.txt" and leave
  // this text alone.
  new File(chosen, "letter.txt").write("An earlier letter.")
  const pickFolder = jest.spyOn(Directory, "pickDirectoryAsync").mockResolvedValue(chosen)

  const parent = samples.sdkConfig.baseFolderUUID
  const items = await nodeWorker.proxy("fetchCloudItems", { parent, of: "drive", receiverId: 0 })
  // The letter claims to be a Word document. If that type were passed on, the media store above
  // would save "letter.txt.doc", since .txt does not fit it.
  await driveBulkService.downloadItems({
    items: items
      .filter(({ name }) => ["Camera", "film.mp4", "letter.txt"].includes(name))
      // The device that uploaded a file has chosen its type.
      .map(item => (item.name === "letter.txt" ? { ...item, mime: "application/msword" } : item)),
    disableLoader: true
  })

  if (Platform.OS === "ios") {
    // The folder is asked for once for the whole selection, not once for each item.
    expect(pickFolder).toHaveBeenCalledTimes(1)
    expect(await contentOf(`${files.cache}/iCloud Drive`)).toEqual({
      "/letter.txt": "An earlier letter.",
      "/letter-2.txt": "Dear friend,",
      "/film.mp4": "A film.",
      "/Camera/beach.jpg": "A picture."
    })
  } else {
    // The exact comparison also rules out additional entries and changed extensions.
    expect(Object.fromEntries(mockMediaStore)).toEqual({
      "Orvex/letter.txt": "Dear friend,",
      "Orvex/film.mp4": "A film.",
      "Orvex/Camera/beach.jpg": "A picture."
    })
  }
})
