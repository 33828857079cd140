import { useState } from "react"
import { consumingPress } from "./consumingPress"
import { Fallback } from "./fallback"
import type { FileCardProps } from "./fileCards"
import { openInGallery } from "./openInGallery"
import { Outer } from "./outer"
import { PlayablePicture } from "./playablePicture"
import { useChatEmbedVideoThumbnailQuery, videoThumbnailURL } from "./queries/videoThumbnail"

/** A still of the video with its name. A press plays it in the gallery. */
export function VideoEmbed({ link, source, name }: FileCardProps) {
  const frame = useChatEmbedVideoThumbnailQuery({ link, name })
  const [wasMissing, setWasMissing] = useState(false)

  if (frame.status !== "success") return <Fallback link={link} />
  return (
    <Outer title={name} titleClassName="text-foreground" onPress={consumingPress(() => openInGallery("video", source))}>
      <PlayablePicture
        // If the thumbnail file was deleted, the query recreates it under the same name, so remount the picture to
        // reload it.
        key={wasMissing ? frame.dataUpdatedAt : undefined}
        uri={videoThumbnailURL(frame.data)}
        onFailure={() => setWasMissing(true)}
      />
    </Outer>
  )
}
