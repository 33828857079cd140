import { getThumbnailAsync } from "expo-video-thumbnails"
import { plainPath } from "./plainPath"

export interface VideoFrames {
  /**
   * Extracts the frame at `time` (in milliseconds) from a video URL. Use `files.url` for a local video, and pass
   * `token` for a stream URL. Returns the path of a new file, which the caller must move or delete.
   */
  take(address: string, options: { time: number; quality: number; token?: string }): Promise<string>
}

export const videoFrame: VideoFrames = {
  async take(address, { time, quality, token }) {
    const headers = token === undefined ? undefined : { Authorization: `Bearer ${token}` }
    return plainPath((await getThumbnailAsync(address, { time, quality, headers })).uri)
  }
}
