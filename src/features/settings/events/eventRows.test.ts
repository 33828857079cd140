/*
 * Checks the sentences and the order of the event rows, going through toEventRows because the
 * function that builds a sentence is not exported. The English catalogue serves as the list of
 * event types, so a sentence added there without a matching type fails.
 */
import { expect, test } from "vitest"
import { cases } from "../../../../tests/cases"
import en from "@/locales/en"
import { UNREADABLE_FILE } from "@/sdk/crypto/records"
import type { AccountEvent } from "@/worker/records"
import { toEventRows } from "./eventRows"

const file = { metadataDecrypted: { ...UNREADABLE_FILE, name: "new.txt" } }
const directory = { nameDecrypted: { name: "New" }, oldNameDecrypted: { name: "Old" } }
const people = { sharerEmail: "from@x", receiverEmail: "to@x" }

const sentence = ([type, info]: [string, AccountEvent["info"]]) =>
  toEventRows([{ uuid: "", timestamp: 0, type, info }])[0]?.title

// The last two rows are types without a sentence. "constructor" is there because every object
// inherits a property of that name, which a careless lookup would find.
cases("an event's sentence names the right items and people", sentence, [
  [["folderRenamed", directory], "Directory Old renamed to New"],
  [["folderShared", { ...directory, ...people }], "Directory New shared with to@x"],
  [["removedSharedInItems", people], "Shared items removed from from@x"],
  [["removedSharedOutItems", people], "Shared items removed from to@x"],
  [["itemFavorite", { ...file, value: 1 }], "new.txt favorited"],
  [["itemFavorite", { ...file, value: 0 }], "new.txt unfavorited"],
  [["fileTrash", {}], " moved to trash"],
  [["somethingNew", file], ""],
  [["constructor", file], ""]
])

test("every sentence of the catalogue has its event type, with all placeholders filled", () => {
  for (const [type, template] of Object.entries(en.settings.events.eventInfo)) {
    // The two favorite sentences are chosen by the event's value and have no event type of their
    // own. The cases above cover them.
    if (type.startsWith("item")) continue
    const item = /folder/i.test(type) ? directory : { ...file, oldMetadataDecrypted: file.metadataDecrypted }
    // Each placeholder becomes a pattern that needs at least one character, so a value left empty
    // fails the match.
    const filled = new RegExp(`^${template.replace(/\{\{\w+\}\}/g, "[\\w.@]+")}$`)
    expect(sentence([type, { ...item, ...people, code: "X1" }])).toMatch(filled)
  }
})

test("timestamps in seconds and in milliseconds are sorted together", () => {
  // In milliseconds the second value ends in 002_000 and the third in 000_000, so the newest-first
  // order is 3, 1, 0, 2.
  const times = [1_700_000_001_000, 1_700_000_002, 1_700_000_000, 1_700_000_003_000]
  const rows = toEventRows(times.map((timestamp, index) => ({ uuid: `${index}`, type: "login", timestamp, info: {} })))
  expect(rows.map(({ id }) => id)).toEqual(["3", "1", "0", "2"])
})
