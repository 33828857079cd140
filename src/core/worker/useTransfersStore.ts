import type { Transfers } from "@/worker/records"
import { createAccountStore } from "../storage/accountData"

interface TransfersState extends Transfers {
  /** The ids of internal transfers, such as thumbnail downloads, which screens do not list. */
  hiddenTransfers: Readonly<Record<string, string>>
}

/** The worker's uploads and downloads, as it last reported them. */
export const useTransfersStore = createAccountStore<TransfersState>(() => ({
  transfers: [],
  finishedTransfers: [],
  speed: 0,
  remaining: 0,
  progress: 0,
  hiddenTransfers: {}
}))

/** Hides a transfer from the list. Call it before the transfer starts, or it appears briefly. */
export const hideTransfer = (id: string): void =>
  useTransfersStore.setState(({ hiddenTransfers }) => ({ hiddenTransfers: { ...hiddenTransfers, [id]: id } }))
