import mime from "mime"
import {
  AUDIO_PREVIEW_SUPPORTED_EXTENSIONS,
  IMAGE_VIEW_SUPPORTED_EXTENSIONS,
  VIDEO_PLAYER_SUPPORTED_EXTENSIONS
} from "../constants"
import { extensionOf } from "./fileNames"

/** The viewer that a file opens in. */
export type PreviewType = "image" | "video" | "audio" | "pdf" | "text" | "code" | "docx" | "unknown"

const CODE =
  ".js .cjs .mjs .jsx .tsx .ts .md .cpp .c .php .htm .html5 .html .css .css3 .coffee .litcoffee .sass .xml .json .sql " +
  ".java .kt .swift .py3 .py .cmake .cs .dart .dockerfile .go .less .yaml .vue .svelte .vbs .cobol .toml .conf .ini " +
  ".log .makefile .mk .gradle .lua .h .hpp .rs .sh .rb .ps1 .bat .ps .protobuf .proto"

// The preview type of each extension. An extension in several lists keeps its first type, so ".3gp" is video.
const TYPES = new Map<string, PreviewType>()
const add = (type: PreviewType, extensions: readonly string[]) =>
  extensions.forEach(extension => TYPES.has(extension) || TYPES.set(extension, type))
add("image", IMAGE_VIEW_SUPPORTED_EXTENSIONS)
add("video", VIDEO_PLAYER_SUPPORTED_EXTENSIONS)
add("audio", AUDIO_PREVIEW_SUPPORTED_EXTENSIONS)
add("pdf", [".pdf"])
add("text", [".txt"])
add("docx", [".docx"])
add("code", CODE.split(" "))

export const getPreviewType = (name: string): PreviewType =>
  TYPES.get(extensionOf(name.trim().toLowerCase())) ?? "unknown"

export function getPreviewTypeFromMime(type: string): PreviewType {
  const essence = type.toLowerCase().replace(/;.*/, "").trim()
  // Check all extensions of sounds and videos, because the first is often unusual: "mpga" for "audio/mpeg".
  const extensions = /^(audio|video)\//.test(essence) ? mime.getAllExtensions(essence) : [mime.getExtension(essence)]
  const types = [...(extensions ?? [])].map(extension => TYPES.get(`.${extension}`))
  return types.find(Boolean) ?? "unknown"
}
