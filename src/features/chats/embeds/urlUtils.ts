/** Helpers for parsing and resolving untrusted URLs. */
export const UrlUtils = {
  /** Resolves a reference against the address of its page. Returns "" unless the result is an http or https address. */
  resolveUrl(base: string, reference: string): string {
    const url = reference === "" ? null : UrlUtils.parseUrl(reference, base)
    return url && ["http:", "https:"].includes(url.protocol) ? url.href : ""
  },

  /** Parses a URL, or returns null if the text is not a valid one. */
  parseUrl(address: string, base?: string): URL | null {
    try {
      return new URL(address, base)
    } catch {
      return null
    }
  }
}
