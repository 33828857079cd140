import type { OrvexSDK } from "../orvexSDK"

export class Cloud {
  constructor(private readonly sdk: OrvexSDK) {}
}
