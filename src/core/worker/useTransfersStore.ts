import type { Transfers } from "@/worker/records"
import { createAccountStore } from "../storage/accountData"

interface TransfersState extends Transfers {
  /** Those that a service started for purposes of its own, by id. Screens do not list them. */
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

/** Before the transfer starts, or it shows for a moment. */
export const hideTransfer = (id: string): void =>
  useTransfersStore.setState(({ hiddenTransfers }) => ({ hiddenTransfers: { ...hiddenTransfers, [id]: id } }))
