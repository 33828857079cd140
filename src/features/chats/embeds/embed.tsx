import { type ComponentType, memo } from "react"
import type { MessageLinkType } from "../links"
import { Fallback } from "./fallback"
import { Fetch } from "./fetch"
import { isDisguised } from "./isDisguised"
import { PublicLinkEmbed } from "./publicLinkEmbed"
import { YouTube } from "./youTube"

const CARDS = {
  youtubeEmbed: YouTube,
  orvexEmbed: PublicLinkEmbed,
  fetch: Fetch
} satisfies Record<MessageLinkType, ComponentType<{ link: string }>>

/** Shows the card for a link. Every card shows the bare link until it has its data, and whenever it gets none. */
export const Embed = memo(function Embed({ link, type }: { link: string; type: MessageLinkType }) {
  if (link === "" || link.startsWith("http://")) return null
  const Card = isDisguised(link, type) ? Fallback : CARDS[type]
  return <Card link={link} />
})
