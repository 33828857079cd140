import type { ComponentType } from "react"
import type { PreviewType } from "@/core/utils/previewType"
import { AudioEmbed } from "./audioEmbed"
import { Code, DOCX, PDF } from "./documentCards"
import { ImageEmbed } from "./imageEmbed"
import { VideoEmbed } from "./videoEmbed"

export interface FileCardProps {
  /** The link as it stands in the message. */
  link: string
  /** Where the content is read from. It never changes while the card is mounted. */
  source: string
  name: string
  /** Unknown for files on foreign hosts. */
  size?: number
}

export const FILE_CARDS = {
  image: ImageEmbed,
  video: VideoEmbed,
  audio: AudioEmbed,
  pdf: PDF,
  docx: DOCX,
  code: Code,
  text: Code
} satisfies Record<Exclude<PreviewType, "unknown">, ComponentType<FileCardProps>>
