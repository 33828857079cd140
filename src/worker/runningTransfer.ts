import { PauseSignal } from "@/sdk/cloud/pauseSignal"
import type { TransferOptions } from "@/sdk/cloud/transfer"
import type { WorkerParams } from "./functions"
import type { Transfer } from "./records"

export type TransferAction = WorkerParams<"transferAction">["action"]

/** An upload or download under way, and the user's hold on it. */
export class RunningTransfer {
  private readonly pauseSignal = new PauseSignal()
  private readonly abort = new AbortController()
  private isStarted = false
  private moved = 0

  /** Callers know the size of downloads. That of an upload comes from the disk. */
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

  /** For the SDK. */
  readonly options: TransferOptions = {
    pauseSignal: this.pauseSignal,
    abortSignal: this.abort.signal,
    onStarted: () => void (this.isStarted = true),
    onProgress: bytes => {
      this.moved += bytes
      this.onProgress(bytes)
    }
  }

  /** Never more bytes than there are: at 100 % the user can no longer pause or stop it. */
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
