import { settings } from "@/settings"
import type { MessageLinkType } from "../links"
import { UrlUtils } from "./urlUtils"

const { video, videoShort, webApp, drive } = settings.hosts

const GENUINE_HOSTS: Partial<Record<MessageLinkType, string[]>> = {
  youtubeEmbed: [video, `www.${video}`, videoShort, `www.${videoShort}`],
  orvexEmbed: [webApp, drive]
}

/**
 * A link gets its type from a host name anywhere in its text, even in the path of another site. Such a link must not
 * get that host's card, which hides the address and would open the other site.
 */
export function isDisguised(link: string, type: MessageLinkType): boolean {
  const hosts = GENUINE_HOSTS[type]
  return hosts !== undefined && !hosts.includes(UrlUtils.parseUrl(link)?.host ?? "")
}
