/** Returns a random integer from `min` (inclusive) to `max` (exclusive). It is not suitable for secrets. */
export const getRandomArbitrary = (min: number, max: number): number => Math.floor(Math.random() * (max - min) + min)
