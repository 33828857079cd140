import type { ComponentType } from "react"
import type { PreviewType } from "@/core/utils/previewType"
import { AudioEmbed } from "./audioEmbed"
import { Code, DOCX, PDF } from "./documentCards"
import { ImageEmbed } from "./imageEmbed"
import { VideoEmbed } from "./videoEmbed"

export interface FileCardProps {
  /** The link as it is written in the message. */
  link: string
  /** The URL from which the file is loaded. It never changes while the card is mounted. */
  source: string
  name: string
  /** The file's size, which is unknown for files on external hosts. */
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
