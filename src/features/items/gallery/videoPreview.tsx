/*
 * Plays one video above the gallery's own control bar. One hook owns the player and reports its
 * status, time and duration, which drive the loading cover and the bar, while seeking and toggling
 * go back through the same hook. The full-screen hook shares that player and turns on the native
 * controls only in full screen. A failed video gives way to a panel.
 */
import { useEffect } from "react"
import { VideoView } from "expo-video"
import { StyleSheet, View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { useStopMediaOnUnmount } from "@/device/useStopMediaOnUnmount"
import { useGalleryStore } from "@/features/drive/useGalleryStore"
import { useTrackPlayerControls } from "@/features/player/useTrackPlayerControls"
import { ControlBar, ControlButton } from "./controlBar"
import { LoadingCover, NoPreviewPanel, type PreviewProps } from "./previewPanels"
import { useFullScreen } from "./useFullScreen"
import { useVideoPlayback } from "./useVideoPlayback"

export function GalleryVideoPreview({ address }: PreviewProps) {
  const headerHeight = useGalleryStore(state => state.headerHeight)
  const { stop } = useTrackPlayerControls()
  // `void` discards the result of `stop`, because React would take a returned value for the
  // effect's cleanup.
  useEffect(() => void stop(), [stop])
  // The address is fixed for this component's lifetime: GalleryPage uses it as the key, so a new
  // address mounts a new preview and player.
  const video = useVideoPlayback(address)
  const fullScreen = useFullScreen(video.player)
  const view = useStopMediaOnUnmount()
  // The duration is still 0 in this state, so the bar has no range to seek in and its controls are
  // disabled.
  const isLoading = video.status === "loading"

  // This return must stay below the hooks, since React needs the same hooks to run in every
  // render.
  if (video.status === "failed") return <NoPreviewPanel icon="video-outline" />
  return (
    <View ref={view} testID="gallery.video" className="flex-1" style={{ paddingTop: headerHeight }}>
      <View className="flex-1">
        <VideoView
          {...fullScreen.viewProps}
          player={video.player}
          style={styles.video}
          contentFit="contain"
          playsInline
          allowsPictureInPicture={false}
          startsPictureInPictureAutomatically={false}
          allowsVideoFrameAnalysis={false}
          crossOrigin="anonymous"
          useExoShutter={false}
        />
      </View>
      <ControlBar
        currentTime={video.currentTime}
        duration={video.duration}
        playing={video.playing}
        disabled={isLoading}
        onSeek={video.seek}
        onTogglePlay={video.toggle}
      >
        <ControlButton
          testID="gallery.fullScreen"
          icon="fullscreen"
          label={translateMemoized("drive.list.item.menu.open")}
          disabled={isLoading}
          onPress={fullScreen.enter}
        />
      </ControlBar>
      {isLoading && <LoadingCover type="video" />}
    </View>
  )
}

const styles = StyleSheet.create({
  // Set the size explicitly, because a browser's video element otherwise takes the size of its content.
  video: { position: "absolute", width: "100%", height: "100%" }
})
