import { createContext } from "react"

/** The title of the row around a control, for screen readers: a switch or an icon alone says nothing. */
export const RowName = createContext<string | undefined>(undefined)
