/** Merges two versions of a value that cannot be split. If both sides changed it, the own one wins. */
export const pick = (base: string, own: string, theirs: string): string => (own === base ? theirs : own)
