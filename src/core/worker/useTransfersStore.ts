import type { Transfer, Transfers } from "@/worker/records"
import { clearOnSignOut, createAccountStore } from "../storage/accountData"

interface TransfersState extends Transfers {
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

/**
 * The ids of internal transfers, such as thumbnail downloads, which screens do not list. There can be thousands, so they
 * are not part of the store, which would copy them all for every new one.
 */
const hiddenTransfers = new Set<string>()
clearOnSignOut(() => hiddenTransfers.clear())

/** Hides a transfer from the list. Call it before the transfer starts, or it appears briefly. */
export const hideTransfer = (id: string): void => void hiddenTransfers.add(id)

export const isHiddenTransfer = ({ id }: Pick<Transfer, "id">): boolean => hiddenTransfers.has(id)
