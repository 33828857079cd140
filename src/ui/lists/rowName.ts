import { createContext } from "react"

/** The title of the enclosing row, which switches and icon buttons use as their accessible name. */
export const RowName = createContext<string | undefined>(undefined)
