import type { OrvexSDK } from "../orvexSDK"

export class Notes {
  constructor(private readonly sdk: OrvexSDK) {}
}
