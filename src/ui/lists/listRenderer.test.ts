/*
 * Runs the row renderer on a small list with two sections, using callbacks that return or record
 * what they receive instead of drawing components. Both tests read the same `data`, which stays
 * intact because `with` returns a copy.
 */
import { expect, test } from "vitest"
import { getStickyHeaderIndices, renderItemWithVariant, type RowInfo } from "./listRenderer"

const rows = ["a", "b", "c"].map(title => ({ title }))
const data = ["People", rows[0]!, rows[1]!, "Groups", rows[2]!]

test("rows know where their section begins and ends", () => {
  const render = renderItemWithVariant<unknown>(
    info => `${info.isFirstInSection ? "first" : ""} ${info.isLastInSection ? "last" : ""}`.trim(),
    "insets",
    data,
    false
  )
  expect([1, 2, 4].map(index => render({ item: data[index], index }))).toEqual(["first", "last", "first last"])
  expect(getStickyHeaderIndices(data)).toEqual([0, 3])
})

test("an unchanged row gets the same info object again, so that it is not re-rendered", () => {
  // Each `draw` builds a new renderer, so only this shared map can carry an info object from one
  // call to the next.
  const known = new Map<number, RowInfo<unknown>>()
  const seen: unknown[] = []
  const draw = (list: unknown[], index: number) =>
    void renderItemWithVariant<unknown>(
      info => void seen.push(info),
      "insets",
      list,
      false,
      known
    )({
      item: list[index],
      index
    })
  draw(data, 2)
  draw(data.with(1, { title: "changed" }), 2)
  // Index 2 is no longer followed by a string, so its `isLastInSection` turns false and a new
  // object is made.
  draw(data.with(3, { title: "no longer the end" }), 2)
  expect(seen[1]).toBe(seen[0])
  expect(seen[2]).not.toBe(seen[1])
})
