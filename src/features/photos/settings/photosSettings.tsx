/*
 * Shows the camera upload settings and applies each change. If the permission is known to be
 * lacking, a single row to request it replaces all others. Most changes go through
 * changeCameraUploadOptions and then schedule a pass, in that order, so that the pass finds the
 * new options. Answers about permission and folder are also written into their queries, which
 * updates the screen without a refetch.
 */
import { View } from "react-native"
import { alerts, showError } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { translateMemoized } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { media } from "@/device/media"
import { selectDriveItems } from "@/features/drive/picker/pickerService"
import { Toggle } from "@/ui/controls/toggle"
import type { IconName } from "@/ui/icon"
import { IconTile } from "@/ui/iconTile"
import { type SettingsGap, type SettingsItem, SettingsList } from "@/ui/lists/settingsList"
import { RequireInternet } from "@/ui/requireInternet"
import { foregroundCameraUpload } from "../cameraUploadService"
import { type CameraUploadState, changeCameraUploadOptions, setCameraUploadState } from "../cameraUploadState"
import { cameraUploadParentQueryUpdate } from "../queries/cameraUploadParent"
import { mediaPermissionQueryUpdate } from "../queries/mediaPermission"
import { useCameraUploadSetup } from "../useCameraUploadSetup"

type Setup = ReturnType<typeof useCameraUploadSetup>

const TILES = {
  blue: "#3b82f6",
  red: "#ef4444",
  purple: "#a855f7",
  grey: "#6b7280",
  green: "#16a34a",
  orange: "#f97316",
  teal: "#0d9488"
}

export function PhotosSettings() {
  const setup = useCameraUploadSetup()
  // An undefined permission is not known yet. The normal rows are shown meanwhile, so that the
  // permission row does not flash up.
  const lacksPermission = setup.permission !== undefined && setup.permission !== "granted"
  return (
    <RequireInternet>
      <SettingsList
        title={translateMemoized("photos.settings.index.title")}
        items={lacksPermission ? [permissionRow()] : [...targetRows(setup), "gap-1", ...optionRows(setup.settings)]}
      />
    </RequireInternet>
  )
}

const permissionRow = (): SettingsItem => ({
  ...describedRow("permissionsError", "lock-alert-outline", TILES.red),
  // Press handlers ignore promises, so a rejection has to be caught here to reach the user.
  onPress: () => void requestPermission().catch(showError)
})

/**
 * The main switch shows isOn from the setup rather than the stored flag, so it can be off although
 * camera upload is enabled in the settings.
 */
const targetRows = (setup: Setup): (SettingsItem | SettingsGap)[] => [
  {
    id: "enabled",
    title: translateMemoized("photos.settings.index.items.enabled"),
    rightView: (
      <View testID="photos.settings.enabled">
        <Toggle value={setup.isOn} onValueChange={enabled => setEnabled(enabled, setup)} />
      </View>
    )
  },
  "gap-0",
  {
    ...describedRow("albums", "image-multiple-outline", TILES.blue),
    rightText: String(setup.settings.albums.length),
    href: "/photosSettings/albums"
  },
  {
    id: "cloudDirectory",
    title: translateMemoized("photos.settings.index.items.cloudDirectory"),
    subTitle: setup.folder?.path ?? translateMemoized("photos.settings.index.items.cloudDirectoryNotSet"),
    leftView: <IconTile name="cloud-outline" color={TILES.red} />,
    onPress: () => void chooseFolder().catch(showError)
  }
]

/**
 * Most options use changeOptions, which also schedules a pass. The background switch writes the
 * state directly: it resets the stopped flag and schedules nothing. Changing the option for new
 * photos only also sets enabledTimestamp to the present.
 */
