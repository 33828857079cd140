import { getSDK } from "@/core/sdk/sdk"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { upload } from "@/features/drive/upload"
import type { DirectoryTree, DriveItem, FileMetadata, UploadFileParams } from "@/worker/records"
import { untilAborted } from "./untilAborted"

/** The drive operations that a pass needs, which run either through the worker or in the app's own process. */
export interface DriveRoute {
  isAlive(): Promise<boolean>
  /** Returns a folder's path. If the folder no longer exists, it returns an empty path or rejects. */
  folderPath(uuid: string): Promise<string>
  tree(uuid: string): Promise<DirectoryTree>
  createDirectory(folder: { name: string; parent: string }): Promise<string>
  upload(params: UploadFileParams, signal: AbortSignal): Promise<DriveItem>
  editFileMetadata(file: { uuid: string; metadata: FileMetadata }): Promise<unknown>
}

/** An upload that has begun runs to its end, unless the user stops it in the list of transfers. */
export const throughWorker: DriveRoute = {
  isAlive: async () => (await nodeWorker.proxy("ping")) === "pong",
  folderPath: uuid => nodeWorker.proxy("directoryUUIDToPath", { uuid }),
  tree: uuid => nodeWorker.proxy("getDirectoryTree", { uuid, type: "normal" }),
  createDirectory: folder => nodeWorker.proxy("createDirectory", folder),
  upload: params => upload.file.foreground(params),
  editFileMetadata: file => nodeWorker.proxy("editFileMetadata", file)
}

const cloud = async () => (await getSDK()).cloud()

/**
 * Calls the SDK directly. The background task uses this, because it has no worker and must stop when its time is up.
 */
export const inProcess: DriveRoute = {
  isAlive: async () => true,
  folderPath: async uuid => (await cloud()).directoryUUIDToPath({ uuid }),
  tree: async uuid => (await cloud()).getDirectoryTree({ uuid, type: "normal" }),
  createDirectory: async folder => (await cloud()).createDirectory(folder),
  upload: (params, abortSignal) => untilAborted(upload.file.background({ ...params, abortSignal }), abortSignal),
  editFileMetadata: async file => (await cloud()).editFileMetadata(file)
}
