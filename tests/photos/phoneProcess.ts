import { readFileSync } from "node:fs"
import { join } from "node:path"
import type { PhoneSetup } from "./phones"

// This program is one phone, whose storage outlives the process.

const folder = process.argv[2] ?? ""
const setup = JSON.parse(readFileSync(join(folder, "setup.json"), "utf8")) as PhoneSetup

// The SDK reads the host while it loads, so the imports must be in this order.
const { setHost } = await import("@/sdk/host")
const { nodeHost } = await import("@/worker/host/node")
setHost(nodeHost({ address: setup.address }))
await import("@/sdk")
const { savePhotos } = await import("./phoneApp")

await savePhotos(setup, join(folder, "settings.json"))
process.exit()
