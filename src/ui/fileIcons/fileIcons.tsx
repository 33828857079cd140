/*
 * Draws a file's icon by the kind that its name gives, and a folder in its stored colour. The
 * kinds come from a separate table without any drawings, and this code adds the component for each
 * of them.
 */
import { type ComponentType, memo, useMemo } from "react"
import Svg, { type SvgProps } from "react-native-svg"
import { directoryColorToHex, shadeColor } from "./directoryColor"
import * as art from "./fileArtwork"
import { type FileKind, fileKindOf } from "./fileKinds"

export { FolderIcon } from "./fileArtwork"

/**
 * The `satisfies` check makes a kind without an icon a compile error, so the lookup below needs no
 * fallback of its own.
 */
const ICONS = {
  apk: art.ApkFileIcon,
  archive: art.ArchiveFileIcon,
  audio: art.AudioFileIcon,
  cad: art.CadFileIcon,
  code: art.CodeFileIcon,
  diskImage: art.DiskImageFileIcon,
  document: art.DocumentFileIcon,
  executable: art.ExecutableFileIcon,
  image: art.ImageFileIcon,
  ipa: art.IpaFileIcon,
  other: art.DefaultFileIcon,
  pdf: art.PdfFileIcon,
  presentation: art.PresentationFileIcon,
  psd: art.PsdFileIcon,
  spreadsheet: art.SpreadsheetFileIcon,
  text: art.TextFileIcon,
  video: art.VideoFileIcon
} satisfies Record<FileKind, ComponentType<SvgProps>>

/** The icon of a file's type. */
export const FileNameToSVGIcon = memo(function FileNameToSVGIcon({ name, ...props }: SvgProps & { name: string }) {
  const Icon = ICONS[fileKindOf(name)]
  return <Icon {...props} />
})

interface ColoredFolderProps {
  /** The folder's colour as the platform stores it. */
  color?: string | null
  width?: number | string
  height?: number | string
}

export const ColoredFolderSVGIcon = memo(function ColoredFolderSVGIcon({ color, width, height }: ColoredFolderProps) {
  const shapes = useMemo(() => {
    if (!color || color === "default") return art.folder("#85BCFF", "#5398DF")
    const front = directoryColorToHex(color)
    // The tab is the front divided by 1.3 per channel: "blue" gives #037aff in front and #025ec4
    // behind.
    return art.folder(front, shadeColor(front, 1.3))
  }, [color])
  // The default width is 1228 / 1024 = 1.19921875 times the height, the proportions of the
  // viewBox. Because of `||`, a size of 0 or an empty string also gives the default.
  return (
    <Svg viewBox="0 0 1228 1024" width={width || "1.19921875em"} height={height || "1em"} aria-hidden>
      {shapes}
    </Svg>
  )
})
