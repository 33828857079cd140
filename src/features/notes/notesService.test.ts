/*
 * Tests the actions on notes and tags from the call down to their effects. Most tests create
 * notes, queue the answers to the coming prompts and run an action. They then look at the cached
 * note, at the one stored on the platform, or at the recorded requests and notices. Answers are
 * used up in order, so their sequence has to match the prompts that the actions open.
 */
import { expect, test, vi } from "vitest"
import { answerPrompts } from "../../../tests/answerPrompts"
import { cached, intercept, newNote, seen, stored, storedText, worker } from "../../../tests/notes/notesApp"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { paths } from "@/core/storage/paths"
import { clipboard } from "@/device/clipboard"
import { files } from "@/device/files"
import { share } from "@/device/share"
import type { NoteRecord } from "@/worker/records"
import { notesBulkService } from "./notesBulkService"
import { notesService } from "./notesService"
import { notesTagsQueryGet } from "./queries/notesTags"
import { createTag, deleteTag, favoriteTag, renameTag } from "./tags/tagActions"

/**
 * Picks the fields in which cache and platform must agree. The edit time is left out, because the
 * cache sets it from the device's clock. A missing note gives undefined fields instead of an
 * error.
 */
const visible = (note?: NoteRecord) => {
  const { title, type, pinned, favorite, archive, trash, tags } = note ?? {}
  return { title, type, pinned, favorite, archive, trash, tags: tags?.map(({ name }) => name) }
}

test("after each action the platform and the cache agree, and only edits change the note's time", async () => {
  const [note, bystander] = [await newNote(), await newNote()]
  // In order of use: the name of the tag, the consent to trashing, and the new title with blanks
  // that have to be trimmed.
  answerPrompts("Work", true, " New ")
  await createTag()
  const tag = notesTagsQueryGet()![0]!
  // Each step holds an action, the fields it must leave behind, and whether it counts as an edit.
  // The order matters, because the steps build on each other: trashing has to clear the archive
  // flag of the step before, and untagging needs the tag that was just added.
  const steps: [(notes: NoteRecord[]) => Promise<unknown>, object, isEdit: boolean][] = [
    [notes => notesBulkService.toggleNotesPinned({ notes, pinned: true }), { pinned: true }, true],
    [notes => notesBulkService.toggleNotesFavorite({ notes, favorite: true }), { favorite: true }, false],
    [notes => notesBulkService.archiveNotes({ notes }), { archive: true }, false],
    [notes => notesBulkService.trashNotes({ notes }), { trash: true, archive: false }, true],
    [notes => notesBulkService.restoreNotes({ notes }), { trash: false }, true],
    [notes => notesBulkService.changeNoteTypes({ notes, type: "md" }), { type: "md" }, true],
    [notes => notesBulkService.tagNotes({ notes, tag }), { tags: ["Work"] }, false],
    [notes => notesBulkService.untagNotes({ notes, tag }), { tags: [] }, false],
    [() => notesService.renameNote({ note }), { title: "New" }, true]
  ]
  for (const [act, expected, isEdit] of steps) {
    // Each action gets the note as the previous step left it, because tagging and untagging look
    // at the tags of the note they are given and send nothing if there is nothing to change.
    const before = cached(note)!
    await act([before])
    expect(visible(cached(note))).toMatchObject(expected)
    expect(visible(cached(note))).toEqual(visible(await stored(note)))
    expect(cached(note)?.editedTimestamp !== before.editedTimestamp).toBe(isEdit)
  }
  // This note took part in no step, so a difference would mean that a patch reached beyond its own
  // note.
  expect(cached(bystander)).toEqual(bystander)
})

test("cancelling, a blank name and an unchanged title send no request", async () => {
  const note = await newNote()
  const { trashNote, deleteNote, leaveNote } = notesService
  const { trashNotes, deleteNotes, leaveNotes } = notesBulkService
  // Six refusals serve the three single and the three bulk prompts. Then come a blank name and the
  // present title for the two renames, and a blank name for the new note. No answer is left for
  // the empty bulk deletion, which must not ask.
  answerPrompts(false, false, false, false, false, false, "  ", note.title, " ")
  for (const action of [trashNote, deleteNote, leaveNote]) await action({ note })
  for (const action of [trashNotes, deleteNotes, leaveNotes]) await action({ notes: [note] })
  for (const _ of ["blank", "unchanged"]) await notesService.renameNote({ note })
  expect(await notesService.createNote({})).toBeNull()
  await deleteNotes({ notes: [] })
  // The equal note shows that the cache was not patched either, not even with a new edit time.
  expect([seen.calls, cached(note)]).toEqual([[], note])
})

test("deleting several notes asks once, names their number and spares the others", async () => {
  const notes = [await newNote(), await newNote(), await newNote()]
  const prompts = answerPrompts(true)
  // The first note is left out and has to survive in the cache and on the platform.
  await notesBulkService.deleteNotes({ notes: notes.slice(1) })
  // An array with one message proves that a single prompt covered both notes.
  expect(prompts.map(({ message }) => message)).toEqual([expect.stringContaining("2 notes")])
  expect(notes.map(cached).map(Boolean)).toEqual([true, false, false])
  expect((await Promise.all(notes.map(stored))).map(Boolean)).toEqual([true, false, false])
})

