import { clearOnSignOut } from "@/core/storage/accountData"
import { useCameraUploadStore } from "../useCameraUploadStore"

const NO_COUNT = { done: 0, count: 0 }

const active = new Set<PassProgress>()

// A pass that is still winding down after a sign-out must not write to the next user's store.
clearOnSignOut(() => active.clear())

/** Reports one pass to the progress store. While both kinds of pass run, the foreground one is shown. */
export class PassProgress {
  private syncState?: { done: number; count: number }
  private listedEverything = false
  private refusal: string | null = null

  constructor(
    private readonly scope: string,
    private readonly isForeground: boolean
  ) {
    active.add(this)
    useCameraUploadStore.setState({ running: true })
  }

  /**
   * Reports how many assets are missing from the drive. `listedEverything` is false if the pass could not list, or does
   * not handle, all that the user wants saved.
   */
  found(missing: number, listedEverything: boolean): void {
    const earlier = useCameraUploadStore.getState()
    // An unfinished count is continued, so that "39 of 40" does not turn into "0 of 1" with the next attempt.
    const isContinued = earlier.scope === this.scope
    const done = isContinued ? earlier.syncState.done : 0
    this.listedEverything = listedEverything
    // An earlier refusal is shown until this pass has a result of its own.
    if (missing > 0) this.show({ done, count: done + missing }, isContinued ? earlier.refusal : null)
    else this.show(NO_COUNT)
  }

  countSaved(): void {
    if (this.syncState) this.show({ ...this.syncState, done: this.syncState.done + 1 })
  }

  /** Removes an asset from the total after it turned out to have nothing to upload. */
  skipAsset(): void {
    if (this.syncState) this.show({ ...this.syncState, count: this.syncState.count - 1 })
  }

  refused(message: string): void {
    this.refusal = message
    if (this.syncState) this.show(this.syncState)
  }

  end(): void {
    const { syncState } = this
    if (this.isShown()) {
      if (syncState && syncState.done === syncState.count) {
        useCameraUploadStore.setState({ syncState: NO_COUNT, synced: this.listedEverything, scope: this.scope })
      } else if (this.isForeground) useCameraUploadStore.setState({ synced: false })
    }
    if (active.delete(this)) useCameraUploadStore.setState({ running: active.size > 0 })
  }

  private show(syncState: { done: number; count: number }, refusal = this.refusal): void {
    this.syncState = syncState
    if (this.isShown()) useCameraUploadStore.setState({ syncState, refusal, synced: false, scope: this.scope })
  }

  private isShown(): boolean {
    return active.has(this) && (this.isForeground || ![...active].some(({ isForeground }) => isForeground))
  }
}
