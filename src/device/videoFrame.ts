import { getThumbnailAsync } from "expo-video-thumbnails"
import { plainPath } from "./plainPath"

export interface VideoFrames {
  /**
   * Draws the picture at `time` (milliseconds) of the video at an address, `files.url` of a local one. `token` opens a
   * stream address. Answers the path of a new file: the caller moves or removes it.
   */
  take(address: string, options: { time: number; quality: number; token?: string }): Promise<string>
}

export const videoFrame: VideoFrames = {
  async take(address, { time, quality, token }) {
    const headers = token === undefined ? undefined : { Authorization: `Bearer ${token}` }
    return plainPath((await getThumbnailAsync(address, { time, quality, headers })).uri)
  }
}
