/** Routes whose screens are still to come. Menus and buttons leave out what leads there. */
export const NOT_BUILT = ["photos", "photosSettings"] as const

export const isBuilt = (screen: string): boolean => !NOT_BUILT.some(missing => missing === screen)
