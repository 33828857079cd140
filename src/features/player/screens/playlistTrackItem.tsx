/*
 * Renders one track of a playlist with its cover, title and artist, and marks it while it plays.
 * The tags come from the metadata stored under the file's uuid, with the file's own name and size
 * as fallbacks. Taps and menu actions go to the playlist service and show their errors here,
 * whereas dragging is left to the handlers that the reorderable list passes in.
 */
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { useStoredRecord } from "@/core/storage/mmkvInstance"
import { translateMemoized } from "@/core/text/i18n"
import { formatBytes } from "@/core/utils/formatBytes"
import { ListItem } from "@/ui/lists/listItem"
import type { DragHandlers } from "@/ui/lists/reorderableList"
import { Cover } from "../cover"
import { findCover, getTrackMetadataKeyFromUUID, type TrackPlayerFileMetadata } from "../playback/trackMetadata"
import type { Playlist, PlaylistFile } from "../playlists/playlistSchema"
import { playlistsService } from "../playlists/playlistsService"
import { useTrackPlayerState } from "../useTrackPlayerState"
import { ActionsButton, ROW_LAYOUT, showActions } from "./rowParts"

interface PlaylistTrackItemProps {
  playlist: Playlist
  file: PlaylistFile
  /**
   * Spread onto the row after the shared layout but before the row's own props, so `onPress` below
   * wins over a handler of the same name.
   */
  dragHandlers: DragHandlers
}

/** The row of a track. A tap plays the playlist from here, and a long press starts dragging the row. */
export function PlaylistTrackItem({ playlist, file, dragHandlers }: PlaylistTrackItemProps) {
  // Title and artist fall back separately. A track with a title but no artist shows that title
  // above its file size.
  const [metadata] = useStoredRecord<TrackPlayerFileMetadata>(getTrackMetadataKeyFromUUID(file.uuid))
  // Only the file is compared, not the playlist, so the track is also marked while it plays from
  // another playlist that contains it.
  const isPlaying = useTrackPlayerState(({ playingTrack }) => playingTrack?.file.uuid === file.uuid)
  return (
    <ListItem
      {...ROW_LAYOUT}
      {...dragHandlers}
      testID={`trackPlayer.track.${file.name}`}
      item={{ title: metadata?.title ?? file.name, subTitle: metadata?.artist ?? formatBytes(file.size) }}
      subTitleEllipsizeMode="middle"
      titleClassName={isPlaying ? "text-primary" : undefined}
      onPress={() => void playlistsService.play(playlist, file).catch(showError)}
      leftView={
        <View className="justify-center px-4">
          <Cover
            uri={findCover(metadata?.picture)?.uri}
            size={36}
            iconSize={16}
            className={isPlaying ? "border border-primary" : undefined}
          />
        </View>
      }
      rightView={
        <ActionsButton name={file.name} onPress={() => void showTrackActions(playlist, file).catch(showError)} />
      }
    />
  )
}

const showTrackActions = (playlist: Playlist, file: PlaylistFile) =>
  showActions(file.name, translateMemoized("trackPlayer.playlist.item.menu.cancel"), [
    {
      title: translateMemoized("trackPlayer.playlist.item.menu.play"),
      icon: "play",
      // Queues the whole playlist and starts at this track, as a tap on the row does.
      run: () => playlistsService.play(playlist, file)
    },
    {
      title: translateMemoized("trackPlayer.playlist.item.menu.addToPlaylist"),
      icon: "playlist-plus",
      // The service lets the user choose the target playlists and skips those that already have
      // the track.
      run: () => playlistsService.addToPlaylists(file)
    },
    {
      title: translateMemoized("trackPlayer.playlist.item.menu.addToQueue"),
      icon: "playlist-play",
      // The list of one file replaces the default, which would queue the whole playlist.
      run: () => playlistsService.addToQueue(playlist, [file])
    },
    {
      title: translateMemoized("trackPlayer.playlist.item.menu.removeFromPlaylist"),
      icon: "playlist-remove",
      destructive: true,
      // Matches by uuid and, unlike deleting a playlist, asks for no confirmation.
      run: () => playlistsService.removeTrack(playlist, file)
    }
  ])
