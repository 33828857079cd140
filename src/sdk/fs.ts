import type { OrvexSDK } from "./orvexSDK"

/** Offered to callers that bring a file system of their own. */
export class FS {
  readonly sdk: OrvexSDK
  readonly connectToSocket: boolean

  constructor({ sdk, connectToSocket }: { sdk: OrvexSDK; connectToSocket: boolean }) {
    this.sdk = sdk
    this.connectToSocket = connectToSocket
  }
}
