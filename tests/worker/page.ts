import "../device/page"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { SDKConfig } from "@/worker/records"

/** Exposes the app's worker client to flows, along with state that they keep between steps. */
const exposed = {
  worker: nodeWorker,
  list: (parent: string) => nodeWorker.proxy("fetchCloudItems", { of: "drive", parent, receiverId: 0 }),
  upload: (what: "uploadFile" | "uploadDirectory", localPath: string, name: string) =>
    nodeWorker.proxy(what, { id: name, parent: app.config.baseFolderUUID, localPath, name, size: 0, isShared: false }),
  config: {} as SDKConfig,
  ended: Promise.resolve<string[]>([])
}

declare global {
  var app: typeof exposed
}

globalThis.app = exposed
