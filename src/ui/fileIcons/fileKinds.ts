/*
 * Determines the kind of icon for a file name by looking up its lower-cased extension in a map
 * that is built once from lists of extensions.
 */
import { extensionOf } from "@/core/utils/fileNames"

/** The file extensions for each icon. This is independent of which files can be previewed. */
const EXTENSIONS = {
  apk: "apk",
  archive: "pkg rar tar zip 7zip",
  audio: "mp3",
  cad: "cad",
  code:
    "js cjs mjs jsx tsx ts cpp c php htm html5 html css css3 sass xml json sql java kt swift py3 py cmake cs dart " +
    "dockerfile go less yaml vue svelte vbs toml cobol h conf sh rs rb ps1 bat ps protobuf ahk litcoffee coffee proto",
  diskImage: "dmg iso",
  document: "doc docx",
  executable: "jar exe bin",
  image: "gif png jpg jpeg heic webp svg",
  ipa: "ipa",
  pdf: "pdf",
  presentation: "ppt pptx",
  psd: "psd",
  spreadsheet: "xls xlsx",
  text: "txt",
  video: "wmv mov avi mkv webm mp4"
}

export type FileKind = keyof typeof EXTENSIONS | "other"

/**
 * The keys include the dot, as in ".mp3". If two kinds listed the same extension, the later one
 * would win.
 */
const KINDS = new Map(
  Object.entries(EXTENSIONS).flatMap(([kind, extensions]) =>
    extensions.split(" ").map(extension => [`.${extension}`, kind as FileKind])
  )
)

/**
 * A name without a listed extension gives "other", so callers get a kind for every name.
 */
export const fileKindOf = (name: string): FileKind => KINDS.get(extensionOf(name.toLowerCase())) ?? "other"
