/*
 * Creates the browser's crypto primitives once, when the module loads, for its importers to share.
 */
import { webPrimitives } from "@/sdk/crypto/primitives-web"

export const primitives = webPrimitives()
