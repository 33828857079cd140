import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { accountQueryRefetch } from "./queries/account"

/** Exports the master keys. If no file was saved, the platform is not notified, so the reminder will appear again. */
export async function exportMasterKeys(): Promise<void> {
  if ((await authService.exportMasterKeys()) === null) return
  await nodeWorker.proxy("didExportMasterKeys")
  await accountQueryRefetch()
}
