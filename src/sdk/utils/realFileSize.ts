/** Returns the size from the file's metadata, or the platform's size if the metadata could not be decrypted. */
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
