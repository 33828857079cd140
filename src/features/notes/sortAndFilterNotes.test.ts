/*
 * Runs sortAndFilterNotes on four notes that differ from a blank default only in the fields that
 * matter here, so each expected list of titles shows which rule decided.
 */
import { expect, test } from "vitest"
import type { NoteRecord } from "@/worker/records"
import { sortAndFilterNotes } from "./sortAndFilterNotes"

/**
 * Has to pass isUUID, or the selected tag would be looked up among the built-in filters and, being
 * unknown there, match every note.
 */
const uuid = "0f8fad5b-d9cb-469f-a165-70867728950e"

const note = (change: Partial<NoteRecord>): NoteRecord => ({
  uuid: "",
  type: "text",
  title: "",
  preview: "",
  metadata: "",
  ownerId: 1,
  isOwner: true,
  participants: [],
  tags: [],
  favorite: false,
  pinned: false,
  archive: false,
  trash: false,
  createdTimestamp: 0,
  editedTimestamp: 0,
  ...change
})

test("notes are filtered by text and tag, with pinned notes first and archived or trashed notes last", () => {
  const tag = { uuid, name: "Work", favorite: false, createdTimestamp: 0, editedTimestamp: 0 }
  // The timestamps work against the expected order: "trashed" has the latest edit (9) but must
  // come last, and "pinned" has the earliest (0) but must come first.
  const notes = [
    note({ title: "trashed", trash: true, editedTimestamp: 9 }),
    note({ title: "older", editedTimestamp: 1 }),
    note({ title: "newer", editedTimestamp: 2, tags: [tag] }),
    note({ title: "pinned", pinned: true })
  ]
  const titles = (options: { searchTerm?: string; selectedTag?: string }) =>
    sortAndFilterNotes({ notes, ...options }).map(({ title }) => title)
  expect(titles({ selectedTag: "all" })).toEqual(["pinned", "newer", "older", "trashed"])
  // No title contains "work", so the match comes from the tag's name, after trimming and
  // lowercasing.
  expect(titles({ searchTerm: " WORK " })).toEqual(["newer"])
  expect(titles({ selectedTag: uuid })).toEqual(["newer"])
  expect(titles({ selectedTag: "shared" })).toEqual([])
})
