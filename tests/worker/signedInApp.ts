import { vi } from "vitest"
import { platform } from "../sdk/platform"
import { signedInWorker } from "./startWorker"
import { getSDK, reinitSDK } from "@/core/sdk/sdk"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { setHost } from "@/sdk/host"
import { nodeHost } from "@/worker/host/node"

/**
 * Signs the app's services in as a new user, with a real worker behind them. A test can replace single calls through
 * `proxy`. `cloud` acts as another device of the user.
 */
export async function signedInApp() {
  // Loading the app's modules has pointed the SDK at the default address.
  setHost(nodeHost({ address: platform.address }))
  const worker = await signedInWorker()
  reinitSDK(worker.sdkConfig)
  const proxy = vi.spyOn(nodeWorker, "proxy").mockImplementation(worker.ask)
  return { worker, proxy, cloud: (await getSDK()).cloud() }
}
