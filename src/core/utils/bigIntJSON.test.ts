/*
 * Checks that big integers and strings that resemble their encoding keep their types through JSON.
 */
import { expect, test } from "vitest"
import { parse, stringify } from "./bigIntJSON"

const values = {
  "big integers": [12n, -5n, 0n],
  "names that read like one": ["$bigint:xn", "$bigint:12n", "$text:a", "$text:$bigint:1n", 'a"$bigint:1n'],
  both: [{ size: 2n ** 70n, name: "$bigint:12n" }]
}

for (const [what, value] of Object.entries(values)) {
  test(`${what} survive serialising and parsing`, () => expect(parse(stringify(value))).toEqual(value))
}

// `stringify` would have escaped both strings with "$text:", so this input is written by hand to
// reach the digit check.
test("a marked value is parsed as a BigInt only if it consists of digits", () =>
  expect(parse('["$bigint:xn","$bigint:12n"]')).toEqual(["$bigint:xn", 12n]))
