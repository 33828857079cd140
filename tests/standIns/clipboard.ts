/**
 * Accepts a text to copy and discards it.
 */
export const clipboard = { setText: async () => {} }
