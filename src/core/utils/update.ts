/** The argument of a setter: a new value, or a function of the previous one. */
export type Update<T> = T | ((old: T) => T)

export const applyUpdate = <T>(update: Update<T>, old: T): T => (update instanceof Function ? update(old) : update)
