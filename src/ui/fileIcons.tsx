/*
 * Picks the drawing for a file by the extension in its name, and draws a folder in its stored
 * colour. The table of icons and extensions becomes a map once, when the module loads, so a file
 * costs one lookup per render. A folder's colour is turned into a front and a darker tab, and
 * these shapes are kept until the colour changes.
 */
import { memo, useMemo, type ComponentType } from "react"
import Svg, { type SvgProps } from "react-native-svg"
import { extensionOf } from "@/core/utils/fileNames"
import { directoryColorToHex, shadeColor } from "./directoryColor"
import * as art from "./fileArtwork"

export { FolderIcon } from "./fileArtwork"

/**
 * Extensions are written in lower case, without the dot and one space apart. The space after
 * "dart" keeps it from merging with "dockerfile" where the two strings join.
 */
const KINDS: [icon: ComponentType<SvgProps>, extensions: string][] = [
  [art.DiskImageFileIcon, "dmg iso"],
  [art.CadFileIcon, "cad"],
  [art.PsdFileIcon, "psd"],
  [art.ApkFileIcon, "apk"],
  [art.IpaFileIcon, "ipa"],
  [art.TextFileIcon, "txt"],
  [art.PdfFileIcon, "pdf"],
  [art.ImageFileIcon, "gif png jpg jpeg heic webp svg"],
  [art.ArchiveFileIcon, "pkg rar tar zip 7zip"],
  [art.VideoFileIcon, "wmv mov avi mkv webm mp4"],
  [art.AudioFileIcon, "mp3"],
  [
    art.CodeFileIcon,
    "js cjs mjs jsx tsx ts cpp c php htm html5 html css css3 sass xml json sql java kt swift py3 py cmake cs dart " +
      "dockerfile go less yaml vue svelte vbs toml cobol h conf sh rs rb ps1 bat ps protobuf ahk litcoffee coffee proto"
  ],
  [art.ExecutableFileIcon, "jar exe bin"],
  [art.DocumentFileIcon, "doc docx"],
  [art.PresentationFileIcon, "ppt pptx"],
  [art.SpreadsheetFileIcon, "xls xlsx"]
]

const ICONS = new Map<string, ComponentType<SvgProps>>(
  KINDS.flatMap(([icon, extensions]) => extensions.split(" ").map(extension => [`.${extension}`, icon] as const))
)

/** The icon of a file's type. */
export const FileNameToSVGIcon = memo(function FileNameToSVGIcon({ name, ...props }: SvgProps & { name: string }) {
  // "Photo.JPG" is looked up as ".jpg". An extension that is not in the table gives the default
  // icon.
  const Icon = ICONS.get(extensionOf(name.toLowerCase())) ?? art.DefaultFileIcon
  return <Icon {...props} />
})

interface ColoredFolderProps {
  /** As the platform keeps it. */
  color?: string | null
  width?: number | string
  height?: number | string
}

export const ColoredFolderSVGIcon = memo(function ColoredFolderSVGIcon({ color, width, height }: ColoredFolderProps) {
  const shapes = useMemo(() => {
    // Sent through the conversion below, "default" would get the same front but a tab in #6691c4
    // instead of #5398DF.
    if (!color || color === "default") return art.folder("#85BCFF", "#5398DF")
    const front = directoryColorToHex(color)
    return art.folder(front, shadeColor(front, 1.3))
  }, [color])
  return (
    <Svg viewBox="0 0 1228 1024" width={width || "1.19921875em"} height={height || "1em"} aria-hidden>
      {shapes}
    </Svg>
  )
})
