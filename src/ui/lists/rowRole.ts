/**
 * Returns the accessibility props of a pressable row. A row that contains other controls is a labelled group instead of
 * a button, because HTML buttons cannot be nested.
 */
export const rowRole = (holdsControls: boolean, ...texts: (string | undefined)[]) =>
  holdsControls
    ? ({ role: "group", "aria-label": texts.filter(Boolean).join(", ") } as const)
    : ({ role: "button" } as const)
