/*
 * Exposes the SDK and the worker's files as a global for the tests; `./webHost` must be imported
 * first, because the SDK reads the host while it loads.
 */
import "./webHost"
import { OrvexSDK } from "@/sdk"
import { host } from "@/sdk/host"

const exposed = { OrvexSDK, files: host().files! }

declare global {
  var inWorker: typeof exposed
}

globalThis.inWorker = exposed
