/** The distance of the app from the window's left edge. Phones and tablets give it the whole screen. */
export const columnLeft = (): number => 0
