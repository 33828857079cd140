import { useEffect } from "react"
import { router, usePathname } from "expo-router"
import { eventBus } from "@/core/eventBus"
import { showError } from "@/core/prompts/alerts"
import { type NetInfo, useNetInfoStore } from "@/core/query/netInfo"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { appState } from "@/device/appState"
import { useCloseWarning } from "@/device/closeWarning"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { keepSending } from "@/features/chats/service/delivery"
import { completeFollowUps } from "@/features/drive/completeFollowUps"
import { useMissingUploads } from "@/features/drive/missingUploads"
import { keepOfflineCopiesCurrent } from "@/features/drive/service/refreshOfflineCopies"
import { noteSaver } from "@/features/notes/saver/noteSaver"
import { foregroundCameraUpload } from "@/features/photos/cameraUploadService"
import { packRecord } from "@/ui/routeRecord"
import { recoverUploads, retryShotsOnReconnect } from "./recoverUploads"

const TRANSFERS_INTERVAL = 3000

/** Runs the listeners and background work that are active while a user is signed in. */
export function AuthedListeners() {
  useEffect(uploadPhotosOnReturn, [])
  useEffect(uploadPhotosOnReconnect, [])
  useEffect(pollTransfers, [])
  useEffect(() => noteSaver.start(), [])
  useEffect(completeFollowUps, [])
  useEffect(keepSending, [])
  useEffect(keepOfflineCopiesCurrent, [])
  useEffect(() => void recoverUploads().catch(showError), [])
  useEffect(retryShotsOnReconnect, [])
  useCloseWarning(useMissingUploads(({ waiting }) => waiting > 0))
  useCameraUploadAroundRoots()
  usePickerRoutes()
  return null
}

function uploadPhotosOnReturn(): () => void {
  return appState.subscribe(now => {
    if (now === "active") foregroundCameraUpload.resume()
  })
}

/** Continues with the photos when the network is back, or when Wi-Fi replaces mobile data, which may not be allowed. */
function uploadPhotosOnReconnect(): () => void {
  const isUsable = ({ hasInternet }: NetInfo) => hasInternet
  const isFree = ({ hasInternet, isWifiEnabled, isCellular }: NetInfo) => hasInternet && isWifiEnabled && !isCellular
  return useNetInfoStore.subscribe((now, before) => {
    if ([isUsable, isFree].some(holds => holds(now) && !holds(before))) foregroundCameraUpload.resume()
  })
}

/** Looks for new photos whenever the user enters or leaves the home screen or the drive's top folder. */
function useCameraUploadAroundRoots(): void {
  const pathname = usePathname()
  const [{ baseFolderUUID }] = useSDKConfig()
  useEffect(() => {
    if (pathname !== "/home" && pathname !== `/drive/${baseFolderUUID}`) return
    foregroundCameraUpload.start()
    return () => foregroundCameraUpload.start()
  }, [pathname, baseFolderUUID])
}

/**
 * Polls the transfers while the app is active. The worker also pushes them, but polling restarts a worker that died.
 */
function pollTransfers(): () => void {
  const update = () => void nodeWorker.updateTransfers().catch(showError)
  let timer = setInterval(update, TRANSFERS_INTERVAL)
  const unsubscribe = appState.subscribe(now => {
    clearInterval(timer)
    if (now !== "active") return
    timer = setInterval(update, TRANSFERS_INTERVAL)
    update()
  })
  return () => {
    clearInterval(timer)
    unsubscribe()
  }
}

/** Opens a picker's route when a request for it arrives on the event bus. The picker responds on the bus too. */
function usePickerRoutes(): void {
  const [{ baseFolderUUID }] = useSDKConfig()
  useEffect(() => {
    const subscriptions = [
      eventBus.subscribe("selectContacts", ({ type, data }) => {
        if (type === "request") router.push({ pathname: "/selectContacts", params: omitUndefined(data) })
      }),
      eventBus.subscribe("selectDriveItems", message => {
        if (message.type !== "request") return
        const { toMove = [], previewTypes = [], extensions = [], ...others } = message.data
        const lists = {
          toMove: packRecord(toMove),
          previewTypes: packRecord(previewTypes),
          extensions: packRecord(extensions)
        }
        const params = { parent: baseFolderUUID, ...omitUndefined(others), ...lists }
        router.push({ pathname: "/selectDriveItems/[parent]", params })
      }),
      eventBus.subscribe("selectTrackPlayerPlaylists", ({ type, data }) => {
        if (type === "request") router.push({ pathname: "/selectTrackPlayerPlaylists", params: omitUndefined(data) })
      })
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [baseFolderUUID])
}

/** Removes undefined values, which the router would serialise as the string "undefined". */
const omitUndefined = (params: object): Record<string, string | number> =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined))
