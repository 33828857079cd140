/*
 * Provides the controls shared by the media previews: a seek bar above a row with a caller's
 * button and the play button. The bar holds no playback state and reports every action through
 * callbacks. It publishes its measured height, including the bottom safe area, in the preview
 * metrics store.
 */
import { type ReactNode, useEffect } from "react"
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { COLORS } from "@/ui/colors"
import { Button } from "@/ui/controls/button"
import { Icon, type IconName } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { SeekBar } from "../seekBar"
import { usePreviewMetrics } from "./usePreviewMetrics"

interface ControlBarProps {
  currentTime: number
  duration: number
  playing: boolean
  disabled: boolean
  onSeek: (time: number) => void
  onTogglePlay: () => void
  /** The button at the start of the bar's second row. */
  children: ReactNode
}

/** The bar below a video or a sound. */
export function ControlBar({ playing, disabled, onTogglePlay, children, ...seekBar }: ControlBarProps) {
  // The properties not named above, which are the times and `onSeek`, go to the seek bar
  // unchanged.
  const { isDarkColorScheme } = useColorScheme()
  // The slider is white only in the dark scheme, because it would be invisible on the light card.
  const sliderColor = isDarkColorScheme ? COLORS.white : undefined
  const playLabel = translateMemoized("trackPlayer.item.menu.play")
  // Resets the height on unmount. Otherwise the store would keep the height of a bar that is gone.
  useEffect(() => () => usePreviewMetrics.setState({ controlBarHeight: 0 }), [])

  return (
    <View
      testID="gallery.controls"
      className="bg-card px-safe pb-safe"
      onLayout={({ nativeEvent }) => usePreviewMetrics.setState({ controlBarHeight: nativeEvent.layout.height })}
    >
      <View className="min-h-12 px-4">
        <SeekBar
          {...seekBar}
          label={playLabel}
          disabled={disabled}
          minimumTrackTintColor={sliderColor}
          thumbTintColor={sliderColor}
        />
      </View>
      <View className="min-h-14 flex-row items-center justify-between border-t border-separator px-4">
        {children}
        <ControlButton
          icon={playing ? "pause" : "play"}
          label={playing ? translateMemoized("transfers.transfer.pause") : playLabel}
          disabled={disabled}
          onPress={onTogglePlay}
        />
      </View>
    </View>
  )
}

interface ControlButtonProps {
  icon: IconName
  label: string
  disabled: boolean
  testID?: string
  onPress: () => void
}

/**
 * `button` passes on `disabled`, `testID` and `onPress`. The label is needed for screen readers,
 * because the button shows nothing but an icon.
 */
export function ControlButton({ icon, label, ...button }: ControlButtonProps) {
  const { colors } = useColorScheme()
  return (
    <Button {...button} variant="plain" size="icon" aria-label={label}>
      <Icon name={icon} color={colors.primary} />
    </Button>
  )
}
