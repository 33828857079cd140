import { useMemo } from "react"
import { useHTTPServer } from "@/core/worker/useHTTPServer"
import { parseOrvexPublicLink } from "../links"
import { Directory } from "./documentCards"
import { Fallback } from "./fallback"
import { FILE_CARDS } from "./fileCards"
import { useChatEmbedOrvexPublicLinkInfoQuery } from "./queries/publicLinkInfo"

/** The card for a file or folder behind one of the platform's own public links. */
export function PublicLinkEmbed({ link }: { link: string }) {
  const publicLink = useMemo(() => parseOrvexPublicLink(link), [link])
  const { status, data: linked } = useChatEmbedOrvexPublicLinkInfoQuery(
    { publicLink },
    { enabled: publicLink !== null }
  )
  const server = useHTTPServer()

  if (!publicLink || status !== "success" || !linked) return <Fallback link={link} />
  if (linked.type === "directory") return <Directory link={link} linkUUID={publicLink.uuid} info={linked.data.info} />

  const { info, previewType } = linked.data
  const source = server.buildStreamURL({ ...info, key: publicLink.key })
  if (source === null || !(info.size > 0)) return <Fallback link={link} />
  const Card = FILE_CARDS[previewType]
  // The key remounts the card when its URL changes, which clears an error caused by the previous stream server.
  return <Card key={source} link={link} source={source} name={info.name} size={info.size} />
}
