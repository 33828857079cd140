/*
 * Creates the phone's crypto primitives once, when the module loads, for its importers to share.
 */
import { phonePrimitives } from "@/sdk/crypto/primitives-phone"

export const primitives = phonePrimitives()
