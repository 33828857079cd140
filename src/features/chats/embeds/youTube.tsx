/*
 * Shows a video link as a card with the video's title, author and still. The id parsed from the
 * link drives the query, and the card replaces the plain fallback only once that query has
 * succeeded. The whole card is one pressable that opens the original link.
 */
import { View } from "react-native"
import { openURL } from "@/core/services/openURL"
import { Text } from "@/ui/text"
import { parseYouTubeVideoId } from "../links"
import { CardPressable } from "./cardPressable"
import { consumingPress } from "./consumingPress"
import { Fallback } from "./fallback"
import { PlayablePicture } from "./playablePicture"
import { useChatEmbedYouTubeQuery } from "./queries/youTube"
import { useChatEmbedContainerStyle } from "./useChatEmbedContainerStyle"

/** The video site's name, which is the same in every language. */
const SITE_NAME = "YouTube"

/** The card for a video of the video site. A press opens it outside the app. */
export function YouTube({ link }: { link: string }) {
  const containerStyle = useChatEmbedContainerStyle()
  // An empty id marks a link in which no video was recognized. It disables the query, whose fetch
  // would throw for it.
  const videoId = parseYouTubeVideoId(link) ?? ""
  const { status, data: video } = useChatEmbedYouTubeQuery({ videoId }, { enabled: videoId !== "" })

  // Comes after all hooks, since React needs the same hooks to run in each render. It covers
  // loading, failure and a link without an id alike.
  if (status !== "success") return <Fallback link={link} />
  return (
    <CardPressable
      role="link"
      className="mt-2 gap-2 self-stretch rounded-lg border-l-2 border-red-500 bg-grey6 p-2"
      style={containerStyle}
      onPress={consumingPress(() => void openURL(link))}
    >
      <Text variant="caption1" numberOfLines={1} className="text-link">
        {SITE_NAME}
      </Text>
      <Text variant="subhead" numberOfLines={2}>{`${video.title} - ${video.author_name}`}</Text>
      <View className="aspect-video overflow-hidden rounded-lg bg-background">
        <PlayablePicture uri={video.thumbnail_url} />
      </View>
    </CardPressable>
  )
}
