import { showError } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { useNetInfoStore } from "@/core/query/netInfo"
import { authService } from "@/core/services/authService"
import { t } from "@/core/text/i18n"
import { ConnectionError, isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { Semaphore } from "@/sdk/semaphore"
import type { NoteContent, NoteHistoryEntry, NoteText } from "@/worker/records"
import { addMissingWords, mergeNotes } from "../merge/mergeNotes"
import { isSameText } from "./noteText"
import { findOrigin, isUnread, SAVE_DELAY_MS } from "./replacedVersions"
import { REVIEW_DELAY_MS, SentSaves } from "./sentSaves"
import { isConfirmed, type Save, savedAt, type StoredDraft, storedDrafts } from "./storedDrafts"

/** The longest delay before typed text is stored on the device. */
const STORE_DELAY_MS = 400
/**
 * The delay before a failed save is retried. A timer is needed because no event announces that the platform is back
 * while the device stays online.
 */
const RETRY_DELAY_MS = 10_000

type State =
  /** The text was just typed, or merged with somebody else's, and is sent after a delay. */
  | { is: "typed" }
  /** The text is left over from a failed save or an earlier run, and is sent as soon as possible. */
  | { is: "kept" }
  /** The platform rejected the text. It is sent again only after the next change. */
  | { is: "refused"; message: string }
  /** The platform has the text, but the save may have replaced a version of somebody else. */
  | { is: "saved" }
  /** The draft is no longer needed. */
  | { is: "closed" }

export type DraftStatus = State["is"]

/** Tells whether the platform may not have the draft's text yet. */
export const isUnsaved = (status: DraftStatus): boolean => status !== "saved" && status !== "closed"

interface DraftListener {
  onStatus: (status: DraftStatus) => void
  /** Called when the text has changed because somebody else's was merged into it. */
  onMerged: () => void
  /** Called with the note's text on the platform after each successful save, and when a newer one was read. */
  onCurrentText: (text: NoteText) => void
  /** Called when the platform says that something is missing, which can be the note. Resolves once that is certain. */
  onMissing: () => Promise<void>
  /** Tells whether another account can save the note at the same time. Devices of one account lock each other out. */
  isShared: () => boolean
}

/**
 * The text of one note from the first key press until the platform has it. Before each save it is merged with what
 * others have written since `base`.
 */
export class Draft {
  text: NoteText
  readonly title: string | undefined
  readonly isNew: boolean | undefined
  /** The text from which editing started, or that was last merged in. */
  private base: NoteText | undefined
  /**
   * The base with changes that it lacks, because two saves have crossed. They are part of the text already, and others are
   * going to bring them back.
   */
  private expected: NoteText | undefined
  private readonly sent: SentSaves
  private state: State
  private isCreated = false
  private readonly queue = new Semaphore(1)
  private sendTimer?: ReturnType<typeof setTimeout>
  private storeTimer?: ReturnType<typeof setTimeout>

  constructor(
    private readonly uuid: string,
    { text, base, expected, saves, refusal, title, isNew }: StoredDraft,
    private readonly listener: DraftListener
  ) {
    this.text = text
    this.base = base
    this.expected = expected
    this.title = title
    this.isNew = isNew
    this.sent = new SentSaves(saves)
    if (refusal !== undefined) this.state = { is: "refused", message: refusal }
    else this.state = { is: base && isSameText(text, base) && saves.every(isConfirmed) ? "saved" : "kept" }
  }

  get status(): DraftStatus {
    return this.state.is
  }

  get isUnsaved(): boolean {
    return isUnsaved(this.state.is)
  }

  /** Takes over a change that the user made to `previous`, which may lack what was merged into the text since. */
  change(text: NoteText, previous: NoteText): void {
    if (!this.isUnsaved) {
      this.text = this.base = previous
      this.expected = undefined
    }
    this.text = isSameText(previous, this.text) ? text : mergeNotes(previous, text, this.text)
    this.enter({ is: "typed" })
    if (!isSameText(this.text, text)) this.listener.onMerged()
    this.storeTimer ??= setTimeout(() => this.store(), STORE_DELAY_MS)
    this.sendAfter(SAVE_DELAY_MS)
  }

  /** Sends newly typed text immediately instead of waiting for the save delay. */
  flush(): void {
    // The app can be killed while an earlier request is still under way.
    if (this.storeTimer !== undefined) this.store()
    if (this.state.is === "typed" && this.sendTimer !== undefined) this.sendInBackground()
  }

  /** Call this when the app starts, returns or goes online. Announcements may have been missed until then. */
  retry(): void {
    this.sent.expectMissedEdits()
    this.resume()
  }

  /** Call this when anybody's edit of the note is announced. Unsaved text is merged with it at once. */
  announceEdit(): void {
    this.sent.announceEdit()
    if (this.queue.count() > 0) return
    if (!this.isUnsaved) this.resume()
    else if (this.state.is === "typed") {
      // The next save reads the note again, so a failure does not matter.
      void this.queue.hold(() => this.refresh()).catch(() => {})
    }
  }

  /** Resolves once the platform has the text, and rejects if it cannot be saved now. */
  async settle(): Promise<void> {
    while (this.isUnsaved) {
      if (this.state.is === "refused") throw new Error(this.state.message)
      await this.queue.hold(() => this.send())
    }
  }

  /** Tries to save the text, then lets `work` replace the note. If that succeeds, text that is still unsaved is dropped. */
  overwrite(work: () => Promise<void>): Promise<void> {
    return this.queue.hold(async () => {
      await this.send().catch(() => {})
      await work()
      this.close()
    })
  }

  close(): void {
    if (this.state.is === "closed") return
    clearTimeout(this.sendTimer)
    clearTimeout(this.storeTimer)
    storedDrafts.remove(this.uuid)
    this.enter({ is: "closed" })
  }

  private resume(): void {
    if ((this.state.is === "kept" || this.sent.mustReview) && this.queue.count() === 0) this.sendInBackground()
  }

  private sendAfter(delay: number): void {
    clearTimeout(this.sendTimer)
    this.sendTimer = setTimeout(() => this.sendInBackground(), delay)
  }

  private sendInBackground(): void {
    this.cancelSendTimer()
    void this.queue.hold(async () => {
      // Only the first failed save shows a connection error, and not even that one if the device knows that it is
      // offline.
      const reportsOutage = this.state.is === "typed" && isOnline()
      await this.send().catch(async (error: unknown) => {
        if (isMissing(error)) await this.listener.onMissing()
        if (this.isUnsaved && (reportsOutage || !isConnectionError(error))) showError(error)
      })
    })
  }

  /** Makes one attempt to save the newest text. The caller holds the queue, so a note never has two saves in flight. */
  private async send(): Promise<void> {
    if (this.state.is === "closed" || this.state.is === "refused") return
    this.cancelSendTimer()
    try {
      if (!isOnline()) throw new ConnectionError(t("errors.youAreOffline"))
      if (this.isNew && !this.isCreated) await this.createNote()
      do {
        if (this.sent.mustReview && this.sent.lost.length === 0) await this.review()
        if (this.isUnsaved) await this.save()
      } while (this.sent.mustReview && this.status !== "closed")
      if (this.status === "closed") return
      if (this.base && isSameText(this.text, this.base)) this.finish()
      else this.store()
    } catch (error) {
      // Record the failure only if nothing was typed during the attempt. A newer text has its own save timer.
      if (this.status !== "closed" && this.sendTimer === undefined) this.fail(error)
      throw error
    }
  }

  private async createNote(): Promise<void> {
    await nodeWorker.proxy("createNote", { uuid: this.uuid, title: this.title ?? "", mayExist: true })
    this.isCreated = true
  }

  /** Repeats the save for as long as somebody else's text has to be merged in first. */
  private async save(): Promise<void> {
    for (;;) {
      // Somebody can have removed exactly what a lost save had added. The text alone would then look as if nothing had
      // changed, so the note must be as it was when that save was looked for.
      const read = this.base && this.sent.lost.length === 0 ? undefined : await this.readBeforeSave()
      const { base } = this
      // While the user types on, only what others miss is saved. Half-typed words would cross with their saves.
      const savesAll = this.sendTimer === undefined || this.sent.lost.length > 0
      const text = savesAll ? this.text : this.expected
      if (this.isClosed() || !text) return
      if (!base || isSameText(text, base)) return this.sent.removeLost()
      const save: Save = { text, base, startedAt: Date.now() }
      // Store the save before sending it, because it can succeed without its response arriving.
      this.sent.add(save)
      this.store()
      const { editedTimestamp } = read ?? {}
      const current = await nodeWorker.proxy("editNote", { uuid: this.uuid, ...text, base, editedTimestamp })
      if (this.isClosed()) return
      if (!current) return this.recordSave(save)
      this.sent.remove(save)
      if (this.sent.lost.length === 0) this.mergeWith(current)
    }
  }

  /** A method, because the state can change during a request. */
  private isClosed(): boolean {
    return this.state.is === "closed"
  }

  private recordSave(save: Save): void {
    save.answeredAt = Date.now()
    this.expected = undefined
    this.base = save.text
    this.listener.onCurrentText(save.text)
    // The note had not changed until now, so earlier saves without a response never arrived.
    this.sent.removeLost()
    if (this.listener.isShared()) this.sent.forgetOld()
    else this.sent.clear()
  }

  /**
   * Merges the text with the current one. If that contains a save whose response was lost, what was typed since is a change
   * to the text of that save.
   */
  private async readBeforeSave(): Promise<NoteContent> {
    let current = await this.fetchText()
    let history: NoteHistoryEntry[] | undefined
    const found = await this.sent.findLost(current, async () => (history = await this.fetchHistory()), ownId())
    // The save can have arrived after the text was read.
    if (found && !isSameText(found.text, current)) current = await this.fetchText()
    if (this.isClosed()) return current
    if (found) {
      found.wasFound = true
      this.base = found.text
      this.sent.removeLost()
      if (this.listener.isShared()) this.sent.mustReview = true
      else this.sent.clear()
    }
    this.mergeWith(current, history)
    return current
  }

  private async refresh(): Promise<void> {
    // Which text a lost save belongs to is found out by the next one.
    if (this.sent.lost.length > 0) return
    if (this.sent.mustReview) await this.review()
    const current = await this.fetchText()
    if (this.isUnsaved) this.mergeWith(current)
  }

  private mergeWith(current: NoteText, history?: NoteHistoryEntry[]): void {
    const { content, type } = current
    const origin = this.findBase(current, history)
    const shared = [this.base, this.expected, ...this.sent.all.map(save => save.text)].flatMap(text => text ?? [])
    const merged = mergeNotes(origin, this.text, { content, type }, shared)
    const latest = this.expected ?? this.base
    this.expected = latest && latest !== origin ? mergeNotes(origin, latest, current, shared) : undefined
    this.base = { content, type }
    this.listener.onCurrentText(this.base)
    if (isSameText(merged, this.text)) return
    this.text = merged
    this.listener.onMerged()
  }

  /**
   * Returns the latest text of this device that the author of the current one has read. What this device has saved since
   * counts as unsaved again. Otherwise it would vanish under the cursor until the other device repairs it.
   */
  private findBase(current: NoteText, history?: NoteHistoryEntry[]): NoteText | undefined {
    if (!this.base) return undefined
    const texts = [this.base]
    for (const save of [...this.sent.all].reverse()) {
      if (!isSameText(save.text, texts.at(-1)!)) break
      const isNew = savedAt(save) >= Date.now() - SAVE_DELAY_MS
      if (!((history && isUnread(history, save, ownId())) ?? isNew)) break
      texts.push(save.base)
    }
    if (this.expected) texts.unshift(this.expected)
    return texts[findOrigin(texts, current)]
  }

  /** Merges in the versions of other people that the saves have replaced without having read them. */
  private async review(): Promise<void> {
    const history = await this.fetchHistory()
    const replaced = this.sent.findReplaced(history, ownId())
    // The saves tell what the author of the current text has read, so they are needed until it is merged in.
    if (replaced.length > 0 || this.isUnsaved) {
      const current = await this.fetchText()
      if (this.status === "closed") return
      if (this.isUnsaved) this.mergeWith(current, history)
      else {
        this.text = this.base = { content: current.content, type: current.type }
        this.expected = undefined
      }
    }
    // Forget the saves only now, because either request can fail, and the next review then needs them again.
    this.sent.clear()
    if (replaced.length === 0) return
    const bringBack = (former: NoteText) =>
      replaced.reduce(
        (text, version) => (version.isRecent ? mergeNotes : addMissingWords)(version.base, version.text, text),
        former
      )
    const merged = bringBack(this.text)
    // Their authors can bring them back as well.
    this.expected = bringBack(this.expected ?? this.base ?? this.text)
    if (isSameText(merged, this.text)) return
    this.text = merged
    if (!this.isUnsaved) this.enter({ is: "kept" })
    this.listener.onMerged()
  }

  /** Forgets the text, which the platform has now. In a shared note, the draft first waits for the announcement. */
  private finish(): void {
    if (this.sent.all.length === 0) return this.close()
    this.enter({ is: "saved" })
    this.store()
    this.sendTimer = setTimeout(() => {
      this.sent.expectAnnouncements()
      if (this.sent.mustReview) this.sendInBackground()
      else this.close()
    }, REVIEW_DELAY_MS)
  }

  private fail(error: unknown): void {
    if (isConnectionError(error)) {
      if (this.state.is === "typed") this.enter({ is: "kept" })
      if (isOnline()) this.sendAfter(RETRY_DELAY_MS)
    } else if (this.isUnsaved) {
      this.enter({ is: "refused", message: errorText(error) })
    } else return this.close()
    this.store()
  }

  private enter(state: State): void {
    const changed = state.is !== this.state.is
    this.state = state
    if (changed) this.listener.onStatus(state.is)
  }

  private store(): void {
    clearTimeout(this.storeTimer)
    this.storeTimer = undefined
    const { text, base, expected, state, title, isNew } = this
    const refusal = state.is === "refused" ? state.message : undefined
    storedDrafts.write(this.uuid, { text, base, expected, saves: this.sent.all, refusal, title, isNew })
  }

  private cancelSendTimer(): void {
    clearTimeout(this.sendTimer)
    this.sendTimer = undefined
  }

  private fetchText(): Promise<NoteContent> {
    return nodeWorker.proxy("fetchNoteContent", { uuid: this.uuid })
  }

  /** Returns an empty history if the platform refuses it, so that the own text is saved all the same. */
  private fetchHistory(): Promise<NoteHistoryEntry[]> {
    return nodeWorker.proxy("fetchNoteHistory", { uuid: this.uuid }).catch((error: unknown) => {
      if (isConnectionError(error)) throw error
      return []
    })
  }
}

const isMissing = (error: unknown): boolean => error instanceof Error && "code" in error && error.code === "not_found"

const isOnline = (): boolean => useNetInfoStore.getState().hasInternet

const ownId = (): number => authService.getSDKConfig().userId
