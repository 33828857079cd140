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

/** "" until the file is there. */
const address = (name: Name): string => (written.has(name) ? files.url(pathOf(name), FILES[name].mime) : "")

/** Media of the app's own that players and images take from a file. */
export const assets = {
  /** Writes what is missing. */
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
