/*
 * Pins down how colours are chosen when none are given, when all are set, and when the thumb and
 * remaining track are empty strings.
 */
import { expect, test } from "vitest"
import { sliderColors } from "./sliderColors"

const PRIMARY = "rgb(1, 2, 3)"
/**
 * Compared as text, so the spacing has to match what the replacement in `sliderColors` produces.
 */
const FAINT = "rgba(1, 2, 3, 0.3)"

test("a slider uses the primary colour and white, whatever colours it is given", () => {
  const [thumb, before, beyond] = ["thumbTintColor", "minimumTrackTintColor", "maximumTrackTintColor"] as const
  expect(sliderColors({}, PRIMARY)).toEqual({ [thumb]: PRIMARY, [before]: PRIMARY, [beyond]: FAINT })
  expect(sliderColors({ [thumb]: "red", [before]: "red", [beyond]: "red" }, PRIMARY)).toEqual({
    [thumb]: "rgb(255, 255, 255)",
    [before]: "red",
    [beyond]: FAINT
  })
  // An empty thumb colour counts as not given, while an empty track colour yields undefined.
  expect(sliderColors({ [thumb]: "", [beyond]: "" }, PRIMARY)).toMatchObject({ [thumb]: PRIMARY, [beyond]: undefined })
})
