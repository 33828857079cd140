import type { Transfers } from "@/worker/records"
import { createAccountStore } from "../storage/accountData"

interface TransfersState extends Transfers {
  /** The ids of internal transfers, such as thumbnail downloads, which screens do not list. */
  hiddenTransfers: Readonly<Record<string, string>>
  /** The number of running calls of `withTransferIndicator`. */
  busyActions: number
}

/** The worker's uploads and downloads, as it last reported them. */
export const useTransfersStore = createAccountStore<TransfersState>(() => ({
  transfers: [],
  finishedTransfers: [],
  speed: 0,
  remaining: 0,
  progress: 0,
  hiddenTransfers: {},
  busyActions: 0
}))

/**
 * Shows the transfers indicator until `work` ends. Otherwise it would only appear with the worker's first report, which
 * comes late when the worker is busy or the files are still being prepared.
 */
export async function withTransferIndicator<Result>(work: () => Promise<Result>): Promise<Result> {
  // The count cannot fall below zero, because signing out resets it while actions may still be running.
  const add = (change: number) =>
    useTransfersStore.setState(({ busyActions }) => ({ busyActions: Math.max(0, busyActions + change) }))
  add(1)
  try {
    return await work()
  } finally {
    add(-1)
  }
}

/** Hides a transfer from the list. Call it before the transfer starts, or it appears briefly. */
export const hideTransfer = (id: string): void =>
  useTransfersStore.setState(({ hiddenTransfers }) => ({ hiddenTransfers: { ...hiddenTransfers, [id]: id } }))
