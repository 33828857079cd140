/*
 * Lays out one link of a message together with the text that follows it. The context hands that
 * text down to whatever `Embed` renders, and its callback reports back whether the bare link is on
 * screen. The text therefore shows once: beside the link, or below the card that has replaced it.
 */
import { memo, type ReactNode, useContext, useMemo, useState } from "react"
import { type LayoutChangeEvent, View } from "react-native"
import { Text } from "@/ui/text"
import { Embed } from "../embeds/embed"
import { FollowingText } from "../embeds/followingText"
import { IsPreviewContext } from "../embeds/useChatEmbedContainerStyle"
import { getMessageLinkType } from "../links"
import { useChatsStore } from "../useChatsStore"

/** The row that holds a link's card. Its width becomes the width of all cards. */
export const Link = memo(function Link({ link, following }: { link: string; following?: ReactNode }) {
  const isPreview = useContext(IsPreviewContext)
  const [isLinkShown, setIsLinkShown] = useState(false)
  const context = useMemo(() => (following ? { text: following, onShownChange: setIsLinkShown } : null), [following])
  return (
    <View className="gap-1 self-stretch" onLayout={isPreview ? undefined : storeWidth}>
      <FollowingText value={context}>
        <Embed link={link} type={getMessageLinkType(link)} />
      </FollowingText>
      {following && !isLinkShown ? <Text variant="subhead">{following}</Text> : null}
    </View>
  )
})

function storeWidth({ nativeEvent: { layout } }: LayoutChangeEvent): void {
  // Rounding turns 359.6 and 360.2 both into 360, so tiny layout differences do not write to the
  // store again. A width of 0 is ignored.
  const width = Math.round(layout.width)
  const { embedContainerWidth, setEmbedContainerWidth } = useChatsStore.getState()
  if (width > 0 && width !== embedContainerWidth) setEmbedContainerWidth(width)
}
