/*
 * Checks the sort orders by comparing the sorted names, joined into one string, with the expected
 * text. `item` fills in neutral values so that a case states only the fields it depends on, and
 * `ordered` puts the slash back on folders so that their position shows in the result.
 */
import { expect, test } from "vitest"
import type { DriveItem } from "@/worker/records"
import { orderItemsByType } from "./itemSorter"

/** Creates an item. A name that ends in a slash makes it a folder. */
const item = (name: string, fields: Partial<DriveItem> = {}): DriveItem =>
  ({
    type: name.endsWith("/") ? "directory" : "file",
    name: name.replace("/", ""),
    uuid: "",
    size: 0,
    timestamp: 0,
    lastModified: 0,
    ...fields
  }) as DriveItem

const ordered = (type: string | undefined, ...items: DriveItem[]) =>
  orderItemsByType({ items, type })
    .map(({ type, name }) => name + (type === "directory" ? "/" : ""))
    .join(" ")

/**
 * Upload and modification times run in opposite directions, so sorting by the wrong one of the two
 * reverses the result.
 */
const older = { timestamp: 1, lastModified: 2, creation: 1 }
const newer = { timestamp: 2, lastModified: 1, creation: 2 }

/**
 * In the creation case the keys are 3, 2 and 1: the modification date stands in for a missing
 * creation date, and the upload time for a missing modification date. "constructor" is an
 * inherited property name and must fall back to sorting by name.
 */
const cases: [order: string | undefined, items: DriveItem[], expected: string][] = [
  ["nameAsc", [item("Photo 10.jpg"), item("photo 9.jpg"), item("Photo 9.png")], "photo 9.jpg Photo 9.png Photo 10.jpg"],
  ["nameAsc", [item("a"), item("file1"), item("file"), item("2")], "2 a file file1"],
  ["nameAsc", [item("b"), item("IMG_0010"), item("img_10"), item("a")], "a b IMG_0010 img_10"],
  ["nameDesc", [item("a"), item("z/"), item("b/"), item("c")], "z/ b/ c a"],
  ["typeDesc", [item("a"), item("z/"), item("b/"), item("c")], "z/ b/ c a"],
  ["sizeDesc", [item("s", { size: 1 }), item("f/"), item("l", { size: 2 }), item("e/")], "f/ e/ l s"],
  ["uploadDateDesc", [item("old", older), item("new", newer)], "new old"],
  ["dateAsc", [item("new", newer), item("old", older)], "old new"],
  ["lastModifiedDesc", [item("new", newer), item("old", older)], "old new"],
  [
    "creationDesc",
    [item("modified", { lastModified: 3 }), item("created", newer), item("uploaded", { timestamp: 1 })],
    "modified created uploaded"
  ],
  ["uploadDateAsc", [item("b", { uuid: "f2" }), item("a", { uuid: "f1" })], "a b"],
  ["uploadDateDesc", [item("a", { uuid: "f1" }), item("b", { uuid: "f2" })], "b a"],
  ["constructor", [item("b"), item("a")], "a b"],
  [undefined, [item("b"), item("a")], "a b"]
]

test.each(cases)("items are sorted correctly in the order %s", (order, items, expected) => {
  // This copy reveals a sort that reorders its input in place.
  const given = [...items]
  expect(ordered(order, ...items)).toBe(expected)
  expect(items).toEqual(given)
})
