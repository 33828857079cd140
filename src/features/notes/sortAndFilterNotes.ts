import { isUUID } from "@/core/utils/texts"
import type { NoteRecord } from "@/worker/records"

/** The built-in filters, as opposed to the user's tags. An unknown filter name matches every note. */
const FILTERS: Record<string, (note: NoteRecord) => boolean> = {
  favorited: note => note.favorite,
  pinned: note => note.pinned,
  trash: note => note.trash,
  archived: note => note.archive,
  shared: note => note.isOwner && note.participants.length > 1
}

export function sortAndFilterNotes({
  notes,
  searchTerm = "",
  selectedTag
}: {
  notes: readonly NoteRecord[]
  searchTerm?: string
  /** A tag's UUID or the name of a built-in filter. "all" matches every note. */
  selectedTag?: string | null
}): NoteRecord[] {
  const term = searchTerm.toLowerCase().trim()
  const has = (text: string) => text.toLowerCase().includes(term)
  const matchesSearch = ({ title, preview, type, tags }: NoteRecord) =>
    term === "" || has(title) || has(preview) || has(type) || tags.some(({ name }) => has(name))
  const matchesTag = isUUID(selectedTag ?? "")
    ? ({ tags }: NoteRecord) => tags.some(({ uuid }) => uuid === selectedTag)
    : (FILTERS[selectedTag ?? ""] ?? (() => true))
  return notes.filter(note => matchesSearch(note) && matchesTag(note)).sort(compare)
}

/** Sorts pinned notes first and archived or trashed ones last, and otherwise by most recent edit. */
const compare = (a: NoteRecord, b: NoteRecord): number =>
  Number(b.pinned) - Number(a.pinned) || inactiveRank(a) - inactiveRank(b) || b.editedTimestamp - a.editedTimestamp

const inactiveRank = ({ trash, archive }: NoteRecord): number => Number(trash) + Number(archive)
