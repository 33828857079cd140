/**
 * What screen readers hear of a row that can be pressed. Around other controls it is no button, since browsers do not nest
 * these, and then it needs a name of its own.
 */
export const rowRole = (holdsControls: boolean, ...texts: (string | undefined)[]) =>
  holdsControls
    ? ({ role: "group", "aria-label": texts.filter(Boolean).join(", ") } as const)
    : ({ role: "button" } as const)
