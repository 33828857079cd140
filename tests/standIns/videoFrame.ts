/*
 * Writes a short text in place of a video frame. An address with "broken" gives a file that the
 * fake image scaler refuses.
 */
import { files } from "./files"
import { random } from "./random"
import type { VideoFrames } from "@/device/videoFrame"

export const videoFrame: VideoFrames = {
  async take(address) {
    const frame = `${files.cache}/${random.uuid()}.jpg`
    await files.write(frame, address.includes("broken") ? "broken" : "frame")
    return frame
  }
}
