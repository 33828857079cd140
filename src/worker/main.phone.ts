// First: the SDK reads it while it loads.
import "./setHost.phone"
import { lineChannel } from "@/device/worker/lineChannel"
import { Engine } from "./engine"
import { nodeServer } from "./host/nodeServer"

/** The runtime's way to the app. */
declare const BareKit: { IPC: Parameters<typeof lineChannel>[0] }

const post = lineChannel(BareKit.IPC, message => engine.receive(message))
const engine = new Engine({ post, listen: nodeServer() })

// A phone may not be able to start the runtime twice, so nothing ends it.
process.on("uncaughtException", () => {})
process.on("unhandledRejection", () => {})

void engine.start()
