/** A file's own size where its metadata opened, else what the platform counts. */
export function realFileSize({
  chunksSize,
  metadataDecrypted
}: {
  chunksSize?: number
  metadataDecrypted: { name: string; size: number }
}): number {
  if (metadataDecrypted.name !== "") return metadataDecrypted.size
  return typeof chunksSize === "number" && chunksSize > 0 ? chunksSize : 0
}
