/**
 * Answers each request to open a page with success, without opening anything.
 */
export const browser = { open: async () => true }
