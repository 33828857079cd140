/** What the phone's packages name by a "file://" address, as the app names it. */
export const plainPath = (address: string): string =>
  decodeURIComponent(address.replace(/^file:\/\//, "")).replace(/\/+$/, "")
