/** Returns the URL to request in order to read `url`. Phones need no proxy. */
export const fetchableURL = (url: string): string => url
