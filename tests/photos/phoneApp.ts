/*
 * Runs the app's camera upload for one simulated phone and returns once the store reports that all
 * is synced. The media module is first made to serve the albums and photos of the setup; then the
 * app is connected, signed in and configured, and upload passes repeat until done.
 */
import { connectApp, signInApp } from "../services/connectApp"
import { keepSettings } from "../services/keepSettings"
import type { PhoneSetup } from "./phones"
import { files } from "@/device/files"
import { media } from "@/device/media"
import { CameraUpload } from "@/features/photos/cameraUploadService"
import { EMPTY_STATE, setCameraUploadState } from "@/features/photos/cameraUploadState"
import { throughWorker } from "@/features/photos/upload/driveRoutes"
import { useCameraUploadStore } from "@/features/photos/useCameraUploadStore"

/** Runs camera upload until all photos are saved. The app's settings are kept in the file `settings`. */
export async function savePhotos({ address, sdkConfig, remote, albums, assets }: PhoneSetup, settings: string) {
  keepSettings(settings)
  Object.assign(media, {
    albums: async () => albums.map(title => ({ id: title, title, assetCount: 1 })),
    assets: async album => ({ assets: assets.filter(asset => asset.album === album) }),
    // Writes the newest version into the cache: for the versions "picture 1" and "edited 2" the
    // file holds "edited 2".
    async file(id) {
      const path = `${files.cache}/${id}`
      await files.write(path, assets.find(asset => asset.id === id)?.versions.at(-1) ?? "")
      return { path, isCopy: true }
    }
  } satisfies Partial<typeof media>)

  connectApp(address)
  await signInApp(sdkConfig)
  const chosen = albums.map(title => ({ id: title, title }))
  setCameraUploadState({ ...EMPTY_STATE, enabled: true, remote: { uuid: remote, path: "/Backup" }, albums: chosen })
  const limits = { maxUploads: Infinity, maxSize: Infinity }
  const cameraUpload = new CameraUpload({ type: "foreground", drive: throughWorker, mediaTypes: ["photo"], ...limits })
  // The parent process starts its kill timer at this message, so the time for loading and signing
  // in does not count.
  process.send?.("ready")
  // A lost connection ends a pass, and the next one continues.
  while (!useCameraUploadStore.getState().synced) await cameraUpload.run().catch(() => {})
}
