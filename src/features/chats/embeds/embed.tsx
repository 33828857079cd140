import { memo } from "react"
import type { MessageLinkType } from "../links"
import { Fallback } from "./fallback"

/** Shows the card for a link. No type of link has a card of its own yet. */
export const Embed = memo(function Embed({ link }: { link: string; type: MessageLinkType }) {
  return link === "" || link.startsWith("http://") ? null : <Fallback link={link} />
})
