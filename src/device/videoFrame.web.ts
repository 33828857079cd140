import { files } from "./files"
import { writeBlob } from "./files.web"
import type { VideoFrames } from "./videoFrame"

/** How long to wait for a frame. A file without a video track, or a stalled stream, never fires an event. */
const FRAME_TIMEOUT_MS = 30_000

export const videoFrame: VideoFrames = {
  async take(address, { time, quality, token }) {
    const video = document.createElement("video")
    video.muted = true
    video.preload = "auto"
    // Without CORS, a cross-origin video taints the canvas, which then cannot be exported.
    video.crossOrigin = "anonymous"
    try {
      // A media element cannot send headers, so the token goes into the URL.
      video.src = token === undefined ? address : `${address}&auth=${encodeURIComponent(token)}`
      await pictureAt(video, time / 1000)
      const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight)
      canvas.getContext("2d")?.drawImage(video, 0, 0)
      const drawn = await canvas.convertToBlob({ type: "image/jpeg", quality })
      const path = `${files.cache}/${crypto.randomUUID()}.jpg`
      await writeBlob(path, drawn)
      return path
    } finally {
      // Unload the video's source, which cancels its pending requests.
      video.removeAttribute("src")
      video.load()
    }
  }
}

function pictureAt(video: HTMLVideoElement, seconds: number): Promise<void> {
  return new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error("This video shows no picture.")), FRAME_TIMEOUT_MS)
    video.onloadeddata = () => (video.currentTime = seconds)
    video.onseeked = () => resolve()
    video.onerror = () => reject(new Error(video.error?.message || "This video cannot be opened."))
  })
}