const optionRows = (settings: CameraUploadState): SettingsItem[] => [
  {
    ...describedRow("videos", "video-outline", TILES.purple),
    rightView: <Toggle value={settings.videos} onValueChange={videos => changeOptions({ videos })} />
  },
  {
    ...describedRow("cellular", "signal-cellular-3", TILES.blue),
    rightView: <Toggle value={settings.cellular} onValueChange={cellular => changeOptions({ cellular })} />
  },
  {
    ...describedRow("background", "bag-personal-outline", TILES.grey),
    rightView: (
      <Toggle
        value={settings.background}
        onValueChange={background => setCameraUploadState(state => ({ ...state, background, stopped: false }))}
      />
    )
  },
  {
    ...describedRow("lowBattery", "power-plug-outline", TILES.green),
    // The switch is inverted, because its label offers to disable uploads on a low battery while the stored flag allows
    // them.
    rightView: <Toggle value={!settings.lowBattery} onValueChange={pauses => changeOptions({ lowBattery: !pauses })} />
  },
  {
    ...describedRow("compress", "file-document-outline", TILES.orange),
    rightView: <Toggle value={settings.compress} onValueChange={compress => changeOptions({ compress })} />
  },
  {
    ...describedRow("onlyDeltasAfterActivation", "clock-outline", TILES.teal),
    rightView: (
      <Toggle
        value={settings.onlyDeltasAfterEnabled}
        onValueChange={on => changeOptions({ onlyDeltasAfterEnabled: on, enabledTimestamp: Date.now() })}
      />
    )
  }
]

/**
 * Each id is part of two translation keys, so a new one needs both a title and an info text.
 */
type DescribedRow =
  | "permissionsError"
  | "albums"
  | "videos"
  | "cellular"
  | "background"
  | "lowBattery"
  | "compress"
  | "onlyDeltasAfterActivation"

/**
 * For "videos", the title comes from the key ending in "videos" and the subtitle from the one
 * ending in "videosInfo".
 */
const describedRow = (id: DescribedRow, icon: IconName, color: string): SettingsItem => ({
  id,
  title: translateMemoized(`photos.settings.index.items.${id}`),
  subTitle: translateMemoized(`photos.settings.index.items.${id}Info`),
  leftView: <IconTile name={icon} color={color} />
})

/** Stores options that decide what is uploaded or when, and starts a pass with them. */
function changeOptions(change: Partial<CameraUploadState>): void {
  changeCameraUploadOptions(change)
  foregroundCameraUpload.schedule()
}

/**
 * Switching off skips the checks and always succeeds. A refused request to switch on shows the
 * problem and stores enabled as false. The timestamp is renewed in every case.
 */
function setEnabled(requested: boolean, setup: Setup): void {
  const problem = requested ? setupProblemOf(setup) : null
  if (problem) alerts.error(translateMemoized(`photos.settings.index.errors.${problem}`))
  const enabled = requested && !problem
  changeCameraUploadOptions({ enabled, enabledTimestamp: Date.now() })
  if (enabled) foregroundCameraUpload.schedule()
}

/**
 * Returns the first obstacle as the last part of an error's translation key, or null if there is
 * none. With permission granted, no albums and no folder, the user hears about the albums first. A
 * permission that is still undefined counts as not granted.
 */
function setupProblemOf({ permission, settings, folder }: Setup) {
  if (permission !== "granted") return "noPermissions"
  if (settings.albums.length === 0) return "noAlbumsSelected"
  return folder ? null : "invalidCloudDirectory"
}

async function requestPermission(): Promise<void> {
  const permission = await media.requestPermission(["photo", "video"], "read")
  // Updating the query with the answer replaces the permission row by the settings as soon as it
  // is granted.
  mediaPermissionQueryUpdate({ updater: permission })
  if (permission === "granted") foregroundCameraUpload.schedule()
  else alerts.error(translateMemoized("photos.settings.index.errors.noPermissions"))
}

async function chooseFolder(): Promise<void> {
  const answer = await selectDriveItems({ type: "directory", max: 1 })
  const uuid = answer.cancelled ? undefined : answer.items[0]?.uuid
  // A cancelled picker and an empty answer both leave the present folder unchanged.
  if (!uuid) return
  const path = await withLoader(false, () => nodeWorker.proxy("directoryUUIDToPath", { uuid }))
  // Thrown before anything is stored, so the previous folder stays in use. The row's press handler
  // shows the error.
  if (!path) throw new Error(translateMemoized("photos.settings.index.errors.invalidCloudDirectory"))
  const remote = { uuid, path }
  changeCameraUploadOptions({ remote })
  // The settings row takes its path from the folder of the setup, so the query is given the new
  // folder along with the stored state.
  cameraUploadParentQueryUpdate({ updater: remote })
  foregroundCameraUpload.schedule()
}
