export interface Size {
  width: number
  height: number
}

/**
 * The box for a picture: never wider than `maxWidth` or its row, with the picture's proportions. It needs no measured
 * width, so a card whose size is stored has its final height in its first frame. While the size is unknown, the box has the
 * greatest height.
 */
export function imageBox(size: Partial<Size> | undefined, maxHeight: number) {
  const { width, height } = size ?? {}
  if (!isPositive(width) || !isPositive(height)) return { maxWidth: undefined, shape: { height: maxHeight } }
  const aspectRatio = width / height
  return { maxWidth: Math.min(width, maxHeight * aspectRatio), shape: { aspectRatio } }
}

const isPositive = (value: unknown): value is number => typeof value === "number" && value > 0
