/** The address under which the app can read `url`. */
export const reach = (url: string): string => url
