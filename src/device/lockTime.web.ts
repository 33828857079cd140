/** Browsers have no native part that would need the time. */
export function setLockTime(): void {}
