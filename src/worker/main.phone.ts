// This import must come first, because the SDK reads the host while it loads.
import "./setHost.phone"
import { lineChannel } from "@/device/worker/lineChannel"
import { Engine } from "./engine"
import { nodeServer } from "./host/nodeServer"
import { suspension } from "./host/suspension"

/** The runtime's IPC channel to the app. */
declare const BareKit: { IPC: Parameters<typeof lineChannel>[0] }
declare const Bare: {
  on(event: "suspend", listener: (afterMs: number) => void): unknown
  on(event: "resume", listener: () => void): unknown
}

const post = lineChannel(BareKit.IPC, message => engine.receive(message))
const engine = new Engine({ post, listen: nodeServer() })

// The phone only asks for suspension. If sockets or timers keep the worker busy, the system kills the app.
let postponed: ReturnType<typeof setTimeout> | undefined
Bare.on("suspend", afterMs => {
  clearTimeout(postponed)
  if (afterMs > 0) postponed = setTimeout(() => suspension.suspend(), afterMs)
  else suspension.suspend()
})
Bare.on("resume", () => {
  clearTimeout(postponed)
  suspension.resume()
  // A failure to start the server is ignored, because the app restarts it whenever it returns to the foreground.
  engine.listen().then(
    data => post({ type: "httpServer", data }),
    () => {}
  )
})

// Ignore uncaught errors, because a phone may not be able to start the runtime a second time.
process.on("uncaughtException", () => {})
process.on("unhandledRejection", () => {})

void engine.start()
