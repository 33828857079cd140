/*
 * Shows the full set of playback controls and publishes its own measured height for the lists
 * behind it. Player state decides whether the controls are disabled or merely locked, and one
 * helper applies both rules to the buttons. The position slider gets the same two flags but
 * handles its own seeking. The stored height leaves out the bottom inset, and useToolbarHeight
 * reads it back under the same key.
 */
import { memo, useEffect, useRef } from "react"
import { View } from "react-native"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { type TextKey, translateMemoized } from "@/core/text/i18n"
import { formatSecondsToMMSS } from "@/core/utils/times"
import { BlurView } from "@/ui/blurView"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Slider } from "@/ui/controls/slider"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { useDimensions } from "@/ui/useDimensions"
import { useViewLayout } from "@/ui/useViewLayout"
import type { RepeatMode } from "../playback/storedState"
import { useTrackPlayerControls } from "../useTrackPlayerControls"
import { selectShownTrack, useTrackPlayerState } from "../useTrackPlayerState"
import { PlayPauseButton } from "./playPauseButton"
import { TrackSummary } from "./trackSummary"
import { useStateInView } from "./useStateInView"
import { TOOLBAR_HEIGHT_KEY } from "./useToolbarHeight"

/**
 * One press moves from off to track, the next to queue. Queue has no entry, so the fallback at the
 * button leads back to off and closes the cycle.
 */
const NEXT_REPEAT_MODE: Partial<Record<string, RepeatMode>> = { off: "track", track: "queue" }
/**
 * Any mode without an entry, such as off, gets the "repeatOff" label at the button.
 */
const REPEAT_LABELS: Partial<Record<string, TextKey>> = {
  track: "trackPlayer.bottom.repeatTrack",
  queue: "trackPlayer.bottom.repeatQueue"
}
const PRESS_DELAY_MS = 100

/** The playing track and its controls, over the bottom of the player's screens. */
export const TrackPlayerToolbar = memo(function TrackPlayerToolbar() {
  const { colors } = useColorScheme()
  const { insets } = useDimensions()
  const controls = useTrackPlayerControls()
  const repeatMode = useTrackPlayerState(state => state.repeatMode)
  // An empty queue disables the controls outright, unlike the lock below.
  const isDisabled = useTrackPlayerState(state => state.queue.length === 0)
  // While locked, the toolbar ignores presses but is not greyed out, or it would flicker with every change of track.
  const isLocked = useTrackPlayerState(state => state.isLoading || !selectShownTrack(state))

  const view = useRef<View>(null)
  const { layout, onLayout } = useViewLayout(view)
  // A height of 0 is skipped, so the value stored earlier survives until there is a real
  // measurement. With a layout of 200 and an inset of 34, 166 is stored.
  useEffect(() => {
    if (layout.height > 0) mmkvInstance.set(TOOLBAR_HEIGHT_KEY, layout.height - insets.bottom)
  }, [layout.height, insets.bottom])

  // Builds the shared press props of a button. They are spread after the button's other props, and
  // for the play button they supply the onPress that it lacks.
  const runs = (control: () => Promise<void>) => ({
    disabled: isDisabled,
    pressDelay: PRESS_DELAY_MS,
    // The lock is checked at the press, because the button stays enabled while locked. The promise
    // is deliberately not awaited.
    onPress: () => isLocked || void control()
  })
  // The const assertion keeps "plain" and "icon" as literal types, which a plain object would
  // widen to string.
  const iconButton = { variant: "plain", size: "icon", className: "m-0 h-12 w-12" } as const
  return (
    <View
      ref={view}
      onLayout={onLayout}
      testID="trackPlayer.toolbar"
      className="absolute inset-x-0 bottom-0 overflow-hidden rounded-t-2xl"
    >
      <BlurView className="bg-grey6 pt-4 pb-safe-offset-4">
        <Container className="flex-none">
          <View className="flex-row items-center gap-4 px-4">
            <TrackSummary coverSize={42} iconSize={20} />
            <Button
              variant="plain"
              size="icon"
              aria-label={translateMemoized("trackPlayer.bottom.clearQueue")}
              {...runs(controls.clear)}
            >
              <Icon name="close" />
            </Button>
          </View>
          <Timeline isLocked={isLocked} isDisabled={isDisabled} />
          <View className="flex-row items-center justify-between px-2 pt-1">
            <Button
              {...iconButton}
              aria-label={translateMemoized("trackPlayer.bottom.shuffle")}
              {...runs(controls.shuffle)}
            >
              <Icon name="shuffle" size={32} />
            </Button>
            <Button
              {...iconButton}
              aria-label={translateMemoized("trackPlayer.bottom.previous")}
              {...runs(controls.skipToPrevious)}
            >
              <Icon name="skip-backward" size={32} />
            </Button>
            <PlayPauseButton variant="primary" className="m-0 h-12 w-12" {...runs(controls.togglePlay)} />
            <Button
              {...iconButton}
              aria-label={translateMemoized("trackPlayer.bottom.next")}
              {...runs(controls.skipToNext)}
            >
              <Icon name="skip-forward" size={32} />
            </Button>
            <Button
              {...iconButton}
              aria-label={translateMemoized(REPEAT_LABELS[repeatMode] ?? "trackPlayer.bottom.repeatOff")}
              {...runs(() => controls.setRepeatMode(NEXT_REPEAT_MODE[repeatMode] ?? "off"))}
            >
              <Icon
                name={repeatMode === "track" ? "repeat-once" : "repeat"}
                size={32}
                color={repeatMode === "off" ? colors.foreground : colors.primary}
              />
            </Button>
          </View>
        </Container>
      </BlurView>
    </View>
  )
})

/** The position slider and times. They are a separate component, because only they re-render every second. */
function Timeline({ isLocked, isDisabled }: { isLocked: boolean; isDisabled: boolean }) {
  const { seek } = useTrackPlayerControls()
  const progress = useStateInView("progressNormalized")
  const position = useStateInView("positionSeconds")
  // The slider works in percent, so seeking needs the duration to get back to seconds: releasing
  // it at 50 in a track of 245 seconds gives 122.5, which is rounded to 123. The seek happens on
  // release, not during the drag, and is dropped while locked.
  const duration = useStateInView("durationSeconds")
  return (
    <View className="px-4">
      <Slider
        aria-label={translateMemoized("trackPlayer.bottom.position")}
        minimumValue={0}
        maximumValue={100}
        value={progress}
        disabled={isDisabled}
        onSlidingComplete={percent => isLocked || void seek(Math.round((percent / 100) * duration))}
      />
      <View className="-mt-2 flex-row justify-between" style={{ pointerEvents: "none" }}>
        <Time seconds={isLocked ? 0 : position} />
        <Time seconds={isLocked ? 0 : duration} />
      </View>
    </View>
  )
}

/**
 * Tabular digits share one width, so the text does not shift as the seconds change.
 */
const Time = ({ seconds }: { seconds: number }) => (
  <Text variant="caption1" className="text-muted-foreground tabular-nums">
    {formatSecondsToMMSS(seconds)}
  </Text>
)
