/*
 * Reads global.css as text and checks that the colours of both palettes are declared there in
 * exactly the same spelling.
 */
import { readFile } from "node:fs/promises"
import { expect, test } from "vitest"
import { COLORS } from "./colors"

test("the style classes and the code use the same colours", async () => {
  const css = await readFile(new URL("../global.css", import.meta.url), "utf8")
  for (const scheme of ["light", "dark"] as const) {
    // A missing block becomes an empty string, so the expectation below fails instead of the split
    // throwing.
    const rules = css.split(`@variant ${scheme} {`)[1]?.split("}")[0] ?? ""
    for (const [name, value] of Object.entries(COLORS[scheme])) expect(rules).toContain(`--color-${name}: ${value};`)
  }
})
