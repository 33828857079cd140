import { expect, test } from "vitest"
import { directoryColorToHex, shadeColor } from "./directoryColor"

test.each([
  ["blue", "#037aff", "#025ec4"],
  ["#ABCDEF", "#abcdef", "#849eb8"],
  // The platform accepts neither "Blue" nor "#abc", so both give the default colour.
  ["Blue", "#85bcff", "#6691c4"],
  ["#abc", "#85BCFF", "#6691c4"]
])("a folder coloured %s has a front in %s and a tab in %s", (color, front, tab) => {
  expect(directoryColorToHex(color)).toBe(front)
  expect(shadeColor(front, 1.3)).toBe(tab)
})
