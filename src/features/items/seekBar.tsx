import { useMemo } from "react"
import { View } from "react-native"
import { Gesture, GestureDetector } from "react-native-gesture-handler"
import { formatSecondsToMMSS } from "@/core/utils/times"
import { Slider, type SliderProps } from "@/ui/controls/slider"
import { Text } from "@/ui/text"

interface SeekBarProps extends Pick<SliderProps, "disabled" | "minimumTrackTintColor" | "thumbTintColor"> {
  /** The accessible name of the slider. */
  label: string
  /** The playback position in seconds. `duration` and the argument of `onSeek` are in seconds too. */
  currentTime: number
  duration: number
  onSeek: (time: number) => void
}

/** The elapsed time, a slider and the duration of a video or sound. */
export function SeekBar({ label, currentTime, duration, onSeek, ...slider }: SeekBarProps) {
  // Dragging the thumb must not also swipe the chat message that the slider is in.
  const keepDrag = useMemo(() => Gesture.Native().shouldActivateOnStart(true).disallowInterruption(true), [])
  return (
    <View className="grow flex-row items-center gap-2">
      <Time testID="seekBar.time" seconds={currentTime} />
      <GestureDetector gesture={keepDrag}>
        <Slider
          {...slider}
          aria-label={label}
          style={{ flex: 1 }}
          value={duration > 0 ? (currentTime / duration) * 100 : 0}
          minimumValue={0}
          maximumValue={100}
          step={0.1}
          tapToSeek
          onSlidingComplete={percent => onSeek((percent / 100) * duration)}
        />
      </GestureDetector>
      <Time testID="seekBar.duration" seconds={duration} />
    </View>
  )
}

const Time = ({ seconds, testID }: { seconds: number; testID: string }) => (
  <Text testID={testID} variant="caption1" className="text-muted-foreground tabular-nums">
    {formatSecondsToMMSS(seconds)}
  </Text>
)
