import { useCameraUpload } from "./cameraUploadState"
import { cameraUploadParentQueryGet, useCameraUploadParentQuery } from "./queries/cameraUploadParent"
import { useMediaPermissionQuery } from "./queries/mediaPermission"

/** The stored settings together with what they depend on. The main switch and the photos header both show `isOn`. */
export function useCameraUploadSetup() {
  const [settings] = useCameraUpload()
  const { data: permission } = useMediaPermissionQuery()
  // A folder that was found missing is checked while camera upload is off too, since it may be restored from the trash.
  const { data: checked } = useCameraUploadParentQuery({
    enabled: settings.enabled || cameraUploadParentQueryGet() === null
  })
  const { remote } = settings
  const folder = checked === null ? null : checked?.uuid === remote?.uuid ? (checked ?? null) : remote
  return {
    settings,
    /** The media library permission, which is undefined until it has been read. */
    permission,
    /** The camera upload folder, or null if none is chosen or it is known to be gone. */
    folder,
    isOn: settings.enabled && permission === "granted" && folder !== null && settings.albums.length > 0
  }
}
