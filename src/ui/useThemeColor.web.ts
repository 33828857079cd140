/** Leaves the variable to the browser, because reading its value would recalculate the page's styles at every render. */
export const useThemeColor = (variable: string): string => `var(${variable})`
