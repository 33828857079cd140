import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { type CameraUploadState, getCameraUploadState } from "../cameraUploadState"

/** The camera upload folder with its present path, or null if none is chosen or it no longer exists. */
export const {
  useData: useCameraUploadParentQuery,
  update: cameraUploadParentQueryUpdate,
  refetch: cameraUploadParentQueryRefetch,
  get: cameraUploadParentQueryGet
} = createQueryModule({
  name: "useCameraUploadParentQuery",
  fetch: async (): Promise<CameraUploadState["remote"]> => {
    const { remote } = getCameraUploadState()
    const path = remote && (await nodeWorker.proxy("directoryUUIDToPath", { uuid: remote.uuid }))
    return path ? { ...remote, path } : null
  },
  // A failed lookup shows no notice: the folder stays valid, and the photos listing reports the same failure.
  quiet: true
})
