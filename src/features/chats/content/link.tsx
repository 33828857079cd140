import { memo, useContext } from "react"
import { type LayoutChangeEvent, View } from "react-native"
import { Embed } from "../embeds/embed"
import { IsPreviewContext } from "../embeds/useChatEmbedContainerStyle"
import { getMessageLinkType } from "../links"
import { useChatsStore } from "../useChatsStore"

/** The row that holds a link's card. Its width becomes the width of all cards. */
export const Link = memo(function Link({ link }: { link: string }) {
  const isPreview = useContext(IsPreviewContext)
  return (
    <View className="self-stretch" onLayout={isPreview ? undefined : storeWidth}>
      <Embed link={link} type={getMessageLinkType(link)} />
    </View>
  )
})

function storeWidth({ nativeEvent: { layout } }: LayoutChangeEvent): void {
  const width = Math.round(layout.width)
  const { embedContainerWidth, setEmbedContainerWidth } = useChatsStore.getState()
  if (width > 0 && width !== embedContainerWidth) setEmbedContainerWidth(width)
}
