/*
 * Shows an audio file as a card with a play button, in two stages. The first stage is a plain
 * frame with a name; a press swaps it for a second component that owns the player and adds a seek
 * bar. Once that player sounds, the app's track player is stopped, and if the file fails to load,
 * the bare link takes the card's place.
 */
import { type ReactNode, useEffect, useState } from "react"
import { Pressable, View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { SeekBar } from "@/features/items/seekBar"
import { useAudioPreview } from "@/features/items/useAudioPreview"
import { useTrackPlayerControls } from "@/features/player/useTrackPlayerControls"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import { CardPressable } from "./cardPressable"
import { consumingPress } from "./consumingPress"
import { Fallback } from "./fallback"
import type { FileCardProps } from "./fileCards"
import { useChatEmbedContainerStyle } from "./useChatEmbedContainerStyle"

/** A sound that plays inside the conversation. Nothing is loaded until the first press. */
export function AudioEmbed(props: FileCardProps) {
  // This never goes back to false, so the player stays mounted until the card itself goes away or
  // is replaced.
  const [activated, setActivated] = useState(false)
  if (activated) return <WithAudioPlayer {...props} />
  return (
    <Frame>
      <View className="flex-row items-center gap-2">
        <PlayButton state="play" onPress={() => setActivated(true)} />
        <Name name={props.name} />
      </View>
    </Frame>
  )
}

/**
 * The player's hook lives in this separate component because hooks cannot be called conditionally;
 * mounting it is what starts the work.
 */
function WithAudioPlayer({ link, source, name }: FileCardProps) {
  const audio = useAudioPreview(source, { restartWithin: 1 })
  const { stop } = useTrackPlayerControls()
  const isSounding = audio.isLoaded && audio.playing
  // Runs when sound starts, including after a pause, so the preview and the track player do not
  // play over each other. Rendering position updates does not repeat it.
  useEffect(() => {
    if (isSounding) void stop()
  }, [isSounding, stop])

  if (audio.failed) return <Fallback link={link} />
  return (
    <Frame>
      <Name name={name} />
      <View className="flex-row items-center gap-2">
        <PlayButton state={audio.isLoaded ? (audio.playing ? "pause" : "play") : "loading"} onPress={audio.toggle} />
        <SeekBar
          label={name}
          currentTime={audio.currentTime}
          duration={audio.duration}
          disabled={!audio.isLoaded}
          onSeek={time => audio.seek(time, { play: false })}
        />
      </View>
    </Frame>
  )
}

/**
 * The frame of an audio card. It swallows presses, or a tap on the slider would also open the message's action sheet.
 */
function Frame({ children }: { children: ReactNode }) {
  // With `accessible` off, the frame does not merge its children into one element for screen
  // readers, so the button and the slider stay reachable on their own.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      className="self-stretch rounded-lg bg-grey6 p-2"
      style={useChatEmbedContainerStyle()}
      onPress={consumingPress()}
    >
      {children}
    </Pressable>
  )
}

const Name = ({ name }: { name: string }) => (
  <Text variant="subhead" numberOfLines={1} ellipsizeMode="middle" className="min-w-0 shrink">
    {name}
  </Text>
)

/**
 * The play and pause states name their icon directly: "pause" gives "pause-circle-outline". While
 * loading, a spinner replaces the icon, but the label stays that of play and presses still reach
 * `onPress`.
 */
function PlayButton({ state, onPress }: { state: "play" | "pause" | "loading"; onPress: () => void }) {
  const { colors } = useColorScheme()
  return (
    <CardPressable
      role="button"
      aria-label={translateMemoized(state === "pause" ? "transfers.transfer.pause" : "trackPlayer.item.menu.play")}
      aria-busy={state === "loading"}
      // The touch area is larger than the symbol, and the negative margin gives that space back to the layout.
      className="-m-2 h-12 w-12 items-center justify-center"
      onPress={consumingPress(onPress)}
    >
      {state === "loading" ? (
        <ActivityIndicator color={colors.foreground} />
      ) : (
        <Icon name={`${state}-circle-outline`} size={32} />
      )}
    </CardPressable>
  )
}
