import { authService } from "@/core/services/authService"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { workerHost } from "@/device/worker/workerHost"
import { setHost } from "@/sdk/host"
import { Engine } from "@/worker/engine"
import { nodeHost } from "@/worker/host/node"
import type { SDKConfig } from "@/worker/records"

/** Lets the app's modules run in Node with the real worker and this platform. */
export function connectApp(address: string): void {
  // Importing the app's modules has set its own SDK host, so replace it. In Node, the app and the worker share one host.
  setHost(nodeHost({ address }))
  workerHost.start = async receive => {
    const engine = new Engine({ post: message => receive(structuredClone(message)), listen: async () => 1 })
    workerHost.post = message => engine.receive(structuredClone(message))
    await engine.start()
  }
}

export async function signInApp(sdkConfig: SDKConfig): Promise<void> {
  authService.setSDKConfig(sdkConfig)
  authService.setIsAuthed(true)
  await authService.setup({ background: true })
  await nodeWorker.proxy("reinitSDK", { sdkConfig, tmpPath: files.cache })
}
