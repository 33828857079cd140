import { files } from "./files"
import { writeBlob } from "./files.web"
import type { VideoFrames } from "./videoFrame"

/** A file without pictures, or a dead stream, ends in no event. */
const PATIENCE = 30_000

export const videoFrame: VideoFrames = {
  async take(address, { time, quality, token }) {
    const video = document.createElement("video")
    video.muted = true
    video.preload = "auto"
    // The canvas gives no picture back of a video from another origin that was not asked for this way.
    video.crossOrigin = "anonymous"
    try {
      // A media element sends no header.
      video.src = token === undefined ? address : `${address}&auth=${encodeURIComponent(token)}`
      await pictureAt(video, time / 1000)
      const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight)
      canvas.getContext("2d")?.drawImage(video, 0, 0)
      const drawn = await canvas.convertToBlob({ type: "image/jpeg", quality })
      const path = `${files.cache}/${crypto.randomUUID()}.jpg`
      await writeBlob(path, drawn)
      return path
    } finally {
      // Ends the requests behind it.
      video.removeAttribute("src")
      video.load()
    }
  }
}

function pictureAt(video: HTMLVideoElement, seconds: number): Promise<void> {
  return new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error("This video shows no picture.")), PATIENCE)
    video.onloadeddata = () => (video.currentTime = seconds)
    video.onseeked = () => resolve()
    video.onerror = () => reject(new Error(video.error?.message || "This video cannot be opened."))
  })
}
