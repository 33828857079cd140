// First: the SDK reads it while it loads.
import "./setHost.web"
import { httpPort } from "@/device/worker/http"
import { connectPage } from "@/device/worker/workerSide.web"
import { Engine } from "./engine"

/** The Service Worker brings the requests. The browser starts it anew whenever it is needed. */
let connected: Promise<void> | undefined

const engine = new Engine({
  post: message => self.postMessage(message),
  async listen({ answer }) {
    await (connected ??= connectPage(answer))
    return httpPort
  }
})
self.addEventListener("message", ({ data }) => engine.receive(data))
void engine.start()
