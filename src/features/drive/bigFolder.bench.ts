import { bench, describe } from "vitest"
import type { DriveItem } from "@/worker/records"
import { toDriveListRow } from "./driveListRow"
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
const names = items.map(({ name }) => name.toLowerCase())

describe("ordering again: at most 8 times the plain sort", () => {
  bench("plain", () => void [...names].sort())
  bench("by name", () => void orderItemsByType({ items, type: "nameDesc" }))
  bench("by size", () => void orderItemsByType({ items, type: "sizeDesc" }))
})

describe("filtering: at most 4 times the plain search", () => {
  bench("plain", () => void names.filter(name => name.includes("77")))
  bench("rows", () => void matchingItems(items, "77").map(toDriveListRow))
})
