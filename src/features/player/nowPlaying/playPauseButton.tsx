/*
 * Renders the play or pause button that both the mini player and the toolbar use. It reads loading
 * and playing from the player's state itself, but leaves the press handling to the caller.
 */
import { translateMemoized } from "@/core/text/i18n"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Button } from "@/ui/controls/button"
import type { TouchableProps } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { useTrackPlayerState } from "../useTrackPlayerState"

/** Shows a spinner while a track loads. */
export function PlayPauseButton({ variant, ...props }: TouchableProps & { variant: "plain" | "primary" }) {
  const { colors } = useColorScheme()
  const isLoading = useTrackPlayerState(state => state.isLoading)
  const isPlaying = useTrackPlayerState(state => state.isPlaying)
  // The caller's props are spread last, so they can replace the label and busy state set here.
  // Loading wins over playing for the picture, while the label keeps naming the action that
  // follows from isPlaying.
  return (
    <Button
      variant={variant}
      size="icon"
      aria-label={translateMemoized(isPlaying ? "transfers.transfer.pause" : "trackPlayer.item.menu.play")}
      aria-busy={isLoading}
      {...props}
    >
      {isLoading ? (
        <ActivityIndicator
          aria-hidden
          size="small"
          color={variant === "plain" ? colors.foreground : colors.background}
        />
      ) : (
        <Icon name={isPlaying ? "pause" : "play"} size={20} />
      )}
    </Button>
  )
}
