/*
 * Publishes the SDK and the test helpers as the global `inPage`, where code evaluated from Node
 * can call them. `./webHost` has to stay the first import, so that it is evaluated before the SDK.
 */
import "./webHost"
import { identity, open, seal } from "./exchange"
import { type Speeds, speeds } from "./speeds"
import { OrvexSDK } from "@/sdk"
import { failingVectors } from "@/sdk/crypto/knownAnswers"
import { purePrimitives } from "@/sdk/crypto/primitives-pure"
import { webPrimitives } from "@/sdk/crypto/primitives-web"

/** Runs the known-answer crypto tests in the page and returns the failures. */
const knownAnswerFailures = async () =>
  (await Promise.all([webPrimitives(), purePrimitives].map(failingVectors))).flat()

/**
 * Hands `speeds` the SDK's primitives together with direct Web Crypto calls that share one AES-GCM
 * key.
 */
async function speedsInPage() {
  const { subtle } = crypto
  const key = await subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"])
  return speeds(webPrimitives(), {
    seal: (iv, plain) => subtle.encrypt({ name: "AES-GCM", iv }, key, plain),
    open: (iv, sealed) => subtle.decrypt({ name: "AES-GCM", iv }, key, sealed)
  })
}

const exposed = { OrvexSDK, knownAnswerFailures, speedsInPage, seal, open, identity }

declare global {
  // Only `var` makes a global declaration a typed property of `globalThis`; `let` or `const` would
  // not.
  var inPage: typeof exposed
  var measured: Speeds
}

globalThis.inPage = exposed
