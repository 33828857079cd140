import { useWindowDimensions } from "react-native"

/**
 * Returns the user's text size as a factor, where 2 is twice the default. Row heights and menu widths scale with it.
 */
export const useTextScale = (): number => useWindowDimensions().fontScale
