/*
 * Runs preferredLanguage over a table of language-tag lists and checks which language code it
 * picks for each, fallback included.
 */
import { expect, test } from "vitest"
import { preferredLanguage } from "./preferredLanguage"

// Each row is spread into the callback's arguments, so the tag list needs its own inner array; the
// last row passes an empty list.
test.each([
  [["he-IL", "en-US"], "he"],
  [["nb-NO"], "no"],
  [["nn"], "no"],
  [["zh-Hant-TW"], "zh"],
  // Only the first language counts.
  [["gd-GB", "de-DE"], "en"],
  [[], "en"]
])("the preferred languages %j select %s", (tags, expected) => {
  expect(preferredLanguage(tags)).toBe(expected)
})
