import { showError } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { t } from "@/core/text/i18n"
import { ConnectionError, isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { Semaphore } from "@/sdk/semaphore"
import { fingerprintOf, isSameText, type NoteText } from "./noteText"
import { type StoredDraft, storedDrafts } from "./storedDrafts"

/** The text is sent to the server once the user has stopped typing for this long. */
const SAVE_DELAY_MS = 2500
/** The longest delay before typed text is stored on the device. */
const STORE_DELAY_MS = 400
/**
 * The delay before a failed save is retried. A timer is needed because no event announces that the server is back while
 * the device stays online.
 */
const RETRY_DELAY_MS = 10_000

type State =
  /** The text was just typed. Sending it makes it the note's current text. */
  | { is: "typed" }
  /**
   * The text is left over from a failed save or an earlier run. It must not replace what was written elsewhere since.
   */
  | { is: "kept"; newerVersion?: NoteText }
  /** The server rejected the text. It is sent again only after the next change. */
  | { is: "refused"; message: string }
  /** The text has been saved or discarded. */
  | { is: "closed" }

export type DraftStatus = State["is"]

interface DraftListener {
  onStatus: (status: DraftStatus) => void
  /** Called with the note's current text on the server after each successful save. */
  onSaved: (text: NoteText) => void
}

/** The text of one note from the first key press until the server has it. */
export class Draft {
  text: NoteText
  private state: State
  private ancestors: Set<string>
  private readonly queue = new Semaphore(1)
  private sendTimer?: ReturnType<typeof setTimeout>
  private storeTimer?: ReturnType<typeof setTimeout>

  constructor(
    private readonly uuid: string,
    { text, ancestors, newerVersion, refusal }: StoredDraft,
    private readonly listener: DraftListener
  ) {
    this.text = text
    this.ancestors = new Set(ancestors)
    this.state = refusal === undefined ? { is: "kept", newerVersion } : { is: "refused", message: refusal }
  }

  get status(): DraftStatus {
    return this.state.is
  }

  change(text: NoteText): void {
    this.text = text
    this.enter({ is: "typed" })
    this.storeTimer ??= setTimeout(() => this.store(), STORE_DELAY_MS)
    this.sendAfter(SAVE_DELAY_MS)
  }

  /** Sends newly typed text immediately instead of waiting for the save delay. */
  flush(): void {
    if (this.state.is !== "typed" || this.sendTimer === undefined) return
    this.store()
    this.sendInBackground()
  }

  retry(): void {
    if (this.state.is === "kept" && this.queue.count() === 0) this.sendInBackground()
  }

  /** Resolves once the server has the text, and rejects if it cannot be saved now. */
  async settle(): Promise<void> {
    while (this.state.is !== "closed") {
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
      await this.send().catch((error: unknown) => {
        if (this.state.is !== "closed" && (reportsOutage || !isConnectionError(error))) showError(error)
      })
    })
  }

  /** Makes one attempt to save the newest text. The caller holds the queue, so a note never has two saves in flight. */
  private async send(): Promise<void> {
    const { state, text } = this
    if (state.is === "closed" || state.is === "refused") return
    this.cancelSendTimer()
    try {
      if (!isOnline()) throw new ConnectionError(t("errors.youAreOffline"))
      const current = state.is === "kept" ? await this.saveStoredDraft(text, state) : await this.save(text)
      if (this.status === "closed") return
      this.ancestors = new Set([fingerprintOf(current)])
      this.listener.onSaved(current)
      if (this.text === text) this.close()
      else this.store()
    } catch (error) {
      // Record the failure only if the text is unchanged. Text that was typed during the attempt has its own save
      // timer.
      if (this.status !== "closed" && this.text === text) this.fail(error)
      throw error
    }
  }

  private async save(text: NoteText): Promise<NoteText> {
    if (this.state.is === "closed") return text
    // Store the text's fingerprint before sending it, because the save can succeed without its response arriving.
    this.ancestors.add(fingerprintOf(text))
    this.store()
    await nodeWorker.proxy("editNote", { uuid: this.uuid, ...text })
    return text
  }

  /**
   * Saves text that is left over from earlier. If the note has changed elsewhere, that newer version is saved again
   * afterwards, so the old text ends up only in the history.
   */
  private async saveStoredDraft(text: NoteText, state: Extract<State, { is: "kept" }>): Promise<NoteText> {
    const { content, type } = await nodeWorker.proxy("fetchNoteContent", { uuid: this.uuid })
    const current = { content, type }
    if (!isSameText(current, text)) {
      if (!this.ancestors.has(fingerprintOf(current))) state.newerVersion = current
      await this.save(text)
    }
    return state.newerVersion && this.state === state ? this.save(state.newerVersion) : text
  }

  private fail(error: unknown): void {
    if (!isConnectionError(error)) {
      this.enter({ is: "refused", message: error instanceof Error ? error.message : String(error) })
    } else {
      if (this.state.is === "typed") this.enter({ is: "kept" })
      if (isOnline()) this.sendAfter(RETRY_DELAY_MS)
    }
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
    const { state } = this
    storedDrafts.write(this.uuid, {
      text: this.text,
      ancestors: [...this.ancestors],
      newerVersion: state.is === "kept" ? state.newerVersion : undefined,
      refusal: state.is === "refused" ? state.message : undefined
    })
  }

  private cancelSendTimer(): void {
    clearTimeout(this.sendTimer)
    this.sendTimer = undefined
  }
}

const isOnline = (): boolean => useNetInfoStore.getState().hasInternet
