import type { OrvexSDK } from "./orvexSDK"

/** The object that the SDK exposes to callers that implement their own file system. */
export class FS {
  readonly sdk: OrvexSDK
  readonly connectToSocket: boolean

  constructor({ sdk, connectToSocket }: { sdk: OrvexSDK; connectToSocket: boolean }) {
    this.sdk = sdk
    this.connectToSocket = connectToSocket
  }
}
