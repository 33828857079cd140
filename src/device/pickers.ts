import * as Documents from "expo-document-picker"
import { Directory } from "expo-file-system"
import * as Images from "expo-image-picker"
import { Platform } from "react-native"
import { files } from "./files"
import { plainPath } from "./plainPath"

/** A picked file. It is a copy that belongs to the caller. */
export interface PickedFile {
  path: string
  /** The file's name, which what was taken with the camera lacks. */
  name?: string
  size: number
}

export interface PickedFolder {
  name: string
  copyTo(path: string): Promise<void>
}

export type CameraKind = "any" | "photos" | "videos"

/** Live Photos are left out, because expo-image-picker accepts them only from the library. */
const CAMERA_MEDIA: Record<CameraKind, Images.MediaType[]> = {
  any: ["images", "videos"],
  photos: ["images"],
  videos: ["videos"]
}

/** Called when a picker may be busy with the chosen files for a noticeable time. It is never called after the result. */
export type OnPreparing = () => void

/** By this time, a system picker covers the app. */
const PICKER_OPENING_MS = 1000

/**
 * The system's pickers. They return an empty list when the user cancels or denies access, and null when access can only
 * be granted in the system settings. `picture` and `folder` return null whenever nothing was picked.
 */
export interface Pickers {
  /** Lets the user pick photos and videos from the library. */
  media: (onPreparing?: OnPreparing) => Promise<PickedFile[] | null>
  /** Lets the user pick one picture from the library and crop it. */
  picture: () => Promise<PickedFile | null>
  /** True on Android, whose camera takes either photos or videos. */
  cameraTakesOneKind: boolean
  camera: (kind: CameraKind, onPreparing?: OnPreparing) => Promise<PickedFile[] | null>
  /** Lists the folder in which the camera saves its shots. It also holds copies of other picked media. */
  cameraFiles: () => Promise<Required<PickedFile>[]>
  /**
   * Ends all picks whose results are lost, as if the user had cancelled them. Call this whenever the app's screens are
   * mounted, because Android then has a new activity, and the result of a picker reaches only the one that opened it.
   */
  endLostPicks: () => void
  documents: (onPreparing?: OnPreparing) => Promise<PickedFile[]>
  folder: (onPreparing?: OnPreparing) => Promise<PickedFolder | null>
}

export const pickers: Pickers = {
  async media(onPreparing) {
    const { granted, canAskAgain } = await Images.requestMediaLibraryPermissionsAsync()
    if (!granted) return canAskAgain ? [] : null
    const result = Images.launchImageLibraryAsync({
      // This includes Live Photos, whose still picture is copied. If "livePhotos" were listed too, picking one would crash
      // the app on iOS 27.1.
      mediaTypes: ["images", "videos"],
      allowsMultipleSelection: true,
      selectionLimit: 0,
      exif: true,
      shouldDownloadFromNetwork: true
    })
    return whileCopying(unlessLost(result.then(picked), []), onPreparing)
  },
  async picture() {
    if (!(await Images.requestMediaLibraryPermissionsAsync()).granted) return null
    const result = Images.launchImageLibraryAsync({
      mediaTypes: "images",
      allowsEditing: true,
      quality: 0.7,
      shouldDownloadFromNetwork: true
    })
    const [picture] = await unlessLost(result.then(picked), [])
    return picture ?? null
  },
  cameraTakesOneKind: Platform.OS === "android",
  async camera(kind, onPreparing) {
    const { granted, canAskAgain } = await Images.requestCameraPermissionsAsync()
    if (!granted) return canAskAgain ? [] : null
    const result = Images.launchCameraAsync({ mediaTypes: CAMERA_MEDIA[kind], exif: true })
    const shots = await whileCopying(unlessLost(result.then(picked), []), onPreparing)
    // Android reports the random name of the temporary file.
    return shots.map(({ path, size }) => ({ path, size }))
  },
  async cameraFiles() {
    const folder = `${files.cache}/ImagePicker`
    return (await files.list(folder)).map(({ name, size }) => ({ path: `${folder}/${name}`, name, size }))
  },
  endLostPicks() {
    for (const end of openPicks) end()
    openPicks.clear()
  },
  async documents(onPreparing) {
    const result = Documents.getDocumentAsync({ multiple: true, copyToCacheDirectory: true })
    const { assets } = await whileCopying(result, onPreparing)
    return (assets ?? []).map(({ uri, name, size = 0 }) => ({ path: plainPath(uri), name, size }))
  },
  async folder() {
    // The system's folder picker rejects when the user cancels it.
    const folder = await unlessLost(
      Directory.pickDirectoryAsync().catch(() => null),
      null
    )
    if (!folder) return null
    return {
      name: decodeURIComponent(folder.uri).split(/[/:]/).filter(Boolean).at(-1) ?? "",
      async copyTo(path) {
        await files.remove(path)
        files.ensureFolder(path.slice(0, path.lastIndexOf("/")))
        await folder.copy(new Directory(files.url(path, "")))
      }
    }
  }
}

/** Functions that end the picks whose results only the current activity receives. */
const openPicks = new Set<() => void>()

function unlessLost<Result>(result: Promise<Result>, cancelled: Result): Promise<Result> {
  return new Promise((resolve, reject) => {
    const end = () => resolve(cancelled)
    openPicks.add(end)
    void result.then(resolve, reject).finally(() => openPicks.delete(end))
  })
}

/**
 * A system picker closes first and then copies the files, without reporting the moment in between. `onPreparing` is
 * therefore called while the picker still covers the app.
 */
function whileCopying<Result>(result: Promise<Result>, onPreparing?: OnPreparing): Promise<Result> {
  const timer = setTimeout(() => onPreparing?.(), PICKER_OPENING_MS)
  return result.finally(() => clearTimeout(timer))
}

async function picked({ assets }: Images.ImagePickerResult): Promise<PickedFile[]> {
  return Promise.all(
    (assets ?? []).map(async ({ uri, fileName }) => {
      const path = plainPath(uri)
      return { path, name: fileName ?? undefined, size: (await files.size(path)) ?? 0 }
    })
  )
}
