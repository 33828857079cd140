/*
 * Checks the box computed for a picture at a height limit of 200.
 */
import { cases } from "../../../../tests/cases"
import { imageBox, type Size } from "./imageBox"

const placeholder = { maxWidth: undefined, shape: { height: 200 } }

// For 4000 × 2000 the ratio is 2, so the width is min(4000, 200 × 2) = 400.
cases(
  "a picture is scaled down to the height limit, never up, and a useless stored size counts as none",
  (size: Partial<Size> | undefined) => imageBox(size, 200),
  [
    [
      { width: 4000, height: 2000 },
      { maxWidth: 400, shape: { aspectRatio: 2 } }
    ],
    [
      { width: 200, height: 100 },
      { maxWidth: 200, shape: { aspectRatio: 2 } }
    ],
    [undefined, placeholder],
    [{ width: 0, height: 0 }, placeholder],
    [{ width: 100 }, placeholder]
  ]
)
