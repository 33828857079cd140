/** Top-level names that only exist in local networks. */
const LOCAL_NAMES = /(^|\.)(localhost|local|localdomain|internal|intranet|lan|home|corp|private|arpa)$/

/**
 * Returns whether this is an https address whose host has a public name. An address from another person must have one
 * before the app opens it by itself. IP addresses are refused in every notation, because most lead into the user's own
 * network.
 */
export function isPublicAddress(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address)
    const host = hostname.toLowerCase().replace(/\.$/, "")
    return protocol === "https:" && /\.[a-z][a-z0-9-]*$/.test(host) && !LOCAL_NAMES.test(host)
  } catch {
    return false
  }
}
