/*
 * Lays out the cover beside two lines of text for the shown track, and supplies the title text
 * that the mini player also uses as its row label. Both text helpers accept a missing track, so
 * the summary can render with an empty queue.
 */
import { View } from "react-native"
import { translateMemoized } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"
import { Text } from "@/ui/text"
import { Cover } from "../cover"
import type { TrackPlayerTrack } from "../playback/storedState"
import { findCover } from "../playback/trackMetadata"
import { selectShownTrack, useTrackPlayerState } from "../useTrackPlayerState"

/** The cover, title and artist of the playing track. */
export function TrackSummary({ coverSize, iconSize }: { coverSize: number; iconSize: number }) {
  const track = useTrackPlayerState(selectShownTrack)
  // An error replaces the second line only; the title stays, so the user sees which track failed.
  const hasFailed = useTrackPlayerState(state => state.isError)
  return (
    <View className="min-w-0 flex-1 flex-row items-center gap-3">
      <Cover uri={findCover(track?.artwork)?.uri} size={coverSize} iconSize={iconSize} />
      {/* "items-start" keeps right-to-left titles on the same left edge as all others. */}
      <View className="min-w-0 flex-1 items-start">
        <Text numberOfLines={1} ellipsizeMode="middle" className="max-w-full text-sm font-bold">
          {titleOf(track)}
        </Text>
        <Text
          variant="caption1"
          numberOfLines={1}
          ellipsizeMode="middle"
          className={hasFailed ? "max-w-full text-destructive" : "max-w-full text-muted-foreground"}
        >
          {hasFailed ? translateMemoized("errors.trackCannotBePlayed") : subtitleOf(track)}
        </Text>
      </View>
    </View>
  )
}

export function titleOf(track: TrackPlayerTrack | null): string {
  if (!track) return translateMemoized("trackPlayer.bottom.noTrackQueued")
  if (!track.title) return translateMemoized("trackPlayer.bottom.unknownTitle")
  // Title "Intro" with album "Live" gives "Intro - Live". An empty album is left out together with
  // its dash.
  return track.album ? `${track.title} - ${track.album}` : track.title
}

/**
 * The file size stands in when the artist is null or undefined. An empty artist string is kept as
 * it is, whereas an empty title above counts as missing.
 */
const subtitleOf = (track: TrackPlayerTrack | null): string =>
  track ? (track.artist ?? formatBytes(track.file.size)) : "N/A"
