import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { accountQueryRefetch } from "./queries/account"

/** Without a file the platform is not told, and so the user is reminded again. */
export async function exportMasterKeys(): Promise<void> {
  if ((await authService.exportMasterKeys()) === null) return
  await nodeWorker.proxy("didExportMasterKeys")
  await accountQueryRefetch()
}
