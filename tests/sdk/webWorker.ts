import "./webHost"
import { OrvexSDK } from "@/sdk"
import { host } from "@/sdk/host"

const offered = { OrvexSDK, files: host().files! }

declare global {
  var inWorker: typeof offered
}

globalThis.inWorker = offered
