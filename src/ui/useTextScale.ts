import { useWindowDimensions } from "react-native"

/** How much larger than normal the user wants text: 2 is twice as large. Heights of rows and widths of menus follow it. */
export const useTextScale = (): number => useWindowDimensions().fontScale
