import type { OrvexSDK } from "../orvexSDK"

export class Contacts {
  constructor(private readonly sdk: OrvexSDK) {}
}
