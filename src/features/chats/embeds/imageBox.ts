export interface Size {
  width: number
  height: number
}

/** The height of the box while the picture's size is unknown. */
const PLACEHOLDER_HEIGHT = 100

/**
 * The box for a picture: never wider than `maxWidth` or its row, with the picture's proportions. It needs no measured
 * width, so a card whose size is stored has its final height in its first frame.
 */
export function imageBox(size: Partial<Size> | undefined, maxHeight: number) {
  const { width, height } = size ?? {}
  if (!isPositive(width) || !isPositive(height)) return { maxWidth: undefined, shape: { height: PLACEHOLDER_HEIGHT } }
  const aspectRatio = width / height
  return { maxWidth: Math.min(width, maxHeight * aspectRatio), shape: { aspectRatio } }
}

const isPositive = (value: unknown): value is number => typeof value === "number" && value > 0
