/** Returns the URL to request in order to read `url`. Phones need no proxy. */
export const reach = (url: string): string => url
