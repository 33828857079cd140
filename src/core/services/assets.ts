import { files } from "@/device/files"
import { fromBase64 } from "@/sdk/crypto/base64"
import { paths } from "../storage/paths"
import { AUDIO_FALLBACK_IMAGE_BASE64, AVATAR_FALLBACK_IMAGE_BASE64 } from "./builtInImages"
import { silentAudio } from "./silentAudio"

const FILES = {
  "silentAudio.mp3": { mime: "audio/mpeg", content: silentAudio },
  "audioFallbackImage.png": { mime: "image/png", content: () => fromBase64(AUDIO_FALLBACK_IMAGE_BASE64) },
  "avatarFallbackImage.png": { mime: "image/png", content: () => fromBase64(AVATAR_FALLBACK_IMAGE_BASE64) }
}

type Name = keyof typeof FILES

const written = new Set<Name>()

/** Returns the asset's URL, or "" until its file has been written. */
const address = (name: Name): string => (written.has(name) ? files.url(pathOf(name), FILES[name].mime) : "")

/** Built-in media that is written to disk, because players and image views need a file. */
export const assets = {
  /** Writes the built-in media files that are not on disk yet. */
  async initialize(): Promise<void> {
    for (const name of Object.keys(FILES) as Name[]) {
      const path = pathOf(name)
      if (!(await files.exists(path))) await files.write(path, FILES[name].content() ?? "")
      written.add(name)
    }
  },
  uri: {
    audio: { silent: () => address("silentAudio.mp3") },
    images: {
      audio_fallback: () => address("audioFallbackImage.png"),
      avatar_fallback: () => address("avatarFallbackImage.png")
    }
  }
}
export default assets

const pathOf = (name: Name): string => `${paths.assets()}/${name}`
