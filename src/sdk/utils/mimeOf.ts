import mime from "mime"

/** By the name's extension. */
export const mimeOf = (name: string): string => mime.getType(name) ?? "application/octet-stream"
