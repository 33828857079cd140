/*
 * Supplies the environment name, crypto primitives and SHA-512 on phones. The exported type holds
 * the browser's variant to the same shape.
 */
import { createHash } from "react-native-quick-crypto"
import { phonePrimitives } from "@/sdk/crypto/primitives-phone"
import type { SDKHost } from "@/sdk/host"

export type Runtime = Pick<SDKHost, "environment" | "crypto" | "sha512">

export const runtime: Runtime = {
  environment: "mobile",
  crypto: phonePrimitives(),
  sha512: async data => new Uint8Array(createHash("sha512").update(data).digest())
}
