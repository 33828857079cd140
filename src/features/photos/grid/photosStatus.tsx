/*
 * Chooses what the left of the photos header shows. A selection comes first, then the sync status
 * if camera upload is on, and otherwise a button to the settings. The sync status combines the
 * progress in the camera upload store with the paused state of the photo queue.
 */
import { router } from "expo-router"
import { View } from "react-native"
import { t, translateMemoized } from "@/core/text/i18n"
import { usePhotoQueue } from "@/core/worker/usePhotoQueue"
import { usePhotosStore } from "@/features/drive/usePhotosStore"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { HeaderButton } from "@/ui/headers/headerButton"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { scopeOf } from "../cameraUploadState"
import { useCameraUploadSetup } from "../useCameraUploadSetup"
import { useCameraUploadStore } from "../useCameraUploadStore"

/** The left end of the photos header: the size of the selection, the state of camera upload, or the way to set it up. */
export function PhotosStatus() {
  // Selecting the length re-renders this component only when the count changes.
  const selectedCount = usePhotosStore(({ selectedItems }) => selectedItems.length)
  const { settings, permission, isOn } = useCameraUploadSetup()

  if (selectedCount > 0) {
    return <Text className="text-primary">{t("photos.header.selected", { count: selectedCount })}</Text>
  }
  if (isOn) return <SyncStatus scope={scopeOf(settings)} />
  // Camera upload is enabled here, but the permission is not known yet. Showing nothing keeps the
  // settings button from flashing up before the answer arrives.
  if (settings.enabled && permission === undefined) return null
  return (
    <HeaderButton
      icon="cog-outline"
      testID="photos.settings"
      aria-label={translateMemoized("photos.menu.settings")}
      onPress={() => router.push("/photosSettings")}
    />
  )
}

function SyncStatus({ scope }: { scope: string }) {
  const { colors } = useColorScheme()
  const progress = useCameraUploadStore()
  const isPaused = usePhotoQueue(({ state }) => state === "paused")
  // Paused, busy and synced exclude each other, in this order, so at most one indicator is drawn.
  const isBusy = !isPaused && (progress.running || progress.scheduled)
  // A finished sync counts only for the scope it ran with. After a change of settings that alters
  // the scope, the check mark disappears until a pass completes for the new one.
  const isSynced = !isPaused && !isBusy && progress.synced && progress.scope === scope
  const { done, count } = progress.syncState
  // With 3 of 10 done, the text is the progress for 3 and 10. With a count of 0 it is false, and
  // no text is rendered.
  const text = isPaused
    ? translateMemoized("photos.state.paused")
    : isSynced
      ? translateMemoized("photos.state.synced")
      : count > 0 && t("photos.state.syncingProgress", { done, total: count })
  return (
    <View testID="photos.status" className="shrink flex-row items-center gap-2">
      {isBusy ? <ActivityIndicator size="small" aria-label={translateMemoized("photos.state.syncing")} /> : null}
      {isPaused ? <Icon name="pause" color={colors.primary} /> : null}
      {isSynced ? <Icon name="check-circle-outline" color={colors.primary} /> : null}
      {text ? (
        <Text variant="subhead" numberOfLines={2} className="shrink text-muted-foreground">
          {text}
        </Text>
      ) : null}
    </View>
  )
}
