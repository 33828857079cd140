/*
 * Runs a table of named cases against `isSelectable`, one test per entry. An entry's key completes
 * the test title, and its value holds the expected answer followed by the arguments of the call.
 */
import { expect, test } from "vitest"
import type { DriveItem } from "@/worker/records"
import { isSelectable } from "./isSelectable"

/**
 * The name doubles as the UUID, so two calls with "a.txt" give separate objects that stand for the
 * same file, and `toMove` can list it by name.
 */
const item = (name: string, type: DriveItem["type"] = "file") => ({ uuid: name, name, type }) as DriveItem
/**
 * Empty lists restrict nothing. With a `max` of 2, one selected file leaves room for another, and
 * two leave none.
 */
const request: Parameters<typeof isSelectable>[1] = {
  type: "file",
  max: 2,
  toMove: [],
  previewTypes: [],
  extensions: []
}
const songs = { ...request, extensions: [".mp3"] }

const cases: Record<string, [isSelectable: boolean, ...Parameters<typeof isSelectable>]> = {
  "a file while there is room": [true, item("a.txt"), request, [item("b.txt")]],
  "a file too many": [false, item("a.txt"), request, [item("b.txt"), item("c.txt")]],
  "a selected file, so that it can be unselected": [true, item("a.txt"), request, [item("a.txt"), item("c.txt")]],
  "a folder where files are asked for": [false, item("a", "directory"), request, []],
  "a file where folders are asked for": [false, item("a.txt"), { ...request, type: "directory" }, []],
  "what is being moved": [false, item("a.txt"), { ...request, toMove: ["a.txt"] }, []],
  "a file of an extension that is asked for": [true, item("a.mp3"), songs, []],
  "a file of another one": [false, item("a.mp4"), songs, []],
  "a file of another kind": [false, item("a.mp3"), { ...request, previewTypes: ["image"] }, []]
}

for (const [what, [answer, ...args]] of Object.entries(cases)) {
  test(`${answer ? "can be chosen" : "cannot be chosen"}: ${what}`, () => expect(isSelectable(...args)).toBe(answer))
}
