import { PauseSignal } from "@/sdk/cloud/pauseSignal"
import type { TransferOptions } from "@/sdk/cloud/transfer"
import type { WorkerParams } from "./functions"
import type { Transfer } from "./records"

export type TransferAction = WorkerParams<"transferAction">["action"]

/** A running upload or download that the user can pause, resume or stop. */
export class RunningTransfer {
  private readonly pauseSignal = new PauseSignal()
  private readonly abort = new AbortController()
  private isStarted = false
  private moved = 0

  /** The caller provides the size of a download. The size of an upload is read from disk later. */
  size: number

  constructor(
    private readonly named: Pick<Transfer, "id" | "type" | "name" | "size">,
    private readonly onProgress: (bytes: number) => void
  ) {
    this.size = named.size
  }

  get id(): string {
    return this.named.id
  }

  get isDownload(): boolean {
    return this.named.type.startsWith("download")
  }

  readonly actions: Record<TransferAction, () => void> = {
    pause: () => this.pauseSignal.pause(),
    resume: () => this.pauseSignal.resume(),
    stop: () => this.abort.abort()
  }

  /** The signals and callbacks to pass to the SDK. */
  readonly options: TransferOptions = {
    pauseSignal: this.pauseSignal,
    abortSignal: this.abort.signal,
    onStarted: () => void (this.isStarted = true),
    onProgress: bytes => {
      this.moved += bytes
      this.onProgress(bytes)
    }
  }

  /** Returns the transfer's current state, with `bytes` clamped between 0 and its size. */
  record(): Transfer {
    const { id, type, name } = this.named
    return {
      id,
      type,
      itemType: type.endsWith("Directory") ? "directory" : "file",
      name,
      size: this.size,
      bytes: Math.min(Math.max(this.moved, 0), this.size),
      state: this.pauseSignal.isPaused() ? "paused" : this.isStarted ? "started" : "queued",
      finishedTimestamp: 0
    }
  }
}
