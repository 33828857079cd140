import type { NoteHistoryEntry, NoteText } from "@/worker/records"
import { isSameText } from "./noteText"
import { findReplacedVersions, type ReplacedVersion } from "./replacedVersions"
import { isConfirmed, type Save, savedAt } from "./storedDrafts"

/** How long a draft waits after a save for the event of a version that the save may have replaced. */
export const REVIEW_DELAY_MS = 10_000

/**
 * How long after a save the removals of a version that it has replaced are repeated. Later, everybody has worked with the
 * text, so only added words are brought back.
 */
const MAX_REMOVAL_AGE_MS = 60_000

/**
 * The saves of a draft whose effect is not certain yet. Some have no response, so nobody knows whether they arrived. Others
 * did, but may have replaced a version of somebody else without having read it.
 */
export class SentSaves {
  /** Whether the history has to be searched for versions that the saves have replaced. */
  mustReview: boolean
  /** How many edits of this note were announced since the first of the saves, including those of this device. */
  private announced = 0

  constructor(private saves: Save[]) {
    this.mustReview = saves.some(isConfirmed)
  }

  get all(): Save[] {
    return this.saves
  }

  /** The saves without a response, the latest one first. */
  get lost(): Save[] {
    return this.saves.filter(save => !isConfirmed(save)).reverse()
  }

  add(save: Save): void {
    this.saves.push(save)
  }

  /** Forgets a save that has certainly not changed the note. */
  remove(save: Save): void {
    this.saves = this.saves.filter(each => each !== save)
  }

  removeLost(): void {
    this.saves = this.saves.filter(isConfirmed)
  }

  clear(): void {
    this.saves = []
    this.announced = 0
    this.mustReview = false
  }

  /** Call this when anybody's edit is announced. More edits than saves mean that somebody else has written, too. */
  announceEdit(): void {
    if (this.saves.length > 0 && ++this.announced > this.saves.length) this.mustReview = true
  }

  /** Call this when announcements may have been missed. */
  expectMissedEdits(): void {
    this.mustReview ||= this.saves.some(isConfirmed)
  }

  /** Call this once a save has waited for its announcement. Without it, the device would not know of others either. */
  expectAnnouncements(): void {
    this.mustReview ||= this.announced < this.saves.length
  }

  /** After a while without surprises, a save has certainly replaced nothing. */
  forgetOld(): void {
    const old = this.saves.filter(save => isConfirmed(save) && savedAt(save) < Date.now() - REVIEW_DELAY_MS)
    if (this.announced < old.length) this.mustReview = true
    else {
      this.announced -= old.length
      this.saves = this.saves.filter(save => !old.includes(save))
    }
  }

  /**
   * Finds the latest save that has arrived although its response was lost. The note's current text does not tell it alone,
   * because somebody can have removed exactly what the save had added.
   */
  async findLost(
    current: NoteText,
    fetchHistory: () => Promise<NoteHistoryEntry[]>,
    userId: number
  ): Promise<Save | undefined> {
    const { lost } = this
    const shown = lost.find(({ text }) => isSameText(text, current))
    if (shown || lost.length === 0) return shown
    const history = await fetchHistory()
    return lost.find(save => findReplacedVersions(history, save, userId))
  }

  /** Finds the versions of other people that the saves have replaced without having read them. */
  findReplaced(history: NoteHistoryEntry[], userId: number): (ReplacedVersion & { isRecent: boolean })[] {
    return this.saves.flatMap(save => {
      const isRecent = savedAt(save) > Date.now() - MAX_REMOVAL_AGE_MS
      return (findReplacedVersions(history, save, userId) ?? []).map(version => ({ ...version, isRecent }))
    })
  }
}
