/*
 * Picks the card for a link by what the metadata query answers. Files go to the matching entry of
 * `FILE_CARDS`, pages to a card with title, description and picture, and everything else stays a
 * bare link.
 */
import { useState } from "react"
import { processColor, StyleSheet } from "react-native"
import { openURL } from "@/core/services/openURL"
import { CachedImage } from "@/ui/cachedImage"
import { consumingPress } from "./consumingPress"
import { Fallback } from "./fallback"
import { FILE_CARDS } from "./fileCards"
import { Outer } from "./outer"
import { useChatEmbedParsedPageMetadataQuery } from "./queries/parsedPageMetadata"
import type { PageMetadataSummary } from "./webpage/webpageMetadata"

/** The card for a link to a foreign host: a file, or a web page that has a title and a description. */
export function Fetch({ link }: { link: string }) {
  const { data: answer } = useChatEmbedParsedPageMetadataQuery({ link })
  // A missing answer covers both a running and a failed query.
  if (!answer || answer.type === "error" || answer.type === "text") return <Fallback link={link} />
  if (answer.type === "html") return <PageCard link={link} page={answer.metadata} />
  const Card = FILE_CARDS[answer.type]
  // The key mounts a fresh card when the link changes, so a failure or a started player does not
  // carry over.
  return <Card key={link} link={link} source={answer.uri} name={lastSegment(link)} />
}

function PageCard({ link, page }: { link: string; page: PageMetadataSummary }) {
  const { title, description, image, themeColor } = page
  // Holds the URL that failed instead of a flag, so a different picture still gets its chance.
  const [failedImage, setFailedImage] = useState<string>()
  if (!title || !description) return <Fallback link={link} />
  // The page supplies its own theme colour, which may be unreadable. `processColor` gives a number
  // only for a valid one; otherwise `Outer` uses its grey.
  return (
    <Outer
      above={<Fallback link={link} />}
      title={title}
      description={description}
      leftBorderColor={typeof processColor(themeColor) === "number" ? themeColor : undefined}
      onPress={consumingPress(() => void openURL(link))}
    >
      {image && image !== failedImage ? (
        <CachedImage
          source={{ uri: image }}
          cachePolicy="dataCache"
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
          onFailure={() => setFailedImage(image)}
        />
      ) : null}
    </Outer>
  )
}

const lastSegment = (link: string): string => link.split("/").filter(Boolean).pop() ?? link