test("when one note of a bulk action fails, the loader is hidden and the other note still changes", async () => {
  const notes = [await newNote(), await newNote()]
  // Refuses only the first request, which belongs to the first note, and lets the other through.
  intercept((_name, proceed) => (seen.calls.length === 1 ? Promise.reject(new Error("Refused.")) : proceed()))
  await expect(notesBulkService.archiveNotes({ notes })).rejects.toThrow("Refused.")
  expect(useLoader.getState().count).toBe(0)
  // Polls, because the bulk action rejects at the first failure, when the second note may still be
  // under way.
  await expect.poll(() => notes.map(note => cached(note)?.archive)).toEqual([false, true])
})

test("a duplicate has the original's text but none of its flags", async () => {
  const note = await newNote("# Plan", "md")
  await notesService.toggleNotePinned({ note, pinned: true })
  // Passes the cached note, because `note` dates from before the pinning and would not show
  // whether the flag is inherited.
  const copy = { uuid: await notesService.duplicateNote({ note: cached(note)! }) }
  expect(visible(cached(copy))).toEqual(visible(await stored(copy)))
  expect([cached(copy)?.pinned, await storedText(copy)]).toEqual([false, "# Plan"])
})

test("a change of type whose result would be too long to save leaves the note as it was", async () => {
  // These are 18,000 lines of 7 characters, 126,000 in all. That can be saved as plain text, but
  // not with the markup that a checklist adds to each line.
  const note = await newNote("butter\n".repeat(18_000))
  await expect(notesService.changeNoteType({ note, newType: "checklist" })).rejects.toThrow("too big")
  expect([cached(note)?.type, (await stored(note))?.type]).toEqual(["text", "text"])
})

test("notes are exported as plain text, and notes with the same title get numbered file names", async () => {
  // Covers an escaped character, an empty row and both check states. The export decodes the first,
  // drops the second and shows no trace of the third.
  const rows = '<ul data-checked="true"><li>a &lt; b</li><li><br></li></ul><ul data-checked="false"><li>c</li></ul>'
  const notes = [
    await newNote("<p>Milk &amp; <b>eggs</b></p><p><br></p><p>Bread</p>", "rich", "a/b"),
    await newNote(rows, "checklist", "A?b"),
    await newNote("<p>\n\n&amp;", "code", "a/b")
  ]
  const exported = await notesBulkService.exportNotes({ notes })
  // The titles "a/b" and "A?b" differ only in case once their special characters are replaced,
  // which already counts as the same name, so the numbering runs across all three notes. The rich
  // note loses its tags, while the code note keeps its text exactly as typed.
  expect(await Promise.all(exported.map(async path => [path.split("/").at(-1), await files.text(path)]))).toEqual([
    ["a_b.txt", "Milk & eggs\n\nBread"],
    ["A_b_2.txt", "a < b\nc"],
    ["a_b_3.txt", "<p>\n\n&amp;"]
  ])
})

test("an export that cannot be made or shared says why, and leaves no decrypted file", async () => {
  const note = await newNote("secret", "text", "Diary")
  // Each mock replaces a single call, so the three attempts fail for three different reasons.
  vi.spyOn(share, "available").mockResolvedValueOnce(false)
  await expect(notesService.exportNote({ note })).rejects.toThrow("Sharing is not available")
  vi.spyOn(files, "freeSpace").mockResolvedValueOnce(1_048_576)
  await expect(notesService.exportNote({ note })).rejects.toThrow("Not enough local disk space")
  vi.spyOn(share, "file").mockRejectedValueOnce(new Error("The sheet crashed."))
  await expect(notesService.exportNote({ note })).rejects.toThrow("The sheet crashed.")
  // The last attempt got as far as sharing, so this shows that a failed share leaves no file
  // behind.
  expect(await files.exists(`${paths.exports()}/Diary.txt`)).toBe(false)
})

test("copying a note's id puts it on the clipboard and says so", async () => {
  const note = await newNote()
  const setText = vi.spyOn(clipboard, "setText")
  await notesService.copyNoteUUID({ note })
  expect([setText.mock.calls, seen.notices]).toEqual([[[note.uuid]], ["Copied to clipboard"]])
})

test("a tag survives being created again, renamed to its own name and a cancelled deletion", async () => {
  // A function, so that each use reads the tags as they are at that moment.
  const named = () => notesTagsQueryGet()!.filter(({ name }) => name === "Ideas")
  // In order of use: the name for the first creation, the same name with blanks for the second,
  // the unchanged name for the renaming, then a refusal and a consent for the two deletions.
  answerPrompts("Ideas", " Ideas ", "Ideas", false, true)
  await createTag()
  await favoriteTag(named()[0]!, true)
  await createTag()
  await renameTag(named()[0]!)
  await deleteTag(named()[0]!)
  // A single entry that is still a favorite shows that the second creation neither added a double
  // nor reset the tag.
  expect(named()).toMatchObject([{ favorite: true }])

  await deleteTag(named()[0]!)
  expect(named()).toEqual([])
  // Asks the worker as well, since the cache alone would not show that the tag is gone from the
  // platform.
  expect(await worker.ask("fetchNotesTags")).not.toContainEqual(expect.objectContaining({ name: "Ideas" }))
})
