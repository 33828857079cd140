import { useMemo } from "react"
import * as v from "valibot"
import { mmkvInstance, useStoredString } from "@/core/storage/mmkvInstance"
import { isUUID } from "@/core/utils/texts"
import { applyUpdate, type Update } from "@/core/utils/update"

export const CAMERA_UPLOAD_MMKV_KEY = "cameraUploadState"

const flag = v.fallback(v.boolean(), false)

/** A missing or damaged field falls back to the value that uploads the least. */
const StateSchema = v.object({
  enabled: flag,
  /** The drive folder that receives the uploads. */
  remote: v.fallback(
    v.nullable(v.object({ uuid: v.pipe(v.string(), v.check(isUUID)), path: v.fallback(v.string(), "") })),
    null
  ),
  albums: v.fallback(v.array(v.object({ id: v.string(), title: v.string() })), []),
  background: flag,
  /**
   * The user has stopped all transfers, so the background task rests until the next foreground pass. This is stored,
   * because a background run may be a new process.
   */
  stopped: flag,
  /** Allows uploads over mobile data. */
  cellular: flag,
  /** Allows uploads on a low battery and in low-power mode. */
  lowBattery: flag,
  videos: flag,
  compress: flag,
  /** Incremented by every settings change that must stop a running foreground pass. */
  version: v.fallback(v.number(), 0),
  /** Uploads only what was taken at or after `enabledTimestamp`. */
  onlyDeltasAfterEnabled: flag,
  enabledTimestamp: v.fallback(v.number(), 0)
})

export type CameraUploadState = v.InferOutput<typeof StateSchema>

export const EMPTY_STATE: CameraUploadState = v.parse(StateSchema, { version: 1 })

export const getCameraUploadState = (): CameraUploadState => parseState(mmkvInstance.getString(CAMERA_UPLOAD_MMKV_KEY))

export function setCameraUploadState(update: Update<CameraUploadState>): void {
  mmkvInstance.set(CAMERA_UPLOAD_MMKV_KEY, JSON.stringify(applyUpdate(update, getCameraUploadState())))
}

/** Stores a settings change and increments the version, which stops a running foreground pass. */
export function changeCameraUploadOptions(change: Partial<CameraUploadState>): void {
  setCameraUploadState(state => ({ ...state, ...change, version: state.version + 1 }))
}

export function useCameraUpload(): [CameraUploadState, typeof setCameraUploadState] {
  const [text] = useStoredString(CAMERA_UPLOAD_MMKV_KEY)
  return [useMemo(() => parseState(text), [text]), setCameraUploadState]
}

/** Changes whenever the settings may select other photos or another target. A pass's result holds for one scope only. */
export const scopeOf = ({ version, albums }: CameraUploadState): string =>
  JSON.stringify([version, ...albums.map(({ id }) => id)])

function parseState(text: string | undefined): CameraUploadState {
  if (!text) return EMPTY_STATE
  try {
    return v.parse(StateSchema, JSON.parse(text))
  } catch {
    return EMPTY_STATE
  }
}
