/*
 * Times the sorter and the search on the same generated items, each beside a plain array operation
 * on the names. The numbers in the names are scattered but do not repeat: index 1 gives 7919, and
 * index 2 gives 15,838 % 10,000 = 5838.
 */
import { test } from "vitest"
import { compare, timed } from "../../../tests/measure"
import type { DriveItem } from "@/worker/records"
import { orderItemsByType } from "./itemSorter"
import { matchingItems } from "./matchingItems"

// Measures sorting and searching a folder of 10,000 files, compared with a minimal baseline.

const items: DriveItem[] = Array.from({ length: 10_000 }, (_, index) => ({
  type: "file",
  uuid: crypto.randomUUID(),
  name: `IMG_2024${String((index * 7919) % 10_000)} Holiday.jpeg`,
  parent: "",
  size: index,
  mime: "image/jpeg",
  key: "",
  bucket: "",
  region: "",
  chunks: 1,
  version: 2,
  lastModified: index,
  timestamp: index,
  isShared: false,
  selected: false
}))
/**
 * Lower-cased in advance, so the baselines do not include that work.
 */
const names = items.map(({ name }) => name.toLowerCase())

// The baseline sorts a copy, because `sort` works in place and later runs would otherwise get
// sorted names.
test.each([
  ["name", "nameDesc"],
  ["size", "sizeDesc"]
] as const)("sorting by %s", (field, type) =>
  compare(`Sorting 10,000 files by ${field} again, against a plain sort`, {
    limit: 8,
    measured: timed(() => orderItemsByType({ items, type }), 10),
    baseline: timed(() => [...names].sort(), 10)
  })
)

test("filtering", () =>
  compare("Filtering 10,000 files, against a plain search", {
    limit: 4,
    measured: timed(() => matchingItems(items, "77"), 100),
    baseline: timed(() => names.filter(name => name.includes("77")), 100)
  }))
