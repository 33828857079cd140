import { PauseSignal } from "@/sdk/cloud/pauseSignal"
import type { TransferOptions } from "@/sdk/cloud/transfer"
import type { WorkerParams } from "./functions"
import type { Transfer } from "./records"

export type TransferAction = WorkerParams<"transferAction">["action"]

/** An upload or download under way, and the user's hold on it. */
export class RunningTransfer {
  /** Callers know the size of downloads. That of an upload comes from the disk. */
  size: number
  /** What the SDK wants to know and tells. */
  readonly options: TransferOptions
  readonly actions: Record<TransferAction, () => void>
  private isStarted = false
  private isPaused: () => boolean
  private moved = 0

  constructor(
    private readonly named: Pick<Transfer, "id" | "type" | "name" | "size">,
    onProgress: (bytes: number) => void
  ) {
    const pauseSignal = new PauseSignal()
    const abort = new AbortController()
    this.size = named.size
    this.isPaused = () => pauseSignal.isPaused()
    this.actions = {
      pause: () => pauseSignal.pause(),
      resume: () => pauseSignal.resume(),
      stop: () => abort.abort()
    }
    this.options = {
      pauseSignal,
      abortSignal: abort.signal,
      onStarted: () => void (this.isStarted = true),
      onProgress: bytes => {
        this.moved += bytes
        onProgress(bytes)
      }
    }
  }

  get id(): string {
    return this.named.id
  }

  get isDownload(): boolean {
    return this.named.type.startsWith("download")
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
      state: this.isPaused() ? "paused" : this.isStarted ? "started" : "queued",
      finishedTimestamp: 0
    }
  }
}
