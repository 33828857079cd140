import { createContext } from "react"

/**
 * The height of a bar that floats over the bottom of the screens inside this provider. Lists leave at least this much
 * room below their last row.
 */
export const BottomOverlayHeight = createContext(0)
