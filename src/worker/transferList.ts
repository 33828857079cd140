import { isAborted } from "./errors"
import type { Transfer, Transfers } from "./records"
import { RunningTransfer, type TransferAction } from "./runningTransfer"
import { Speed } from "./speed"

/** The time between two progress reports, in milliseconds. */
const INTERVAL = 250
/** Only the latest finished transfers are kept, because every report includes all of them. */
const MAX_FINISHED = 1000

interface Named extends Pick<Transfer, "id" | "type" | "name" | "size"> {
  /** Marks a hidden transfer, such as a thumbnail download. It is not added to the finished list. */
  dontEmitProgress?: boolean
}

/** The running and finished transfers of one account. */
export class TransferList {
  private readonly running = new Map<RunningTransfer, Promise<unknown>>()
  private finished: Transfer[] = []
  private speed = new Speed()
  private perSecond = 0
  /** The bytes of transfers finished since the list was last idle. They keep the overall progress from falling. */
  private done = 0
  private timer?: ReturnType<typeof setInterval>
  private reported = ""

  constructor(private readonly report: (transfers: Transfers) => void) {}

  /** Runs `work` as a listed transfer. Its result decides the final state, because a stop may come too late. */
  run<Result>(
    { dontEmitProgress, ...named }: Named,
    work: (transfer: RunningTransfer) => Promise<Result>
  ): Promise<Result> {
    if (!this.timer) this.begin()
    const transfer = new RunningTransfer(named, bytes => this.speed.add(bytes))
    const result = work(transfer)
    this.running.set(transfer, result)

    const end = (ended: Transfer) => {
      this.running.delete(transfer)
      if (!dontEmitProgress) this.finished = [...this.finished, ended].slice(-MAX_FINISHED)
    }
    const now = () => ({ ...transfer.record(), finishedTimestamp: Date.now() })
    result.then(
      () => {
        this.done += transfer.size
        end({ ...now(), state: "finished", bytes: transfer.size })
      },
      error => end({ ...now(), state: isAborted(error) ? "stopped" : "error" })
    )
    return result
  }

  /** Pauses, resumes or stops a transfer. Does nothing for a finished or unknown id. */
  act(id: string, action: TransferAction): void {
    for (const transfer of this.running.keys()) if (transfer.id === id) transfer.actions[action]()
  }

  snapshot(): Transfers {
    const transfers = [...this.running.keys()].map(transfer => transfer.record())
    const size = transfers.reduce((sum, transfer) => sum + transfer.size, 0)
    const bytes = transfers.reduce((sum, transfer) => sum + transfer.bytes, 0)
    const speed = transfers.length > 0 ? this.perSecond : 0
    return {
      transfers,
      finishedTransfers: this.finished,
      speed,
      remaining: speed > 0 ? Math.ceil((size - bytes) / speed) : 0,
      progress: size > 0 ? Math.floor((100 * (this.done + bytes)) / (this.done + size)) : 0
    }
  }

  /** Stops all transfers and progress reports. Resolves once no download can write a file any more. */
  async close(): Promise<void> {
    clearInterval(this.timer)
    const downloads = [...this.running].filter(([{ isDownload }]) => isDownload)
    for (const { actions } of this.running.keys()) actions.stop()
    await Promise.allSettled(downloads.map(([, result]) => result))
  }

  private begin(): void {
    this.speed = new Speed()
    this.done = 0
    this.timer = setInterval(() => this.tick(), INTERVAL)
  }

  private tick(): void {
    this.perSecond = this.speed.measure()
    const transfers = this.snapshot()
    const text = JSON.stringify(transfers)
    if (text !== this.reported) this.report(transfers)
    this.reported = text
    if (this.running.size > 0) return
    clearInterval(this.timer)
    this.timer = undefined
  }
}
