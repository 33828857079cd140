import type { OrvexSDK } from "../orvexSDK"

export class Chats {
  constructor(private readonly sdk: OrvexSDK) {}
}
