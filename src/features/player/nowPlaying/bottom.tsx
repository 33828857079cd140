/*
 * Floats a compact player bar over a screen while a track is shown, and gives lists the matching
 * space at their end. Bar and spacing both depend on the same track selector, and the cover size
 * feeds into both, so a change to the bar's layout has to be carried over to the height
 * calculation. Pressing the bar opens the full player, while its button toggles playback in place.
 */
import { memo, type ReactNode } from "react"
import { router, usePathname } from "expo-router"
import { StyleSheet, View } from "react-native"
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { BlurView } from "@/ui/blurView"
import { Container } from "@/ui/container"
import { Touchable } from "@/ui/controls/touchable"
import { BottomOverlayHeight } from "@/ui/lists/bottomOverlay"
import { rowRole } from "@/ui/lists/rowRole"
import { ProgressIndicator } from "@/ui/progressIndicator"
import { useTextScale } from "@/ui/useTextScale"
import { useTrackPlayerControls } from "../useTrackPlayerControls"
import { selectShownTrack, useTrackPlayerState } from "../useTrackPlayerState"
import { PlayPauseButton } from "./playPauseButton"
import { titleOf, TrackSummary } from "./trackSummary"
import { useStateInView } from "./useStateInView"

/**
 * Compared as prefixes of the path: "/settings" also hides the bar on any path that continues it,
 * whereas "/notes/" with its slash leaves it visible on "/notes" itself.
 */
const HIDDEN_BELOW = ["/notes/", "/settings", "/photosSettings"]
const COVER_SIZE = 36
/** The height that margins, padding and the progress line add to the bar's two lines of text. */
const FRAME_HEIGHT = 36

/** The mini player, which floats over the bottom of a tab. */
export const Bottom = memo(function Bottom() {
  const track = useTrackPlayerState(selectShownTrack)
  // Read here as well as in the button, because the press handler drops presses while a track
  // loads.
  const isLoading = useTrackPlayerState(state => state.isLoading)
  const { togglePlay } = useTrackPlayerControls()
  const path = usePathname()
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!track || HIDDEN_BELOW.some(prefix => path.startsWith(prefix))) return null

  return (
    <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(150)} style={styles.frame}>
      <Container className="flex-none">
        <Touchable
          testID="trackPlayer.bottom"
          {...rowRole(true, titleOf(track))}
          pressDelay={100}
          className="rounded-xl border border-grey5 shadow-md"
          onPress={() => router.push("/trackPlayer")}
        >
          <BlurView className="bg-card">
            <View className="flex-row items-center gap-4 p-2">
              <TrackSummary coverSize={COVER_SIZE} iconSize={16} />
              <PlayPauseButton
                variant="plain"
                className="-m-1 shrink-0"
                onPress={() => isLoading || void togglePlay()}
              />
            </View>
            <Progress />
          </BlurView>
        </Touchable>
      </Container>
    </Animated.View>
  )
})
export default Bottom

/** Makes the lists inside it leave room for the mini player below their last row. */
export function RoomForBottom({ children }: { children: ReactNode }) {
  const hasTrack = useTrackPlayerState(state => selectShownTrack(state) !== null)
  // The cover sets the minimum: at text scale 1 or below the height is 36 + 36 = 72. At 1.5 the
  // text outgrows the cover, which gives 36 + 54 = 90.
  const height = FRAME_HEIGHT + COVER_SIZE * Math.max(1, useTextScale())
  return <BottomOverlayHeight value={hasTrack ? height : 0}>{children}</BottomOverlayHeight>
}

/**
 * Kept apart from the bar so that a progress tick re-renders this line and not the cover, the
 * title and the blur.
 */
function Progress() {
  return (
    <ProgressIndicator
      aria-hidden
      value={useStateInView("progressNormalized")}
      className="h-0.5 rounded-none"
      progressClassName="bg-foreground"
      trackClassName="bg-muted/50"
    />
  )
}

const styles = StyleSheet.create({ frame: { position: "absolute", left: 8, right: 8, bottom: 8, zIndex: 50 } })
