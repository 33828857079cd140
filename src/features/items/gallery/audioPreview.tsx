/*
 * Plays a sound in the gallery, with a large tappable note icon above the shared control bar. The
 * player state comes from one hook, and the tap, the seek bar and the play button all act on it,
 * so they stay in step. A loading cover lies over the controls until the sound is ready, and a
 * failure replaces the whole view.
 */
import { useEffect } from "react"
import { View } from "react-native"
import { Gesture, GestureDetector } from "react-native-gesture-handler"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { driveService } from "@/features/drive/driveService"
import { useTrackPlayerControls } from "@/features/player/useTrackPlayerControls"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { useDimensions } from "@/ui/useDimensions"
import { useAudioPreview } from "../useAudioPreview"
import { ControlBar, ControlButton } from "./controlBar"
import { LoadingCover, NoPreviewPanel, type PreviewProps } from "./previewPanels"

/**
 * A sound counts as finished this close to its end, because players report a final position slightly before the
 * duration.
 */
const END_TOLERANCE_SECONDS = 0.1

export function GalleryAudioPreview({ address, item }: PreviewProps) {
  const { colors } = useColorScheme()
  const { window } = useDimensions()
  const audio = useAudioPreview(address, { restartWithin: END_TOLERANCE_SECONDS })
  const { stop } = useTrackPlayerControls()
  // Stops the app's track player when the preview opens, so that two sounds do not play at once.
  // `void` discards the promise, because React would take a returned value for a cleanup function.
  useEffect(() => void stop(), [stop])

  // The shorter side keeps the icons inside the window in both orientations. A window of 400 by
  // 800 gives a note of 200 and a play icon of about 67.
  const size = Math.min(window.width, window.height)
  // Use a tap gesture, because a Pressable would also fire when a mouse swipe ends on it.
  const tap = Gesture.Tap()
    .maxDistance(8)
    .runOnJS(true)
    .onEnd((_event, success) => success && audio.toggle())

  // Only cloud items can be exported. The check also narrows the type so that `item.data.item` is
  // accessible, and the button is disabled for other items.
  const share = () => {
    if (item.itemType === "cloudItem") void driveService.exportItem({ item: item.data.item }).catch(showError)
  }

  // Has to stay below the hooks, which must run in the same order on every render.
  if (audio.failed) return <NoPreviewPanel icon="music-note-outline" />
  return (
    <View testID="gallery.audio" className="flex-1 bg-background">
      <GestureDetector gesture={tap} touchAction="none">
        <View collapsable={false} className="flex-1 items-center justify-center overflow-hidden">
          <Icon name="music-note" size={size / 2} color={colors.grey4} />
          <View className="absolute inset-0 items-center justify-center">
            {/* The disc keeps the note from showing through the icon's cut-out. */}
            <View className="rounded-full bg-background">
              <Icon name={audio.playing ? "pause-circle" : "play-circle"} size={size / 6} color={colors.primary} />
            </View>
          </View>
        </View>
      </GestureDetector>
      <ControlBar
        currentTime={audio.currentTime}
        duration={audio.duration}
        playing={audio.playing}
        disabled={!audio.isLoaded}
        onSeek={time => audio.seek(time, { play: true })}
        onTogglePlay={audio.toggle}
      >
        <ControlButton
          icon="send"
          label={translateMemoized("drive.list.item.menu.share")}
          disabled={!audio.isLoaded || item.itemType !== "cloudItem"}
          onPress={share}
        />
      </ControlBar>
      {!audio.isLoaded && <LoadingCover type="audio" />}
    </View>
  )
}
