import type { ChunkDownload, ChunkUpload } from "./apiClient"
import { endpoint } from "./endpoint"

// File content is transferred in encrypted chunks. `APIClient` retries failed chunks, so callers do not need to.

export const FileDownloadChunkBuffer = endpoint((client, chunk: ChunkDownload) => client.downloadChunkToBuffer(chunk))
export const FileDownloadChunkStream = endpoint((client, chunk: ChunkDownload) => client.downloadChunkToStream(chunk))
export const FileDownloadChunkLocal = endpoint((client, chunk: ChunkDownload & { to: string }) =>
  client.downloadChunkToLocal(chunk)
)
export const FileUploadChunkBuffer = endpoint((client, chunk: ChunkUpload) => client.uploadChunkBuffer(chunk))
