/** A whole number from `min` up to below `max`. Not for secrets. */
export const getRandomArbitrary = (min: number, max: number): number => Math.floor(Math.random() * (max - min) + min)
