/** What does not open shows as a placeholder: it hides neither its own record nor others. */
export const openedOr = (placeholder: string, opening: Promise<string>): Promise<string> =>
  opening.catch(() => placeholder)
