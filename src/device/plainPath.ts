/** Converts a file URL from a native package to a plain path. Java writes these URLs with a single slash. */
export const plainPath = (address: string): string =>
  decodeURIComponent(address.replace(/^file:(\/\/)?/, "")).replace(/\/+$/, "")
