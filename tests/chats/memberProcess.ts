import type { MemberSetup } from "./memberApp"

// This program is one member's app, whose storage outlives the process.

const setup = JSON.parse(process.argv[2] ?? "") as MemberSetup

// The SDK reads the host while it loads, so the imports must be in this order.
const { setHost } = await import("@/sdk/host")
const { nodeHost } = await import("@/worker/host/node")
setHost(nodeHost({ address: setup.address }))
await import("@/sdk")
const { openChat } = await import("./memberApp")

await openChat(setup)
