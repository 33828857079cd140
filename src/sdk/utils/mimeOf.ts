import mime from "mime"

/** Returns the MIME type for a file name's extension. */
export const mimeOf = (name: string): string => mime.getType(name) ?? "application/octet-stream"
