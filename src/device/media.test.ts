/*
 * Tests `media` without a device, by mocking the native modules and the file system. The file
 * tests set the platform and asset info on the shared `phone` object, which the mocks read at call
 * time, and then check the returned path, copy flag or deletions.
 */
import { beforeEach, expect, test, vi } from "vitest"

/**
 * Vitest moves `vi.mock` calls to the top of the file, so the object that their factories use must
 * be hoisted as well.
 */
const phone = vi.hoisted(() => ({
  Platform: { OS: "" },
  info: {} as { uri: string; localUri?: string; pairedVideoAsset?: { uri: string } },
  removed: [] as string[]
}))

vi.mock("react-native", () => ({ Platform: phone.Platform }))
vi.mock("expo-media-library/legacy", () => ({
  getAssetInfoAsync: async () => phone.info,
  getPermissionsAsync: async () => ({ status: "granted", accessPrivileges: "limited" })
}))
vi.mock("./files", () => ({
  files: { cache: "/app/Caches", remove: async (path: string) => phone.removed.push(path) }
}))

const { media } = await import("./media")

beforeEach(() => void (phone.removed = []))

// prettier-ignore
test.each([
  ["android", "file:///storage/Trip #1/100% a%20b.jpg", { path: "/storage/Trip #1/100% a%20b.jpg", isCopy: false }],
  ["ios", "file:///DCIM/a%20b.MOV#YnBsaXN0", { path: "/DCIM/a b.MOV", isCopy: false }],
  ["ios", "/app/Caches/MediaLibrary/slowMoVideo-7.mov", { path: "/app/Caches/MediaLibrary/slowMoVideo-7.mov", isCopy: true }],
  ["ios", "ph://asset", null]
])("on %s the file of %s is found", async (system, uri, expected) => {
  // Only the property is changed, because the mocked module keeps a reference to this `Platform`
  // object.
  phone.Platform.OS = system
  phone.info = { uri }
  expect(await media.file("asset")).toEqual(expected)
})

test("the video that iOS extracts from a Live Photo is deleted", async () => {
  phone.Platform.OS = "ios"
  phone.info = { uri: "ph://asset", localUri: "file:///DCIM/a.HEIC", pairedVideoAsset: { uri: "file:///tmp/1.mov" } }
  expect(await media.file("asset")).toEqual({ path: "/DCIM/a.HEIC", isCopy: false })
  expect(phone.removed).toEqual(["/tmp/1.mov"])
})

test("access to selected photos only is enough for saving, but not for reading", async () => {
  expect(await media.permission(["photo"], "save")).toBe("granted")
  expect(await media.permission(["photo"], "read")).toBe("denied")
})
