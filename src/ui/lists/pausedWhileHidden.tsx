import type { ReactNode } from "react"

/** On phones a covered screen keeps its layout, so its lists need no pause. */
export const PausedWhileHidden = ({ children }: { children: ReactNode }): ReactNode => children
