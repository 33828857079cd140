/** Lets the browser ask before it closes or reloads the app. A phone has no such question. */
export function useCloseWarning(_active: boolean): void {}
